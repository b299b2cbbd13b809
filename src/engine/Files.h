#pragma once

#include <filesystem>
#include <functional>
#include <optional>
#include <string>
#include <string_view>

namespace engine {

/// Where the application keeps what it has to remember. The default is the user's data folder of this game.
const std::filesystem::path& DataFolder();
/// Creates the folder where needed.
void SetDataFolder(const std::filesystem::path& folder);

/// The whole content, or none when the file is missing or unreadable.
std::optional<std::string> ReadFile(const std::filesystem::path& path);
/// Replaces the file in one step: whoever reads it, even after a crash, finds the old content or the new one. Throws
/// std::system_error.
void WriteFile(const std::filesystem::path& path, std::string_view content);
/// Does the same on another thread, which also makes the content. Of several for one path the last wins. Failures are
/// logged.
void WriteFileSoon(const std::filesystem::path& path, std::function<std::string()> content);
/// Returns once all of them are on the disk. Ask for it before reading such a file.
void FinishWrites();
/// Deletes all that the application keeps, and writes nothing more until the data folder is set again. Throws
/// std::filesystem::filesystem_error.
void ForgetData();
/// Renames a damaged file so that it is neither read nor overwritten again.
void SetAside(const std::filesystem::path& path);

}  // namespace engine

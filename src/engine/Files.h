#pragma once

#include <filesystem>
#include <map>
#include <optional>
#include <string>
#include <string_view>

namespace engine {

/// Where the application keeps what it has to remember. The default is the user's data folder of this game.
const std::filesystem::path& DataFolder();
/// Creates the folder where needed, and finishes what a sudden end left half-written there.
void SetDataFolder(const std::filesystem::path& folder);

/// The whole content, or none when the file is missing or unreadable.
std::optional<std::string> ReadFile(const std::filesystem::path& path);
/// Replaces the file in one step: whoever reads it, even after a crash, finds the old content or the new one. Throws
/// std::system_error.
void WriteFile(const std::filesystem::path& path, std::string_view content);
/// Contents by file name in the data folder.
using FileContents = std::map<std::string, std::string>;
/// Replaces several files in one step: if the application ends half-way, `SetDataFolder` finishes the job when it starts again.
/// Throws std::system_error.
void WriteFilesAsOne(const FileContents& files);
/// Tells whether a content is still what was written.
uint64_t Checksum(std::string_view content);
/// Deletes all that the application keeps, and writes nothing more until the data folder is set again. Throws
/// std::filesystem::filesystem_error.
void ForgetData();
/// Renames a damaged file so that it is neither read nor overwritten again.
void SetAside(const std::filesystem::path& path);

}  // namespace engine

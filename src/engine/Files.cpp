/*
 * Keeps the game's files in one data folder so that an interrupted save can be completed later.
 * WriteFile writes beside the target and then renames. WriteFilesAsOne first stores a whole group
 * in one joint file, then replaces the files one by one and removes the joint file. Choosing a
 * folder with SetDataFolder looks for a joint file left behind and repeats the replacement from
 * it.
 */
#include "engine/Files.h"

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>
#include <cstdlib>
#include <system_error>
#include <utility>
#include <vector>

#include "engine/Log.h"
#include "engine/RecordJson.h"
#include "engine/Saving.h"

namespace engine {

namespace {

std::filesystem::path& Folder() {
    static std::filesystem::path folder;
    return folder;
}

std::filesystem::path UsersDataFolder() {
    // A variable that is set but empty counts as missing. Without either variable the folder is
    // relative to the working directory.
    if (const char* data = std::getenv("XDG_DATA_HOME"); data && *data)
        return std::filesystem::path(data) / "coin-puzzle";
    if (const char* home = std::getenv("HOME"); home && *home)
        return std::filesystem::path(home) / ".local/share/coin-puzzle";
    return "coin-puzzle-data";
}

[[noreturn]] void Fail(const std::filesystem::path& path) {
    // Reads errno, so callers must not let another call change it between the failure and this
    // one.
    throw std::system_error(errno, std::generic_category(), path.string());
}

// Set from the deletion of everything to the next choice of a folder.
bool isForgotten = false;

std::filesystem::path JointFile() { return Folder() / "Unfinished.save"; }

void Replace(const FileContents& files) {
    for (const auto& [name, content] : files) WriteFile(Folder() / name, content);
    // Removed last: if a write above throws or the process ends, the joint file remains and the
    // next SetDataFolder can write all of them again.
    std::filesystem::remove(JointFile());
}

std::string Join(const FileContents& files) {
    Json json = Json::object();
    for (const auto& [name, content] : files) json[name] = Json::binary({content.begin(), content.end()});
    std::string all;
    Json::to_cbor(json, all);
    std::string joint;
    // The checksum takes the first 8 bytes and covers the CBOR data after them; Separate relies on
    // this layout.
    WriteBigEndian(joint, Checksum(all));
    return joint + all;
}

FileContents Separate(std::string_view joint) {
    constexpr std::size_t kSumSize = sizeof(uint64_t);
    std::string sum;
    // The minimum keeps substr from throwing on a file shorter than 8 bytes. Such a file can't
    // start with the full sum, so it is reported as damaged below.
    const std::string_view all = joint.substr(std::min(kSumSize, joint.size()));
    WriteBigEndian(sum, Checksum(all));
    if (!joint.starts_with(sum)) throw std::runtime_error("the content is damaged");
    FileContents files;
    const Json json = Json::from_cbor(all);
    for (const auto& [name, content] : json.items())
        files[name] = std::string(content.get_binary().begin(), content.get_binary().end());
    return files;
}

void FinishBrokenSave() {
    const auto joint = ReadFile(JointFile());
    if (!joint) return;
    FileContents files;
    try {
        files = Separate(*joint);
    } catch (const std::exception& error) {
        // The usual files are still there, each whole.
        LogError("An unfinished save is damaged: " + std::string(error.what()));
        // Moving it away keeps the next start from meeting the same damaged file.
        return SetAside(JointFile());
    }
    Contained("finishing a save", [&] { Replace(files); });
}

}  // namespace

const std::filesystem::path& DataFolder() {
    if (Folder().empty()) SetDataFolder(UsersDataFolder());
    return Folder();
}

void SetDataFolder(const std::filesystem::path& folder) {
    Saving::Finish();
    std::filesystem::create_directories(folder);
    // The folder and the cleared flag must come before FinishBrokenSave, which looks in the new
    // folder and whose writes would otherwise be dropped.
    Folder() = folder;
    isForgotten = false;
    FinishBrokenSave();
}

std::optional<std::string> ReadFile(const std::filesystem::path& path) {
    int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    if (file < 0) return std::nullopt;
    std::string content;
    char part[16384];
    ssize_t count;
    while ((count = read(file, part, sizeof part)) > 0) content.append(part, static_cast<std::size_t>(count));
    close(file);
    // A read error gives nothing rather than the part read so far. An empty file is no error and
    // gives an empty string.
    if (count < 0) return std::nullopt;
    return content;
}

void WriteFile(const std::filesystem::path& path, std::string_view content) {
    // After ForgetData a write is dropped without an error, so that a late save doesn't bring
    // deleted data back.
    if (isForgotten) return;
    // The old file stays whole until the rename puts the complete new one in its place.
    std::filesystem::path unfinished = path;
    unfinished += ".new";
    int file = open(unfinished.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644);
    if (file < 0) Fail(unfinished);
    while (!content.empty()) {
        ssize_t count = write(file, content.data(), content.size());
        if (count < 0 && errno == EINTR) continue;
        if (count < 0) break;
        // A write may take only a part: if 60 of 100 bytes are written, the loop goes on with the
        // remaining 40.
        content.remove_prefix(static_cast<std::size_t>(count));
    }
    // Without this the new name could reach the disk before the content does.
    bool isComplete = content.empty() && fsync(file) == 0;
    // Closing may change errno, which Fail reports, so it is kept and put back.
    int error = errno;
    close(file);
    errno = error;
    if (!isComplete || std::rename(unfinished.c_str(), path.c_str()) != 0) Fail(unfinished);
}

void WriteFilesAsOne(const FileContents& files) {
    // A single file needs no joint copy, as its rename already replaces it in one step. For
    // several, the joint file must be complete before the first is replaced.
    if (files.size() > 1) WriteFile(JointFile(), Join(files));
    Replace(files);
}

uint64_t Checksum(std::string_view content) {
    uint64_t sum = 0xcbf29ce484222325;
    // The bytes are taken as unsigned, since a signed char from 0x80 up would extend its sign and
    // give another sum. The product wraps at 64 bits.
    for (unsigned char byte : content) sum = (sum ^ byte) * 0x100000001b3;
    return sum;
}

void ForgetData() {
    Saving::Finish();
    isForgotten = true;
    for (const auto& entry : std::filesystem::directory_iterator(DataFolder()))
        std::filesystem::remove_all(entry.path());
}

void SetAside(const std::filesystem::path& path) {
    std::filesystem::path aside;
    int number = 1;
    // Takes the first free number, so earlier damaged files are kept: .damaged1, then .damaged2.
    // If the rename fails, the file stays where it is.
    do aside = path.string() + ".damaged" + std::to_string(number++);
    while (std::filesystem::exists(aside));
    std::error_code ignored;
    std::filesystem::rename(path, aside, ignored);
}

}  // namespace engine

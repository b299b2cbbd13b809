/*
 * Writes numbered, checksummed save files and reads them back as JSON trees. Write only hands a
 * save to engine::Saving, so the methods that touch a file call Finish first, SetAside through
 * FileExists. LoadJson tests head, length and checksum before it decodes, while NumberOf judges
 * the head alone. Write and NumberOf share the save counter: looking at existing files before the
 * first save keeps new numbers above theirs.
 */
#include "core/DataManager.h"

#include <algorithm>
#include <limits>

#include "engine/Files.h"
#include "engine/Saving.h"

namespace game {

namespace {

// A file is a mark, the save's number, the length and the checksum of the content, and the content. Anything behind it is
// ignored.
constexpr std::string_view kMark = "COINSAVE";
constexpr std::size_t kLengthAt = kMark.size() + sizeof(uint32_t);
constexpr std::size_t kChecksumAt = kLengthAt + sizeof(uint32_t);
// The mark takes 8 bytes, so the number is at 8, the length at 12, the checksum at 16 and the
// content at 24.
constexpr std::size_t kHeadSize = kChecksumAt + sizeof(uint64_t);

uint32_t lastNumber = 0;

std::filesystem::path PathOf(const std::string& fileName) { return engine::DataFolder() / (fileName + ".yarv"); }

template <class Number>
Number ReadNumber(std::string_view content, std::size_t position) {
    Number number = 0;
    // Highest byte first: 00 00 01 02 gives 258. The bytes must be unsigned, or one above 127
    // could be sign-extended and spoil the higher bits.
    for (unsigned char byte : content.substr(position, sizeof number)) number = number << 8 | byte;
    return number;
}

}  // namespace

void DataManager::Write(std::string content, const std::string& fileName) {
    // The number is taken now, so it follows the order of the calls; the head is built when the
    // function runs.
    engine::Saving::Add(PathOf(fileName), [content = std::move(content), number = ++lastNumber] {
        std::string file(kMark);
        engine::WriteBigEndian(file, number);
        engine::WriteBigEndian(file, static_cast<uint32_t>(content.size()));
        engine::WriteBigEndian(file, engine::Checksum(content));
        return file + content;
    });
}

engine::Json DataManager::LoadJson(const std::string& fileName) {
    engine::Saving::Finish();
    auto file = engine::ReadFile(PathOf(fileName));
    if (!file) throw std::runtime_error("there is no such file");
    std::string_view all = *file;
    if (!all.starts_with(kMark) || all.size() < kHeadSize) throw std::runtime_error("this is no save file");
    const auto length = ReadNumber<uint32_t>(all, kLengthAt);
    std::string_view content = all.substr(kHeadSize);
    // Has to come before substr, which would quietly clamp a length that is too large.
    if (length > content.size()) throw std::runtime_error("the file is cut short");
    content = content.substr(0, length);
    if (engine::Checksum(content) != ReadNumber<uint64_t>(all, kChecksumAt))
        throw std::runtime_error("the file is damaged");
    return engine::Json::from_cbor(content);
}

bool DataManager::FileExists(const std::string& fileName) {
    engine::Saving::Finish();
    return std::filesystem::exists(PathOf(fileName));
}

uint32_t DataManager::NumberOf(const std::string& fileName) {
    engine::Saving::Finish();
    const auto file = engine::ReadFile(PathOf(fileName));
    if (!file) return 0;
    // Looked at first, a damaged file is set aside before it's overwritten.
    if (file->size() < kHeadSize || !file->starts_with(kMark)) return std::numeric_limits<uint32_t>::max();
    const auto number = ReadNumber<uint32_t>(*file, kMark.size());
    // The maximum returned for a bad head doesn't reach this line; kept in lastNumber, it would
    // make the next save wrap to 0.
    lastNumber = std::max(lastNumber, number);
    return number;
}

void DataManager::DeleteFile(const std::string& fileName) {
    // A save still waiting could otherwise bring the file back. Removing a file that isn't there
    // does nothing.
    engine::Saving::Finish();
    std::filesystem::remove(PathOf(fileName));
}

void DataManager::SetAside(const std::string& fileName) {
    if (FileExists(fileName)) engine::SetAside(PathOf(fileName));
}

}  // namespace game

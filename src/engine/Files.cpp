#include "engine/Files.h"

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>
#include <cstdlib>
#include <future>
#include <map>
#include <mutex>
#include <system_error>
#include <utility>
#include <vector>

#include "engine/Log.h"

namespace engine {

namespace {

std::filesystem::path& Folder() {
    static std::filesystem::path folder;
    return folder;
}

std::filesystem::path UsersDataFolder() {
    if (const char* data = std::getenv("XDG_DATA_HOME"); data && *data)
        return std::filesystem::path(data) / "coin-puzzle";
    if (const char* home = std::getenv("HOME"); home && *home)
        return std::filesystem::path(home) / ".local/share/coin-puzzle";
    return "coin-puzzle-data";
}

[[noreturn]] void Fail(const std::filesystem::path& path) {
    throw std::system_error(errno, std::generic_category(), path.string());
}

// The writing thread lives only while there is something to write.
class BackgroundWriter {
public:
    bool IsClosed = false;

    void Add(const std::filesystem::path& path, std::function<std::string()> content) {
        std::lock_guard lock(_mutex);
        _waiting[path] = std::move(content);
        if (_isWriting) return;
        _isWriting = true;
        _thread = std::async(std::launch::async, [this] { WriteAll(); });
    }

    void Finish() {
        if (_thread.valid()) _thread.get();
    }

    std::vector<std::string> TakeFailures() {
        std::lock_guard lock(_mutex);
        return std::exchange(_failures, {});
    }

private:
    void WriteAll() {
        std::unique_lock lock(_mutex);
        while (!_waiting.empty()) {
            auto next = _waiting.extract(_waiting.begin());
            lock.unlock();
            std::string failure;
            try {
                WriteFile(next.key(), next.mapped()());
            } catch (const std::exception& error) {
                failure = error.what();
            }
            lock.lock();
            if (!failure.empty()) _failures.push_back(failure);
        }
        _isWriting = false;
    }

    std::mutex _mutex;
    std::map<std::filesystem::path, std::function<std::string()>> _waiting;
    std::vector<std::string> _failures;
    bool _isWriting = false;
    std::future<void> _thread;
};

BackgroundWriter& Writer() {
    static BackgroundWriter writer;
    return writer;
}

// The log belongs to the main thread, so failures wait for it.
void LogFailures() {
    for (const std::string& failure : Writer().TakeFailures()) LogError("Writing failed: " + failure);
}

}  // namespace

const std::filesystem::path& DataFolder() {
    if (Folder().empty()) SetDataFolder(UsersDataFolder());
    return Folder();
}

void SetDataFolder(const std::filesystem::path& folder) {
    FinishWrites();
    std::filesystem::create_directories(folder);
    Folder() = folder;
    Writer().IsClosed = false;
}

std::optional<std::string> ReadFile(const std::filesystem::path& path) {
    int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    if (file < 0) return std::nullopt;
    std::string content;
    char part[16384];
    ssize_t count;
    while ((count = read(file, part, sizeof part)) > 0) content.append(part, static_cast<std::size_t>(count));
    close(file);
    if (count < 0) return std::nullopt;
    return content;
}

void WriteFile(const std::filesystem::path& path, std::string_view content) {
    if (Writer().IsClosed) return;
    std::filesystem::path unfinished = path;
    unfinished += ".new";
    int file = open(unfinished.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644);
    if (file < 0) Fail(unfinished);
    while (!content.empty()) {
        ssize_t count = write(file, content.data(), content.size());
        if (count < 0 && errno == EINTR) continue;
        if (count < 0) break;
        content.remove_prefix(static_cast<std::size_t>(count));
    }
    // Without this the new name could reach the disk before the content does.
    bool isComplete = content.empty() && fsync(file) == 0;
    int error = errno;
    close(file);
    errno = error;
    if (!isComplete || std::rename(unfinished.c_str(), path.c_str()) != 0) Fail(unfinished);
}

void WriteFileSoon(const std::filesystem::path& path, std::function<std::string()> content) {
    LogFailures();
    Writer().Add(path, std::move(content));
}

void FinishWrites() {
    Writer().Finish();
    LogFailures();
}

void ForgetData() {
    FinishWrites();
    Writer().IsClosed = true;
    for (const auto& entry : std::filesystem::directory_iterator(DataFolder()))
        std::filesystem::remove_all(entry.path());
}

void SetAside(const std::filesystem::path& path) {
    std::filesystem::path aside;
    int number = 1;
    do aside = path.string() + ".damaged" + std::to_string(number++);
    while (std::filesystem::exists(aside));
    std::error_code ignored;
    std::filesystem::rename(path, aside, ignored);
}

}  // namespace engine

/*
 * Collects the files that a frame wants saved and writes them together on a second thread. Add and
 * Ask mark the frame; EndFrame lets the listener and the preferences add their part, then hands
 * the whole map to the Writer. The Writer keeps one waiting save, into which newer ones are merged
 * while it is busy. The frame's state has no lock and belongs to the calling thread; what both
 * threads touch is guarded by the Writer's mutex.
 */
#include "engine/Saving.h"

#include <future>
#include <map>
#include <mutex>
#include <utility>
#include <vector>

#include "engine/Files.h"
#include "engine/Log.h"
#include "engine/Preferences.h"

namespace engine {

namespace {

using Save = std::map<std::filesystem::path, std::function<std::string()>>;

// The writing thread lives only while there is something to write.
class Writer {
public:
    void Send(Save save) {
        std::lock_guard lock(_mutex);
        // A later save holds whatever an earlier one of the same files did.
        save.merge(_waiting);
        // The merge kept the entries that the new save already had: with old a and b waiting and a
        // new a sent, the new a and b remain.
        _waiting = std::move(save);
        // The running thread looks at what is waiting again before it ends, so it will take this
        // save too.
        if (_isWriting) return;
        _isWriting = true;
        // Replacing the future waits for the previous thread, which has nothing left to do once it
        // has cleared the flag and released the lock.
        _thread = std::async(std::launch::async, [this] { WriteAll(); });
    }

    void Finish() {
        // Called without the lock, which the thread needs to finish.
        if (_thread.valid()) _thread.get();
    }

    // The log belongs to the main thread, so failures wait for it.
    void LogFailures() {
        std::unique_lock lock(_mutex);
        auto failures = std::exchange(_failures, {});
        lock.unlock();
        for (const std::string& failure : failures) LogError("Writing failed: " + failure);
        if (!failures.empty()) Preferences::JoinNextSave();
    }

private:
    void WriteAll() {
        std::unique_lock lock(_mutex);
        while (!_waiting.empty()) {
            Save save = std::exchange(_waiting, {});
            // Making the contents and writing them can take long, and Send must not wait for that.
            lock.unlock();
            std::string failure;
            try {
                FileContents files;
                for (const auto& [path, content] : save) files[path.filename().string()] = content();
                WriteFilesAsOne(files);
            } catch (const std::exception& error) {
                // One content that throws fails the whole batch, as its files belong together; the
                // loop then goes on with the next.
                failure = error.what();
            }
            lock.lock();
            if (!failure.empty()) _failures.push_back(failure);
        }
        // Cleared under the same lock as the last look at what is waiting, so no save can slip in
        // between and be left lying.
        _isWriting = false;
    }

    std::mutex _mutex;
    Save _waiting;
    std::vector<std::string> _failures;
    bool _isWriting = false;
    // Stays the last member: it is destroyed first and waits for the thread, which still uses the
    // others.
    std::future<void> _thread;
};

Writer& TheWriter() {
    static Writer writer;
    return writer;
}

struct ThisFrame {
    bool isSaved = false;
    Save save;
    std::function<void()> listener;
};

ThisFrame& Frame() {
    static ThisFrame frame;
    return frame;
}

}  // namespace

void Saving::Ask() { Frame().isSaved = true; }

void Saving::Add(const std::filesystem::path& path, std::function<std::string()> content) {
    Frame().save[path] = std::move(content);
    Ask();
}

void Saving::OnSave(std::function<void()> listener) { Frame().listener = std::move(listener); }

void Saving::EndFrame() {
    if (!Frame().isSaved) return;
    if (Frame().listener) Contained("saving", Frame().listener);
    Preferences::AddToSave();
    // Cleared after the listener has run, because its calls to Add ask again and would cause
    // another save next frame.
    Frame().isSaved = false;
    TheWriter().Send(std::exchange(Frame().save, {}));
    TheWriter().LogFailures();
}

void Saving::Now() {
    Ask();
    EndFrame();
    Finish();
}

void Saving::Finish() {
    // Sends the files added so far without asking the listener or the preferences. The frame stays
    // marked, so EndFrame still saves those.
    if (!Frame().save.empty()) TheWriter().Send(std::exchange(Frame().save, {}));
    TheWriter().Finish();
    TheWriter().LogFailures();
}

}  // namespace engine

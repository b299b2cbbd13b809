/*
 * Runs the game as a process of its own and talks to it through two pipes, one line out for a
 * command and one line back for its answer. Send starts the process whenever none is running, so
 * the first command after a kill or quit opens a new one on the same home folder. The last clock,
 * seed and service commands are kept and repeated to it before that command. A process that ends
 * without answering turns into a failure answer that says how it ended.
 */
#include "playtest/Player.h"

#include <fcntl.h>
#include <spawn.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <csignal>
#include <cstdlib>
#include <cstring>
#include <filesystem>
#include <sstream>
#include <stdexcept>

namespace playtest {

namespace {

nlohmann::json Failure(const std::string& error) { return {{"ok", false}, {"error", error}}; }

void WriteAll(int file, const std::string& text) {
    // One write may take only part of the text. An error is not reported here; the missing answer
    // shows it afterwards.
    for (std::size_t written = 0; written < text.size();) {
        ssize_t count = write(file, text.data() + written, text.size() - written);
        if (count < 0) return;
        written += static_cast<std::size_t>(count);
    }
}

/// Up to the next line feed, which is left out. False at the end.
bool ReadLine(int file, std::string& unread, std::string& line) {
    std::size_t end;
    // A read may bring half a line or several. With "a\nb" unread, the line is "a" and "b" waits
    // for the next call.
    while ((end = unread.find('\n')) == std::string::npos) {
        char buffer[65536];
        ssize_t count = read(file, buffer, sizeof buffer);
        if (count <= 0) return false;
        unread.append(buffer, static_cast<std::size_t>(count));
    }
    line = unread.substr(0, end);
    unread.erase(0, end + 1);
    return true;
}

// The headless player's program lies beside every program that plays.
std::string Program() { return (std::filesystem::read_symlink("/proc/self/exe").parent_path() / "playtest").string(); }

}  // namespace

Player::Player() : _removesHome(true) {
    std::string folder = (std::filesystem::temp_directory_path() / "playtest.XXXXXX").string();
    // Replaces the six X in the string itself, so the name is copied to `_home` only afterwards.
    if (!mkdtemp(folder.data())) throw std::runtime_error("no temporary folder can be made");
    _home = folder;
}

Player::Player(std::string home) : _home(std::move(home)) {}

Player::~Player() {
    // Waits for the end of the process, so nothing writes to the folder while it is being removed.
    EndProcess(SIGKILL);
    std::error_code ignored;
    if (_removesHome) std::filesystem::remove_all(_home, ignored);
}

void Player::StartProcess() {
    int commands[2], answers[2];
    // The flag keeps these ends out of every program started later. A foreign copy of a writing
    // end would hold the pipe open, and its reader would never see the end.
    if (pipe2(commands, O_CLOEXEC) != 0 || pipe2(answers, O_CLOEXEC) != 0)
        throw std::runtime_error(std::strerror(errno));
    posix_spawn_file_actions_t files;
    posix_spawn_file_actions_init(&files);
    posix_spawn_file_actions_adddup2(&files, commands[0], STDIN_FILENO);
    posix_spawn_file_actions_adddup2(&files, answers[1], STDOUT_FILENO);
    // A program of its own: a mere copy of this process would wait for ever for threads that stayed behind.
    std::string program = Program(), option = "--game";
    char* arguments[] = {program.data(), option.data(), _home.data(), nullptr};
    int error = posix_spawn(&_process, program.c_str(), &files, nullptr, arguments, environ);
    posix_spawn_file_actions_destroy(&files);
    // The child has its own copies. If the writing end of the answers stayed open here, a crashed
    // game would leave ReadLine waiting for ever.
    close(commands[0]);
    close(answers[1]);
    if (error) {
        // The number is not defined after a failed start, and 0 is what stands for no process.
        _process = 0;
        close(commands[1]);
        close(answers[0]);
        throw std::runtime_error(program + ": " + std::strerror(error));
    }
    _commands = commands[1];
    _answers = answers[0];
    _unread.clear();
    // Walks over a copy, because Exchange overwrites the clock entry with each answer.
    for (const auto& [what, command] : std::map(_surroundings)) Exchange(command);
}

std::string Player::HowItEnded() {
    close(_commands);
    close(_answers);
    int status = 0;
    waitpid(_process, &status, 0);
    // From here on the next Send starts a new process.
    _process = 0;
    if (WIFSIGNALED(status)) return std::string("the game crashed: ") + strsignal(WTERMSIG(status));
    return "the game ended with code " + std::to_string(WEXITSTATUS(status));
}

void Player::EndProcess(int signal) {
    if (!_process) return;
    kill(_process, signal);
    HowItEnded();
}

std::string Player::Exchange(const std::string& command) {
    WriteAll(_commands, command + '\n');
    std::string answer;
    if (!ReadLine(_answers, _unread, answer)) return Failure(HowItEnded()).dump();
    std::size_t tab = answer.find('\t');
    // An answer "12\t{...}" stores "clock 12" and returns what follows the tab.
    _surroundings["clock"] = "clock " + answer.substr(0, tab);
    return answer.substr(tab + 1);
}

nlohmann::json Player::Send(const std::string& command) {
    std::istringstream words(command);
    std::string word, argument;
    words >> word >> argument;
    // Handled here without asking the game, and also fine when no process is running.
    if (word == "kill") {
        EndProcess(SIGKILL);
        return {{"ok", true}};
    }
    if (!_process) StartProcess();
    auto answer = nlohmann::json::parse(Exchange(command));
    if (answer["ok"] == true) {
        if (word == "seed") _surroundings[word] = command;
        // The argument is part of the key, so each service keeps its own latest command.
        if (word == "service") _surroundings[word + argument] = command;
        if (word == "quit") HowItEnded();
    }
    return answer;
}

int Player::CountRaised(const std::string& event) {
    const auto events = Send("events")["events"];
    return static_cast<int>(std::ranges::count_if(events, [&](const auto& one) { return one["event"] == event; }));
}

}  // namespace playtest

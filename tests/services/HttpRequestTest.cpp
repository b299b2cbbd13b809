/*
 * Checks HttpRequest against a real socket: a small server on a thread of its own takes one
 * connection, keeps what it was sent and writes back a fixed answer, while the test steps the
 * request to its end. The tests then compare the error text and what arrived.
 */
#include "services/HttpRequest.h"

#include <arpa/inet.h>
#include <gtest/gtest.h>
#include <netinet/in.h>
#include <sys/socket.h>
#include <unistd.h>

#include <thread>

namespace services {
namespace {

/// Answers one request on this machine.
class OneAnswer {
public:
    explicit OneAnswer(const std::string& answer) {
        sockaddr_in address{};
        address.sin_family = AF_INET;
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        socklen_t size = sizeof address;
        // The port is still zero, so the system picks a free one, and getsockname reads it back
        // for the url. Listening starts before the thread does, so a client can connect before
        // accept is reached.
        bind(_listener, reinterpret_cast<sockaddr*>(&address), size);
        listen(_listener, 1);
        getsockname(_listener, reinterpret_cast<sockaddr*>(&address), &size);
        url = "http://127.0.0.1:" + std::to_string(ntohs(address.sin_port)) + "/events";
        _thread = std::thread([this, answer] { Serve(answer); });
    }
    ~OneAnswer() {
        if (_thread.joinable()) _thread.join();
        close(_listener);
    }

    const std::string& Request() {
        // Waits until the server has finished, so `_request` is no longer written to. A test may
        // call this once, as a second join would throw.
        _thread.join();
        return _request;
    }

    std::string url;

private:
    void Serve(const std::string& answer) {
        const int connection = accept(_listener, nullptr, nullptr);
        char text[1024];
        // Headers and body may arrive in pieces. The brace that ends the posted JSON marks the
        // end.
        while (_request.find('}') == std::string::npos) {
            const ssize_t count = read(connection, text, sizeof text);
            if (count <= 0) break;
            _request.append(text, static_cast<std::size_t>(count));
        }
        [[maybe_unused]] const ssize_t written = write(connection, answer.data(), answer.size());
        close(connection);
    }

    int _listener = socket(AF_INET, SOCK_STREAM, 0);
    std::string _request;
    std::thread _thread;
};

std::string Post(const std::string& url) {
    HttpRequest post(url, R"({"a":1})", "key=abc");
    while (post.Step()) std::this_thread::yield();
    return post.Error();
}

TEST(HttpRequest, BringsItsBodyAndItsKey) {
    OneAnswer server("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nok");
    EXPECT_EQ(Post(server.url), "");
    const std::string& request = server.Request();
    for (const char* part : {"POST /events", "Authorization: key=abc", "Content-Type: application/json", R"({"a":1})"})
        EXPECT_NE(request.find(part), std::string::npos) << part;
}

TEST(HttpRequest, TellsWhyItWasRefused) {
    OneAnswer server("HTTP/1.1 403 Forbidden\r\nContent-Length: 9\r\n\r\nwrong key");
    EXPECT_EQ(Post(server.url), "wrong key");
}

}  // namespace
}  // namespace services

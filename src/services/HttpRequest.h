#pragma once

#include <memory>
#include <string>

namespace services {

/// Asks a web address, or posts JSON to it, a little further with each call of `Step`, so that no frame waits for it.
class HttpRequest {
public:
    explicit HttpRequest(const std::string& url);
    HttpRequest(const std::string& url, std::string body, const std::string& authorization = {});
    ~HttpRequest();
    HttpRequest(const HttpRequest&) = delete;

    /// True as long as it isn't finished.
    bool Step();
    /// Empty when all went well; else what the server answered, or why it didn't.
    std::string Error() const;
    const std::string& Response() const;

private:
    struct Request;
    std::unique_ptr<Request> _request;
};

}  // namespace services

#pragma once

#include <memory>
#include <string>

namespace services {

/// Posts JSON to a web address, a little further with each call of `Step`, so that no frame waits for it.
class HttpPost {
public:
    HttpPost(const std::string& url, std::string body, const std::string& authorization = {});
    ~HttpPost();
    HttpPost(const HttpPost&) = delete;

    /// True as long as it isn't finished.
    bool Step();
    /// Empty when all went well; else what the server answered, or why it didn't.
    std::string Error() const;

private:
    struct Request;
    std::unique_ptr<Request> _request;
};

}  // namespace services

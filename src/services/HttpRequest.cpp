/*
 * Runs one HTTP request through curl's multi interface, which works without blocking. The
 * constructor prepares the transfer, repeated calls of `Step` move it on, and once `Step` returns
 * false, `Error` and `Response` tell the outcome.
 */
#include "services/HttpRequest.h"

#include <curl/curl.h>

namespace services {

struct HttpRequest::Request {
    // Declared before `handle`, so it is destroyed after it.
    std::unique_ptr<CURLM, decltype(&curl_multi_cleanup)> runner{curl_multi_init(), &curl_multi_cleanup};
    std::unique_ptr<CURL, decltype(&curl_easy_cleanup)> handle{curl_easy_init(), &curl_easy_cleanup};
    curl_slist* headers = nullptr;
    std::string body, response;

    void AddHeader(const std::string& header) { headers = curl_slist_append(headers, header.c_str()); }
    // Curl may deliver the answer in several pieces. Returning less than the full size would make
    // it abort the transfer.
    static size_t Receive(const char* text, size_t size, size_t count, void* response) {
        static_cast<std::string*>(response)->append(text, size * count);
        return size * count;
    }
};

HttpRequest::HttpRequest(const std::string& url) : _request(std::make_unique<Request>()) {
    CURL* handle = _request->handle.get();
    curl_easy_setopt(handle, CURLOPT_URL, url.c_str());
    curl_easy_setopt(handle, CURLOPT_TIMEOUT, 30L);
    curl_easy_setopt(handle, CURLOPT_WRITEDATA, &_request->response);
    curl_easy_setopt(handle, CURLOPT_WRITEFUNCTION, &Request::Receive);
    curl_multi_add_handle(_request->runner.get(), handle);
}

HttpRequest::HttpRequest(const std::string& url, std::string body, const std::string& authorization)
    : HttpRequest(url) {
    Request& request = *_request;
    // Curl doesn't copy `CURLOPT_POSTFIELDS`, so the body has to stay in the request until the
    // transfer ends.
    request.body = std::move(body);
    if (!authorization.empty()) request.AddHeader("Authorization: " + authorization);
    request.AddHeader("Content-Type: application/json");
    CURL* handle = request.handle.get();
    curl_easy_setopt(handle, CURLOPT_HTTPHEADER, request.headers);
    curl_easy_setopt(handle, CURLOPT_POSTFIELDS, request.body.c_str());
}

// The handle must leave the runner before either is cleaned up, and the headers must last until
// the transfer has stopped.
HttpRequest::~HttpRequest() {
    curl_multi_remove_handle(_request->runner.get(), _request->handle.get());
    curl_slist_free_all(_request->headers);
}

bool HttpRequest::Step() {
    int running = 0;
    curl_multi_perform(_request->runner.get(), &running);
    return running > 0;
}

// Ask once, after the last `Step`: reading takes the message out of curl's queue, and a second
// call would say "no answer". A 204 gives an empty text, a 404 without a body "status 404".
std::string HttpRequest::Error() const {
    int left = 0;
    const CURLMsg* message = curl_multi_info_read(_request->runner.get(), &left);
    if (!message) return "no answer";
    if (message->data.result != CURLE_OK) return curl_easy_strerror(message->data.result);
    long status = 0;
    curl_easy_getinfo(_request->handle.get(), CURLINFO_RESPONSE_CODE, &status);
    if (status >= 200 && status < 300) return "";
    return _request->response.empty() ? "status " + std::to_string(status) : _request->response;
}

const std::string& HttpRequest::Response() const { return _request->response; }

}  // namespace services

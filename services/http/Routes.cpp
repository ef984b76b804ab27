#include "services/http/Routes.h"

#include "engine/base/Log.h"

namespace Corvana::Services {
namespace {

std::string FirstField(const Url::Fields& fields, std::string_view name) {
  for (const auto& field : fields) {
    if (field.first == name) return field.second;
  }
  return "";
}

}  // namespace

std::string Request::Parameter(std::string_view name) const { return FirstField(query, name); }
std::string Request::FormField(std::string_view name) const { return FirstField(Url::DecodeFields(body), name); }

std::vector<std::string> Request::Parameters(std::string_view name) const {
  std::vector<std::string> values;
  for (const auto& field : query) {
    if (field.first == name) values.push_back(field.second);
  }
  return values;
}

std::string Request::Header(std::string_view name) const {
  for (const auto& header : headers) {
    if (EqualAnyCase(header.first, name)) return header.second;
  }
  return "";
}

void Routes::Add(std::string method, std::string pattern, Handler handler) {
  routes.push_back({std::move(method), std::move(pattern), std::move(handler)});
}

Response Routes::Answer(Request request) const {
  try {
    return Dispatch(request);
  } catch (const HttpError& error) {
    return errorResponse(error);
  } catch (const FormatError& error) {
    return errorResponse({400, error.what()});
  } catch (const std::exception& error) {
    Log::Error(std::string("A request failed in the services: ") + error.what());
    return errorResponse({500, "Internal Server Error"});
  }
}

Response Routes::Dispatch(Request& request) const {
  if (request.body.size() > maxBodyBytes) throw HttpError(400, "http: request body too large");
  bool isPathKnown = false;
  for (const Route& route : routes) {
    const std::string start = route.pattern.substr(0, route.pattern.find('*'));
    if (start == route.pattern ? request.path != start : !request.path.starts_with(start)) continue;
    isPathKnown = true;
    if (route.method != request.method) continue;
    request.rest = request.path.substr(start.size());
    return route.handler(request);
  }
  throw isPathKnown ? HttpError(501, "Method Not Allowed") : HttpError(404, "Not Found");
}

}  // namespace Corvana::Services

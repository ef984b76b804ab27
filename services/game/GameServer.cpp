#include "services/game/GameServer.h"

#include <map>

#include "engine/base/Guid.h"
#include "services/game/Api.h"

namespace Corvana::Services {
namespace {

Response GameServerError(const HttpError& error) {
  static const std::map<int, int> kCodeOfStatus{{400, 3}, {401, 16}, {403, 7},
                                                {404, 5}, {429, 8},  {501, 12}};  // gRPC's
  constexpr int kInternal = 13;
  const auto code = kCodeOfStatus.find(error.status);
  return Response::Json(
      Data::Members{{"code", code == kCodeOfStatus.end() ? kInternal : code->second}, {"message", error.what()}},
      error.status);
}

Session SessionOf(const Request& request, Backend& backend) {
  const std::string header = request.Header("Authorization"), scheme = "Bearer ";
  if (header.empty()) throw HttpError(401, "Auth token required");
  const std::string token = header.starts_with(scheme) ? header.substr(scheme.size()) : "";
  const auto session = ReadToken(token, backend.Now(), backend.settings.sessionKey);
  const bool isThere =  // they may have been erased since
      session && !backend.db.ExecuteQuery("SELECT 1 FROM users WHERE id = ?", {session->userId}).rows.empty();
  if (!isThere) throw HttpError(401, "Auth token invalid");
  return *session;
}

}  // namespace

void AddGameServer(Routes& routes, Backend& backend) {
  routes.errorResponse = GameServerError;
  routes.Add("GET", "/healthcheck", [](const Request&) { return Response::Json(Data::Members()); });
  AddAccounts(routes, backend);
  AddStorage(routes, backend);
  AddLeaderboards(routes, backend);
  AddProcedures(routes, backend);
  AddSocket(routes, backend);
}

void AddCall(Routes& routes, Backend& backend, std::string method, std::string pattern, Data (*answer)(const Call&)) {
  routes.Add(std::move(method), std::move(pattern), [&backend, answer](const Request& request) {
    const Call call{backend, backend.db, request, SessionOf(request, backend)};
    return backend.Change(request, [&] { return Response::Json(answer(call)); });
  });
}

Data OmitZeros(Data::Members members) {
  std::erase_if(members, [](const Data::Member& member) {
    const Data& value = member.second;
    return value.IsNothing() || value == Data(0) || value == Data(false) || value == Data("") ||
           value == Data(Data::List());
  });
  return members;
}

std::string TimeOf(const Casual::SqlValue& unixSeconds) {
  return Json::TimeText(UtcTime::FromUnix(unixSeconds.Whole()));
}

bool IsUuid(const std::string& text) try {
  Guid::Parse(text);
  return true;
} catch (const FormatError&) {
  return false;
}

bool IsJsonObject(const std::string& text) try { return Data::FromJson(text).IsRecord(); } catch (const FormatError&) {
  return false;
}

}  // namespace Corvana::Services

#include <algorithm>
#include <span>

#include "services/web/WebServices.h"

namespace Corvana::Services {
namespace {

// A month of the season pass takes 43 KB, in values of 1.5 KB.
constexpr size_t kMaxValueBytes = 16 * 1024, kMaxTreeBytes = 2 * 1024 * 1024;
constexpr size_t kMaxPathNames = 32, kMaxNameBytes = 128;

// The device's id, and then the way down its tree.
std::vector<std::string> PathOf(const Request& request) {
  std::vector<std::string> names;
  for (size_t at = 0; at <= request.rest.size();) {
    const size_t end = std::min(request.rest.find('/', at), request.rest.size());
    names.push_back(Url::Unescape(request.rest.substr(at, end - at)));
    const size_t length = names.back().size();
    if (length == 0 || length > kMaxNameBytes || names.size() > kMaxPathNames) throw HttpError(400, "Invalid path.");
    at = end + 1;
  }
  return names;
}

std::string LoadTree(SqliteDatabase& db, const std::string& device) {
  const auto found = db.ExecuteQuery("SELECT tree FROM realtime WHERE device = ?", {device});
  return found.rows.empty() ? "null" : found.rows[0]["tree"].Text();
}

// Setting nothing removes the value, and the branches that this leaves empty.
Data WithValue(const Data& tree, std::span<const std::string> path, const Data& value) {
  if (path.empty()) return value;
  Data::Members members = tree.IsRecord() ? tree.Fields() : Data::Members();
  auto member = std::ranges::find(members, path[0], &Data::Member::first);
  if (member == members.end()) member = members.emplace(member, path[0], Data());
  member->second = WithValue(member->second, path.subspan(1), value);
  if (member->second.IsNothing()) members.erase(member);
  return members.empty() ? Data() : Data(std::move(members));
}

Response GetValue(SqliteDatabase& db, const Request& request) {
  const auto path = PathOf(request);
  const Data tree = Data::FromJson(LoadTree(db, path[0]));
  const Data* value = &tree;
  for (size_t i = 1; value && i < path.size(); ++i) value = value->Find(path[i]);
  return Response::Json(value ? *value : Data());
}

Response SetValue(SqliteDatabase& db, const Request& request, const Data& value) {
  const auto path = PathOf(request);
  const Data tree = WithValue(Data::FromJson(LoadTree(db, path[0])), std::span(path).subspan(1), value);
  if (tree.IsNothing()) {
    db.ExecuteNonQuery("DELETE FROM realtime WHERE device = ?", {path[0]});
    return Response::Json(value);
  }
  const std::string text = tree.ToJson();
  if (text.size() > kMaxTreeBytes) throw HttpError(413, "Too much data for one device.");
  Data::FromJson(text);  // refuses a tree that has grown too deep to be read again
  db.ExecuteNonQuery("INSERT OR REPLACE INTO realtime (device, tree) VALUES (?, ?)", {path[0], text});
  return Response::Json(value);
}

}  // namespace

void AddRealtimeDatabase(Routes& routes, Backend& backend) {
  backend.db.ExecuteNonQuery("CREATE TABLE IF NOT EXISTS realtime (device TEXT PRIMARY KEY, tree TEXT NOT NULL)");
  const std::string pattern = "/realtime/users/*";
  routes.Add("GET", pattern, [&](const Request& request) { return GetValue(backend.db, request); });
  routes.Add("PUT", pattern, [&](const Request& request) {
    if (request.body.size() > kMaxValueBytes) throw HttpError(413, "Too much data for one value.");
    return backend.Change(request, [&] { return SetValue(backend.db, request, Data::FromJson(request.body)); });
  });
  routes.Add("DELETE", pattern, [&](const Request& request) {
    return backend.Change(request, [&] { return SetValue(backend.db, request, Data()); });
  });
}

}  // namespace Corvana::Services

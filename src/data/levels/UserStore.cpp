#include "data/levels/UserStore.h"

#include <string_view>

#include "data/database/DatabaseSettings.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

constexpr std::string_view kSelect = "SELECT userGUID, playLevelListGUID, playLevelVersionGUID, name FROM tblUser ";

Guid ReadPlayed(const SqlValue& value) {  // an empty text and the all-zero GUID both stand for none
  std::string text = value.Text();
  std::erase_if(text, [](char c) { return c == ' ' || c == '\t' || c == '\r' || c == '\n'; });
  return text.empty() ? Guid() : Guid::Parse(text);
}

std::vector<User> ReadUsers(const DataTable& found) {
  std::vector<User> users;
  for (const DataRow& row : found.rows) {
    users.push_back({Guid::Parse(row["userGUID"].Text()), row["name"].Text(), ReadPlayed(row["playLevelVersionGUID"]),
                     ReadPlayed(row["playLevelListGUID"])});
  }
  return users;
}

std::optional<User> First(const std::vector<User>& users) {
  return users.empty() ? std::nullopt : std::optional(users[0]);
}

}  // namespace

UserStore::UserStore() : db(std::make_shared<SqliteDatabase>(DatabaseSettings::kConnectionString, false)) {}

std::optional<User> UserStore::Load(const std::string& name) {
  return First(ReadUsers(db->ExecuteQuery(std::string(kSelect) + "WHERE name = ? LIMIT 1", {name})));
}

std::optional<User> UserStore::Load(const Guid& userGUID) {
  return First(ReadUsers(db->ExecuteQuery(std::string(kSelect) + "WHERE userGUID = ?", {userGUID.ToText()})));
}

std::vector<User> UserStore::LoadUsers() { return ReadUsers(db->ExecuteQuery(std::string(kSelect) + "ORDER BY name")); }

void UserStore::Save(const User& user) {
  db->ExecuteNonQuery(
      "INSERT INTO tblUser (userGUID, name, playLevelListGUID, playLevelVersionGUID) VALUES (?, ?, ?, ?) "
      "ON CONFLICT (userGUID) DO UPDATE SET name = excluded.name, playLevelListGUID = excluded.playLevelListGUID, "
      "playLevelVersionGUID = excluded.playLevelVersionGUID",
      {user.userGUID.ToText(), user.name, user.playLevelListGUID.ToText(), user.playLevelVersionGUID.ToText()});
}

bool UserStore::Exists(const User& user) { return Load(user.userGUID).has_value(); }

}  // namespace Corvana::Casual

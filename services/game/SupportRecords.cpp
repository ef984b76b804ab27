#include "services/game/SupportRecords.h"

#include "engine/base/Files.h"
#include "engine/base/UnreadData.h"
#include "services/game/Api.h"
#include "services/game/Players.h"
#include "support/SupportActionMessage.h"
#include "support/SupportActions.h"

namespace Corvana::Services {
namespace {

using Message = Casual::SupportActionMessage;

std::string IdOfPlayer(Backend& backend, const std::string& player) {
  const auto user = FindPlayer(backend, player);
  if (!user) throw ArgumentError("there is no player " + player);
  return (*user)["id"].Text();
}

// A mistyped kind would be paid as nothing, and be gone.
void CheckMessage(const Message& message) {
  if (message.Actions.empty()) throw ArgumentError("the message has no \"Actions\"");
  for (const Casual::SupportAction& action : message.Actions) {
    const std::string fault = Casual::SupportActions::FaultOf(action);
    if (!fault.empty()) throw ArgumentError(fault);
  }
}

std::string ListSupportRecords(Backend& backend) {
  const auto found = backend.db.ExecuteQuery(
      "SELECT username, value FROM storage JOIN users ON users.id = user_id WHERE collection = ? AND key = ?",
      {Message::kCollection, Message::kKey});
  std::string list;
  for (const DataRow& row : found.rows) list += row["username"].Text() + " " + row["value"].Text() + "\n";
  return list;
}

}  // namespace

void WriteSupportRecord(Backend& backend, const std::string& player, const std::string& json) {
  UnreadData watch;
  const Data data = Data::FromJson(json);
  auto message = FromData<Message>(data);
  for (const std::string& fault : watch.In(data)) throw ArgumentError(fault);
  CheckMessage(message);
  if (message.CreatedDate.empty()) message.CreatedDate = backend.Now().ToText();
  const std::string id = IdOfPlayer(backend, player);
  if (FindStorageObject(backend.db, {Message::kCollection, Message::kKey, id, ""})) {
    throw ArgumentError("an earlier message still waits for " + player + ": delete it, or write both in one");
  }
  PutStorageObject(backend, {Message::kCollection, Message::kKey, id, ToJson(message)}, backend.Now());
}

void DeleteSupportRecord(Backend& backend, const std::string& player) {
  backend.db.ExecuteNonQuery("DELETE FROM storage WHERE user_id = ? AND collection = ? AND key = ?",
                             {IdOfPlayer(backend, player), Message::kCollection, Message::kKey});
}

std::string RunSupportCommand(Backend& backend, const std::vector<std::string>& words) {
  if (words[0] == "list") return ListSupportRecords(backend);
  if (words[0] == "delete" && words.size() == 2) {
    DeleteSupportRecord(backend, words[1]);
    return "Deleted.\n";
  }
  if (words[0] == "write" && words.size() == 3) {
    const auto json = Files::Read(words[2]);
    if (!json) throw ArgumentError("there is no file " + words[2]);
    WriteSupportRecord(backend, words[1], *json);
    return "Written. The player gets it at the next start of the game.\n";
  }
  throw ArgumentError("no such command for the support");
}

}  // namespace Corvana::Services

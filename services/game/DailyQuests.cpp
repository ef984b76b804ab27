// The older daily quests: each player has three at a time, from a list in the order of its quests' ids. Administrators
// add to the shipped list, ../nakama/daily-quests.json, and change it.
#include <algorithm>
#include <array>
#include <map>
#include <set>

#include "services/game/Api.h"

namespace Corvana::Services {
namespace {

constexpr int kSlots = 3;
constexpr int64_t kSecondsOfDay = 24 * 60 * 60;

constexpr const char* kShippedQuests =
#include "daily-quests.inc"
    ;

using List = std::map<int64_t, Data>;  // by their order

std::string QuestId(const Data& quest) { return Json::Text(quest, "guid"); }

List ReadList(const Call& call) {
  std::map<std::string, Data> quests;
  const auto add = [&](const Data& quest) { quests[QuestId(quest)] = quest; };
  std::ranges::for_each(Data::FromJson(kShippedQuests).Items(), add);
  const auto found = call.db.ExecuteQuery("SELECT value FROM storage WHERE collection = 'quests' AND user_id = ?",
                                          {std::string(kSystemUserId)});
  for (const DataRow& row : found.rows) add(Data::FromJson(row["value"].Text()));
  List list;
  for (const auto& [id, quest] : quests) {
    if (const Data* order = quest.Find("orderId")) list[order->Whole()] = quest;
  }
  return list;
}

int64_t Number(const Data& record, std::string_view name) {
  const Data* member = record.Find(name);
  return member && member->IsWhole() ? member->Whole() : 0;
}

// Deals the quests in their order, which begins anew after the last one, and none that the player holds.
struct Dealer {
  const List& list;
  int64_t order;  // of the latest
  std::set<std::string> held = {};

  const Data& Next() const {
    const auto isFree = [&](const auto& one) { return !held.contains(QuestId(one.second)); };
    const auto later = std::find_if(list.upper_bound(order), list.end(), isFree);
    if (later != list.end()) return later->second;
    const auto first = std::ranges::find_if(list, isFree);
    return first != list.end() ? first->second : list.begin()->second;
  }
  const Data& Deal() {
    const Data& quest = Next();
    order = Number(quest, "orderId");
    held.insert(QuestId(quest));
    return quest;
  }
};

const Data& ItemAt(const Data& record, std::string_view list, size_t index) {
  static const Data kNone;
  const Data* items = record.Find(list);
  return items && items->IsList() && index < items->Items().size() ? items->Items()[index] : kNone;
}

}  // namespace

// A device that has just started knows nothing yet: what it leaves empty is as it was stored.
std::string SavePlayerQuests(const Call& call, const std::string& payload) {
  const Data sent = Data::FromJson(payload);
  const StorageObject id{"quests", "player", call.session.userId, ""};
  const auto row = FindStorageObject(call.db, id);
  const Data stored = row ? Data::FromJson((*row)["value"].Text()) : Data();
  const List list = ReadList(call);
  const int64_t ahead = std::clamp(Number(sent, "localUTCDiffSeconds"), -kSecondsOfDay, kSecondsOfDay);
  const auto dayOf = [ahead](int64_t time) { return (time + ahead) / kSecondsOfDay; };
  const int64_t now = call.backend.Now().Unix(), today = dayOf(now);

  // The later time, unless the clock of the device that it came from was wrong.
  const auto merge = [now](int64_t given, int64_t known) {
    return given > 0 && known > now ? given : std::max(given, known);
  };
  const auto whole = [](const Data& number) { return number.IsWhole() ? number.Whole() : 0; };
  Dealer dealer{list, std::max(Number(sent, "maxQuestOrderId"), Number(stored, "maxQuestOrderId"))};
  std::array<const Data*, kSlots> held;
  for (size_t i = 0; i < kSlots; ++i) {
    const Data& given = ItemAt(sent, "quests", i);
    held[i] = Json::Text(given, "questId").empty() ? &ItemAt(stored, "quests", i) : &given;
    dealer.held.insert(Json::Text(*held[i], "questId"));
  }
  Data::List slots, quests, gifts;
  for (size_t i = 0; i < kSlots; ++i) {
    const Data& slot = *held[i];
    const std::string questId = Json::Text(slot, "questId");
    auto quest = std::ranges::find_if(list, [&](const auto& one) { return QuestId(one.second) == questId; });
    const int64_t collected = std::min(Number(slot, "collectedTimeStamp"), now);
    const bool isNew = quest == list.end() || (collected > 0 && dayOf(collected) < today);
    const Data& current = isNew ? dealer.Deal() : quest->second;
    const Data progress = isNew ? 0 : Number(slot, "progress"), stamp = isNew ? 0 : collected;
    slots.push_back(
        Data::Members{{"questId", QuestId(current)}, {"progress", progress}, {"collectedTimeStamp", stamp}});
    quests.push_back(Data::Members{{"collectedTimeStamp", stamp}, {"progress", progress}, {"questId", current}});
    gifts.emplace_back(merge(whole(ItemAt(sent, "dailyGift", i)), whole(ItemAt(stored, "dailyGift", i))));
  }
  const int64_t replaced = merge(Number(sent, "replacedQuestTimeStamp"), Number(stored, "replacedQuestTimeStamp"));
  Data::Members state{
      {"maxQuestOrderId", dealer.order}, {"replacedQuestTimeStamp", replaced}, {"dailyGift", std::move(gifts)}};
  Data::Members toStore = state, answer = state;
  toStore.emplace_back("quests", std::move(slots));
  PutStorageObject(call.backend, {id.collection, id.key, id.userId, Data(std::move(toStore)).ToJson()},
                   call.backend.Now());
  answer.emplace_back("nextQuest", dealer.Next());
  answer.emplace_back("quests", std::move(quests));
  return Data(Data::Members{{"result", std::move(answer)}}).ToJson();
}

}  // namespace Corvana::Services

#include "characters/messages/PlayerNpcMessages.h"

#include <algorithm>

#include "characters/Npc.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/base/Log.h"
#include "engine/scene/Guard.h"
#include "foundation/Game.h"
#include "online/cache/NKCache.h"

namespace Corvana::Casual {
namespace {

using HistoryPart = PlayerNpcMessagesStorageRecord;

constexpr int kLevelsPerMessagesPart = 10;
constexpr int kMaxRequestAttempts = 2;
constexpr int kMostParts = 10;

int PartOf(const NpcMessage& message) { return message.LevelId() / kLevelsPerMessagesPart; }

NKStorageRecord RecordOfPart(const Npc& npc, int part) {
  return {.bucket = "cc",
          .collection = "PlayerNpcMessages",
          .record = FormatIndexed("PlayerNpcMessages{0}-{1}", npc.Id(), part),
          .userId = Game::Instance().LocalPlayer()->UserId()};
}

// The stored text, which is empty for a part that was never stored; none if the disk fails.
std::optional<std::string> ReadPartText(const Npc& npc, int part) {
  std::optional<std::string> text;
  const auto take = [&](const NKCache::Records& stored) { text = stored.empty() ? "" : stored[0].recordValue; };
  for (int attempt = 0; attempt < kMaxRequestAttempts && !text; ++attempt) {
    Game::Instance().NakamaCache()->StorageRead({RecordOfPart(npc, part)}, take, nullptr);
  }
  return text;
}

int TimesAdopted(const Npc& npc, int part) {
  return Game::Instance().NakamaCache()->TimesAdopted(RecordOfPart(npc, part).CombinedKey());
}

std::optional<HistoryPart> ParsePart(const std::string& text) {
  try {
    return text.empty() ? HistoryPart() : FromJson<HistoryPart>(text);
  } catch (const GameError& error) {
    Log::Error(std::string("A part of a chat history is damaged: ") + error.what());
    return std::nullopt;
  }
}

}  // namespace

void PlayerNpcMessagesStorageRecord::Entry::Describe(Binder& b) { b.Field("SK", &Entry::shortKey); }

void PlayerNpcMessagesStorageRecord::Describe(Binder& b) {
  b.Field("NpcId", &HistoryPart::npcId);
  b.Field("NpcMessages", &HistoryPart::npcMessages);
}

PlayerNpcMessages::PlayerNpcMessages(const class Npc& npc) : npc(npc) {
  NKCache& cache = *Game::Instance().NakamaCache();
  if (cache.IsReady()) Load();
  if (!isReady) cache.Attach(*this);
}

void PlayerNpcMessages::Load() {
  const NpcMessageList addedMeanwhile = std::exchange(messages, {});
  messageKeys.clear();
  for (int part = 0; !isReady; ++part) {
    timesAdopted[part] = TimesAdopted(npc, part);
    const std::optional<std::string> text = ReadPartText(npc, part);
    const std::optional<HistoryPart> stored = text ? ParsePart(*text) : std::nullopt;
    if (!stored) break;
    AddStored(*stored);
    isReady = text->empty();
  }
  AddMessages(addedMeanwhile);
  if (!isReady) return;  // until the disk can be read
  Game::Instance().NakamaCache()->Detach(*this);
  observers.Raise(&IPlayerNpcMessagesObserver::OnMessagesAreReady);
}

void PlayerNpcMessages::AddStored(const HistoryPart& part) {
  for (const HistoryPart::Entry& entry : part.npcMessages) {
    try {
      AddMessage(std::make_shared<NpcMessage>(entry.shortKey));
    } catch (const FormatError&) {
      Log::Warning("A chat history holds the unreadable message " + entry.shortKey);
    }
  }
}

void PlayerNpcMessages::Save() {
  if (messages.empty()) return;
  const int part = PartOf(*messages.back());
  const std::optional<std::string> text = ReadPartText(npc, part);
  if (!text) return;  // what can't be seen isn't written over; the next save makes up for this one

  // Another device's conversation isn't mixed with this one: the farther one holds (online/cache/Merge.h).
  const bool isOutdated = TimesAdopted(npc, part) != timesAdopted[part];
  HistoryPart merged = isOutdated ? HistoryPart() : ParsePart(*text).value_or(HistoryPart());
  merged.npcId = npc.Id();
  std::set<std::string> shortKeys;
  for (const HistoryPart::Entry& entry : merged.npcMessages) shortKeys.insert(entry.shortKey);
  for (const NpcMessagePtr& message : messages) {
    if (PartOf(*message) == part && !shortKeys.contains(message->SK())) merged.npcMessages.push_back({message->SK()});
  }
  NKStorageRecord record = RecordOfPart(npc, part);
  record.recordValue = ToJson(merged);
  NKCache& cache = *Game::Instance().NakamaCache();
  if (isOutdated) return Guard(nullptr, [&] { cache.WriteOutdated(record); });
  cache.StorageWrite({record}, nullptr, [](const std::string&) {});
}

void PlayerNpcMessages::Delete(const class Npc& npc) {
  NKCache& cache = *Game::Instance().NakamaCache();
  NKCache::Records parts;
  for (int part = 0; part < kMostParts; ++part) parts.push_back(RecordOfPart(npc, part));
  parts = cache.StorageRead(parts, true);
  for (NKStorageRecord& part : parts) part.recordValue = ToJson(HistoryPart{npc.Id(), {}});
  cache.StorageWrite(parts, nullptr, [](const std::string&) {});
}

bool PlayerNpcMessages::ContainsMessages(const NpcMessageList& list) const {
  return std::ranges::any_of(list, [this](const NpcMessagePtr& message) { return ContainsMessage(message); });
}

int PlayerNpcMessages::NonConsecutiveMsgsFromNPC() const {
  int runs = 0;
  bool isInRun = false;
  for (const NpcMessagePtr& message : messages) {
    runs += message->IsFromNPC() && !isInRun;
    isInRun = message->IsFromNPC();
  }
  return runs;
}

void PlayerNpcMessages::AddMessage(const NpcMessagePtr& message) {
  if (messageKeys.insert(message->Key()).second) messages.push_back(message);
}

void PlayerNpcMessages::AddMessages(const NpcMessageList& list) {
  for (const NpcMessagePtr& message : list) AddMessage(message);
}

}  // namespace Corvana::Casual

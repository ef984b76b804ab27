#include "album/puzzle/PrizeEvents.h"

#include "album/puzzle/PlayerPuzzleCgs.h"
#include "foundation/Game.h"
#include "quests/QuestEventManager.h"
#include "quests/ui/QuestEventCache.h"

namespace Corvana::Casual::PrizeEvents {

namespace {

using EventsWithPrizes = std::vector<PlayerQuestEvent*>;

EventsWithPrizes RunningEvents() {
  const QuestEventManager* events = Game::Instance().QuestEventManager();
  return events ? events->GetAllActiveEvents() : EventsWithPrizes();
}

std::optional<PuzzlePart> PuzzlePrizeOf(const PlayerQuestEvent& event) {
  const auto& reward = event.questEvent.reward;
  return reward ? reward->Puzzle() : std::nullopt;
}

std::vector<PuzzlePart> PrizesOf(const EventsWithPrizes& events) {
  std::vector<PuzzlePart> prizes;
  for (const PlayerQuestEvent* event : events) {
    if (const auto part = PuzzlePrizeOf(*event)) prizes.push_back(*part);
  }
  return prizes;
}

}  // namespace

std::vector<PuzzlePart> RunningPrizes() { return PrizesOf(RunningEvents()); }

std::vector<PuzzlePart> PastPrizes() {
  const QuestEventManager* events = Game::Instance().QuestEventManager();
  return events ? PrizesOf(events->GetAllExpiredEventsEvenIfNotSeenByPlayer()) : std::vector<PuzzlePart>();
}

PlayerQuestEvent* EventWithPartOf(int cgId) {
  const PuzzleCg* picture = Game::Instance().PlayerPuzzleCgs()->GetPuzzleCg(cgId);
  if (!picture || !picture->HasLockedPart()) return nullptr;
  for (PlayerQuestEvent* event : RunningEvents()) {
    if (const auto part = PuzzlePrizeOf(*event); part && part->cgId == cgId) return event;
  }
  return nullptr;
}

std::string BrandingOf(const PlayerQuestEvent& event, const char* name) {
  return QuestEventCache::GetBrandingSprite(event.questEvent, name);
}

}  // namespace Corvana::Casual::PrizeEvents

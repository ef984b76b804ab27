#include "events/treasure/SizzleTreasureManager.h"

#include <algorithm>

#include "config/SegmentationManager.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/assets/Library.h"
#include "engine/base/Log.h"
#include "events/treasure/ModalSizzleTreasure.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "online/SecureTime.h"

namespace Corvana::Casual {

// --- The record

void PlayerSizzleTreasureData::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(PlayerSizzleTreasureData, featureUnlocked, featureUnlockCount, startEvent, endEvent, lastPrizeClaimed,
         lastTreasureEventId, lastTreasureSpriteSheet, prizeClaimCount, lastSessionDate, dailySessionCount,
         dailyLevelsAttempt, segmentID);
}

bool PlayerSizzleTreasureData::IsActive() const {
  return startEvent.Date() <= SecureTime::UtcNow() && endEvent.Date() > SecureTime::UtcNow();
}

bool PlayerSizzleTreasureData::BelongsTo(const SizzleTreasureEvent& event) const {
  return startEvent.Date() == event.start.Date() && endEvent.Date() == event.end.Date();
}

// --- The event

void SizzleTreasureManager::Init() {
  Game::Instance().Attach(*this);
  record.Load([this](bool) { Load(); });
  SecureTime::OnTimeSecured().Add(this, [this](UtcTime) {
    if (!currentEvent) Load();
  });
}

const SizzleTreasureEvent* SizzleTreasureManager::FindRunningEvent() const {
  const auto running =
      std::ranges::find_if(config.eventList, [](const auto& event) { return event.RunsAt(SecureTime::UtcNow()); });
  return running == config.eventList.end() || running->id.empty() ? nullptr : &*running;
}

void SizzleTreasureManager::BeginDay() {
  if (FindRunningEvent() != currentEvent) Load();
}

// Only the trusted time begins a chain anew: a wrong date on the device must not make its free offers pay again. Nor
// must a configuration that hasn't come, or is older than the event: the record stays until its own end.
void SizzleTreasureManager::Load() {
  if (!record.IsLoaded()) return;
  const SizzleTreasureEvent* event = FindRunningEvent();
  const bool belongs = event && record->BelongsTo(*event);
  if (!belongs && (!SecureTime::IsSecure() || (!event && record->IsActive()))) return;
  const std::string segmentID = event ? ChooseChain(*event) : "";
  currentEvent = event;
  if (belongs) record->lastTreasureSpriteSheet = event->spriteSheet;
  if (!belongs && (event || record->startEvent.IsSet())) BeginRecordFor(event, segmentID);
}

// The segment sticks for the whole event, whatever becomes of the player, and also when the event's end is moved.
std::string SizzleTreasureManager::ChooseChain(const SizzleTreasureEvent& event) {
  const bool isChosen = record->lastTreasureEventId == event.id && record->startEvent.Date() == event.start.Date();
  std::string segmentID = isChosen ? record->segmentID : "";
  const auto* ofSegment =
      Game::Instance().SegmentationManager()->GetSegmentizedOffer(event.segmentizedOffers, segmentID);
  currentOffers = RemoteConfigSizzleTreasure::ReadOffers(ofSegment ? ofSegment->offers : event.offers);
  for (const auto& offer : currentOffers) Log::Info("RemoteConfigSizzleTreasure value: " + ToJson(offer));
  return ofSegment ? segmentID : PlayerSizzleTreasureData::kNoSegmentationID;
}

void SizzleTreasureManager::BeginRecordFor(const SizzleTreasureEvent* event, const std::string& segmentID) {
  const PlayerSizzleTreasureData before = std::exchange(*record, {});
  record->featureUnlocked = before.featureUnlocked;
  record->featureUnlockCount = before.featureUnlockCount;
  if (event) {
    record->lastTreasureEventId = event->id;
    record->lastTreasureSpriteSheet = event->spriteSheet;
    record->startEvent = event->start.Date();
    record->endEvent = event->end.Date();
    record->segmentID = segmentID;
  }
  record.Save();
}

bool SizzleTreasureManager::IsActive() const {
  return currentEvent ? currentEvent->RunsAt(SecureTime::UtcNow()) : record->IsActive();
}

bool SizzleTreasureManager::CheckIfCanShowSizzleTreasure() {
  if (!config.featureEnabled || !record->featureUnlocked) return false;
  if (!currentEvent && FindRunningEvent()) Load();
  return currentEvent && record->BelongsTo(*currentEvent) && !currentOffers.empty() && IsActive();
}

UtcTime SizzleTreasureManager::GetEventTimer() const {
  return currentEvent && IsActive() ? currentEvent->end.Date().WithKind(DateTime::Kind::Utc).ToUtc()
                                    : SecureTime::UtcNow();
}

// An event that is newer than the game's texts goes by the treasure's own name.
std::string SizzleTreasureManager::GetCurrentEventTitle() const {
  if (!currentEvent) return "";
  const ILocalizationEngine& texts = *Game::Instance().LocalizationEngine();
  const std::string title = texts.Find("sizzleTreasureEvent-" + currentEvent->id);
  return title.empty() ? texts.Get("sizzleTreasure") : title;
}

SpriteRef SizzleTreasureManager::EventSprite(const std::string& name) const {
  return Library::Find<Sprite>(
      "sizzleTreasure-" + (currentEvent ? currentEvent->spriteSheet : record->lastTreasureSpriteSheet) + "-" + name);
}

// --- The chain

int SizzleTreasureManager::GetNextTreasureIndex() const {
  if (currentOffers.empty()) return 0;
  const int next = std::max(record->lastPrizeClaimed + 1, 0);
  return config.isLoopingOffers ? next % GetOffersCount() : std::min(next, GetOffersCount() - 1);
}

bool SizzleTreasureManager::AreAllPrizesClaimed() const {
  return !config.isLoopingOffers && record->lastPrizeClaimed + 1 >= GetOffersCount();
}

// --- Unlocking and opening

void SizzleTreasureManager::UpdateSessionCount() {
  if (!config.featureEnabled || Game::Instance().LocalPlayer()->Level() <= 1) return;
  if (record->featureUnlocked) {
    if (SecureTime::UtcNow().Date() > record->lastSessionDate.Date()) {
      record->lastSessionDate = SecureTime::UtcNow();
      record->dailySessionCount = record->dailyLevelsAttempt = 0;
    }
    ++record->dailySessionCount;
  } else if (!config.sizzleTreasureUnlocksWithLevel && record->featureUnlockCount < config.sizzleTreasureUnlockValue) {
    ++record->featureUnlockCount;
  } else {
    return;  // a needless save would outdo another device's progress
  }
  record.Save();
}

void SizzleTreasureManager::ShowDailySizzleTreasureIfNeeded() {
  if (!config.featureEnabled) return;
  if (!record->featureUnlocked) return UnlockIfDue();
  ++record->dailyLevelsAttempt;
  int& count = config.autoTriggerWithSessions ? record->dailySessionCount : record->dailyLevelsAttempt;
  const bool isDue = count >= (config.autoTriggerWithSessions ? config.afterEachSession : config.afterEachLevel);
  record.Save();
  if (isDue) ShowUnasked();
}

void SizzleTreasureManager::ShowUnasked() {
  const auto open = [this] {
    (config.autoTriggerWithSessions ? record->dailySessionCount : record->dailyLevelsAttempt) = 0;
    record.Save();
    ShowSizzleTreasureModalIfNeeded();
  };
  Game::Instance().Menu()->WhenQuiet("treasure", WhileAlive(this, open));
}

void SizzleTreasureManager::UnlockIfDue() {
  if (config.sizzleTreasureUnlocksWithLevel && record->featureUnlockCount < config.sizzleTreasureUnlockValue) {
    record->featureUnlockCount = Game::Instance().LocalPlayer()->Level();
  }
  record->featureUnlocked = record->featureUnlockCount >= config.sizzleTreasureUnlockValue;
  record.Save();
  if (record->featureUnlocked) ShowUnasked();
}

void SizzleTreasureManager::ShowSizzleTreasureModalIfNeeded() {
  const auto modal = Game::Instance().Menu()->sizzleTreasureModal;
  if (modal && CheckIfCanShowSizzleTreasure()) modal->Show();
}

}  // namespace Corvana::Casual

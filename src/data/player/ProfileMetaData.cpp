// What is kept of a profile, as one JSON text: how it is written and read back, and what of it a reset takes away.
#include <algorithm>
#include <cmath>
#include <functional>
#include <limits>

#include "data/player/GameSparksPlayer.h"
#include "engine/base/DateTime.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/base/Preferences.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

constexpr char kLocalCopy[] = "playerMeta";
constexpr char kLastGoodCopy[] = "playerMetaLastGood";
constexpr char kDamagedCopy[] = "playerMetaDamaged";

bool IsJsonRecord(const std::string& text) {
  try {
    return Data::FromJson(text).IsRecord();
  } catch (const FormatError&) {
    return false;
  }
}

UtcTime UpdateTimeOf(const std::string& metaData) {
  if (!IsJsonRecord(metaData)) return {};
  const Data json = Data::FromJson(metaData);
  const Data* text = json.Find("updatedAt");
  const auto time = text && text->IsText() ? DateTime::TryParse(text->Text()) : std::nullopt;
  return time ? time->WithKind(DateTime::Kind::Utc).ToUtc() : UtcTime();
}

// A date is its number of ticks; the bits above them tell that it is UTC.
constexpr int64_t kUtcMark = int64_t{1} << 62;

Data Write(int value) { return value; }
Data Write(int64_t value) { return value; }
Data Write(bool value) { return value; }
Data Write(const std::string& value) { return value.empty() ? Data() : Data(value); }
Data Write(UtcTime value) { return value == UtcTime() ? int64_t{0} : value.Ticks() | kUtcMark; }
Data Write(const Data& value) { return value; }

void Read(int& field, const Data& value) {
  const double number = std::nearbyint(value.Number());
  if (std::isnan(number)) return;
  field =
      static_cast<int>(std::clamp<double>(number, std::numeric_limits<int>::min(), std::numeric_limits<int>::max()));
}
void Read(int64_t& field, const Data& value) { field = value.Whole(); }
void Read(bool& field, const Data& value) { field = value.GetBool(); }
void Read(std::string& field, const Data& value) {
  if (value.IsText()) field = value.Text();
}
void Read(UtcTime& field, const Data& value) { field = UtcTime::FromTicks(value.Whole() & (kUtcMark - 1)); }
void Read(Data& field, const Data& value) { field = value; }

}  // namespace

struct GameSparksPlayer::MetaKey {
  std::string name;
  std::function<Data(const GameSparksPlayer&)> write;  // nothing: the key is left out
  std::function<void(GameSparksPlayer&, const Data& value, const Data& all)> read;
  std::function<void(GameSparksPlayer&)> reset = nullptr;  // none: a reset leaves the value alone

  template <class T>
  static MetaKey Of(std::string name, T GameSparksPlayer::*field, void (GameSparksPlayer::*raise)() const = nullptr) {
    return {std::move(name), [field](const GameSparksPlayer& player) { return Write(player.*field); },
            [field, raise](GameSparksPlayer& player, const Data& value, const Data&) {
              Read(player.*field, value);
              if (raise) (player.*raise)();
            },
            [field](GameSparksPlayer& player) { player.*field = {}; }};
  }
  MetaKey Staying() && {
    reset = nullptr;
    return std::move(*this);
  }
};

const std::vector<GameSparksPlayer::MetaKey>& GameSparksPlayer::MetaKeys() {
  using P = GameSparksPlayer;
  static const std::vector<MetaKey> kKeys = {
      MetaKey::Of("remoteUserId", &P::remoteUserId),
      {"creationDate",
       [](const P& player) { return player.creationDate.IsSet() ? Write(player.creationDate) : Data(); },
       [](P& player, const Data& value, const Data&) {
         UtcTime date;
         Read(date, value);
         if (!date.IsSet()) return;
         player.creationDate = date;
         Log::Info("CreationDate set to :: " + date.ToText());
       }},
      MetaKey::Of("sessionsCountLastTimeStarterPackExpired", &P::sessionsCountLastTimeStarterPackExpired),
      MetaKey::Of("starterPackMadeAvailableCount", &P::starterPackMadeAvailableCount),
      MetaKey::Of("hideAds", &P::hideAds),
      MetaKey::Of("finishedSpecialTutorial", &P::finishedSpecialTutorial),
      MetaKey::Of("premiumUnlocked", &P::hasUnlockedPremiumGirlsTab),
      MetaKey::Of("loseOffersBought", &P::loseOffersBought),
      MetaKey::Of("level", &P::level, &P::RaiseOnRankChanged),
      MetaKey::Of("levelAttempt", &P::levelAttempt),
      {"lives", [](const P& player) { return Data(player.lives.CurrentLives()); },
       [](P& player, const Data& value, const Data& all) {
         int lives = 0;
         Read(lives, value);
         // Missing lives without a time to grow from would never come back: they grow from now on.
         int64_t from = lives < Lives::kMaxLives ? DeviceClock::UtcNow().Unix() : 0;
         if (const Data* stamp = all.Find("livesTimeStamp"); stamp && stamp->IsWhole()) from = stamp->Whole();
         player.lives.Reload(lives, from);
       }},
      {"livesTimeStamp", [](const P& player) { return Data(player.lives.RegenerateFromTimeStamp()); },
       [](P&, const Data&, const Data&) {}},  // read with the lives
      MetaKey::Of("stars", &P::stars),
      MetaKey::Of("coins", &P::coins, &P::RaiseOnCoinsChanged),
      MetaKey::Of("sc", &P::softCurrency, &P::RaiseOnSoftCurrencyChanged),
      MetaKey::Of("rank", &P::rank, &P::RaiseOnRankChanged),
      MetaKey::Of("rankPeek", &P::rankPeek),
      {"changedName", [](const P& player) { return Data(player.hasChangedName ? "True" : "False"); },
       [](P& player, const Data& value, const Data&) { Read(player.hasChangedName, value); }},
      MetaKey::Of("matchCount", &P::matchCount),
      MetaKey::Of("lastUsedBoosterId", &P::lastUsedBoosterId).Staying(),
      MetaKey::Of("seasonIDBeingTrackedForSeasonEnded", &P::seasonIDBeingTrackedForSeasonEnded),
      MetaKey::Of("seasonsParticipatedCount", &P::seasonsParticipatedCount),
      MetaKey::Of("daysParticipatedInCurrentSeason", &P::daysParticipatedInCurrentSeason),
      MetaKey::Of("seasonalSizzlePassPurchasedCount", &P::seasonalSizzlePassPurchasedCount),
      MetaKey::Of("lastSeasonIDSizzlePassPurchased", &P::lastSeasonIDSizzlePassPurchased),
      MetaKey::Of("seasonalSizzlePassPurchasedInARowCount", &P::seasonalSizzlePassPurchasedInARowCount),
      MetaKey::Of("arenaLevelIndex", &P::arenaLevelIndex),
      MetaKey::Of("justUnlockedArenaId", &P::justUnlockedArenaId),
      MetaKey::Of("maxUnlockedBoosterId", &P::maxUnlockedBoosterId),
      MetaKey::Of("facebookId", &P::facebookId).Staying(),
      MetaKey::Of("starterPackStartDateUTC", &P::starterPackStartDateUTC),
      MetaKey::Of("lastTimeParticipatedInCurrentSeasonUTC", &P::lastTimeParticipatedInCurrentSeasonUTC).Staying(),
      MetaKey::Of("unlimitedEnergyExpirationDateUTC", &P::unlimitedEnergyExpirationDateUtc),
      MetaKey::Of("rVFreeHCCollectedDate", &P::rvFreeHCCollectedDate),
      MetaKey::Of("rVEnergyCollectedDate", &P::rvEnergyCollectedDate),
      MetaKey::Of("rVFreeSCCollectedDate", &P::rvFreeSCCollectedDate),
      MetaKey::Of("rVLevelReviveCollectedDate", &P::rvLevelReviveCollectedDate),
      MetaKey::Of("rVDoubleSCCollectedDate", &P::rvDoubleSCCollectedDate),
      MetaKey::Of("rVGirlDate", &P::rvGirlDate),
      MetaKey::Of("rVEnergyCollectedDayCount", &P::rvEnergyCollectedDayCount),
      MetaKey::Of("rVSoftCurrencyCollectedDayCount", &P::rvSoftCurrencyCollectedDayCount),
      MetaKey::Of("rVDoubleSCCollectedDayCount", &P::rvDoubleSCCollectedDayCount),
      MetaKey::Of("rVLevelReviveCollectedDayCount", &P::rvLevelReviveCollectedDayCount),
      MetaKey::Of("rVGirlDayCount", &P::rvGirlDayCount),
      MetaKey::Of("lastLoginDay", &P::lastLoginDay),
      MetaKey::Of("shares", &P::shares),
      {"wipedAt", [](const P& player) { return player.wipedAt.IsSet() ? Write(player.wipedAt) : Data(); },
       [](P& player, const Data& value, const Data&) { Read(player.wipedAt, value); }},
      // Not read: the time of a profile's last change comes with the account or the row that holds it.
      {"updatedAt", [](const P& player) { return Data(player.updatedAt.ToText()); },
       [](P&, const Data&, const Data&) {}},
  };
  return kKeys;
}

void GameSparksPlayer::Reset() {
  for (const MetaKey& key : MetaKeys()) {
    if (key.reset) key.reset(*this);
  }
  aiCycleIndex = 0;
  lives.Reset();
  SetCoins(kStartCoins);
  SetSoftCurrency(kStartSC);
  SetRank(0);
  SetLevel(0);
}

std::string GameSparksPlayer::MetaData() const {
  Data json = Data::Members{};
  for (const MetaKey& key : MetaKeys()) {
    if (Data value = key.write(*this); !value.IsNothing()) json.Add(key.name, std::move(value));
  }
  return json.ToJson();
}

void GameSparksPlayer::ReadMetaData(std::string_view text) {
  Data json;
  try {
    json = Data::FromJson(text);
  } catch (const FormatError&) {
    return;
  }
  for (const MetaKey& key : MetaKeys()) {
    const Data* value = json.Find(key.name);
    if (!value) continue;
    try {
      key.read(*this, *value, json);
    } catch (const FormatError&) {  // of the wrong kind: the field stays as it is
    }
  }
}

bool GameSparksPlayer::ExistsOnLocalStorage() const { return Preferences::HasKey(kLocalCopy); }

bool GameSparksPlayer::ReadFromLocalStorage() {
  if (!ExistsOnLocalStorage()) return false;
  if (const std::string text = Preferences::GetText(kLocalCopy); !IsJsonRecord(text)) {
    Log::Error("The player's profile is damaged and is kept aside; going on with the last good one");
    Preferences::SetText(kDamagedCopy, text);
    Preferences::SetText(kLocalCopy, Preferences::GetText(kLastGoodCopy, "{}"));
  }
  ReadMetaData(Preferences::GetText(kLocalCopy));
  updatedAt = UpdateTimeOf(Preferences::GetText(kLocalCopy));
  return true;
}

void GameSparksPlayer::StoreOnLocalStorage() const {
  const std::string text = MetaData();
  Preferences::SetText(kLocalCopy, text);
  Preferences::SetText(kLastGoodCopy, text);
}

}  // namespace Corvana::Casual

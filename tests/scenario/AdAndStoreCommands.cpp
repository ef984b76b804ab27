// The commands about consent, clips and purchases. They play the part of a screen that offers a video or sells gems.
#include "data/player/GameSparksPlayer.h"
#include "engine/base/Preferences.h"
#include "engine/sound/Sounds.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "platform/ads/AdManager.h"
#include "platform/consent/Consent.h"
#include "platform/consent/ModalPrivacySettingsBehaviour.h"
#include "platform/store/IAPEngine.h"
#include "tests/scenario/Script.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual::Scenario {
namespace {

constexpr char kGemsKind[] = "scenarioGems";

// --- Consent and the stand-ins' settings

void AnswerConsent(Run& run) {
  if (run.world.values.contains("consent unanswered")) return;
  Preferences::Forget();
  for (const auto key : {Consent::kPersonalizedAdsKey, Consent::kAnalyticsKey}) {
    if (!Preferences::HasKey(key)) Preferences::SetInt(key, 1);
  }
  Preferences::Flush();
  Preferences::Forget();
}

void ApplyStandIns(Run& run) {
  AppSettings::AddInstalled(Data::FromJson(R"({"standIns": {)" + run.world.values["stand-in"] + "}}"));
}

void SetStandIn(Run& run, const Line& line) {
  std::string& members = run.world.values["stand-in"];
  auto settings = FromJson<std::map<std::string, Data>>("{" + members + "}");
  if (!Data::FromJson(ToJson(StandInSettings())).Find(Word(line, 1))) throw FormatError("no setting " + line.words[1]);
  settings[line.words[1]] = Data::FromJson(Word(line, 2));
  const std::string json = ToJson(settings);
  members = json.substr(1, json.size() - 2);
  if (run.app) ApplyStandIns(run);
}

// --- Asking, and the answers

void NoteAnswer(Run& run, const std::string& answer) {
  std::string& answers = run.world.values["expect answer"];
  answers += (answers.empty() ? "" : ", ") + answer;
}

void ExpectAnswer(Run& run, const Line& line) {
  const std::string answers = std::exchange(run.world.values["expect answer"], "");
  if (answers != Word(line, 2)) throw Difference("the answers are \"" + answers + "\"");
}

void Grant(const std::string& currency, int amount) {
  Wallet& wallet = *Game::Instance().Wallet();
  currency == "gems" ? wallet.AddGems(amount) : wallet.AddCoins(amount);
  Game::Instance().LocalPlayer()->Save();
}

void WatchVideo(Run& run, const Line& line) {
  const std::string currency = Word(line, 2);
  const auto note = [&run, currency](const char* how) { NoteAnswer(run, currency + " " + how); };
  const auto pay = [=] {
    Grant(currency, 10);
    note("rewarded");
  };
  AdManager& ads = *Game::Instance().AdManager();
  const VideoRequest request{
      .onRewarded = pay, .onClosed = [=] { note("closed"); }, .onFailed = [=] { note("failed"); }};
  if (!ads.WatchVideo(&ads, request)) note("refused");
  run.Frames(2);
}

void DeliverGems(Run&) {
  Game::Instance().IAPEngine()->SetDelivery(kGemsKind,
                                            [](const Purchase& purchase) { Grant("gems", ToInt(purchase.contents)); });
}

void BuyGems(Run& run, const Line& line) {
  const Purchase purchase{"com.brightmoor.heartline." + Word(line, 1), kGemsKind, Word(line, 2)};
  const bool isTaken = Game::Instance().IAPEngine()->Buy(purchase, [&run](PurchaseResult result) {
    NoteAnswer(run, std::array{"completed", "cancelled", "failed"}[static_cast<size_t>(result)]);
  });
  if (!isTaken) NoteAnswer(run, "refused");
}

template <bool kIsAvailable>
void ExpectVideo(Run&, const Line&) {
  if (Game::Instance().AdManager()->RewardedVideoIsAvailable() != kIsAvailable) throw Difference("it is not");
}

template <bool kIsMuted>
void ExpectBus(Run&, const Line& line) {
  if (Sounds::IsMuted(Word(line, 2)) != kIsMuted) throw Difference("it is not");
}

void ExpectAnotherSong(Run& run, const Line& line) {
  constexpr int kMostSongs = 9;
  const std::string group = Word(line, 3) + "-";
  int song = 1;
  while (song <= kMostSongs && Sounds::PlayedShare(group + std::to_string(song)) == 0) ++song;
  if (song > kMostSongs) throw Difference("none plays");
  const std::string now = std::to_string(song);
  if (std::exchange(run.world.values["last song of " + group], now) == now) throw Difference("song " + now + " again");
}

const bool kAdAndStoreCommands[] = {
    Register("consent unanswered", [](Run& run, const Line&) { run.world.values["consent unanswered"]; }),
    Register("stand-in", SetStandIn),
    Register("open privacy settings", [](Run&, const Line&) { ModalPrivacySettingsBehaviour::Instance().Show(true); }),
    Register("watch video", WatchVideo),
    Register("buy", BuyGems),
    Register("expect answer", ExpectAnswer),
    Register("expect video available", ExpectVideo<true>),
    Register("expect video unavailable", ExpectVideo<false>),
    Register("expect muted", ExpectBus<true>),
    Register("expect unmuted", ExpectBus<false>),
    Register("expect another song", ExpectAnotherSong),
    BeforeNewPlayer(AnswerConsent),
    AfterLaunch(ApplyStandIns),
    AfterLaunch(DeliverGems),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario

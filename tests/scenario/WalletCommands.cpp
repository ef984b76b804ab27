// The commands for the home side and the wallet.
#include <map>
#include <random>

#include "data/player/GameSparksPlayer.h"
#include "engine/input/Input.h"
#include "engine/scene/Scene.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "tests/scenario/DailyPlayer.h"
#include "tests/scenario/Script.h"
#include "wallet/Counters.h"
#include "wallet/ModalDialogNoMoreRvBehaviour.h"
#include "wallet/RewardFlights.h"
#include "wallet/ScreenCrateOpenBehaviour.h"
#include "wallet/ScreenGiftOpenBehaviour.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual::Scenario {
namespace {

Menu& HomeMenu() { return *Game::Instance().Menu(); }

// Pairs of a reward record's field and its amount: hc 50 booster2 3
Crate CrateIn(const Line& line, size_t first) {
  Data record = Data::Members{};
  for (size_t i = first; i < line.words.size(); i += 2) record.Add(line.words[i], ToInt(Word(line, i + 1)));
  if (!record.Find("sc")) record.Add("sc", 0);
  return Crate::Of(FromData<SizzlePassReward>(record));
}

void OpenGift(Run&, const Line& line) { HomeMenu().screenGiftOpenGift->OpenGift(CrateIn(line, 2)); }

void OpenPackGift(Run&, const Line& line) {
  Menu& menu = HomeMenu();
  const std::map<std::string, Ref<ScreenGiftOpenBehaviour>> screens{{"bronze", menu.screenGiftOpenBronzePack},
                                                                    {"silver", menu.screenGiftOpenSilverPack},
                                                                    {"gold", menu.screenGiftOpenGoldPack},
                                                                    {"platinum", menu.screenGiftOpenPlatinumPack},
                                                                    {"diamond", menu.screenGiftOpenDiamondPack}};
  screens.at(Word(line, 2))->OpenGift(CrateIn(line, 3));
}

void OpenCrate(Run&, const Line& line) { HomeMenu().screenCrateOpenBehaviour->UnpackCrate(CrateIn(line, 2)); }

void ClaimReward(Run&, const Line& line) {
  const Crate crate = CrateIn(line, 2);
  if (Game::Instance().Wallet()->Grant(crate)) RewardFlights::Fly(crate, {});
}

void CountUpGems(Run&, const Line& line) { HeaderCounters::Gems().AddAndReceiveCoins(ToInt(Word(line, 2)), 0.2f); }

void AskForGems(Run&, const Line& line) {
  const int price = ToInt(Word(line, 2));
  ScreenBuyMoreCoinsBehaviour::WhenAffordable(price, "buy_gems_chat",
                                              [price] { Game::Instance().Wallet()->Buy(Price::Gems(price), {}); });
}

void OpenNoMoreVideos(Run&, const Line&) {
  HomeMenu().modalDialogNoMoreRvBehaviour->Show([] { HomeMenu().modalNotEnoughCoins->Show(); });
}

void ExpectTab(Run&, const Line& line) {
  const std::string tab =
      std::array{"shop", "chat", "people", "album"}[static_cast<size_t>(HomeMenu().mainUIBehaviour->ActiveMenuTab())];
  if (tab != Word(line, 2)) throw Difference("the tab is " + tab);
}

void ExpectNothingOpen(Run&, const Line&) {
  Game& game = Game::Instance();
  if (game.ModalIsVisible() || game.VisibleModalCount() > 0) {
    throw Difference(std::to_string(game.VisibleModalCount()) +
                     " pop-ups count as open, or something holds the touches");
  }
}

// The first time it notes them; then they must be as they were.
void ExpectCountsFlat(Run& run, const Line&) {
  Game& game = Game::Instance();
  const std::string now = std::to_string(Scene::NodeCount()) + " nodes, " +
                          std::to_string(game.AndroidHelper()->ListenerCount()) + " back-key listeners, " +
                          std::to_string(game.ObserverCount()) + " and " +
                          std::to_string(game.LocalPlayer()->ObserverCount()) + " observers";
  const auto [noted, isNew] = run.world.values.emplace("expect counts flat", now);
  if (noted->second != now) throw Difference("there are " + now + "; there were " + noted->second);
}

// rummage SECONDS [SEED]: taps anywhere and the back key, some four a second.
void Rummage(Run& run, const Line& line) {
  std::mt19937 dice(line.words.size() > 2 ? static_cast<unsigned>(ToInt(Word(line, 2))) : 1);
  const auto below = [&](int limit) { return static_cast<int>(dice() % static_cast<unsigned>(limit)); };
  for (const int64_t end = run.world.frames + 60 * ToInt(Word(line, 1)); run.world.frames < end;
       run.Frames(1 + below(24))) {
    if (below(6) == 0) {
      Input::FeedBack();
    } else {
      run.Tap({static_cast<float>(below(run.world.width)), static_cast<float>(below(run.world.height))});
    }
  }
}

// From wherever the player is, as a player would; only a level is left the short way.
void GoHome(Run& run, const Line&) {
  Game& game = Game::Instance();
  const auto isAtRest = [&] {
    return HomeMenu().IsVisible() && !game.ModalIsVisible() && game.VisibleModalCount() == 0;
  };
  for (int tries = 0; tries < 60; ++tries) {
    run.Seconds(1);
    if (Input::IsQuitAsked()) throw GameWasLeft();
    if (isAtRest()) return;
    if (FindVisible("screenAdClip") || FindVisible("screenLoading")) continue;
    if (const char* answer = AnswerInReach()) {
      run.TapUnseen(Canvas::PixelsOf(Visible(answer)));
      continue;
    }
    PlaceGift(run);
    // The calendar's first lesson has no other way out than its gift.
    if (const Node* firstGift = FindVisible("modalCalendar/claim")) firstGift->Get<Button>()->Press();
    if (HomeMenu().IsVisible() || FindVisible("modalStoreSheet")) {
      Input::FeedBack();
    } else if (game.LevelPlay()->Phase() != LevelPhase::Stopped || tries % 5 == 4) {
      // One that is still being loaded is waited for.
      game.LevelPlay()->Loader().Unload();
    }
  }
  throw Difference("the back key doesn't lead home");
}

const bool kWalletCommands[] = {
    Register("open gift", OpenGift),
    Register("open pack", OpenPackGift),
    Register("open crate", OpenCrate),
    Register("claim reward", ClaimReward),
    Register("count up", CountUpGems),
    Register("spend gems", AskForGems),
    Register("open no-more-videos", OpenNoMoreVideos),
    Register("expect tab", ExpectTab),
    Register("expect nothing open", ExpectNothingOpen),
    Register("expect counts flat", ExpectCountsFlat),
    Register("rummage", Rummage),
    Register("go home", GoHome),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario

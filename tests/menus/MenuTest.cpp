#include <gtest/gtest.h>

#include "data/player/GameSparksPlayer.h"
#include "dating/ScreenSplashBehaviour.h"
#include "engine/input/Input.h"
#include "engine/scene/Scene.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "menus/ModalSettingsBehaviour.h"
#include "menus/asking/ModalRateUsBehaviour.h"
#include "menus/start/StateLoadMenu.h"
#include "tests/engine/TestErrors.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

class MenuTest : public testing::Test {
 protected:
  void LoadAgain(bool asAtTheStart) {
    menu.Reset();
    Game::Instance().StateMachine().ChangeState(std::make_shared<StateLoadMenu>(asAtTheStart));
    for (int frames = 0; frames < 1000 && !menu.IsVisible(); ++frames) running.Frames(1);
    running.Frames(30);
  }

  TestGame running;
  Menu& menu = *Game::Instance().Menu();
};

TEST_F(MenuTest, AMissingTemplateAndAFeatureThatThrowsStopNobodyElse) {
  ExpectError("can't make modalDragon");
  ExpectError("a dragon");
  Ref<ModalSettingsBehaviour> dragon;
  std::string order;
  menu.AddScreen(MenuStep::Offers, dragon, {"home", "modalDragon"});
  menu.AddPopUp(AfterLevelPopUp::CustomOffer, [&] { order += "offer "; });
  menu.AddPopUp(AfterLevelPopUp::QuestEvent, [] { throw GameError("a dragon"); });
  menu.AddPopUp(AfterLevelPopUp::CrossPromo, [&] { order += "promotion "; });
  LoadAgain(false);
  EXPECT_FALSE(dragon);
  EXPECT_TRUE(menu.mainUIBehaviour);
  EXPECT_EQ(order, "promotion offer ");
}

TEST_F(MenuTest, ThePopUpsUnderTheSplashScreenGetNoBackKeyAndDoNotHoldItsPlay) {
  menu.AddPopUp(FirstLoadPopUp::Calendar, [this] { menu.modalSettingsBehaviour->Show(); });
  LoadAgain(true);
  Input::FeedBack();
  running.Frames(100);
  EXPECT_FALSE(menu.screenSplash);
  EXPECT_TRUE(menu.modalSettingsBehaviour->IsVisible());
}

TEST_F(MenuTest, ARatingIsAskedForOnceInARunSomeLevelsApartAndNeverAgainOnceGiven) {
  GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  const auto isAskedAt = [&](int level) {
    player.SetJustCompletedLevel(level);
    player.SetLevel(level);
    return menu.modalRateUsBehaviour->ShowIfNeeded();
  };
  const auto isAskedInNextRun = [&](int level, RateUsStatus before) {
    StoredRecord<RateUsStatus> status("rateUs", "rateUsStatus");
    status.Load();
    *status = before;
    status.Save();
    LoadAgain(false);
    return isAskedAt(level);
  };
  EXPECT_FALSE(isAskedInNextRun(7, {.shownAfterLevel = 5}));
  EXPECT_FALSE(isAskedInNextRun(8, {.shownAfterLevel = 5, .ratingIsCompleted = true}));
  EXPECT_TRUE(isAskedInNextRun(8, {.shownAfterLevel = 5}));
  menu.modalRateUsBehaviour->OnClickButtonClose();
  running.Frames(60);
  EXPECT_FALSE(isAskedAt(11));
}

}  // namespace
}  // namespace Corvana::Casual

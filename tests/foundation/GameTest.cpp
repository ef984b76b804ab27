/*
 * Checks how the game root makes, starts and ends its managers, how it remembers settings, and how
 * pop-ups share the back key and the count of visible modals. A manager is installed as a recipe
 * and made by the first call that asks for it. Game::Reset ends the managers, which lets a test
 * watch their order or begin again with a new game. The back key and delayed callbacks depend on
 * frames, so those tests let some pass between steps.
 */
#include "engine/base/Files.h"
#include "engine/base/Preferences.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/PopUp.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {

namespace {

// Two managers, in places like those of Game.
struct Diary {
  int days = 0;
};
struct Errands {
  Installed<Diary>& diary;
  std::string& log;
  // Asks for the diary while being destroyed, so the log shows whether it was still there. The
  // string is only referred to and must outlive the manager.
  ~Errands() { log += diary() ? "errands end before the diary" : "too late"; }
};

class GameTest : public FoundationTest {
 protected:
  Installed<Diary> diary;
  Installed<Errands> errands;
};

TEST_F(GameTest, AManagerIsMadeOnFirstUseAndStartedOnceInItsPlace) {
  EXPECT_EQ(diary(), nullptr);

  int starts = 0;
  diary.Install({.make = [] { return std::make_shared<Diary>(); },
                 .start =
                     [&](Diary& made) {
                       ++starts;
                       // The manager is in its place before start runs, so start may ask for it
                       // without starting it again.
                       EXPECT_EQ(diary(), &made);
                     }});
  // An update does not make a manager that nobody has asked for yet.
  diary.Update();
  EXPECT_EQ(starts, 0);
  EXPECT_NE(diary(), nullptr);
  EXPECT_EQ(diary(), diary());
  EXPECT_EQ(starts, 1);
}

TEST_F(GameTest, AManagerThatNeedsItselfWhileItIsMadeIsAnErrorAndNoEndlessLoop) {
  diary.Install({.make = [&] {
    // Asks for the manager whose making is still under way, which would otherwise call make again
    // without end.
    diary()->days = 1;
    return std::make_shared<Diary>();
  }});
  EXPECT_THROW(diary(), GameError);
}

TEST_F(GameTest, ManagersEndInTheReverseOrderOfTheirMaking) {
  std::string log;
  Game::Instance();
  errands.Install({.make = [&] {
    // Asking here makes the diary first, although errands was installed first. Errands is
    // therefore younger and ends first.
    diary();
    return std::make_shared<Errands>(diary, log);
  }});
  diary.Install({.make = [] { return std::make_shared<Diary>(); }});
  errands();
  Game::Reset();
  EXPECT_EQ(log, "errands end before the diary");
}

TEST_F(GameTest, TheInstallationsSettingsAreReadFromTheirFile) {
  Files::SetFolders("assets", "player");
  Game::Instance();
  EXPECT_NE(AppSettings::Installed().discordURL, "");
}

TEST_F(GameTest, TheChoiceToSeeChatMessagesIsRemembered) {
  EXPECT_TRUE(Game::Instance().showChatMessagesInLevel);
  Game::Reset();
  // Set while there is no game, as the next one takes its value from the preferences when it is
  // made. The entry is deleted at the end so that other tests find the default.
  Preferences::SetInt("showChatMessagesInLevel", 0);
  EXPECT_FALSE(Game::Instance().showChatMessagesInLevel);
  Preferences::Delete("showChatMessagesInLevel");
}

// --- Pop-ups

class TestPopUp : public StagioBaseComponent, public IGameObserver {
 public:
  PopUp popUp{*this};
  int shown = 0, hidden = 0;
  void OnModalShow() override { ++shown; }
  void OnModalHide() override { ++hidden; }
  void Show() {
    // What is passed to Show is called when the back key reaches this pop-up, so a press closes
    // it.
    popUp.Show([this] { popUp.Hide(); });
  }
};
COMPONENT(TestPopUp)

TEST_F(GameTest, ClosingOnePopUpLeavesTheOthersOpen) {
  Game& game = Game::Instance();
  TestPopUp& first = Node::Make("first").Add<TestPopUp>();
  TestPopUp& second = Node::Make("second").Add<TestPopUp>();
  game.Attach(first);
  game.Attach(first);
  first.Show();
  first.Show();
  second.Show();
  EXPECT_EQ(game.VisibleModalCount(), 2);
  // One for first and one for second. Attaching an observer twice or showing an open pop-up again
  // adds nothing.
  EXPECT_EQ(first.shown, 2);

  second.popUp.Hide();
  second.popUp.Hide();
  EXPECT_EQ(first.hidden, 1);
  EXPECT_EQ(game.VisibleModalCount(), 1);
  EXPECT_TRUE(game.ModalIsVisible());

  game.ResetVisibleModalCount();
  EXPECT_FALSE(game.ModalIsVisible());
  // Still open when the count was reset; closing it must not take the count below 0.
  first.popUp.Hide();
  EXPECT_EQ(game.VisibleModalCount(), 0);
}

TEST_F(GameTest, APopUpDestroyedWhileOpenGivesEverythingBack) {
  Game& game = Game::Instance();
  Node::Make("AndroidHelper").Add<AndroidHelperBehaviour>();
  TestPopUp& other = Node::Make("other").Add<TestPopUp>();
  game.Attach(other);
  Node& node = Node::Make("popUp");
  node.Add<TestPopUp>().Show();
  Frames(1);
  node.Destroy();
  EXPECT_FALSE(game.ModalIsVisible());
  // The callback of the open pop-up referred to the destroyed component, so this press must no
  // longer reach it.
  game.AndroidHelper()->PressBackButton();
  Frames(1);
  EXPECT_EQ(other.hidden, 1);
  game.AndroidHelper()->PressBackButton();
}

TEST_F(GameTest, ABackKeyPressClosesOnePopUp) {
  Game& game = Game::Instance();
  AndroidHelperBehaviour& helper = Node::Make("AndroidHelper").Add<AndroidHelperBehaviour>();
  int quitDialogs = 0;
  helper.SetOnNotCaptured([&] { ++quitDialogs; });
  TestPopUp& lower = Node::Make("lower").Add<TestPopUp>();
  TestPopUp& upper = Node::Make("upper").Add<TestPopUp>();
  lower.Show();
  Frames(1);
  upper.Show();
  Frames(1);

  helper.PressBackButton();
  // The pop-up shown last gets the key first. The one below must wait for a press in a later
  // frame, and the quit dialog comes only when no pop-up is left to take it.
  EXPECT_FALSE(upper.popUp.IsVisible());
  EXPECT_TRUE(lower.popUp.IsVisible());
  helper.PressBackButton();  // in the same frame it is still the upper one's
  EXPECT_TRUE(lower.popUp.IsVisible());
  Frames(1);
  helper.PressBackButton();
  EXPECT_FALSE(lower.popUp.IsVisible());
  EXPECT_EQ(quitDialogs, 0);
  Frames(1);
  helper.PressBackButton();
  EXPECT_EQ(quitDialogs, 1);
  EXPECT_EQ(game.VisibleModalCount(), 0);
}

TEST_F(GameTest, AStoppedCallbackDoesNotCome) {
  auto& executer = Node::Make("StepletExecuter").Add<StepletExecuterBehaviour>();
  int calls = 0;
  executer.DelayedCallback(Seconds(0.05), [&] { ++calls; });
  // Adds 100 so that a total of 1 shows which of the two callbacks came. Both are due after 0.05
  // s: not yet after 2 frames, or 0.04 s, but surely after 5.
  const StepletHandle stopped = executer.DelayedCallback(Seconds(0.05), [&] { calls += 100; });
  executer.StopSteplet(stopped);
  Frames(2);
  EXPECT_EQ(calls, 0);
  Frames(3);
  EXPECT_EQ(calls, 1);
}

}  // namespace
}  // namespace Corvana::Casual

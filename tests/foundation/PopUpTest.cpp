#include "engine/motion/Animator.h"
#include "engine/ui/Button.h"
#include "foundation/Game.h"
#include "foundation/PopUp.h"
#include "foundation/PopUpTurns.h"
#include "tests/engine/InterfaceTest.h"

namespace Corvana::Casual {
namespace {

struct SoundLog : IAudioEngine {
  void PlaySound(std::string_view name, SoundEnded, float, std::optional<float>, float, std::string_view) override {
    played += std::string(name) + " ";
  }
  std::string played;
};

struct ModalOffer : StagioBaseComponent {
  PopUp popUp{*this};
  int taps = 0, closings = 0;

  bool Show() {
    return popUp.Show([this] { Close(); });
  }
  bool Close() {
    return popUp.Hide([this] { ++closings; });
  }
  void OnClickBuy() { ++taps; }
  const std::string& State() const { return Owner().Get<Animator>()->CurrentState(); }
  Steplet CountLater() {
    co_await Seconds(0.1);
    ++taps;
  }
  static void Describe(Binder& b) { OPERATIONS(ModalOffer, OnClickBuy); }
};
COMPONENT(ModalOffer)

class PopUpTest : public InterfaceTest {
 protected:
  PopUpTest() {
    game.AudioEngine.Install(sounds);
    backKey.SetOnNotCaptured([this] { ++quitDialogs; });
  }
  ~PopUpTest() override {
    Frame::Clear();
    Game::Reset();
  }
  ModalOffer& Offer(int canvas = 1) { return *PopUp::Make<ModalOffer>(blueprint, canvas); }

  Game& game = Game::Instance();
  const std::shared_ptr<SoundLog> sounds = std::make_shared<SoundLog>();
  AndroidHelperBehaviour& backKey = Node::Make("AndroidHelper").Add<AndroidHelperBehaviour>();
  int quitDialogs = 0;
  const TemplateRef blueprint = Template::Read("offer", R"(
      <node size="400 400">
        <ModalOffer/><Image/><Button click="OnClickBuy" sound=""/>
        <Animator first="Hidden"><state name="Hidden"/><state name="Appear"/><state name="Disappear"/></Animator>
      </node>)");
};

TEST_F(PopUpTest, EachShowingHasOneOpeningAndOneExit) {
  ModalOffer& below = Offer();
  ModalOffer& offer = Offer();
  offer.Owner().ToBack();
  EXPECT_TRUE(offer.Show());
  EXPECT_FALSE(offer.Show());
  EXPECT_EQ(PopUp::Make<ModalOffer>(blueprint, 1), nullptr);
  EXPECT_EQ(offer.State(), "Appear");
  Tap(kMiddle);

  EXPECT_TRUE(offer.Close());
  EXPECT_FALSE(offer.Close() || offer.popUp.Leave() || offer.popUp.HideInstantly());
  Tap(kMiddle);  // while it fades
  EXPECT_EQ(offer.State(), "Disappear");
  EXPECT_EQ(offer.taps, 1);
  EXPECT_EQ(below.taps, 0);
  EXPECT_EQ(offer.closings, 0);
  Frames(30);
  EXPECT_EQ(offer.closings, 1);
  EXPECT_EQ(sounds->played, "sfx-woosh-in sfx-woosh-out ");

  offer.Show();
  Tap(kMiddle);
  EXPECT_EQ(offer.taps, 2);
}

TEST_F(PopUpTest, NothingOfAShowingComesAfterItsExit) {
  ModalOffer& offer = Offer();
  offer.popUp.style.appearDelay = 0.3;
  offer.Show();
  offer.popUp.Run(offer.CountLater());
  const std::function<void()> answer = offer.popUp.WhileVisible([&] { ++offer.taps; });
  Frames(2);
  backKey.PressBackButton();
  Frames(30);
  EXPECT_EQ(offer.State(), "Hidden");
  EXPECT_EQ(sounds->played, "");
  EXPECT_EQ(offer.closings, 1);

  offer.Show();
  answer();
  Frames(20);
  EXPECT_EQ(offer.State(), "Appear");
  EXPECT_EQ(offer.taps, 0);
}

TEST_F(PopUpTest, OneThatIsShownAgainWhileItFadesIsNotDestroyed) {
  const Ref<ModalOffer> offer = &Offer();
  offer->popUp.style.afterwards = PopUp::Afterwards::Destroy;
  offer->Show();
  offer->Close();
  Frames(2);
  offer->Show();
  Frames(30);
  EXPECT_EQ(offer->closings, 1);
  offer->Close();
  Frames(30);
  EXPECT_FALSE(offer);
  EXPECT_EQ(backKey.ListenerCount(), 0);
}

TEST_F(PopUpTest, TheBackKeyGoesToTheForemostEvenIfAnotherOpenedLater) {
  ModalOffer &splash = Offer(2), &unseen = Offer(1);
  splash.Show();
  Frames(1);
  unseen.Show();
  Frames(1);
  backKey.PressBackButton();
  EXPECT_FALSE(splash.popUp.IsVisible());
  EXPECT_TRUE(unseen.popUp.IsVisible());
  EXPECT_EQ(quitDialogs, 0);
}

TEST_F(PopUpTest, ThoseThatOpenTogetherComeIntoSightInTurn) {
  ModalOffer &below = Offer(), &above = Offer();
  OpenInTurns([&] {
    below.Show();
    above.Show();
  });
  Frames(2);
  EXPECT_TRUE(below.popUp.IsVisible());
  EXPECT_EQ(below.State(), "Hidden");
  EXPECT_EQ(above.State(), "Appear");

  backKey.PressBackButton();
  Frames(2);
  EXPECT_EQ(above.State(), "Disappear");
  EXPECT_EQ(below.State(), "Appear");
  EXPECT_EQ(sounds->played, "sfx-woosh-in sfx-woosh-out sfx-woosh-in ");
}

TEST_F(PopUpTest, OneThatIsDeactivatedWhileOpenHoldsNothingBack) {
  ModalOffer& offer = Offer();
  offer.Show();
  Frames(1);
  offer.Owner().SetActive(false);
  backKey.PressBackButton();
  EXPECT_EQ(quitDialogs, 1);
  EXPECT_FALSE(game.ModalIsVisible());
  EXPECT_TRUE(offer.Show());
  EXPECT_EQ(game.VisibleModalCount(), 1);
}

}  // namespace
}  // namespace Corvana::Casual

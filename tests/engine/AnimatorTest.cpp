/*
 * Checks animators and clip players on small nodes read from text. Make builds a lamp with a bulb
 * below it and keeps its Animator and Lamp; the tests then step time with Frames and compare
 * places, sizes, colours and the notes that events leave. Much rests on one idea: a state's values
 * are laid over the resting values of the node, which come back when the state ends or the node is
 * switched off. The first frame after a start shows time 0, so n frames reach n - 1 steps.
 */
#include "engine/assets/Library.h"
#include "engine/base/Log.h"
#include "engine/motion/Animator.h"
#include "engine/motion/ClipPlayer.h"
#include "engine/motion/Tween.h"
#include "engine/scene/Names.h"
#include "engine/scene/Template.h"
#include "tests/engine/EngineTest.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Engine {
namespace {

// Stands in for a game component: its fields can be moved by a part, as in Lamp.frame, and its
// operations called by an event. Without the names given in Describe the texts below couldn't
// reach them.
class Lamp : public Component {
 public:
  static void Describe(Binder& b) {
    FIELDS(Lamp, colour, frame, lit, sprite);
    OPERATIONS(Lamp, Note, Sleep, Again);
  }
  void Note(std::string_view what) { notes += what; }
  void Sleep() { Owner().SetActive(false); }
  void Again() {
    notes += "again ";
    // Restarts the very state whose event is being called; the third call lets it run out.
    if (++rounds < 3) Owner().Get<Animator>()->PlayFromStart("Ring");
  }
  // Uneven on purpose, so that a result shows whether it was multiplied with the resting colour or
  // replaced it.
  Colour colour{1, 0.5f, 1, 0.8f};
  float frame = 0;
  bool lit = false;
  SpriteRef sprite;
  std::string notes;
  int rounds = 0;
};
COMPONENT(Lamp)

class AnimatorTest : public EngineTest {
 protected:
  AnimatorTest() {
    Log::SetListener([this](Log::Level, std::string_view line) { log += std::string(line) + "\n"; });
  }
  // The listener writes to this object's log, so it must be gone before the log is.
  ~AnimatorTest() override { Log::SetListener(nullptr); }

  // A node "lamp" with a child "bulb", with these states.
  Node& Make(const std::string& states, const std::string& attributes = "", const std::string& place = "at='10 20'") {
    kept = Template::Read("lamp", "<node " + place + " scale='2'><Lamp/><Animator " + attributes + ">" + states +
                                      "</Animator><node name='bulb' turn='30' at='1 0'/></node>");
    // Just the template is checked here; a part whose node is missing is found later, when the
    // animator runs.
    EXPECT_TRUE(kept->Problems().empty()) << log;
    Node& made = kept->Make();
    animator = made.Get<Animator>();
    lamp = made.Get<Lamp>();
    return made;
  }
  std::string log;
  std::shared_ptr<const Template> kept;
  Ref<Animator> animator;
  Ref<Lamp> lamp;
};

TEST_F(AnimatorTest, MovesWhatIsListedFromWhereItRestsAndEndsExactly) {
  Node& node = Make(R"(<state name="In">
      <part y="0:-3 0.3:0:out-quad" scale="0:0 0.3:1:out-back" alpha="0:0.5 0.1:1" colour="0:#000000 0.3:#ffffff"
            Lamp.frame="0:0 0.3:6" Lamp.lit="0:false 0.15:true"/>
      <part node="bulb" turn="0:90 0.3:0"/></state>)");
  Node& bulb = *node.At("bulb");
  const Quaternion rest = bulb.Rotation();
  EXPECT_EQ(node.Position(), Vec3(10, 20));  // until its first frame's turn comes
  Frames(1, 0.1);
  // Places are added to the resting ones, 20 - 3 = 17, while scale and alpha are multiplied: 0 * 2
  // = 0 and 0.5 * 0.8 = 0.4. The bulb's turn is added too: 30 + 90 = 120.
  EXPECT_EQ(node.Position(), Vec3(10, 17));
  EXPECT_EQ(node.Scale(), Vec3(0, 0, 1));
  EXPECT_EQ(lamp->colour, (Colour{0, 0, 0, 0.4f}));
  EXPECT_NEAR(bulb.Rotation().InDegrees().z, 120, 0.01f);
  Frames(1, 0.1);
  // At 0.1 of 0.3 seconds a number has gone a third of the way, 6 / 3 = 2. A truth can't be
  // blended and keeps its old value until its key at 0.15.
  EXPECT_NEAR(lamp->frame, 2, 1e-4f);
  EXPECT_FALSE(lamp->lit);
  EXPECT_FLOAT_EQ(lamp->colour.a, 0.8f);
  Frames(2, 0.1);
  // Exact comparisons, because a rest of rounding left at the end would add up over many plays.
  EXPECT_EQ(node.Position(), Vec3(10, 20));
  EXPECT_EQ(node.Scale(), Vec3(2, 2, 1));
  EXPECT_EQ(lamp->colour, (Colour{1, 0.5f, 1, 0.8f}));
  EXPECT_EQ(lamp->frame, 6);
  EXPECT_TRUE(lamp->lit);
  EXPECT_EQ(bulb.Rotation(), rest);
  EXPECT_FLOAT_EQ(animator->CurrentRatio(), 1);
  EXPECT_EQ(Movers::Count(), 0);  // at its end it costs nothing
}

TEST_F(AnimatorTest, CallsEachEventOnceWhateverTheFrames) {
  const std::string events =
      "<event at='0' call='Note(a)'/><event at='0.1' call='Note(b)'/><event at='0.4' call='Note(c)'/>";
  for (const double frame : {0.01, 0.1, 0.4, 7.0}) {
    Make("<state name='Once'>" + events + "</state>");
    for (double time = 0; time < 1; time += frame) Frames(1, frame);
    // With frames of 7 seconds the loop above runs once and shows just time 0; these frames carry
    // it past the events.
    Frames(2, frame);
    EXPECT_EQ(lamp->notes, "abc") << frame;
  }
  for (const double frame : {0.02, 0.08, 0.8}) {  // two rounds, and the start of the third
    Make("<state name='Round' loop='true'>" + events + "</state>");
    Frames(1, 0);
    // The last event makes a round 0.4 seconds long, so 0.8 seconds are two rounds in 40, 10 or 1
    // frames. Adding 0.5 keeps a quotient just below a whole number from losing a frame.
    for (int i = 0; i < static_cast<int>(0.8 / frame + 0.5); ++i) Frames(1, frame);
    EXPECT_EQ(lamp->notes, "abcabca") << frame;
    // The ratio of a loop goes on counting its rounds and doesn't fall back to 0.
    EXPECT_NEAR(animator->CurrentRatio(), 2, 1e-3f);
  }
  // A negative speed starts at the end, so the event at 0.4 is called first and the one at 0 last.
  Make("<state name='Back' speed='-1'>" + events + "</state>");
  Frames(10, 0.1);
  EXPECT_EQ(lamp->notes, "cba");
  EXPECT_EQ(log, "");
}

TEST_F(AnimatorTest, EventsMayChangeTheStateOrEndItAll) {
  Make("<state name='Ring' then='Rest'><event at='0.1' call='Again'/></state><state name='Rest'/>");
  Frames(12, 0.05);
  // The first two calls start Ring afresh, which must keep its "then" from leading to Rest too
  // early.
  EXPECT_EQ(lamp->notes, "again again again ");
  EXPECT_EQ(animator->CurrentState(), "Rest");

  Node& node = Make("<state name='Out'><part scale='0:1 0.1:0'/><event at='0.1' call='Sleep'/></state>");
  Frames(5, 0.05);
  EXPECT_FALSE(node.IsActive());
  // The state had shrunk it to 0, but switching off puts the resting scale back.
  EXPECT_EQ(node.Scale(), Vec3(2, 2, 1));  // ready for its next use
}

TEST_F(AnimatorTest, BeginsAnewWithEachActivationWhereverThePoolPutsIt) {
  Node& node = Make(R"(<state name="In" then="Swing"><part x="0:-5 0.2:0" scale="0:0 0.2:1"/></state>
                       <state name="Swing" loop="true"><part node="bulb" y="0:0 0.1:1 0.2:0"/></state>)");
  Frames(3, 0.05);
  node.SetActive(false);
  // Switched off in the middle of a state, it gets its resting place back at once and not a
  // half-moved one.
  EXPECT_EQ(node.Position(), Vec3(10, 20));
  animator->Play("Swing");  // harmless
  EXPECT_EQ(animator->CurrentState(), "");
  node.SetPosition({50, 0});
  node.SetScale(1);
  node.SetActive(true);
  EXPECT_EQ(animator->CurrentState(), "In");
  node.SetPosition({60, 0});  // also when it is placed after it woke up
  Frames(1, 0.05);
  // The resting place is taken at the first frame and not at activation: 60 - 5 = 55. Taken
  // earlier it would be 45, and a node placed late by its pool would jump.
  EXPECT_EQ(node.Position(), Vec3(55, 0));
  Frames(6, 0.05);
  EXPECT_EQ(animator->CurrentState(), "Swing");
  EXPECT_EQ(node.Position(), Vec3(60, 0));
  EXPECT_EQ(node.Scale(), Vec3(1, 1, 1));
  animator->Play("In");
  EXPECT_EQ(node.At("bulb")->Position(), Vec3(1, 0));  // the next state doesn't move it, so it is put back
}

TEST_F(AnimatorTest, LeavesToCodeWhatIsNotItsOwn) {
  Node& node = Make(R"(<state name="Breathe" loop="true"><part y="0:0 0.1:1 0.2:0"/></state>)");
  Frames(2, 0.05);
  EXPECT_EQ(node.Position(), Vec3(10, 20.5f));
  // Code and animator now both move the node. The animator must notice a place it didn't set
  // itself and take it as the new resting place, or it would drag the node back to 20.
  Tween::MoveLocal(node, {40, 60}, 0.1f);
  Frames(3, 0.05);
  EXPECT_EQ(node.Position().x, 40);
  EXPECT_GE(node.Position().y, 60);  // it goes on breathing where it is now
  animator->SetOn(false);
  // An animator that is off writes nothing, and once on again it breathes about this new place, so
  // y is at most 2 + 1.
  node.SetPosition({1, 2});
  Frames(3, 0.05);
  EXPECT_EQ(node.Position(), Vec3(1, 2));
  animator->SetOn(true);
  Frames(5, 0.05);
  EXPECT_EQ(animator->CurrentState(), "Breathe");
  EXPECT_LE(node.Position().y, 3);
  node.SetActive(false);
  EXPECT_EQ(node.Position(), Vec3(1, 2));
}

TEST_F(AnimatorTest, ShowsWhatCodeHadHidden) {
  Node& node =
      Make("<state name='Idle'/><state name='Appear' then='Idle'><part scale='0:0 0.1:1' alpha='0:0 0.1:1'/></state>");
  Frames(2);
  // A resting scale or alpha of 0 would keep any product at 0 and the node would never appear.
  // Such a 0 therefore counts as 1, which is why the results are 1 and not the 2 and 0.8 it was
  // made with.
  node.SetScale(0);
  lamp->colour.a = 0;
  animator->Play("Appear");
  Frames(10);
  EXPECT_EQ(animator->CurrentState(), "Idle");
  EXPECT_EQ(node.Scale(), Vec3(1, 1, 1));
  EXPECT_EQ(lamp->colour.a, 1);
}

TEST_F(AnimatorTest, TwoAnimatorsOnOneThingDoNotAddUp) {
  Node& node = Make(R"(<state name="Breathe" loop="true"><part node="bulb" scale="0:1.1 0.2:1.2 0.4:1.1"/></state>)");
  const auto pulse =
      AnimatorSet::Read("pulse", "<a><state name='P' loop='true'><part scale='0:1.5 1:1.5'/></state></a>");
  Node& bulb = *node.At("bulb");
  // Now the lamp's animator and the bulb's own both scale the bulb. If either took the other's
  // result for the resting scale, the factors would multiply frame after frame; after 100 frames
  // it still has to be 1.5, and 1 when all is off.
  bulb.Add<Animator>().SetStates(pulse);
  Frames(100, 0.05);
  EXPECT_FLOAT_EQ(bulb.Scale().x, 1.5f);
  node.SetActive(false);
  EXPECT_EQ(bulb.Scale(), Vec3(1, 1, 1));
}

TEST_F(AnimatorTest, ABoxKeepsItsPlaceWhenTheScreenChanges) {
  Node& screen = Node::Make("screen");
  screen.SetBox({});
  screen.SetSize({720, 1280});
  Node& node = Make("<state name='In'><part y='0:-100 1:0' height='0:50 1:0'/></state>", "",
                    "at='0.1 -30.3' anchor='top' size='100 80'");
  node.SetParent(&screen, Keep::LocalPlace);
  // Neither number can be held exactly as a float, so adding and taking away an offset would leave
  // a trace that the exact comparisons below find.
  node.SetPlace({0.1f, -30.3f});
  const Vec3 before = node.Position();
  Frames(2, 0.1);
  // At a tenth of the second, 45 of the additional 50 are left: 80 + 45 = 125.
  EXPECT_FLOAT_EQ(node.Size().y, 125);
  // Changed in the middle of the state: what is kept must be the place relative to the anchor, as
  // a position from the old size would be wrong on the new one.
  screen.SetSize({1080, 2340});
  Frames(12, 0.1);
  EXPECT_EQ(node.GetBox()->place, (Vec2{0.1f, -30.3f}));
  EXPECT_EQ(node.Size(), (Vec2{100, 80}));
  screen.SetSize({720, 1280});
  EXPECT_EQ(node.Position(), before);
}

TEST_F(AnimatorTest, FollowsTriggersAndTruths) {
  ExpectError("no state Disapear");
  Node& node = Make(R"(<state name="Idle"/>
    <state name="Shine" when="Shine" from="Idle" then="Idle"><part y="0:0 0.2:0"/></state>
    <state name="Claimed" when="Claim"><part y="0:0 0.2:0"/></state>
    <state name="On" layer="1" when="Selected"/><state name="Off" layer="1" when="!Selected"/>)",
                    "first='Claimed'");
  const auto states = [&] { return animator->CurrentState() + " " + animator->CurrentState(1); };
  Frames(1);
  // A layer begins with its first state whatever its condition says; Selected isn't true yet.
  EXPECT_EQ(states(), "Claimed On");
  animator->SetTrigger("Shine");
  animator->SetBool("Selected", true);
  // Only the value at the time of the frame counts, so the short truth before it leaves no trace.
  animator->SetBool("Selected", false);
  Frames(1);
  EXPECT_EQ(states(), "Claimed Off");
  animator->Play("Idle");
  Frames(1);
  EXPECT_EQ(states(), "Shine Off");  // the trigger had waited for Idle
  Frames(20);
  EXPECT_EQ(states(), "Idle Off");
  animator->SetTrigger("Claim");
  // A trigger taken back before the next frame must not lead to Claimed.
  animator->ResetTrigger("Claim");
  Frames(2);
  EXPECT_EQ(states(), "Idle Off");
  node.SetActive(false);
  // Truths set while the node is off are kept, while the states begin anew, here with Claimed.
  animator->SetBool("Selected", true);
  node.SetActive(true);
  Frames(1);
  EXPECT_EQ(states(), "Claimed On");
  EXPECT_EQ(log, "");
  for (int i = 0; i < 3; ++i) animator->Play("Disapear");
  // One line for three calls, so that a wrong name called in each frame doesn't flood the log.
  EXPECT_EQ(log, "lamp(Clone): its animator has no state Disapear\n");
}

TEST_F(AnimatorTest, LoopsBelowAHiddenNodeWait) {
  Node& screen = Node::Make("screen");
  screen.Add<Animator>().SetStates(
      AnimatorSet::Read("s", "<a><state name='Shown'/><state name='Hidden' hides='true'/></a>"));
  Node& node = Make(
      "<state name='Turn' loop='true'><part node='bulb' x='0:0 1:100'/></state>"
      "<state name='Out'><event at='0.1' call='Note(out)'/></state>");
  node.SetParent(&screen);
  Frames(5);
  screen.Get<Animator>()->Play("Hidden");
  const Vec3 hidden = node.At("bulb")->Position();
  Frames(5);
  // A loop that nobody sees is left standing and goes on when its screen is shown again.
  EXPECT_EQ(node.At("bulb")->Position(), hidden);
  screen.Get<Animator>()->Play("Shown");
  Frames(1);
  EXPECT_NE(node.At("bulb")->Position(), hidden);
  screen.Get<Animator>()->Play("Hidden");
  animator->Play("Out");
  Frames(10);
  EXPECT_EQ(lamp->notes, "out");  // whatever calls something goes on
}

TEST_F(AnimatorTest, ClipPlayerPlaysStopsSeeksAndTurnsBack) {
  const auto made = Template::Read("egg", R"xml(<node><Lamp/><ClipPlayer>
      <clip name="hop"><part y="0:0 0.2:10 0.4:0"/><event at="0.4" call="Note(hop)"/></clip>
      <clip name="turn" loop="true"><part turn="0:0 1:360"/></clip></ClipPlayer></node>)xml");
  ASSERT_TRUE(made->Problems().empty()) << log;
  Node& node = made->Make();
  ClipPlayer& player = *node.Get<ClipPlayer>();
  // The first clip starts by itself.
  EXPECT_TRUE(player.IsPlaying("hop"));
  Frames(2, 0.1);
  EXPECT_FLOAT_EQ(node.Position().y, 5);
  player.Play("turn");
  // Changing the clip puts back what the last one moved, without waiting for a frame.
  EXPECT_EQ(node.Position().y, 0);
  Frames(30, 0.1);
  EXPECT_TRUE(player.IsPlaying("turn"));
  player.Play("hop");
  Frames(3, 0.1);
  player.Stop();
  Frames(3, 0.1);
  // Stop leaves the pose as it is, here the top of the hop at 0.2 seconds.
  EXPECT_FLOAT_EQ(node.Position().y, 10);
  player.Seek(0.3f);
  EXPECT_NEAR(node.Position().y, 5, 1e-4f);
  player.speed = -2;
  // With a negative speed Play starts at the end and not at the 0.3 sought before: 0.4 - 0.1 * 2 =
  // 0.2 seconds, where y is 10. This start also calls the event at 0.4, the single "hop" in the
  // notes, since the earlier hops were broken off before it.
  player.Play();
  Frames(2, 0.1);
  EXPECT_FLOAT_EQ(node.Position().y, 10);
  Frames(3, 0.1);
  EXPECT_FALSE(player.IsPlaying());
  EXPECT_EQ(node.Get<Lamp>()->notes, "hop");
  EXPECT_EQ(node.Position().y, 0);
}

TEST_F(AnimatorTest, ToldWhatItCannotRead) {
  ExpectError("no node nobody");
  ExpectError("bulb has no colour");
  // In turn: a value that is no number, an unknown property, times that run backwards, an unknown
  // colour and an event without a call. These can be told from the text alone, so reading throws;
  // a missing node or colour shows up at run time and is logged.
  for (const char* broken : {"<part y='0:a'/>", "<part wobble='0:1'/>", "<part y='1:0 0:1'/>",
                             "<part colour='0:nocolour'/>", "<event at='1'/>"}) {
    EXPECT_THROW(Clip::Read("broken", "<clip>" + std::string(broken) + "</clip>"), FormatError) << broken;
  }
  Make("<state name='In'><part node='nobody' y='0:0 1:1'/><part node='bulb' alpha='0:0 1:1'/></state>");
  Frames(3);
  EXPECT_NE(log.find("no node nobody"), log.npos);
  EXPECT_NE(log.find("bulb has no colour or alpha"), log.npos);
}

}  // namespace
}  // namespace Corvana::Engine

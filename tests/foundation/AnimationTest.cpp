/*
 * Lets animation components run for a known number of frames and compares what their nodes then
 * show with expected values. Nodes come from XML through the fixture or are put together in code.
 * Frames moves time on by 0.02 s a frame unless another length is given, as for the tiles. Values
 * set without animation are checked at once; whatever a component does in its update is checked
 * after the frames it needs.
 */
#include "engine/draw/SpriteRenderer.h"
#include "engine/motion/ClipPlayer.h"
#include "engine/scene/Template.h"
#include "foundation/animation/AnimateTiledTextureBehavior.h"
#include "foundation/animation/LoadingGaugeBehaviour.h"
#include "foundation/animation/SequentialFade.h"
#include "foundation/animation/SimpleGaugeBehaviour.h"
#include "foundation/animation/SpriteFrames.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {

class AnimationTest : public FoundationTest {
 protected:
  // The text after the check is evaluated only if the check fails, so front() is not called on an
  // empty list.
  static Node& Make(const char* xml) {
    const auto made = Template::Read("test", xml);
    EXPECT_TRUE(made->Problems().empty()) << made->Problems().front();
    return made->Make();
  }
};

TEST_F(AnimationTest, AGaugeIsNeverMoreThanFull) {
  Node& node = Make("<node><SimpleGaugeBehaviour fill='bar'/><node name='bar'><Image/></node></node>");
  auto& gauge = *node.Get<SimpleGaugeBehaviour>();
  EXPECT_EQ(gauge.fill->fillAmount, 0);
  gauge.SetPercentage(1.7f);
  EXPECT_EQ(gauge.GetPercentage(), 1);
  EXPECT_EQ(gauge.fill->fillAmount, 1);
}

TEST_F(AnimationTest, ABarKeepsItsLeftEdge) {
  Node& node = Make("<node><LoadingGaugeBehaviour/><node name='Fill' scale='2'><SpriteRenderer/></node></node>");
  Node& fill = *node.At("Fill");
  auto sprite = std::make_shared<Sprite>();
  sprite->size = {400, 20};
  fill.Get<SpriteRenderer>()->sprite = sprite;
  auto& gauge = *node.Get<LoadingGaugeBehaviour>();
  gauge.Initialize(0, 10);
  // Half of the range 0 to 10 takes the scale from 2 to 1. Shrinking about the middle would pull
  // in both edges, so the bar also has to move left, here by 1.
  gauge.SetValue(5, false);
  EXPECT_EQ(fill.Scale().x, 1);
  EXPECT_EQ(fill.Position().x, -1);
  gauge.SetValue(10, true);
  Frames(12);
  EXPECT_EQ(fill.Scale().x, 2);
  EXPECT_EQ(fill.Position().x, 0);
}

TEST_F(AnimationTest, GroupsFadeInOneAfterAnotherEachTimeTheNodeAppears) {
  Node& node = Make(R"(<node>
    <SequentialFade alphaVariation="0:0 1:1">
      <groups canvasGroup="a" delay="0.1"/><groups canvasGroup="b" delay="0.2"/>
    </SequentialFade>
    <node name="a"><CanvasGroup/></node><node name="b"><CanvasGroup/></node></node>)");
  const auto* a = node.At("a")->Get<CanvasGroup>();
  const auto* b = node.At("b")->Get<CanvasGroup>();
  // Without the delays of 0.1 and 0.2 s, 1.8 s leave 0.75 s for each fade. After 0.48 s the first
  // has faded for 0.38 s, which gives an alpha of about 0.51; it ends at 0.85 s, before the check
  // at 0.92 s.
  for (int round = 0; round < 2; ++round) {
    EXPECT_EQ(a->alpha, 0);
    EXPECT_FALSE(a->takesInput);
    Frames(24);  // 0.48 s: halfway through the first
    EXPECT_NEAR(a->alpha, 0.5, 0.05);
    EXPECT_EQ(b->alpha, 0);
    Frames(22);
    EXPECT_EQ(a->alpha, 1);
    EXPECT_TRUE(a->takesInput);
    EXPECT_FALSE(b->takesInput);
    Frames(48);  // 1.88 s in all; 1.8 s and a frame for each wait are enough
    EXPECT_TRUE(b->takesInput);
    // Going and coming back must set both groups to 0 again, which the second round checks at its
    // start.
    node.SetActive(false);
    node.SetActive(true);
  }
}

TEST_F(AnimationTest, AFilmStripStopsAfterItsLastPicture) {
  Node& node = Node::Make("film");
  auto& renderer = node.Add<SpriteRenderer>();
  auto& film = node.Add<LegacyAnimateSpriteRenderer>();
  for (int i = 0; i < 4; ++i) film.frames.push_back(std::make_shared<Sprite>());
  film.frame = 2.9f;
  Frames(1);
  EXPECT_EQ(renderer.sprite, film.frames[2]);
  // Past the end of four pictures the frame is held at 4 and the renderer keeps what it had. The
  // fourth picture was leapt over, so the third stays.
  film.frame = 5.7f;
  Frames(1);
  EXPECT_EQ(film.frame, 4);
  EXPECT_EQ(renderer.sprite, film.frames[2]);
}

TEST_F(AnimationTest, TilesAreShownInTheirOrder) {
  Node& node = Node::Make("tiles");
  // Kept inactive until the material is in place, so that the behaviour starts with something to
  // move.
  node.SetActive(false);
  const auto material = node.Add<SpriteRenderer>().material = std::make_shared<Material>();
  node.Add<AnimateTiledTextureBehavior>();
  node.SetActive(true);
  // Four tiles of half the size, row by row. The second tile comes first, and after the fourth the
  // round begins again at (0, 0).
  for (const Vec2 tile : {Vec2{0.5f, 0}, Vec2{0, 0.5f}, Vec2{0.5f, 0.5f}, Vec2{0, 0}, Vec2{0.5f, 0}}) {
    EXPECT_EQ(material->textureOffset, tile);
    Frames(1, 0.1);
  }
  EXPECT_EQ(material->textureScale, Vec2(0.5f, 0.5f));
}

TEST_F(AnimationTest, AClipsEventCanSendItBack) {
  Node& node = Make(R"(<node><LoopAnimation animationName="beat"/><ClipPlayer>
    <clip name="beat"><part x="0:0 1:1"/><event at="0.8" call='Loop(0.5)'/></clip></ClipPlayer></node>)");
  const auto& player = *node.Get<ClipPlayer>();
  // 100 frames are 2 s, far more than the 0.8 s to the event. The limit of 0.85 leaves room for
  // the frame that passes 0.8, and ending at 0.5 or later shows that the clip did not go back to
  // its start.
  for (int i = 0; i < 100; ++i) {
    Frames(1);
    ASSERT_LT(player.Seconds(), 0.85f);
  }
  EXPECT_GE(player.Seconds(), 0.5f);
}

}  // namespace Corvana::Casual

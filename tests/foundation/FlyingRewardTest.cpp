/*
 * Sends rewards flying and counts, through the callbacks of Show, how much has arrived after a
 * given time. The parts passed to onUpdate must add up to the amount, whether the flight ends by
 * itself or is cut short by the next one.
 */
#include "engine/scene/Template.h"
#include "foundation/FlyingRewardBehaviour.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {

class FlyingRewardTest : public FoundationTest {
 protected:
  void Fly(int amount) {
    reward.Show({.position = {},
                 .targetPosition = {3, 4, 0},
                 .amount = amount,
                 .showAmount = true,
                 .onFirstRewardArrives = [this] { ++firstArrivals; },
                 .onUpdate = [this](int part) { arrived += part; },
                 .onCompleted = [this] { ++completed; }});
  }

  // 50 frames make a second; the half rounds to the nearest frame, as the cast alone would cut
  // off.
  static void Pass(double seconds) { Frames(static_cast<int>(seconds * 50 + 0.5)); }

  std::shared_ptr<const Template> made = Template::Read("flying", R"(
    <node>
      <FlyingRewardBehaviour animator="." textAmount="." particles="rewards"/>
      <Animator><state name="Appear"/></Animator> <Label/> <node name="rewards"><ParticleSystem/></node>
    </node>)");
  // Must stay below made, which it is built from: members are initialised in the order of their
  // declaration.
  FlyingRewardBehaviour& reward = *made->Make().Get<FlyingRewardBehaviour>();
  int firstArrivals = 0, arrived = 0, completed = 0;
};

TEST_F(FlyingRewardTest, EverythingIsCountedAsItArrives) {
  Fly(7);
  Pass(0.5);
  EXPECT_EQ(arrived, 0);
  // Nothing has arrived after 0.5 s, a part after about 0.85 s and all 7 after about 1.25 s.
  Pass(0.35);
  EXPECT_GT(arrived, 0);
  EXPECT_LT(arrived, 7);
  Pass(0.4);
  EXPECT_EQ(arrived, 7);
  Pass(2);
  EXPECT_EQ(firstArrivals, 1);
  EXPECT_EQ(completed, 1);
}

TEST_F(FlyingRewardTest, AFlightThatIsFollowedByAnotherArrivesAtOnce) {
  Fly(7);
  Pass(0.2);
  Fly(5);
  // No frame has passed since the second Show, so the call itself must have delivered what was
  // left of the 7. The 5 then bring the sum to 12.
  EXPECT_EQ(arrived, 7);
  Pass(3);
  EXPECT_EQ(arrived, 12);
}

TEST_F(FlyingRewardTest, NothingArrivesOfNothing) {
  Fly(0);
  Pass(3);
  // Without a reward there is no first arrival, but whoever waits for the end is still told.
  EXPECT_EQ(firstArrivals, 0);
  EXPECT_EQ(completed, 1);
}

}  // namespace Corvana::Casual

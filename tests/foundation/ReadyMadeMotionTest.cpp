#include <filesystem>

#include "engine/base/Files.h"
#include "engine/base/Log.h"
#include "engine/motion/Animator.h"
#include "tests/engine/EngineTest.h"

namespace Corvana::Engine {
namespace {

namespace fs = std::filesystem;

class Card : public Component {
 public:
  Colour colour;
  static void Describe(Binder& b) { FIELDS(Card, colour); }
};

// Whatever a ready-made set does to a node, in the end it stands as it stood, or can't be seen.
TEST(ReadyMadeMotion, EveryStateEndsAtRestOrHidden) {
  std::string log;
  Log::SetListener([&](Log::Level, std::string_view line) { log += line; });
  int sets = 0;
  for (const auto& file : fs::recursive_directory_iterator(HOUSE_SOURCES "/foundation/content/resources/motion")) {
    if (file.path().extension() != ".animator") continue;
    ++sets;
    const auto set = AnimatorSet::Read(file.path().stem().string(), *Files::Read(file.path().string()));
    for (const AnimatorState& state : set->states) {
      Frame::Clear();
      Node& node = Node::Make(set->first);
      node.SetPosition({3, 4});
      Card& card = node.Add<Card>();
      Animator& animator = node.Add<Animator>();
      animator.SetStates(set);
      animator.PlayFromStart(state.name);
      const float length = state.clip ? state.clip->length : 0;
      for (int i = 0; i < 2; ++i) Frame::Run(state.loop ? 0 : length);
      Frame::Run(0);
      const bool isPressed = state.name == "Pressed";  // until the finger leaves
      if (animator.IsHiding()) {
        EXPECT_EQ(card.colour.a, 0) << file.path() << state.name;
      } else if (!isPressed) {
        EXPECT_EQ(card.colour.a, 1) << file.path() << state.name;
        EXPECT_EQ(node.Position(), Vec3(3, 4)) << file.path() << state.name;
        EXPECT_EQ(node.Scale(), Vec3(1, 1, 1)) << file.path() << state.name;
        EXPECT_EQ(node.Rotation(), Quaternion{}) << file.path() << state.name;
      }
    }
  }
  Frame::Clear();
  Log::SetListener(nullptr);
  EXPECT_GE(sets, 9);
  EXPECT_EQ(log, "");
}

}  // namespace
}  // namespace Corvana::Engine

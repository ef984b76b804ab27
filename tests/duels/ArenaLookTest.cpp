/*
 * Checks how an arena's colour gets from text to the material of the images it names. The material
 * is fetched once and looked at after each change, so the behaviour has to change that very
 * material and not put another in its place.
 */
#include <gtest/gtest.h>

#include "duels/arenas/ArenaLook.h"
#include "engine/scene/Template.h"
#include "tests/engine/EngineTest.h"

namespace Corvana::Casual {
namespace {

class ArenaLookTest : public EngineTest {};

TEST_F(ArenaLookTest, AColourIsFourNumbersOrNone) {
  Node& arena = Template::Read("arena",
                               R"(<node><ArenaMaterialBehaviour images="rail" colour="#ff0000"/>
                                  <node name="rail" size="10 10"><Image/></node></node>)")
                    ->Make();
  auto& look = *arena.Get<ArenaMaterialBehaviour>();
  const MaterialRef material = arena.At("rail")->Get<Image>()->material;
  EXPECT_EQ(material->colour, (Colour{1, 0, 0, 1}));
  // Too few or too many numbers, a colon at the end and wrong separators all leave the last good
  // colour.
  for (const char* nonsense : {"", "red", "1:0.5:0", "1:0.5:0:1:1", "1:0.5:0:", "1;0.5;0;1"}) {
    look.SetColorByValuesString(nonsense);
    EXPECT_EQ(material->colour, (Colour{1, 0, 0, 1})) << nonsense;
  }
  look.SetColorByValuesString("1:0.5:0:1");
  EXPECT_EQ(material->colour, (Colour{1, 0.5f, 0, 1}));
  // Green is still the 0 of #ff0000, although the material now shows 0.5.
  EXPECT_EQ(look.ColorG(), 0) << "the channels keep their values";
}

}  // namespace
}  // namespace Corvana::Casual

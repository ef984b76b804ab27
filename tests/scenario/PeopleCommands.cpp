// The commands about the person who watches a level.
//
//   talked to 36                   # she is the one whom the player talked to last
//   expect person 36 worried       # is on the screen, in that mood
#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "engine/ui/Image.h"
#include "foundation/Game.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

void TalkedTo(Run&, const Line& line) {
  Game& game = Game::Instance();
  PlayerNpcMatches& matches = *game.PlayerNpcMatches();
  matches.SetCurrentMatch(&matches.RestoreNpc(*Ref(game.NpcCollection()->GetNpc(ToInt(line.words.at(2))))));
  matches.Save();
}

void ExpectPerson(Run&, const Line& line) {
  const Node* face = FindVisible("expression");
  const std::string shown = face ? face->Get<Image>()->PictureName() : "nobody";
  if (!shown.starts_with("npc" + line.words.at(2) + "-living-" + line.words.at(3)))
    throw Difference("there is " + shown);
}

const bool kPeopleCommands[] = {
    Register("talked to", TalkedTo),
    Register("expect person", ExpectPerson),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario

// The commands about animated pictures and voice lines.
#include "album/SoloSound.h"
#include "album/animated/AnimatedCgManager.h"
#include "foundation/Game.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

void WinPiece(Run&, const Line& line) {
  Game::Instance().AnimatedCgManager()->ReceivePieceFromEvent(ToInt(Word(line, 2)), "scenario");
}

void ExpectPieces(Run&, const Line& line) {
  const AnimCg* cg = Game::Instance().AnimatedCgManager()->GetAnimCg(ToInt(Word(line, 2)));
  const int count = cg ? cg->UnlockedCount() : -1;
  if (count != ToInt(Word(line, 3))) throw Difference("it has " + std::to_string(count) + " pieces");
}

void ExpectSound(Run&, const Line& line) {
  const std::string& playing = SoloSound::Instance().Playing();
  if (playing != Word(line, 2)) throw Difference("it is \"" + playing + "\"");
}

void ChangeLanguage(Run&, const Line& line) {
  Game::Instance().LocalizationEngine()->SetCurrentLanguage(Word(line, 2));
}

const bool kAlbumMediaCommands[] = {
    Register("win piece", WinPiece),
    Register("expect pieces", ExpectPieces),
    Register("expect listening", ExpectSound),
    Register("change language", ChangeLanguage),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario

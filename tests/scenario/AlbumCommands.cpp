// The commands about the album.
#include "album/puzzle/ModalBuyPuzzleCgPieceBehaviour.h"
#include "foundation/Game.h"
#include "tests/scenario/Script.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual::Scenario {
namespace {

PuzzlePart PartIn(const Line& line, size_t word) {
  return {ToInt(Word(line, word)), Word(line, word + 1) == "top" ? 1 : 2};
}

void WinPuzzlePart(Run&, const Line& line) { Game::Instance().Wallet()->Grant({.puzzleParts = {PartIn(line, 2)}}); }

void OfferPuzzlePart(Run& run, const Line& line) {
  ModalBuyPuzzleCgPieceBehaviour::Open(PartIn(line, 2));
  run.Seconds(0.5);
}

void ExpectPuzzle(Run&, const Line& line) {
  std::string owned;
  for (const int part : {1, 2}) {
    const PuzzleCgPart* found = Game::Instance().PlayerPuzzleCgs()->GetPart({ToInt(Word(line, 2)), part});
    if (found && found->Unlocked) owned += part == 1 ? "top" : "bottom";
  }
  const std::string expected = Word(line, 3);
  if (owned != (expected == "whole" ? "topbottom" : expected == "locked" ? "" : expected))
    throw Difference("the player has \"" + owned + "\"");
}

const bool kAlbumCommands[] = {
    Register("win part", WinPuzzlePart),
    Register("offer part", OfferPuzzlePart),
    Register("expect puzzle", ExpectPuzzle),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario

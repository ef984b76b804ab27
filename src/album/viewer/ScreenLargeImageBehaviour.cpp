/*
 * Shows one picture in one of four areas and measures how long it was open. ShowTexture and
 * ShowPuzzleCg first set or clear match, because Open and ShowBottomBar read it to tell a
 * character's picture from a puzzle. Open starts the clock and the animation. Close stops the
 * clock and logs, but leaves the picture visible; Hide clears the areas and switches the node off
 * without logging.
 */
#include "album/viewer/ScreenLargeImageBehaviour.h"

#include <algorithm>

#include "engine/scene/Time.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

// The limit lies just under 9 / 16 = 0.5625, so a screen of 1080 x 1920 does not count as
// narrower, while 1080 x 2400 gives 0.45 and does.
bool IsNarrowerThan9To16() {
  const Vec2 screen = CanvasUtil::GetCanvas(1)->Size();
  return screen.x / screen.y < 0.56f;
}

// Neither sold nor a prize at present: the player is told where such pieces come from.
bool IsOutOfReach(const PuzzleCgPart& part) {
  return !part.Unlocked && !part.IsPurchasable() && !part.IsGivenAsRewardInCurrentActiveLiveOps();
}

std::vector<PuzzlePart> BothParts(int cgId) { return {{cgId, 1}, {cgId, 2}}; }

PlayerPuzzleCgs& PuzzlesInViewer() { return *Game::Instance().PlayerPuzzleCgs(); }

}  // namespace

COMPONENT(ScreenLargeImageBehaviour)

void ScreenLargeImageBehaviour::Describe(Binder& b) {
  using Item = ScreenLargeImageBehaviour;
  FIELDS(Item, animator, image, imageSquare, imageTall, imagePuzzle, bottomDefault, bottomEventOver, wayToPieces,
         textPriceAllPieces);
  OPERATIONS(Item, OnClickBuyAllPieces);
}

void ScreenLargeImageBehaviour::Created() { PuzzlesInViewer().Attach(*this); }

// --- Showing

void ScreenLargeImageBehaviour::Open(int newPicture, Source newSource) {
  picture = newPicture;
  source = newSource;
  openedStartTime = Time::Fixed();
  isOpen = true;
  Owner().SetActive(true);
  // The areas are all switched off first, since the item is reused and the last picture may have
  // used another one; ShowTexture then switches on the one it needs.
  for (const auto& area : {image, imageSquare, imageTall}) area->Owner().SetActive(false);
  imagePuzzle->Owner().SetActive(!match);
  ShowBottomBar();
  animator->PlayFromStart(source == Source::Reward ? "AppearBigAward" : "Appear");
}

void ScreenLargeImageBehaviour::ShowTexture(PlayerNpcMatch& newMatch, int cgIndex, Source newSource) {
  match = &newMatch;
  Open(cgIndex, newSource);
  const Npc& npc = match->Npc();
  const Ref<Image>& area = cgIndex == 0 ? imageSquare : IsNarrowerThan9To16() ? imageTall : image;
  area->Owner().SetActive(true);
  area->ShowPicture(cgIndex == 0 ? npc.GetSwipeTexture() : npc.GetCGTexture(cgIndex));
}

void ScreenLargeImageBehaviour::ShowPuzzleCg(int cgId) {
  match = nullptr;
  Open(cgId, Source::Album);
  imagePuzzle->Show(cgId);
}

void ScreenLargeImageBehaviour::ShowBottomBar() {
  // A character's picture has no puzzle, so it gets the default bar and no hint about pieces.
  PuzzleCg* puzzle = match ? nullptr : PuzzlesInViewer().GetPuzzleCg(picture);
  const bool isSoldWhole = puzzle && puzzle->AllPiecesPurchasable();
  bottomEventOver->SetActive(isSoldWhole);
  bottomDefault->SetActive(!isSoldWhole);
  wayToPieces->SetActive(puzzle && std::ranges::any_of(puzzle->Parts, IsOutOfReach));
  textPriceAllPieces->text = std::to_string(PuzzlesInViewer().PriceOf(BothParts(picture)));
}

// --- Buying

void ScreenLargeImageBehaviour::OnClickBuyAllPieces() { PuzzlesInViewer().BuyParts(BothParts(picture)); }

// Redraws the bar only while this very puzzle is open; an unlocked part of another puzzle changes
// nothing here.
void ScreenLargeImageBehaviour::OnUnlockedPuzzlePart(PuzzlePart part) {
  if (isOpen && !match && part.cgId == picture) ShowBottomBar();
}

// --- Closing

void ScreenLargeImageBehaviour::Close() {
  // The exchange lets each opening be logged at most once, even if Close is called again. A reward
  // ends its opening here too, but is not logged.
  if (!std::exchange(isOpen, false) || source == Source::Reward) return;
  PuzzleCg* puzzle = match ? nullptr : PuzzlesInViewer().GetPuzzleCg(picture);
  if (!match && !(puzzle && puzzle->HasUnlockedPart())) return;
  FirebaseParameters parameters;
  // This assignment replaces the whole list, so it has to come before the values that are
  // appended.
  if (match) parameters = {{"girl", match->Npc().Name()}, {"premium", match->Npc().IsVip() ? 1 : 0}};
  parameters.push_back({"picture", picture});
  parameters.push_back({"open_time", Time::Fixed() - openedStartTime});
  parameters.push_back({"source", puzzle ? "cg" : source == Source::Album ? "album" : "chat"});
  Game::Instance().FirebaseEngine()->LogEvent("picture", parameters);
}

void ScreenLargeImageBehaviour::Hide() {
  for (const auto& area : {image, imageSquare, imageTall}) area->ShowPicture("");
  imagePuzzle->Reset();
  animator->Play("Hidden");
  Owner().SetActive(false);
}

}  // namespace Corvana::Casual

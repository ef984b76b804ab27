/*
 * Drives the friend from level and game events: charges make him cheer or shoot, and pop-ups make
 * him hide. A full button leads from AnswerCharge through Activate, which waits for rest and locks
 * level and board, to Shoot and at last to Release, which frees both. Four flags keep these
 * overlapping steplets apart, since a pop-up may open or another charge arrive while he waits or
 * flies. Animator triggers follow the flags, so that he is shown again only when he is neither
 * hidden nor away.
 */
#include "level/boosters/charge/FriendBehaviour.h"

#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "hits/Strikes.h"
#include "level/boosters/BuildLevelBoosters.h"
#include "level/boosters/charge/BoosterButtonBehaviour.h"
#include "level/boosters/charge/BoosterViewBehaviour.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(FriendBehaviour)

namespace {
LevelPlay& FriendLevel() { return *Game::Instance().LevelPlay(); }
BoosterButtonBehaviour& ChargeButton() { return *FriendLevel().FooterSinglePlayer()->boosterButton; }

// A cube under a cloud is the last choice: nobody would see the rocket there, nor could tap it.
std::optional<BoardPosition> ChooseTarget() {
  constexpr int kTries = 100;
  WhorlBoard& board = FriendLevel().Board();
  std::optional<BoardPosition> target = board.GetRandomPosition(true);
  // The draw above counts as the first, so there are at most 100. After that the last cube drawn
  // is taken even if its square is covered; without any cube the result is empty.
  for (int tries = 1; tries < kTries && target && !board.GetSquare(*target)->CanCollectPiece(); ++tries) {
    target = board.GetRandomPosition(true);
  }
  return target;
}
}  // namespace

void FriendBehaviour::Describe(Binder& b) { FIELDS(FriendBehaviour, animator); }

void FriendBehaviour::Created() {
  FriendLevel().Attach(*this);
  Game::Instance().Attach(*this);
  projectileSceneNode = &MakeInLevelWorld("boosterRowBlasterProjectile", "global");
  projectileSceneNode->SetActive(false);
}

void FriendBehaviour::Destroyed() { Game::Instance().Detach(*this); }

// --- Coming and going -----------------------------------------------------------------------------------------------

Steplet FriendBehaviour::AppearIntro() {
  LevelPlay& level = FriendLevel();
  Owner().SetWorldPosition(level.FooterSinglePlayer()->friendPlace->WorldPosition().Flat());
  // While he enters, this lock also holds back a shot, because Activate waits for the board to be
  // unlocked.
  level.Board().AddLock();
  animator->SetTrigger("AppearIntro");
  level.PlaySound("sfx-friend-appear-intro");
  isVisible = true;
  co_await Seconds(2);
  level.Board().RemoveLock();
  level.EndTurnIfNeeded();  // a booster may have won the level meanwhile
  animator->ResetTrigger("AppearIntro");
}

void FriendBehaviour::OnModalShow() {
  // A second pop-up on top of the first finds him hidden already and changes nothing.
  if (!std::exchange(isVisible, false)) return;
  // Lets Ready be triggered again once he is back, as hiding has ended that pose.
  readyAnimIsPlaying = false;
  if (!isAway) animator->SetTrigger("Hide");
}

// Not before his entrance, nor after the level, nor while he is still behind another pop-up.
void FriendBehaviour::OnModalHide() {
  if (isVisible || FriendLevel().Phase() == LevelPhase::Stopped || Game::Instance().VisibleModalCount() > 0) return;
  isVisible = true;
  // During a flight only the flag is set; Release then triggers Appear.
  if (!isAway) animator->SetTrigger("Appear");
}

// --- The charge -----------------------------------------------------------------------------------------------------

Steplet FriendBehaviour::AnswerCharge() {
  co_await EndOfFrame();  // the button has counted it by then
  if (!ChargeButton().IsCharged()) {
    // The guard below admits one shot at a time: further charges that arrive while Activate waits
    // find the flag set and do nothing.
    if (isVisible) Cheer(ChargeButton().RemainingToCharge());
  } else if (!activateStateIsTriggered && FriendLevel().TurnIsOn()) {
    activateStateIsTriggered = true;
    co_await Activate();
  }
}

void FriendBehaviour::Cheer(int remainingToCharge) {
  constexpr int kNearlyFull = 2;
  constexpr double kHappyAnimDuration = 1;
  if (remainingToCharge > kNearlyFull) {
    // At most one cheer a second: after one at 10.0, a charge at 10.4 is passed over. With 2 or
    // fewer to go, Ready is triggered once instead, until a shot or a pop-up clears its flag.
    if (!Time::FixedIsPast(happyAnimStarted + kHappyAnimDuration)) return;
    happyAnimStarted = Time::Fixed();
    animator->SetTrigger("Happy");
    FriendLevel().PlaySound("sfx-friend-happy");
  } else if (!std::exchange(readyAnimIsPlaying, true)) {
    animator->ResetTrigger("Happy");
    animator->SetTrigger("Ready");
    FriendLevel().PlaySound("sfx-friend-ready");
  }
}

// --- The shot -------------------------------------------------------------------------------------------------------

Steplet FriendBehaviour::Activate() {
  LevelPlay& level = FriendLevel();
  // Taken before the wait, so that his own lock counts as one. A LockCount of 2 in the loop below
  // means that somebody else, such as a laser zapper, still holds the level.
  level.AddLock();
  if (!readyAnimIsPlaying && isVisible) animator->SetTrigger("Ready");
  if (!readyAnimIsPlaying) co_await Seconds(0.25);
  while (level.IsPaused() || level.BoardProcessor().IsProcessing() || level.Board().IsLocked() ||
         level.LockCount() > 1) {
    co_await NextFrame();
  }
  if (!level.TurnIsOn()) co_return;  // won or given up meanwhile, which has ended all locks

  level.Board().AddLock();
  level.boosters.friendIsShooting = true;
  co_await Seconds(0.2);
  animator->ResetTrigger("Ready");
  isAway = true;
  animator->SetTrigger("Activate");
  level.PlaySound("sfx-friend-activate");
  co_await Seconds(0.4);
  // Cleared before the target is chosen, so that when no cube is found and the charge is kept, the
  // next charge event can start a new attempt.
  activateStateIsTriggered = readyAnimIsPlaying = false;
  if (const std::optional<BoardPosition> target = ChooseTarget()) {
    co_await Shoot(*target);
  } else {
    Release();  // the charge is kept
  }
}

Steplet FriendBehaviour::Shoot(BoardPosition target) {
  // The charge is spent only here, once a target is certain.
  ChargeButton().Reset();
  RowShot::PlaceProjectile(*projectileSceneNode, target.row);
  co_await Seconds(0.45);
  // Fly reports each cell of the row, but only the target's gets a rocket. The lead of 0.9 makes
  // it drop behind him rather than ahead.
  StartSteplet(RowShot::Fly(projectileSceneNode, target.row, 0.9f, [this, target](BoardPosition cell) {
    if (cell == target) DropRocket(cell);
  }));
  co_await Seconds(1.3);
  co_await EndOfFrame();
  FriendLevel().BoardProcessor().ResumeBoardProcessing();
  co_await Seconds(0.6);
  Release();
  co_await Seconds(0.5);
  // The waits since the start of the flight add up to 2.4 seconds, longer than its 1.8, so he is
  // off the board by now.
  projectileSceneNode->SetActive(false);
}

// The cube is not collected: it scores nothing and counts for no target. A booster may have taken it meanwhile.
void FriendBehaviour::DropRocket(BoardPosition cell) {
  LevelPlay& level = FriendLevel();
  const PieceWhorl* cube = level.Board().GetPiece(cell);
  // Checked again because the target was chosen before the flight; a locked cube belongs to
  // another effect.
  if (!cube || !cube->TagStartsWith("cube") || cube->IsLocked()) return;
  ViewOf(*cube).DestroyPiece();
  PieceWhorl& rocket =
      *level.PieceFactory().Spawn(level.Random().NextBool() ? "specialBlastHorizontal" : "specialBlastVertical");
  level.Board().ReplacePiece(rocket, cell);
  level.BoardView().AddPiece(rocket);
  level.BoardProcessor().SetCubeSymbols();
  rocket.SceneNode()->Get<Animator>()->PlayFromStart("dropSpecialAnim");
  level.PlaySound("sfx-friend-rocket-drop");
}

// Undoes the two locks of Activate, and is reached with or without a target. If a pop-up hides
// him, Appear is left to OnModalHide, which finds isAway cleared.
void FriendBehaviour::Release() {
  LevelPlay& level = FriendLevel();
  isAway = false;
  animator->ResetTrigger("Activate");
  if (isVisible) animator->SetTrigger("Appear");
  level.boosters.friendIsShooting = false;
  level.Board().RemoveLock();
  level.RemoveLock();
  level.EndTurnIfNeeded();  // also if a reached goal has ended our lock before
}

}  // namespace Corvana::Casual

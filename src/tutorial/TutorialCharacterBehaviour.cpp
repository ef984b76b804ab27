#include "tutorial/TutorialCharacterBehaviour.h"

#include "board/PieceResources.h"
#include "engine/scene/Time.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "foundation/PlayerInput.h"
#include "tutorial/TutorialRenderer.h"

namespace Corvana::Casual {

COMPONENT(TutorialCharacterBehaviour)

namespace {

constexpr Vec3 kBelowMoveCount{0, 1.3f};

SpriteRef SpriteOfCubedSpecial(std::string_view tag) {
  constexpr std::pair<std::string_view, std::string_view> kSprites[] = {
      {"cubeSpecialBomb", "special-bomb-cubed"},
      {"cubeSpecialBlastHorizontal", "special-blast-horizontal-cubed"},
      {"cubeSpecialBlastVertical", "special-blast-vertical-cubed"},
      {"cubeSpecialLightning", "special-lightning-cubed"}};
  for (const auto& [cube, sprite] : kSprites) {
    if (tag == cube) return PieceResources::GetSprite(sprite);
  }
  return nullptr;
}

}  // namespace

void TutorialCharacterBehaviour::Describe(Binder& b) {
  using Self = TutorialCharacterBehaviour;
  b.Field("textSceneNode", &Self::uiText);
  FIELDS(Self, tapToContinueSceneNode, balloon, balloonSpecialCubes, cube1TopImage, cube1FrontImage,
         cube1SpecialCubedImage, cube2TopImage, cube2FrontImage, handSpacingBottom);
}

void TutorialCharacterBehaviour::LoadSceneNodes() {
  level = Game::Instance().LevelPlay();
  defaultPosition = Owner().WorldPosition();
  UseBalloon(false);
  level->Attach(*this);
  level->BoardProcessor().Attach(*this);
}

void TutorialCharacterBehaviour::SetText(const std::string& text, bool asksForTap) {
  uiText->text = text;
  tapToContinueSceneNode->SetActive(asksForTap);
  UseBalloon(false);
}

void TutorialCharacterBehaviour::UseBalloon(bool withCubes) {
  balloon->SetActive(!withCubes);
  balloonSpecialCubes->SetActive(withCubes);
}

// --- Coming and going -----------------------------------------------------------------------------------------------

void TutorialCharacterBehaviour::Show(const Tutorial& tutorial) {
  if (tutorial.IsMoveCounterTutorial()) return Show(kBelowMoveCount);
  Show({defaultPosition.x, tutorial.BottomLeftWorldPosition().y - handSpacingBottom, defaultPosition.z});
}

void TutorialCharacterBehaviour::Show() { Show({defaultPosition.x, 0, defaultPosition.z}); }

void TutorialCharacterBehaviour::Show(Vec3 worldPosition) {
  Appear(worldPosition);
  FixPositioning();
}

void TutorialCharacterBehaviour::Appear(Vec3 worldPosition) {
  delayedHideRoutine.Stop();
  Owner().SetActive(true);
  Owner().SetWorldPosition(worldPosition);
  Owner().Get<Animator>()->Play("Appear");
  visible = true;
}

void TutorialCharacterBehaviour::FixPositioning() {
  constexpr float kMargin = 5;
  const float room = (CanvasUtil::GetCanvas(0)->Size().y - Owner().Size().y) / 2;  // above and below the middle
  Vec3 position = Owner().Position();
  if (position.y > room) {
    position.y = room - kMargin;
  } else if (position.y < -room) {
    position.y = -room + kMargin;
  }
  Owner().SetPosition(position);
}

void TutorialCharacterBehaviour::OnScreenOrientationChanged(ScreenOrientation, ScreenOrientation) {
  if (visible) FixPositioning();
}

void TutorialCharacterBehaviour::Hide() {
  if (!std::exchange(visible, false)) return;
  Owner().Get<Animator>()->Play("Disappear");
  StartSteplet(DelayedRestoreTextBalloon());
}

Steplet TutorialCharacterBehaviour::DelayedRestoreTextBalloon() {
  co_await Seconds(0.5);
  if (!delayedHideRoutine.IsRunning()) UseBalloon(false);  // else the cubes are wanted again
}

void TutorialCharacterBehaviour::Dismiss() {
  if (moveReminderPause) HideMoveReminder();
  if (delayedHideRoutine.IsRunning()) {
    delayedHideRoutine.Stop();
    level->tutorialRenderer->HideBoardMask();
  }
  Hide();
}

// --- The move reminder ----------------------------------------------------------------------------------------------

void TutorialCharacterBehaviour::ResetMoveReminderTiming() { moveReminderTimeStamp = Time::Fixed(); }

void TutorialCharacterBehaviour::OnTurnStarted(bool isLocalPlayerTurn) {
  moveReminderTimeStamp = isLocalPlayerTurn ? Time::Fixed() : 0;
}

void TutorialCharacterBehaviour::OnMove(const Hit&) {
  moveReminderTimeStamp = level->LocalPlayerIsActive() ? Time::Fixed() : 0;
}

void TutorialCharacterBehaviour::OnProcessingCompleted() {
  if (level->LocalPlayerIsActive()) ResetMoveReminderTiming();
}

void TutorialCharacterBehaviour::Update() {
  constexpr double kIdleSeconds = 5;
  if (moveReminderEnabled && moveReminderTimeStamp != 0) {
    const bool couldMove = level->TakesTaps() && level->Phase() == LevelPhase::Turn &&
                           level->PlayerHasMovesRemainingInTurn() && !level->BoardProcessor().IsProcessing();
    if (!couldMove) ResetMoveReminderTiming();  // who is in the settings or the shop isn't idle
    if (Time::FixedIsPast(moveReminderTimeStamp + kIdleSeconds)) ShowMoveReminder();
  }
  if (std::exchange(removeLockNextFrame, false)) HideMoveReminder();
  removeLockNextFrame = moveReminderPause && IsNewSingleTouch();
}

void TutorialCharacterBehaviour::ShowMoveReminder() {
  constexpr const char* kReminder = "tutorialYourMoveReminder";
  Game& game = Game::Instance();
  if (IMetricsEngine* metrics = game.MetricsEngine()) {
    metrics->NewEventDesign(kReminder, 1);
    metrics->NewGameEvent({kReminder});
  }
  moveReminderPause = PointAtMoveCount();
  const ILocalizationEngine& texts = *game.LocalizationEngine();
  const int moves = level->MovesRemainingInTurn();
  std::string text = FillNamed(texts.Get(kReminder), "[moveCount]", std::to_string(moves));
  text = FillNamed(text, "[moveName]", texts.Get(moves > 1 ? "moves" : "move"));
  SetText(FillNamed(text, "[them]", texts.Get(moves > 1 ? "them" : "it")), true);
  Appear(kBelowMoveCount);
  moveReminderTimeStamp = 0;
}

void TutorialCharacterBehaviour::HideMoveReminder() {
  StopPointingAtMoveCount();
  tapToContinueSceneNode->SetActive(false);
  moveReminderPause = nullptr;
  Hide();
}

std::shared_ptr<const LevelPause> PointAtMoveCount() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (IngameUIMaskBehavior* mask = level.tutorialRenderer->MaskUI()) mask->Show(true, false);
  level.OnCountDownAttention.Raise(true);
  return level.Pause();
}

void StopPointingAtMoveCount() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (IngameUIMaskBehavior* mask = level.tutorialRenderer->MaskUI()) mask->Hide();
  level.OnCountDownAttention.Raise(false);
}

bool IsNewSingleTouch() { return PlayerInput::TouchCount() == 1 && PlayerInput::Phase() == TouchPhase::Began; }

// --- The cubed special ----------------------------------------------------------------------------------------------

void TutorialCharacterBehaviour::OnInvalidMove(const Hit& hit) {
  ResetMoveReminderTiming();
  if (hit.CubedSpecialCount() > 0 && level->Tutorials().empty()) ShowCubedSpecialHint(hit);  // a step keeps its mask
}

void TutorialCharacterBehaviour::ShowCubedSpecialHint(const Hit& hit) {
  UseBalloon(true);
  tapToContinueSceneNode->SetActive(false);
  const std::string cube = "cube-" + std::to_string(hit.PieceColor());
  for (const auto& top : {cube1TopImage, cube2TopImage}) top->SetSprite(PieceResources::GetSprite(cube + "-top"));
  for (const auto& front : {cube1FrontImage, cube2FrontImage})
    front->SetSprite(PieceResources::GetSprite(cube + "-front"));
  const SpriteRef special = SpriteOfCubedSpecial(hit.FirstPiece()->Tag());
  cube1SpecialCubedImage->Owner().SetActive(special != nullptr);  // an image without a sprite is a plain colour
  cube1SpecialCubedImage->SetSprite(special);
  if (special) cube1SpecialCubedImage->SetNativeSize();

  level->tutorialRenderer->ShowMaskAroundBoard();
  ShowHighAboveBoard();
  delayedHideRoutine = StartSteplet(DelayedHide());
}

Steplet TutorialCharacterBehaviour::DelayedHide() {
  co_await Seconds(2);
  level->tutorialRenderer->HideBoardMask();
  level->tutorialRenderer->ResetBoardMask();
  Hide();
}

}  // namespace Corvana::Casual

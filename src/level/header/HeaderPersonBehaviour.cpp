#include "level/header/HeaderPersonBehaviour.h"

#include "board/ILevel.h"
#include "board/WhorlBoardView.h"
#include "characters/NpcHelper.h"
#include "engine/scene/Names.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {
namespace {

std::string UsualMood() {
  constexpr int kFewMoves = 3;
  LevelPlay* level = Game::Instance().LevelPlay();
  if (!level || !level->IsPlaying()) return "smiling";
  if (level->LevelGoalIsReached()) return "laughing";
  const bool isMoveUnderWay = level->IsLocked() || !level->BoardProcessor().ProcessingIsCompleted();
  return level->MovesRemainingInTurn() <= kFewMoves && !isMoveUnderWay ? "worried" : "smiling";  // it may win
}

}  // namespace

COMPONENT(HeaderPersonBehaviour)

void HeaderPersonBehaviour::Describe(Binder& b) {
  FIELDS(HeaderPersonBehaviour, person);
  OPTIONAL_FIELDS(HeaderPersonBehaviour, place);
}

void HeaderPersonBehaviour::Created() { ILevel::Current().Attach(*this); }
void HeaderPersonBehaviour::Destroyed() { ILevel::Current().Detach(*this); }

void HeaderPersonBehaviour::Enabled() {
  const std::optional<int> npc = NpcHelper::SelectNpc();
  if (!npc) return;  // the template's own person and background stay
  person->SetNpc(*npc);
  if (place) place->ShowPicture(person->PictureOf("place"));
}

void HeaderPersonBehaviour::Feel(const std::string& mood, float seconds) {
  person->SetMood(mood);
  moodEnds = Time::Now() + seconds;
}

void HeaderPersonBehaviour::OnMove(const Hit& hit) {
  constexpr int kLargeGroup = 5;
  LookAt(ILevel::Current().BoardView().GetDefaultPiecePosition(hit.TapPosition()));
  if (hit.Count() >= kLargeGroup) Feel("surprised", 0.7f);
}

void HeaderPersonBehaviour::Update() {
  if (Time::Now() > moodEnds) Feel(UsualMood(), 0.5f);
}

}  // namespace Corvana::Casual

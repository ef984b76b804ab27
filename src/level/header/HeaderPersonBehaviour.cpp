#include "level/header/HeaderPersonBehaviour.h"

#include <algorithm>
#include <cmath>

#include "board/ILevel.h"
#include "board/WhorlBoardView.h"
#include "engine/assets/Library.h"
#include "engine/base/Chance.h"
#include "engine/scene/Names.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(HeaderPersonBehaviour)

void HeaderPersonBehaviour::Describe(Binder& b) {
  b.Field("who", &HeaderPersonBehaviour::who);
  b.Field("body", &HeaderPersonBehaviour::body);
  b.Field("head", &HeaderPersonBehaviour::head);
  b.Field("back", &HeaderPersonBehaviour::back);
  b.Field("face", &HeaderPersonBehaviour::face);
  b.Field("mouth", &HeaderPersonBehaviour::mouth);
  b.Field("eyes", &HeaderPersonBehaviour::eyes);
  b.Field("brows", &HeaderPersonBehaviour::brows);
}

void HeaderPersonBehaviour::Created() {
  headPlace = head->Position();
  facePlace = face->Position();
  backPlace = back->Position();
  ILevel::Current().Attach(*this);
}

void HeaderPersonBehaviour::Destroyed() { ILevel::Current().Detach(*this); }

void HeaderPersonBehaviour::Enabled() { StartSteplet(Blink()); }

Steplet HeaderPersonBehaviour::Blink() {
  while (true) {
    co_await Seconds(Chance::Between(1.4f, 4.2f));
    for (int left = Chance::Below(4) == 0 ? 2 : 1; left > 0; --left) {  // sometimes twice
      eyesAreClosed = true;
      ShowMood();
      co_await Seconds(0.11);
      eyesAreClosed = false;
      ShowMood();
      co_await Seconds(0.14);
    }
  }
}

// --- Moods ----------------------------------------------------------------------------------------------------------

std::string HeaderPersonBehaviour::UsualMood() const {
  constexpr int kFewMoves = 3;
  const LevelPlay* level = Game::Instance().LevelPlay();
  if (!level || !level->IsPlaying()) return "happy";
  if (level->LevelGoalIsReached()) return "laughing";
  return level->MovesRemainingInTurn() <= kFewMoves ? "worried" : "happy";
}

void HeaderPersonBehaviour::Feel(const std::string& newMood, float seconds) {
  mood = newMood;
  moodEnds = Time::Now() + seconds;
  ShowMood();
}

void HeaderPersonBehaviour::ShowMood() {
  const bool laughs = mood == "laughing";  // with her eyes closed anyway
  Show(*mouth, "mouth-" + mood);
  Show(*brows, "brows-" + mood);
  Show(*eyes, eyesAreClosed && !laughs ? "eyes-closed" : "eyes-" + mood);
}

void HeaderPersonBehaviour::Show(Image& part, const std::string& name) {
  const SpriteRef sprite = Library::Require<Sprite>(who + "-" + name);
  if (sprite && sprite != part.Sprite()) part.SetSprite(sprite);
}

void HeaderPersonBehaviour::OnMove(const Hit& hit) {
  constexpr int kLargeGroup = 5;
  LookAt(ILevel::Current().BoardView().GetDefaultPiecePosition(hit.TapPosition()));
  if (hit.Count() >= kLargeGroup) Feel("surprised", 0.7f);
}

void HeaderPersonBehaviour::OnSpecialExecuted(PieceWhorl&) { Feel("laughing", 1.6f); }

// --- Movement -------------------------------------------------------------------------------------------------------

void HeaderPersonBehaviour::LookAt(Vec3 worldPoint) {
  const Vec3 way = worldPoint - head->WorldPosition();
  gazeTarget = {std::clamp(way.x / 3, -1.0f, 1.0f), std::clamp(way.y / 6, -1.0f, 0.3f)};
  gazeEnds = Time::Now() + 1.3;
}

void HeaderPersonBehaviour::Update() {
  const double now = Time::Now();
  if (now > moodEnds) {
    moodEnds = now + 0.5;
    if (const std::string usual = UsualMood(); usual != mood) {
      mood = usual;
      ShowMood();
    }
  }
  if (now > gazeEnds) {  // here and there, but mostly at the player
    gazeTarget = Chance::Below(3) == 0 ? Vec2{Chance::Between(-0.7f, 0.7f), Chance::Between(-0.5f, 0.2f)} : Vec2{};
    gazeEnds = now + Chance::Between(1.5f, 3.5f);
  }
  gaze = gaze + (gazeTarget - gaze) * std::min(1.0f, Time::Delta() * 7);

  const auto breath = static_cast<float>(std::sin(now * 1.7));
  const float laugh = mood == "laughing" ? static_cast<float>(std::sin(now * 22)) * 2.5f : 0;
  const Vec3 nod{gaze.x * 5, gaze.y * 5 + breath * 2 + laugh, 0};
  head->SetPosition(headPlace + nod);
  back->SetPosition(backPlace + nod * 0.5f);
  head->SetRotation(Quaternion::Degrees(-gaze.x * 3 + static_cast<float>(std::sin(now * 0.8)) * 0.8f));
  face->SetPosition(facePlace + Vec3(gaze.x * 6, gaze.y * 5, 0));
  body->SetScale({1, 1 + breath * 0.008f, 1});
}

}  // namespace Corvana::Casual

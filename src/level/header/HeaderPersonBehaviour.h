// The person in the header, and on the screen after the level, is alive: breathes, blinks, follows the player's moves,
// laughs at the great ones and worries when few moves are left.
#pragma once

#include <string>

#include "board/ILevelPlayObserver.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class HeaderPersonBehaviour : public StagioBaseComponent, public ILevelPlayObserver {
 public:
  void Feel(const std::string& newMood, float seconds);  // and then as the game stands
  void LookAt(Vec3 worldPoint);                          // for a moment

  void OnMove(const Hit& hit) override;
  void OnSpecialCreated(PieceWhorl&) override { Feel("happy", 1.2f); }
  void OnSpecialExecuted(PieceWhorl& special) override;
  void OnInvalidMove(const Hit&) override { Feel("surprised", 0.6f); }
  void OnGameFinished(bool isWon) override { Feel(isWon ? "laughing" : "sad", 60); }

  void Created();
  void Enabled();
  void Update();
  void Destroyed();
  static void Describe(Binder& b);

 private:
  Steplet Blink();
  void ShowMood();
  void Show(Image& part, const std::string& name);
  std::string UsualMood() const;

  std::string who;
  Ref<Node> body, head, back, face;
  Ref<Image> mouth, eyes, brows;

  std::string mood = "happy";
  double moodEnds = 0;
  bool eyesAreClosed = false;
  Vec2 gaze, gazeTarget;  // -1 to 1
  double gazeEnds = 0;
  Vec3 headPlace, facePlace, backPlace;
};

}  // namespace Corvana::Casual

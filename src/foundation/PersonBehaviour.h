// One of the cast, alive: she breathes, blinks, looks about, shows a mood and now and then moves an arm. The partial
// <person npc="5"/> has all that it takes. Her layers are loose pictures, so only the one who is shown costs memory;
// she appears when all are there.
#pragma once

#include <string>

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class PersonBehaviour : public StagioBaseComponent {
 public:
  int Npc() const { return npc; }
  void SetNpc(int npcId);
  void SetMood(std::string newMood) {
    mood = std::move(newMood);
  }                              // smiling, laughing, worried, surprised, sad, winking
  void LookAt(Vec3 worldPoint);  // for a moment

  // The name of one of her layers; "place" is where her portrait was taken, without her.
  std::string PictureOf(const std::string& layer) const;

  void Created();
  void Enabled();
  void Update();
  static void Describe(Binder& b);

 private:
  Steplet Blink();
  Steplet Gesture();
  std::string GesturePicture() const;
  bool HasArrived() const;
  void ShowFace();
  void Move();

  int npc = 0;
  std::string mood;
  Ref<CanvasGroup> group;
  Ref<Image> back, body, head, face, front, arm;

  bool isBlinking = false, raisesArm = false;
  float armRaised = 0;    // 0 to 1
  Vec2 gaze, gazeTarget;  // -1 to 1
  double gazeEnds = 0;
  Vec3 neckPlace, facePlace;
};

}  // namespace Corvana::Casual

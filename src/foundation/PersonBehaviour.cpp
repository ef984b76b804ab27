#include "foundation/PersonBehaviour.h"

#include <algorithm>
#include <cmath>

#include "engine/assets/Pictures.h"
#include "engine/base/Chance.h"
#include "engine/scene/Names.h"
#include "engine/scene/Time.h"

namespace Corvana::Casual {

COMPONENT(PersonBehaviour)

void PersonBehaviour::Describe(Binder& b) {
  FIELDS(PersonBehaviour, npc, mood, group, back, body, head, face, front, arm);
}

void PersonBehaviour::Created() {
  neckPlace = head->Owner().Parent()->Position();
  facePlace = face->Owner().Position();
  SetNpc(npc);
}

void PersonBehaviour::Enabled() {
  StartSteplet(Blink());
  StartSteplet(Gesture());
}

void PersonBehaviour::Update() {
  constexpr float kFadeSeconds = 0.12f;
  if (group->alpha < 1 && HasArrived()) group->alpha = std::min(1.0f, group->alpha + Time::Delta() / kFadeSeconds);
  ShowFace();
  Move();
}

// --- Pictures -------------------------------------------------------------------------------------------------------

std::string PersonBehaviour::PictureOf(const std::string& layer) const {
  return "npc" + std::to_string(npc) + "-living-" + layer;
}

void PersonBehaviour::SetNpc(int npcId) {
  npc = npcId;
  group->alpha = 0;
  back->ShowPicture(PictureOf("back"));
  body->ShowPicture(PictureOf("body"));
  head->ShowPicture(PictureOf("head"));
  front->ShowPicture(PictureOf("front"));
  face->ShowPicture(PictureOf(mood));
  arm->Owner().Parent()->SetActive(false);
}

bool PersonBehaviour::HasArrived() const {
  bool hasAll = true;
  for (const Ref<Image>& layer : {back, body, head, face, front}) {
    if (!Pictures::Request(layer->PictureName(), layer->Owner().Size().x)) hasAll = false;  // each must be asked for
  }
  return hasAll;
}

// She keeps the face that she has until the next one is decoded, and so is never without one.
void PersonBehaviour::ShowFace() {
  const float width = face->Owner().Size().x * 1.5f;
  const std::string open = PictureOf(mood), closed = open + "-blink";
  const bool hasOpen = Pictures::Request(open, width) != nullptr,
             hasClosed = Pictures::Request(closed, width) != nullptr;
  if (hasOpen) face->ShowPicture(isBlinking && hasClosed ? closed : open);
}

// --- Movement -------------------------------------------------------------------------------------------------------

Steplet PersonBehaviour::Blink() {
  isBlinking = false;
  while (true) {
    co_await Seconds(Chance::Between(1.4f, 4.2f));
    for (int left = Chance::Below(4) == 0 ? 2 : 1; left > 0; --left) {  // sometimes twice
      isBlinking = true;
      co_await Seconds(0.11);
      isBlinking = false;
      co_await Seconds(0.14);
    }
  }
}

std::string PersonBehaviour::GesturePicture() const {
  const bool isCheerful = mood == "smiling" || mood == "laughing" || mood == "winking";
  return PictureOf(isCheerful ? "wave" : "heart");  // else a hand on her heart
}

// Her forearm comes up from below the picture's edge, where her elbow is.
Steplet PersonBehaviour::Gesture() {
  const Ref<Node> forearm = arm->Owner().Parent();
  while (true) {
    raisesArm = false;
    forearm->SetActive(false);
    co_await Seconds(Chance::Between(6, 14));
    const std::string picture = GesturePicture();
    while (!Pictures::Request(picture, arm->Owner().Size().x)) co_await NextFrame();
    arm->ShowPicture(picture);
    armRaised = 0;
    raisesArm = true;
    forearm->SetActive(true);
    const double end = Time::Now() + 1.8;
    co_await Until([&] { return Time::Now() > end || GesturePicture() != picture; });
    raisesArm = false;
    co_await Until([this] { return armRaised < 0.03f; });
  }
}

void PersonBehaviour::LookAt(Vec3 worldPoint) {
  const Vec3 way = worldPoint - face->Owner().WorldPosition();
  gazeTarget = {std::clamp(way.x / 3, -1.0f, 1.0f), std::clamp(way.y / 6, -1.0f, 0.3f)};
  gazeEnds = Time::Now() + 1.3;
}

void PersonBehaviour::Move() {
  const double now = Time::Now();
  if (now > gazeEnds) {  // here and there, but mostly at the player
    gazeTarget = Chance::Below(3) == 0 ? Vec2{Chance::Between(-0.7f, 0.7f), Chance::Between(-0.5f, 0.2f)} : Vec2{};
    gazeEnds = now + Chance::Between(1.5f, 3.5f);
  }
  gaze = gaze + (gazeTarget - gaze) * std::min(1.0f, Time::Delta() * 7);

  const double rhythm = now + npc;  // two side by side don't breathe in step
  const auto breath = static_cast<float>(std::sin(rhythm * 1.7));
  const float laugh = mood == "laughing" ? static_cast<float>(std::sin(now * 22)) * 2 : 0;
  const Vec3 nod{gaze.x * 3, gaze.y * 4 + breath * 2.5f + laugh, 0};
  const float tilt = -gaze.x * 3 + static_cast<float>(std::sin(rhythm * 0.8));
  for (const Ref<Image>& layer : {back, head}) {
    layer->Owner().Parent()->SetPosition(neckPlace + nod);
    layer->Owner().Parent()->SetRotation(Quaternion::Degrees(tilt));
  }
  face->Owner().SetPosition(facePlace + Vec3(gaze.x * 2, gaze.y * 2, 0));
  body->Owner().Parent()->SetScale({1, 1 + breath * 0.006f, 1});

  armRaised += ((raisesArm ? 1 : 0) - armRaised) * std::min(1.0f, Time::Delta() * 9);
  const bool isWaving = arm->PictureName().ends_with("wave");
  const float swing = isWaving ? static_cast<float>(std::sin(now * 11)) * 5 * armRaised : 0;
  arm->Owner().Parent()->SetScale({1, armRaised, 1});
  arm->Owner().Parent()->SetRotation(Quaternion::Degrees(swing));
}

}  // namespace Corvana::Casual

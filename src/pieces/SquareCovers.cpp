/*
 * Runs the covers of cells. InitSceneNode takes a node from the pool, OnPlaced puts it in front of
 * the cell's piece, and a hit goes through ProcessHit, which ends in Uncover when the last layer
 * is gone. Uncover clears the covered state, shows the burst, gives the node back and raises the
 * target. Lids also hold their piece while covered and release it then, unless something else
 * still forbids the move.
 */
#include "pieces/SquareCovers.h"

#include "board/ILevel.h"
#include "board/PieceResources.h"
#include "board/PieceWhorl.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/base/Chance.h"
#include "engine/base/Errors.h"
#include "foundation/SceneNodeFactory.h"
#include "pieces/PieceEffectBehavior.h"

namespace Corvana::Casual {

COMPONENT(CloudBlockerBehavior)

// --- All covers -----------------------------------------------------------------------------------------------------

SquareCover::SquareCover(std::string tag, std::string_view nameInErrors)
    : blueprint(tag + "Blocker"), nameInErrors(nameInErrors) {
  // Moved only here, since the initializers above still read the tag.
  SetTag(std::move(tag));
}

void SquareCover::InitSceneNode() {
  SquareWhorl::InitSceneNode();
  if (isCovered) cover = &PieceResources::Spawn(blueprint);
}

// Before the piece on its cell, behind those of the row below.
void SquareCover::OnPlaced(Vec3 place) {
  if (!cover) return;
  constexpr float kBeforePiece = 0.003f;
  cover->SetParent(&ILevel::Current().BoardView().BoardContainer());
  cover->SetWorldPosition({place.x, place.y, BoardView::PieceDepth(place.y) - kBeforePiece});
}

void SquareCover::Destroy() {
  // Goes back under the name it was spawned with. The cleared reference makes a second call, as
  // after Uncover, do nothing.
  if (cover) SceneNodeFactory::Recycle(*cover, blueprint);
  cover = nullptr;
}

void SquareCover::LoadFromFactoryTag(std::string_view) {
  throw GameError(std::string(nameInErrors) + " has not implemented LoadFromFactoryTag.");
}

void SquareCover::ShowEffect(std::string_view effect, std::string_view sound) const {
  if (cover) PieceEffectBehavior::Explode(effect, cover->WorldPosition());
  ILevel::Current().PlaySound(sound);
}

void SquareCover::Uncover(std::string_view sound) {
  isCovered = false;
  // Before Destroy, because the burst takes its place from the cover.
  ShowEffect(blueprint + "ExplosionFX", sound);
  Destroy();
  if (ILevelTarget* target = ILevel::Current().GetLevelTarget(Tag(), false)) target->Increase();
}

// --- Bubbles --------------------------------------------------------------------------------------------------------

SquareBubble::SquareBubble(int layers) : SquareCover("bubble", "SquareBubble"), layers(layers) {}

void SquareBubble::InitSceneNode() {
  SquareCover::InitSceneNode();
  if (Cover()) Cover()->At("body/layer2")->SetActive(layers > 1);
}

void SquareBubble::OnHit(const Hit& hit, float delay) {
  ProcessHit(hit);
  SquareCover::OnHit(hit, delay);
}

// It bursts with the cube in it, or by a booster.
void SquareBubble::ProcessHit(const Hit& hit) {
  constexpr int kBooster = -1;
  const PieceWhorl* piece = ILevel::Current().Board().GetPiece(Position());
  const bool holdsCube = piece && piece->Tag() == "cubePiece";
  // A bubble over an empty cell stays unless the hit is a booster's. With two layers, the first
  // such hit leaves one and shows the small burst; the second uncovers the cell, though layers
  // itself stays at 1.
  if (!IsCovered() || !(holdsCube || hit.SpecialSourceID() == kBooster)) return;
  constexpr std::string_view kSound = "sfx-ingame-mech-bubbles";
  if (layers == 1) return Uncover(kSound);
  --layers;
  ShowEffect("bubbleBlockerExplosionFX_Small", kSound);
  if (!Cover()) return;
  Cover()->At("body/layer2")->SetActive(false);
  if (Animator* animation = Cover()->GetBelow<Animator>()) animation->PlayFromStart("Hit");
}

// --- Clouds and gifts -----------------------------------------------------------------------------------------------

SquareLid::SquareLid(std::string tag, std::string_view nameInErrors) : SquareCover(std::move(tag), nameInErrors) {
  // Calls the base, as this class's own version would note the ban as someone else's and the burst
  // would not lift it.
  SquareCover::SetCanMovePiece(false);
  SetCanCollectPiece(false);
}

// Remembers what others ask for while the cover is on. Asked for true under a cloud, the piece
// still stays put; asked for false, it stays put after the burst too, until true is asked for.
void SquareLid::SetCanMovePiece(bool value) {
  forceCantMovePiece = !value;
  SquareCover::SetCanMovePiece(value && !IsCovered());
}

void SquareLid::OnHit(const Hit& hit, float delay) {
  ProcessHit();
  SquareCover::OnHit(hit, delay);
}

void SquareLid::ProcessHit() {
  if (!IsCovered()) return;
  SetCanCollectPiece(true);
  // This and the next line undo what gifts and thunder clouds set when made.
  SetIsInvisible(false);
  SetIsBlocking(false);
  Uncover("sfx-booster-cloud-blocker");
  if (!forceCantMovePiece) SquareCover::SetCanMovePiece(true);
}

// --- What is seen ---------------------------------------------------------------------------------------------------

void SquareCovers::CacheRequiredResources() {
  for (const char* cover : {"bubbleBlocker", "cloudBlocker", "giftBlocker", "thunderCloudBlocker"}) {
    PieceResources::FillPool(cover, 20);
    PieceResources::FillPool(std::string(cover) + "ExplosionFX", 15);
  }
  PieceResources::FillPool("bubbleBlockerExplosionFX_Small", 15);
}

void CloudBlockerBehavior::Describe(Binder& b) {
  FIELDS(CloudBlockerBehavior, shapes, lit, cloud);
  OPTIONAL_FIELDS(CloudBlockerBehavior, flash);
}

// By the same dice for all, which don't decide the level.
void CloudBlockerBehavior::Enabled() {
  const size_t shape = Chance::Below(static_cast<int>(shapes.size()));
  cloud->sprite = shapes.at(shape);
  Animator& animation = *Owner().GetBelow<Animator>();
  animation.Play("Idle", 0, Chance::Between(0, 1));
  if (!flash) return;
  // One index serves both lists, so lit needs a picture for each shape; at throws where it has
  // none.
  flash->sprite = lit.at(shape);
  StartSteplet(FlashLater(&animation));
}

// The storm gathers slowly: one cloud after the other.
Steplet CloudBlockerBehavior::FlashLater(Ref<Animator> animation) {
  co_await Seconds(Chance::Between(0, 100));
  animation->Play("Flash");
}

}  // namespace Corvana::Casual

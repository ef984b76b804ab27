// A star that falls with the others. A group that clears beside it or a strike lights it, and the next collects it. The
// stars that drop into a duel have a colour: they grow where the plain ones light up.
#include "board/BoardProcessor.h"
#include "board/PieceResources.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "foundation/StringUtil.h"
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceStarBlocker : public PieceBlocker {
 public:
  static constexpr int kMultiplier = 2;
  explicit PieceStarBlocker(Node* sceneNode) : PieceBlocker("starBlocker", sceneNode) { SetShortTag("star"); }
  void SetUp(const PieceTag& tag);
  int Points() const override { return 900; }
  int HitCount() const { return 2 - Layers(); }  // 0 dark, 1 lit

  // Adds the hit count as a last field, which LoadFromFactoryTag reads back; the two must change
  // together.
  std::string FactoryTag() const override { return PieceBlocker::FactoryTag() + "-" + std::to_string(HitCount()); }
  void LoadFromFactoryTag(std::string_view factoryTag) override;  // "sb-3.5-1"
};

// Runs for pooled stars too, so it takes away a colour left from a duel. Colour 0 marks a plain
// star throughout this class and its view.
void PieceStarBlocker::SetUp(const PieceTag& tag) {
  PieceBlocker::SetUp(tag);
  SetPieceColor(0);
  SetMultiplier(kMultiplier);
}

// "sb-3.5-1" has three fields, and the last is the hit count: "0" gives two layers, anything else
// one. A wrong number of fields throws before the star is changed.
void PieceStarBlocker::LoadFromFactoryTag(std::string_view factoryTag) {
  const std::vector<std::string> fields = StringUtil::ReadFactoryTagSettings(factoryTag);
  if (fields.size() != 3) throw FormatError("not the state of a star: " + std::string(factoryTag));
  SetLayers(fields[2] == "0" ? 2 : 1);
  PieceBlocker::LoadFromFactoryTag(factoryTag);
}

class PieceStarBlockerBehavior : public PieceFragileBlockerBehaviour {
 public:
  void SetPiece(PieceWhorl& newPiece) override;
  void Draw() override;
  void CompleteMovePieceToHeader() override {}  // it rests behind its target until the level is over
  std::optional<HiddenHitResult> OnHiddenHit(const Hit&) override;
  void OnRollbackHiddenHit(const Hit&) override;
  static void Describe(Binder& b);

 private:
  void MoveToNextState() override;
  void ShowLayerBreaking() override;
  void Break() override;
  void ChargeGauge(StarGauge& gauge);

  Ref<SpriteRenderer> spriteRendererFront;
};
COMPONENT(PieceStarBlockerBehavior)

void PieceStarBlockerBehavior::Describe(Binder& b) {
  PieceFragileBlockerBehaviour::Describe(b);
  // Bound by hand, as the template calls it "front" and not by the member's name.
  b.Field("front", &PieceStarBlockerBehavior::spriteRendererFront);
}

void PieceStarBlockerBehavior::SetPiece(PieceWhorl& newPiece) {
  PieceFragileBlockerBehaviour::SetPiece(newPiece);
  // The colour becomes part of the type: "starBlocker0" for a plain star, "starBlocker3" for one
  // of colour 3. It is read here once, so the colour must be set before the view gets its piece.
  newPiece.SetType("starBlocker" + std::to_string(newPiece.PieceColor()));
}

// A plain star that was hit shows "blocker-star-0-on" at normal size; one of colour 2 keeps
// "blocker-star-2" and grows to 1.3. The scale is set in each case, so a reused view doesn't stay
// large.
void PieceStarBlockerBehavior::Draw() {
  const int color = Blocker().PieceColor();
  const bool wasHit = Blocker().Layers() < 2;
  const char* ending = wasHit && color == 0 ? "-on" : "";
  spriteRendererFront->sprite = PieceResources::GetSprite("blocker-star-" + std::to_string(color) + ending);
  Owner().SetScale(wasHit && color > 0 ? 1.3f : 1);
}

// Hits that come while the star is locked are dropped.
void PieceStarBlockerBehavior::MoveToNextState() {
  if (!Blocker().IsLocked()) PieceFragileBlockerBehaviour::MoveToNextState();
}

void PieceStarBlockerBehavior::ShowLayerBreaking() {
  if (Blocker().PieceColor() == 0) PieceFragileBlockerBehaviour::ShowLayerBreaking();
}

// A level target comes before the gauge: only a star without a target charges it. With neither, or
// with a target that it can't fly to, the star just vanishes.
void PieceStarBlockerBehavior::Break() {
  ILevel::Current().RaiseOnPieceCollected(Blocker());
  LeaveBoard();
  Score();
  ILevelTarget* target = FindTarget();
  StarGauge* gauge = ILevel::Current().StarGauge();
  if (!target && gauge) return ChargeGauge(*gauge);
  if (!target) Log::Warning("Star not configured as level target!");  // no error: it is so in every duel
  if (!CanFlyTo(target)) return Vanish();
  MovePieceToHeader(target, 0);
}

// Flies the star to the gauge while two locks hold the level and the board. It swells to 1.5 in
// the first 0.375 seconds and shrinks back in the second half. The AddLock here is paired with the
// RemoveLock at landing, so the flight has to reach its end.
void PieceStarBlockerBehavior::ChargeGauge(StarGauge& gauge) {
  constexpr float kSeconds = 0.75f;
  LockLevelUntilCollected();
  ILevel::Current().BoardProcessor().AddLock();
  MoveToSortingLayer(SortingLayer::UI2);
  const Vec3 start = Owner().WorldPosition().Flat();
  Tween::Scale(Owner(), 1.5f, kSeconds / 2);
  Tween::Scale(Owner(), 1, kSeconds / 2).After(kSeconds / 2);
  Tween::Along(Owner(), FlightPath(start, gauge.StarPosition().Flat(), Blocker().Position()), kSeconds)
      .By(Ease::InOutQuad)
      .Then([this, &gauge] {
        gauge.Charge();  // first: it takes locks of its own
        ILevel::Current().BoardProcessor().RemoveLock();
        // Last, since the flight and this callback still use the piece until here.
        DestroyPiece();
      });
}

// The star that fills the duel's gauge is worth much more.
std::optional<HiddenHitResult> PieceStarBlockerBehavior::OnHiddenHit(const Hit&) {
  constexpr int kFillsGauge = 12;
  // A hidden hit changes the real layers and the real gauge count, and OnRollbackHiddenHit has to
  // undo both exactly.
  Blocker().SetLayers(Blocker().Layers() - 1);
  if (Blocker().Layers() > 0) return HiddenHitResult();
  StarGauge* gauge = ILevel::Current().StarGauge();
  // Only the star that brings the charge exactly to the maximum counts as filling it: with a
  // maximum of 10, the step from 9 to 10 gives 12 points, any other star 2. Without a gauge
  // nothing is counted.
  const bool fillsGauge = gauge && ++gauge->currentCharge == gauge->maxCharge;
  return HiddenHitResult{.removeFromBoard = true, .points = fillsGauge ? kFillsGauge : PieceStarBlocker::kMultiplier};
}

void PieceStarBlockerBehavior::OnRollbackHiddenHit(const Hit&) {
  StarGauge* gauge = ILevel::Current().StarGauge();
  // Must come before the layer is given back: no layers left means that the hit being undone had
  // charged the gauge. From 0 layers and charge 10 it returns to 1 layer and charge 9; from 1
  // layer the charge is left alone.
  if (gauge && Blocker().Layers() < 1) --gauge->currentCharge;
  Blocker().SetLayers(Blocker().Layers() + 1);
}

// Add calls SetUp on the PieceStarBlocker type, so the reset of colour and multiplier above
// reaches new and pooled stars.
const PieceKind& kStar = PieceKind::Add<PieceStarBlocker>({.tag = "starBlocker",
                                                           .sceneNode = "starBlocker",
                                                           .shortName = "sb",
                                                           .effects = {"starBlockerExplosionFX"},
                                                           .effectPoolSize = 1});

}  // namespace Corvana::Casual

// A block of ice, one or two layers thick, that falls with the others. A special may be frozen in it, and is free when
// the ice breaks.
#include "board/PieceResources.h"
#include "hits/ISpecial.h"
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceIceCube : public PieceBlocker {
 public:
  explicit PieceIceCube(Node* sceneNode) : PieceBlocker("iceCube", sceneNode) { SetShortTag("ice"); }
  int Points() const override { return 900; }
};

class PieceIceCubeBehaviour : public PieceBlockerBehaviour {
 public:
  void Draw() override {
    // The view may come from a pool, so an empty cube clears the picture that an earlier special
    // may have left on it.
    special->sprite = Blocker().Content().empty() ? nullptr : PieceResources::GetSprite(FrozenSprite());
    PieceBlockerBehaviour::Draw();
  }

  // True for an empty cube as well, whatever its content.
  bool IsSpecial() const override { return true; }
  std::optional<HiddenHitResult> OnHiddenHit(const Hit&) override { return HiddenHitResult(); }

  static void Describe(Binder& b) {
    PieceBlockerBehaviour::Describe(b);
    FIELDS(PieceIceCubeBehaviour, special);
  }

 private:
  // Content() is the tag of the frozen piece. Any tag but these three is taken for a thundercloud
  // whose last character tells its variant: one that ends in "3" gives "ice-cube-thundercloud-3".
  // back() needs at least one character, so Draw asks only when there is content.
  std::string FrozenSprite() const {
    const std::string& content = Blocker().Content();
    if (content == "specialBomb") return "ice-cube-bomb";
    if (content == "specialBlastVertical") return "ice-cube-blast-vertical";
    if (content == "specialBlastHorizontal") return "ice-cube-blast-horizontal";
    return std::string("ice-cube-thundercloud-") + content.back();
  }

  // An empty one that flies to its target stays in one piece.
  void ShowLayerBreaking() override {
    // All three must hold: this is the last layer, nothing is frozen in it, and there is a target
    // to fly to. Otherwise the usual breaking is shown.
    const bool staysWhole = Blocker().Layers() == 1 && Blocker().Content().empty() && FindTarget();
    if (staysWhole) return ILevel::Current().PlaySound("sfx-ingame-mech-ice-level-2");
    PieceBlockerBehaviour::ShowLayerBreaking();
  }

  // Spawns the frozen piece and lets it take the cube's place. With no content, or where the
  // factory gives no piece, the cube leaves as any blocker does. The frozen picture goes first, or
  // it would show beside the real special.
  void LeaveBoard() override {
    const std::string& content = Blocker().Content();
    PieceWhorl* freed = content.empty() ? nullptr : ILevel::Current().PieceFactory().Spawn(content);
    if (!freed) return PieceBlockerBehaviour::LeaveBoard();
    special->sprite = nullptr;
    GiveWayTo(*freed);
    if (auto* view = dynamic_cast<ISpecial*>(freed->SharedBehavior())) view->UnCube();
  }

  Ref<SpriteRenderer> special;
};
COMPONENT(PieceIceCubeBehaviour)

const PieceKind& kIceCube =
    PieceKind::Add<PieceIceCube>({.tag = "iceCube",
                                  .sceneNode = "iceCube",
                                  .restoreError = "LoadFromFactoryTag not implemented for IceCube.",
                                  .poolSize = 10});

}  // namespace Corvana::Casual

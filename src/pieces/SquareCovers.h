// What covers a cell and stays there while pieces come and go: a bubble lets them through, clouds and gifts hold the
// piece below them until something strikes the cell or cubes clear beside it.
#pragma once

#include <string>
#include <string_view>

#include "board/SquareWhorl.h"
#include "engine/draw/SpriteRenderer.h"
#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class SquareCover : public SquareWhorl {
 public:
  void InitSceneNode() override;
  void OnPlaced(Vec3 place) override;
  void Destroy() override;  // without a burst
  std::string FactoryTag() const override { return {}; }
  void LoadFromFactoryTag(std::string_view factoryTag) override;  // throws GameError: covers aren't restored

  bool IsCovered() const { return isCovered; }

 protected:
  // The tag is also that of its target; the cover's template is called "cloudBlocker", its burst
  // "cloudBlockerExplosionFX".
  SquareCover(std::string tag, std::string_view nameInErrors);
  void ShowEffect(std::string_view effect, std::string_view sound) const;
  void Uncover(std::string_view sound);  // it bursts, and counts
  Node* Cover() const { return cover.Get(); }

 private:
  std::string blueprint;
  std::string_view nameInErrors;
  Ref<Node> cover;
  bool isCovered = true;
};

class SquareBubble : public SquareCover {
 public:
  explicit SquareBubble(int layers);
  void InitSceneNode() override;
  void OnHit(const Hit& hit, float delay) override;
  int Layers() const { return IsCovered() ? layers : 0; }

 private:
  void ProcessHit(const Hit& hit);
  int layers;
};

// What holds the piece below it.
class SquareLid : public SquareCover {
 public:
  void SetCanMovePiece(bool value) override;
  void OnHit(const Hit& hit, float delay) override;
  void OnAdjacentHit(const Hit& hit, float delay) override { OnHit(hit, delay); }

 protected:
  SquareLid(std::string tag, std::string_view nameInErrors);

 private:
  void ProcessHit();
  bool forceCantMovePiece = false;  // something else holds it, too: chains, a crate
};

class SquareCloud : public SquareLid {
 public:
  SquareCloud() : SquareLid("cloud", "CloudBlocker") {}
};

class SquareGift : public SquareLid {  // pieces fall through it as through a hole
 public:
  SquareGift() : SquareLid("gift", "GiftBlocker") { SetIsInvisible(true); }
};

class SquareThunderCloud : public SquareLid {  // stops rockets and bombs
 public:
  SquareThunderCloud() : SquareLid("thunderCloud", "ThunderCloudBlocker") { SetIsBlocking(true); }
};

namespace SquareCovers {
void CacheRequiredResources();  // fills the pools of the covers and their bursts
}

// Gives each cloud one of several shapes, and lets each move and begin to flash in its own time.
class CloudBlockerBehavior : public StagioBaseComponent {
 public:
  void Enabled();
  static void Describe(Binder& b);

 private:
  Steplet FlashLater(Ref<Animator> animation);

  std::vector<SpriteRef> shapes, lit;
  Ref<SpriteRenderer> cloud, flash;
};

}  // namespace Corvana::Casual

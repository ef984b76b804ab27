// The special pieces that large groups leave behind. Touching specials are one group, and no shuffle moves them. What
// each does to the board is defined by its hit state, how it looks by its view.
#pragma once

#include "board/PieceWhorl.h"

namespace Corvana::Casual {

class Special : public PieceWhorl {
 public:
  int Points() const override { return points; }
  std::string FactoryTag() const override { return Tag(); }
  PieceWhorl* Clone() override;

 protected:
  // Its template has the name of its tag. Without a scene node it is only thought of.
  Special(std::string tag, int points, bool loadSceneNode);

 private:
  int points;
};

class SpecialBlastHorizontal : public Special {
 public:
  explicit SpecialBlastHorizontal(bool loadSceneNode = true) : Special("specialBlastHorizontal", 250, loadSceneNode) {}
};

class SpecialBlastVertical : public Special {
 public:
  explicit SpecialBlastVertical(bool loadSceneNode = true) : Special("specialBlastVertical", 250, loadSceneNode) {}
};

class SpecialBomb : public Special {
 public:
  explicit SpecialBomb(bool loadSceneNode = true) : Special("specialBomb", 300, loadSceneNode) {}
};

class SpecialLightning : public Special {
 public:
  explicit SpecialLightning(int color, bool loadSceneNode = true);  // 1 to 5
  bool IsActive() const { return isActive; }                        // it is firing
  void SetIsActive(bool value) { isActive = value; }

 private:
  bool isActive = false;
};

}  // namespace Corvana::Casual

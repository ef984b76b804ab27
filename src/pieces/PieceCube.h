// The ordinary piece: a coloured cube, tapped in groups of two and more. It shows by its symbol which special its group
// would make. In a developer's mode (`onlyUnCubedSpecials` is false) a cube may also carry a special for a while.
#pragma once

#include <string>
#include <string_view>

#include "hits/ICube.h"
#include "pieces/PieceBodyBehavior.h"
#include "pieces/PieceKind.h"

namespace Corvana::Casual {

class PieceCube : public PieceWhorl {
 public:
  explicit PieceCube(Node* sceneNode);
  void SetUp(const PieceTag& tag);

  int Points() const override { return 90; }
  PieceWhorl* Clone() override;
  std::string SpecialTag() const;                  // of the special that it carries; empty for a plain cube
  void ConvertToTag(std::string_view specialTag);  // "sbh", "cubeSpecialBomb" ...: it carries that; else nothing
  void ConvertToPlain() { SetTag("cubePiece"); }

  // "cb-3.5-sbo-1-4": the place, what it carries, how much it counts, and the colour in which the other side of a duel
  // sees it.
  std::string FactoryTag() const override;
  void LoadFromFactoryTag(std::string_view factoryTag) override;
  std::string GetShortSpecialTag() const;
  int GetRemotePlayerPieceColor() const;  // red and blue change sides
};

class PieceCubeBehavior : public PieceBodyBehavior, public ICube {
 public:
  PieceCubeBehavior() { resumesBoardWhenCollected = false; }  // the hit that took it has done so
  PieceCube& Cube() const { return static_cast<PieceCube&>(*GetPiece()); }
  void SetPiece(PieceWhorl& newPiece) override;
  void Default() override;
  void SetSymbol(CubeSymbol symbol) override;
  void ConvertToMultiPoint() override;

  // --- Becoming a special
  PieceWhorl& ConvertToSpecial(CubeSymbol symbol) override;
  void ConvertToCubedSpecial(CubeSymbol symbol, bool invisible);  // invisible: only thought of, and without a draw
  void ConvertRegularCube();                                      // undoes an invisible one
  PieceWhorl& UnCubeSpecial() override;
  void ConsolidateTo(Vec3 worldPosition) override;
  void ShowReturnPieceFX() override;

  // --- Being cleared
  void CollectPiece(bool moveToHeader) override;
  void DissolvePiece();  // bursts, and what is left flies to the target of its colour
  void ShowCubeExplosion();

  static void Describe(Binder& b);

 private:
  void ShowCarried();
  ILevelTarget* FindTarget() const;

  Ref<SpriteRenderer> spriteRendererFront, spriteRendererTop, spriteRendererSymbol;
  Ref<Node> plusModifier;
};

}  // namespace Corvana::Casual

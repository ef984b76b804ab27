// A cell's ground. The game's squares are SquareWhorl.
#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "board/BoardPosition.h"

namespace Corvana::Casual {

class Square : public StagioBase {
 public:
  virtual ~Square() = default;
  Square(const Square&) = delete;
  Square& operator=(const Square&) = delete;

  const std::string& Tag() const { return tag; }  // "default", "hole"
  void SetTag(std::string newTag) { tag = std::move(newTag); }
  BoardPosition Position() const { return position; }
  void SetPosition(BoardPosition newPosition) { position = newPosition; }
  Node* SceneNode() const { return sceneNode.Get(); }
  void SetSceneNode(Node* node) { sceneNode = node; }

  // --- What the ground allows
  bool CanContainPiece() const { return canContainPiece; }
  void SetCanContainPiece(bool value) { canContainPiece = value; }
  virtual bool CanMovePiece() const { return canMovePiece; }  // into it or out of it
  virtual void SetCanMovePiece(bool value) { canMovePiece = value; }
  virtual bool CanCollectPiece() const { return canCollectPiece; }  // taps and specials reach the piece on it
  virtual void SetCanCollectPiece(bool value) { canCollectPiece = value; }
  bool IsBlocking() const { return isBlocking; }  // rockets stop here
  void SetIsBlocking(bool value) { isBlocking = value; }
  bool IsInvisible() const { return isInvisible; }  // falling pieces pass, as through a hole
  void SetIsInvisible(bool value) { isInvisible = value; }

  // --- What each kind does
  virtual std::string FactoryTag() const { return tag; }
  virtual void LoadFromFactoryTag(std::string_view) {}
  virtual void InitSceneNode() {}  // makes its tile
  virtual void OnPlaced(Vec3) {}   // its tile was put there
  virtual void Destroy() {}

  // The name of a tile's node says where it lies: "square3:12".
  static constexpr std::string_view kNamePrefix = "square";
  static std::string GetName(BoardPosition position);
  static std::optional<BoardPosition> GetPositionFromName(std::string_view name);

 protected:
  Square() = default;

 private:
  std::string tag;
  Ref<Node> sceneNode;
  BoardPosition position;
  bool canContainPiece = true, canMovePiece = true, canCollectPiece = true;
  bool isBlocking = false, isInvisible = false;
};

}  // namespace Corvana::Casual

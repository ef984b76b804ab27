// What can stand on a cell: its names, its place and its node. The game's pieces are PieceWhorl.
#pragma once

#include <string>
#include <string_view>

#include "board/BoardPosition.h"

namespace Corvana::Casual {

class Piece : public StagioBase {
 public:
  virtual ~Piece() = default;
  Piece(const Piece&) = delete;
  Piece& operator=(const Piece&) = delete;

  // --- Names
  const std::string& Tag() const { return tag; }  // its kind, "cubePiece"; also the name of its pool
  void SetTag(std::string newTag) { tag = std::move(newTag); }
  bool TagStartsWith(std::string_view prefix) const { return tag.starts_with(prefix); }
  const std::string& Type() const { return type; }  // touching pieces of one type are one group
  void SetType(std::string newType) { type = std::move(newType); }
  const std::string& ShortTag() const { return shortTag; }  // by which the level's targets know it
  void SetShortTag(std::string newTag) { shortTag = std::move(newTag); }
  const std::string& CloneTag() const { return cloneTag.empty() ? tag : cloneTag; }  // what builds another one like it
  void SetCloneTag(std::string newTag) { cloneTag = std::move(newTag); }

  // --- Place
  BoardPosition Position() const { return position; }  // where it stands, or where it falls to
  void SetPosition(BoardPosition newPosition) { position = newPosition; }
  int Row() const { return position.row; }
  int Column() const { return position.column; }
  bool IsOnBoard() const { return isOnBoard; }  // a falling piece isn't, before it lands
  void SetIsOnBoard(bool value) { isOnBoard = value; }

  int ID() const { return id; }                        // 0 until the board gives it a number
  void SetID(int newId);                               // its node is named after it
  Node* SceneNode() const { return sceneNode.Get(); }  // none for a piece that is only thought of
  void SetSceneNode(Node* node) { sceneNode = node; }

  // --- For the factory's pools
  bool isRecycled = false;
  bool isWaitingToBeRecycled = false;

  // --- What each kind knows of itself
  virtual std::string FactoryTag() const { return tag; }  // the piece as it stands, in short: "cb-3.5-cb-1-2"
  virtual void LoadFromFactoryTag(std::string_view) {}

 protected:
  Piece() = default;

 private:
  std::string tag, shortTag, type, cloneTag;
  Ref<Node> sceneNode;
  int id = 0;
  BoardPosition position = kNowhere;
  bool isOnBoard = false;
};

}  // namespace Corvana::Casual

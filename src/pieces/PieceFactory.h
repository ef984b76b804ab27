// Turns the tags of levels, refills and saved boards into pieces and squares. Pieces that left the board wait in pools
// for their next use, one pool for each kind; what comes out of a pool is like new.
#pragma once

#include <deque>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "board/IPieceFactory.h"
#include "board/PieceWhorl.h"
#include "board/SquareWhorl.h"
#include "foundation/StagioBase.h"
#include "pieces/PieceKind.h"

namespace Corvana::Casual {

class PieceFactory : public StagioBase, public IPieceFactory {
 public:
  static PieceFactory& Instance();

  // --- Pieces; none for a tag that no kind answers to
  PieceWhorl* Spawn(std::string_view factoryTag) override;  // in the game's world, with its view bound
  PieceWhorl& SpawnPiece(int pieceColor) override;          // a plain cube
  PieceWhorl* GetPiece(std::string_view factoryTag);     // without a view: what a level holds, to be cloned onto boards
  PieceWhorl& SpawnCube(int color, bool loadSceneNode);  // a plain cube, with or without a view
  PieceWhorl& GetAbstractPiece(int pieceColor);          // for the list of what may drop in; its clones are cubes
  void Recycle(PieceWhorl& piece) override;              // does nothing to one that is in its pool already

  // --- The state of a piece as text: "cho3-2.5" is a wall of three layers in row 2, column 5
  PieceWhorl* GetPieceFromFactoryTag(std::string_view stateTag);
  // The short names of a duel's messages: "crb" is crateBlocker, "pb2" plantBlocker2; any other is a cube.
  static std::string ConvertToRegularNameTag(std::string_view shortName);

  // --- Squares; any unknown tag is a plain one
  static std::unique_ptr<SquareWhorl> GetSquare(std::string_view tag);
  static std::unique_ptr<SquareWhorl> GetSquareFromFactoryTag(std::string_view stateTag);

  // --- The tiles of the map editor that levels are drawn in, by their numbers
  static std::string_view GetSquareTag(int tiledGid);    // "empty" for any other
  static std::string_view GetTutorialTag(int tiledGid);  // "empty" for any other
  static std::string_view GetPieceTag(int tiledGid);     // empty for any other

  // --- Levels
  void CacheRequiredResources();  // before a level begins: fills the pools of all kinds and of their effects
  void TakeBackAll();             // after it: its pieces go back to their pools, and what it cloned them from is freed
  void CreatePool(const PieceKind& kind, int size);  // at least so many wait afterwards
  void ClearPool(std::string_view tag);              // frees those that wait
  int PoolSize(std::string_view tag) const;

 private:
  PieceWhorl& Make(const PieceKind& kind, bool loadSceneNode);
  void Park(PieceWhorl& piece, const std::string& tag);
  PieceWhorl* TakeFromPool(const PieceKind& kind);
  Node& PoolContainer(const std::string& tag);

  struct Pool {
    Ref<Node> container;
    std::deque<PieceWhorl*> pieces;  // the one that waits longest comes first
  };
  std::vector<std::unique_ptr<PieceWhorl>> pieces;  // all that there are
  std::map<std::string, Pool, std::less<>> pieceCollection;
  Ref<Node> poolContainer;
};

}  // namespace Corvana::Casual

// A square of the game: it knows which piece is on its way to it, who keeps it busy, and the shape of its tile.
#pragma once

#include "board/ISquareObserver.h"
#include "board/Square.h"
#include "engine/base/Observers.h"

namespace Corvana::Casual {

class SquareWhorl : public Square {
 public:
  // Busy: a piece is falling into it, or an effect sweeps it. Nothing else may come here meanwhile.
  void AddLock() { ++lockCount; }
  void RemoveLock() { lockCount = lockCount > 0 ? lockCount - 1 : 0; }
  bool IsLocked() const { return lockCount > 0; }
  PieceWhorl* WaitingForPiece() const { return waitingForPiece; }  // until it lands
  void SetWaitingForPiece(PieceWhorl* piece) { waitingForPiece = piece; }

  static bool IsHole(const Square* square);  // also where there is no square

  // --- From the board, passed on to the observers. Covers answer hits first.
  virtual void OnNewPiece(PieceWhorl* piece);
  virtual void OnPieceRemoved(PieceWhorl* piece);  // none if there was no piece
  virtual void OnHit(const Hit& hit, float delay);
  virtual void OnAdjacentHit(const Hit& hit, float delay);
  void Attach(ISquareObserver& observer) { observers.Attach(observer); }
  void Detach(ISquareObserver& observer) { observers.Detach(observer); }

  void InitSceneNode() override;  // a tile, shaped by the gaps around it

 protected:
  void ConfigureBackground(bool isHole);

 private:
  QueuedObservers<ISquareObserver> observers;
  int lockCount = 0;
  PieceWhorl* waitingForPiece = nullptr;
};

class SquareDefault : public SquareWhorl {
 public:
  SquareDefault() { SetTag("default"); }
  std::string FactoryTag() const override { return "d"; }
};

// A gap. Pieces fall through it.
class SquareHole : public SquareWhorl {
 public:
  SquareHole();
  std::string FactoryTag() const override { return "h"; }
};

// A gap that holds up what falls.
class SquareHoleBlock : public SquareWhorl {
 public:
  SquareHoleBlock();
  std::string FactoryTag() const override { return "hb"; }
};

}  // namespace Corvana::Casual

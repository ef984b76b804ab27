// Where pieces come from and go back to. The factory owns every piece that it ever made; "none" is a null pointer.
#pragma once

#include <string_view>

namespace Corvana::Casual {

class PieceWhorl;

class IPieceFactory {
 public:
  virtual ~IPieceFactory() = default;
  virtual PieceWhorl* Spawn(std::string_view factoryTag) = 0;  // with its view bound; none for an unknown tag
  virtual PieceWhorl& SpawnPiece(int pieceColor) = 0;          // a plain cube with its view bound
  virtual void Recycle(PieceWhorl& piece) = 0;                 // into the pool of its tag
};

}  // namespace Corvana::Casual

// Two pieces that nobody ever sees.
#pragma once

#include "board/PieceWhorl.h"

namespace Corvana::Casual {

// Keeps a cell free, or stands for a combo by its name.
class PieceEmpty : public PieceWhorl {
 public:
  PieceEmpty();
  PieceWhorl* Clone() override;
};

// A colour in the list of what may drop into the level. Its clones are cubes.
class PieceAbstract : public PieceWhorl {
 public:
  explicit PieceAbstract(int color);
  PieceWhorl* Clone() override;
};

}  // namespace Corvana::Casual

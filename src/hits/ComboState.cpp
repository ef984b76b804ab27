/*
 * Replaces the specials of a hit by one combo effect. ConsumePair starts the clock, credits and
 * announces each piece before it leaves the board, and then spawns the effect with the colours
 * gathered on the way.
 */
#include "hits/ComboState.h"

#include "board/BoardProcessor.h"
#include "board/Placeholders.h"
#include "hits/Strikes.h"

namespace Corvana::Casual {

ComboBehavior& ComboState::ConsumePair(std::string_view comboName, std::string_view effectName,
                                       const PieceWhorl* kept) {
  ILevel& level = ILevel::Current();
  Begin();
  std::vector<int> colors;
  for (const auto& [position, piece] : hit.Pieces()) {
    if (piece->TagStartsWith("specialLightning")) colors.push_back(piece->PieceColor());
    level.DeliverPoints(*piece);
    credited += piece->Points();
    level.RaiseOnSpecialExecuted(*piece);
    level.BoardProcessor().TakeOffBoard(*piece);
    if (piece == kept) {
      ViewOf(*piece).Hide();
    } else {
      ViewOf(*piece).DestroyPiece();
    }
  }
  ComboBehavior& effect = ComboBehavior::Spawn(effectName, hit.TapPosition());
  effect.Execute(colors);

  // The event takes a piece and the combo has none, so an empty one carries its name as the tag.
  PieceEmpty combo;
  combo.SetTag(std::string(comboName));
  level.RaiseOnSpecialExecuted(combo);
  return effect;
}

}  // namespace Corvana::Casual

// Who watches the player's levels: the character whom the player talked to last.
#pragma once

#include <optional>
#include <string>

namespace Corvana::Casual {

class NpcHelper {
 public:
  // Her id and her pictures (for Image::ShowPicture); none as long as the player has talked to nobody.
  static std::optional<int> SelectNpc();
  static std::optional<std::string> SelectNpcProfilePicture();
  static std::optional<std::string> SelectNpcSwipePicture();

  static void SaveLastFinishedLevel(int levelPosition);  // with the current match, if there is one
};

}  // namespace Corvana::Casual

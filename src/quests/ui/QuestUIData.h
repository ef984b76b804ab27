#pragma once

#include <optional>
#include <string>

#include "config/RemoteConfigQuestEvents.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

// A quest as a sentence and a picture.
struct QuestUIData {
  std::string description;
  std::string image;  // a node of the template "questArt"; may be empty
  int npcId = -1;     // whom it shows, if it is about one person

  static std::optional<QuestUIData> Of(const Quest& quest);  // none for a type that the game doesn't know
  void ShowImageIn(Node& container) const;                   // in place of what an earlier quest left there
};

}  // namespace Corvana::Casual

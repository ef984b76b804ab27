#pragma once

#include <vector>

#include "engine/base/Event.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

enum class CollectionType { None, Album, Puzzle, LivePhoto, Voiceovers };

// Tabs of the album: those of the overview, and those of a character. Choosing the current one does nothing.
class AlbumTabs : public StagioBaseComponent {
 public:
  Event<CollectionType> onSelected;

  CollectionType CurrentTab() const { return currentTab; }
  void Select(CollectionType tab);
  void SelectAnew(CollectionType tab);  // also if it is the current one
  void EnableTab(CollectionType tab, bool isThere);
  void OnClickTab(int tab);
  static void Describe(Binder& b);

 private:
  struct Tab {
    CollectionType type = CollectionType::None;
    Ref<Node> button, outline;
    static void Describe(Binder& b);
  };

  std::vector<Tab> tabs;
  CollectionType currentTab = CollectionType::None;
};

ENUM_NAMES(CollectionType, None, Album, Puzzle, LivePhoto, Voiceovers)

}  // namespace Corvana::Casual

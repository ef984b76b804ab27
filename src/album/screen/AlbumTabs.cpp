#include "album/screen/AlbumTabs.h"

#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(AlbumTabs)

void AlbumTabs::Tab::Describe(Binder& b) { FIELDS(AlbumTabs::Tab, type, button, outline); }

void AlbumTabs::Describe(Binder& b) {
  b.Field("tab", &AlbumTabs::tabs);
  OPERATIONS(AlbumTabs, OnClickTab);
}

void AlbumTabs::Select(CollectionType chosen) {
  if (chosen == currentTab) return;
  currentTab = chosen;
  for (const Tab& tab : tabs) tab.outline->SetActive(tab.type == chosen);
  onSelected.Raise(chosen);
}

void AlbumTabs::SelectAnew(CollectionType tab) {
  currentTab = CollectionType::None;
  Select(tab);
}

void AlbumTabs::EnableTab(CollectionType type, bool isThere) {
  for (const Tab& tab : tabs) {
    if (tab.type == type) tab.button->SetActive(isThere);
  }
}

void AlbumTabs::OnClickTab(int tab) {
  if (static_cast<CollectionType>(tab) != currentTab) Game::Instance().AudioEngine()->PlaySoundAndForget("sfx-button");
  Select(static_cast<CollectionType>(tab));
}

}  // namespace Corvana::Casual

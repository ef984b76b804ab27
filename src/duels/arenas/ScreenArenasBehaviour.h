#pragma once

#include <vector>

#include "engine/text/Label.h"
#include "engine/ui/ScrollView.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// One arena in the list of all. Its button leads into a duel there, by way of the booster that the player stakes.
class ArenaListItemBehaviour : public StagioBaseComponent {
 public:
  void OnClickButtonPlay();
  void Created();
  static void Describe(Binder& b);

 private:
  Ref<Label> textRank;
  int arenaId = 1;
};

class ScreenArenasBehaviour : public StagioBaseComponent {
 public:
  void Show(int arenaId);  // with that one in sight
  void Hide() { popUp.Hide(); }
  void SnapTo(const Node& target) { scrollRect->ScrollTo(target); }
  void OnClickButtonBack();
  static void Describe(Binder& b);

 private:
  Steplet SnapInNextFrame(int arenaId);

  Ref<ScrollView> scrollRect;
  std::vector<Ref<Node>> arenas;  // the entries, by the ids of their arenas
  PopUp popUp{*this, {.afterwards = PopUpStyle::Afterwards::Deactivate}};
};

}  // namespace Corvana::Casual

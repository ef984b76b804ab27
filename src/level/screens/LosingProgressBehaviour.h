// The warning of a screen on which a level can be given up: what the quests have counted in it, and would lose.
// In templates: <losing-progress name="losingProgress"/>.
#pragma once

#include <functional>
#include <vector>

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The quests answer for themselves, from their installation: game.Owned<PendingQuests>().list = ...
struct PendingQuests {
  struct Quest {
    int pendingProgress = 0;
    SpriteRef icon;
    SpriteRef secondIcon = nullptr;  // of an objective in two parts, such as a combo
  };
  std::function<std::vector<Quest>()> list = [] { return std::vector<Quest>(); };
};

class LoseQuestItem : public StagioBaseComponent {
 public:
  void Setup(const PendingQuests::Quest& quest);
  static void Describe(Binder& b);

 private:
  Ref<Label> amountText;
  Ref<Image> icon, comboIcon, frontComboIcon;
};

class LosingProgressBehaviour : public StagioBaseComponent {
 public:
  static bool IsAtStake();
  void Show();
  static void Describe(Binder& b);

 private:
  Ref<ScrollView> list;
};

}  // namespace Corvana::Casual

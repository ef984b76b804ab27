#include "level/screens/LosingProgressBehaviour.h"

#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(LoseQuestItem)
COMPONENT(LosingProgressBehaviour)

void LoseQuestItem::Describe(Binder& b) { FIELDS(LoseQuestItem, amountText, icon, comboIcon, frontComboIcon); }

void LoseQuestItem::Setup(const PendingQuests::Quest& quest) {
  const auto show = [](Image& image, const SpriteRef& sprite) {
    image.Owner().SetActive(sprite != nullptr);
    image.SetSprite(sprite);
  };
  amountText->text = "-" + std::to_string(quest.pendingProgress);
  show(*icon, quest.secondIcon ? nullptr : quest.icon);
  show(*frontComboIcon, quest.secondIcon ? quest.icon : nullptr);
  show(*comboIcon, quest.secondIcon);
}

void LosingProgressBehaviour::Describe(Binder& b) { FIELDS(LosingProgressBehaviour, list); }

bool LosingProgressBehaviour::IsAtStake() { return !Game::Instance().Owned<PendingQuests>().list().empty(); }

void LosingProgressBehaviour::Show() {
  Owner().SetActive(true);
  Node& row = *list->content;
  for (Node* earlier : std::vector(row.Children().begin(), row.Children().end())) {
    earlier->SetActive(false);
    earlier->Destroy();
  }
  for (const PendingQuests::Quest& quest : Game::Instance().Owned<PendingQuests>().list()) {
    Node& item = AssetBundleManager::LoadAsset<Template>("ingame", "LosingQuestItem")->Make();
    item.SetParent(&row, Keep::LocalPlace);
    item.Get<LoseQuestItem>()->Setup(quest);
  }
  list->SetPosition({0, 0});
}

}  // namespace Corvana::Casual

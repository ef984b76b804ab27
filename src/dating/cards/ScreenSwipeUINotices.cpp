#include "dating/cards/ScreenSwipeUINotices.h"

#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

COMPONENT(ScreenSwipeUINoMatchBehaviour)

void ScreenSwipeUINoMatchBehaviour::Describe(Binder& b) {
  FIELDS(ScreenSwipeUINoMatchBehaviour, textMatch, imageProfile);
  OPERATIONS(ScreenSwipeUINoMatchBehaviour, OnClickButtonOK);
}

void ScreenSwipeUINoMatchBehaviour::Open(const std::string& npcName, int rankMinimum, const std::string& picture) {
  Game& game = Game::Instance();
  auto* notice =
      game.Menu()->MakeIfAbsent(game.Menu()->screenSwipeUINoMatchBehaviour, {"home", "screenSwipeUI_NoMatch"});
  if (!notice) return;
  const std::string text = FillNamed(game.LocalizationEngine()->Get("swipeUI_Outranked"), "[npc-name]", npcName);
  notice->textMatch->text = FillNamed(text, "[npc-rank-minimum]", std::to_string(rankMinimum));
  notice->imageProfile->ShowPicture(picture);
  notice->popUp.Show([notice] { notice->OnClickButtonOK(); });
}

COMPONENT(ScreenSwipeUiNoSlotsAvailableBehaviour)

void ScreenSwipeUiNoSlotsAvailableBehaviour::Describe(Binder& b) {
  OPERATIONS(ScreenSwipeUiNoSlotsAvailableBehaviour, OnClickButtonOK);
}

void ScreenSwipeUiNoSlotsAvailableBehaviour::Open() {
  const TemplateRef blueprint = AssetBundleManager::LoadAsset<Template>("home", "screenSwipeUI_NoSlots");
  if (auto* notice = PopUp::Make<ScreenSwipeUiNoSlotsAvailableBehaviour>(blueprint, 0, true)) {
    notice->popUp.Show([notice] { notice->OnClickButtonOK(); });
  }
}

void ScreenSwipeUiNoSlotsAvailableBehaviour::OnClickButtonOK() {
  const Ref<MainUIBehaviour> mainUI = Game::Instance().Menu()->mainUIBehaviour;
  if (popUp.Hide() && mainUI) mainUI->OnClickButtonHome();
}

}  // namespace Corvana::Casual

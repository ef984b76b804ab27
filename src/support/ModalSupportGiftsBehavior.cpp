#include "support/ModalSupportGiftsBehavior.h"

#include <algorithm>

#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "engine/base/Log.h"
#include "engine/base/Text.h"
#include "engine/text/Markup.h"
#include "engine/ui/Layout.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "foundation/adapters/ILocalizationEngine.h"
#include "support/SupportActionManager.h"
#include "support/SupportActions.h"

namespace Corvana::Casual {

namespace {

std::string SupportText(std::string_view key) { return Game::Instance().LocalizationEngine()->Get(key); }

std::string AmountOf(const SupportAction& action) {
  const bool isGiven = action.Change() > 0;
  if (action.Type == "npc")
    return SupportText(isGiven ? "supportGiftItem_Amount_Added" : "supportGiftItem_Amount_Removed");
  if (action.Type == "sizzlepass") {
    return SupportText(isGiven ? "supportGiftItem_Amount_Enabled" : "supportGiftItem_Amount_Disabled");
  }
  const std::string magnitude = std::to_string(std::abs(int64_t{action.Change()}));
  if (action.Type == "level") return magnitude;
  const bool isTime = action.Type == "energy" || (action.Type == "prelevelspecial" && action.Units != "items");
  return (isGiven ? "+" : "-") + magnitude + (isTime ? " " + SupportText("minutesLong") : "");
}

}  // namespace

// --- A row

COMPONENT(SupportGiftItemBehavior)

void SupportGiftItemBehavior::Describe(Binder& b) {
  FIELDS(SupportGiftItemBehavior, description, amount);
  OPTIONAL_FIELDS(SupportGiftItemBehavior, image);
}

void SupportGiftItemBehavior::Show(const SupportAction& action) {
  NpcCollection& npcs = *Game::Instance().NpcCollection();
  if (const Npc* npc = action.Type == "npc" ? npcs.GetNpc(action.Id) : nullptr) {
    image->ShowPicture(npc->GetProfileAvatarTexture());
    description->text = npc->Name();
  }
  if (action.Type == "cg") {
    const Npc* npc = npcs.GetNpc(action.npcId);
    description->text = FillNamed(SupportText("supportGiftItem_CG"), "[npc-name]", npc ? npc->Name() : "");
  }
  if (action.Type == "noads") return;  // its template says it all
  constexpr const char* kPositive = "<color #00A833>";
  constexpr const char* kNegative = "<color #FE2B6E>";
  amount->text = (action.Change() > 0 ? kPositive : kNegative) + AmountOf(action);
}

// --- The pop-up

COMPONENT(ModalSupportGiftsBehavior)

void ModalSupportGiftsBehavior::Describe(Binder& b) {
  FIELDS(ModalSupportGiftsBehavior, panel, content, textMessage);
  OPERATIONS(ModalSupportGiftsBehavior, OnClickButtonOK);
}

bool ModalSupportGiftsBehavior::Show(const SupportActionMessage& message) {
  std::vector<std::pair<TemplateRef, const SupportAction*>> rows;
  for (const SupportAction& action : message.Actions) {
    const std::string name = SupportActions::RowTemplate(action);
    const TemplateRef row = name.empty() ? nullptr : AssetBundleManager::LoadAsset<Template>("global", name);
    if (row) rows.emplace_back(row, &action);
  }
  if (rows.empty()) {
    Log::Warning(
        "ModalSupportGifts: player could not receive the gifts send by support, support-action was invalid (see "
        "previous log message) and support-action was removed.");
    return false;
  }
  auto* modal = PopUp::Make<ModalSupportGiftsBehavior>(
      AssetBundleManager::LoadAsset<Template>("global", "modalSupportGifts"), 1, true);
  if (!modal) return false;
  modal->textMessage->text = EscapeMarkup(message.Message);
  for (const auto& [row, action] : rows) {
    Node& item = row->Make();
    item.SetParent(modal->content.Get(), Keep::LocalPlace);
    item.Get<SupportGiftItemBehavior>()->Show(*action);
  }
  modal->ShrinkToContent();
  return modal->popUp.Show([modal] { modal->OnClickButtonOK(); });
}

// What is too long for the panel can be scrolled.
void ModalSupportGiftsBehavior::ShrinkToContent() {
  constexpr float kMostByWhich = 370;
  Layout::Now(Owner());
  const float free = content->Parent()->Size().y - content->Size().y;
  panel->SetSize(panel->Size() - Vec2{0, std::clamp(free, 0.0f, kMostByWhich)});
}

void ModalSupportGiftsBehavior::OnClickButtonOK() {
  if (!popUp.Hide()) return;
  Game::Instance().PlayerNpcMatches()->RaiseOnMatchRemoved();  // the lists of chats are drawn anew
  Game::Instance().SupportActionManager()->PerformCleanup();
}

}  // namespace Corvana::Casual

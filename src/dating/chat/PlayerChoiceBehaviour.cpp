#include "dating/chat/PlayerChoiceBehaviour.h"

#include "dating/GirlsRvManager.h"
#include "foundation/Game.h"
#include "wallet/RewardIcons.h"

namespace Corvana::Casual {

COMPONENT(PlayerChoiceBehaviour)

void PlayerChoiceBehaviour::Describe(Binder& b) {
  FIELDS(PlayerChoiceBehaviour, button, buttonText, buttonTextCost, bgSC, bgHC, bgRV);
}

void PlayerChoiceBehaviour::Created() {
  Game::Instance().LocalizationEngine()->OnLanguageChanged.Add(this, [this] { UpdateText(); });
}

void PlayerChoiceBehaviour::Initialize(NpcMessagePtr message) {
  npcMessage = std::move(message);
  Owner().SetActive(true);
  Show();
  UpdateText();
}

void PlayerChoiceBehaviour::Hidden() {
  npcMessage = nullptr;
  Owner().SetActive(false);
}

bool PlayerChoiceBehaviour::IsRvGirlMessage() const {
  GirlsRvManager& videos = *Game::Instance().GirlsRvManager();
  return npcMessage->costHC > 0 && videos.CheckIfIsRvGirl(npcMessage->NpcId()) && videos.IsPremiumAnswersRvEnabled();
}

void PlayerChoiceBehaviour::UpdateText() {
  if (!npcMessage) return;
  const std::string label = npcMessage->ButtonLabel();
  buttonText->text = label.empty() ? npcMessage->LocalizedText() : label;

  const bool costsCoins = npcMessage->costHC < 1, costsVideos = IsRvGirlMessage();
  bgSC->SetActive(costsCoins);
  bgRV->SetActive(costsVideos);
  bgHC->SetActive(!costsCoins && !costsVideos);
  const int videos =
      Game::Instance().GirlsRvManager()->GetUsageCount(GirlRvInteractionType::PremiumAnswer, npcMessage->NpcId());
  Node& background = costsCoins ? *bgSC : costsVideos ? *bgRV : *bgHC;
  const int cost = costsCoins ? npcMessage->costSC : costsVideos ? videos : npcMessage->costHC;
  ShowPrice(*buttonTextCost, *background.At("icon"), cost);
}

}  // namespace Corvana::Casual

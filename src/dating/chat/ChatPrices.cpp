#include "dating/chat/ChatPrices.h"

#include <algorithm>

#include "characters/CrossPromoManager.h"
#include "config/RemoteConfigChat.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/refill/PopupHowToWinCoinsBehaviour.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

void ChatPrices::SetAnswerCosts(const NpcMessageList& answers, bool isNewPlayer) {
  const RemoteConfigMetaCost costs;
  const NpcMessagePtr& best = *std::ranges::max_element(answers, {}, &NpcMessage::rewardHearts);
  const bool bestCostsGems = answers.size() >= 3 && best->rewardHearts > 0 && !isNewPlayer && costs.answerHC > 0;
  for (const NpcMessagePtr& answer : answers) {
    if (bestCostsGems && answer == best) {
      answer->costHC = costs.answerHC;
    } else {
      answer->costSC = CrossPromoManager::IsNpcFromCrossPromo(answer->NpcId()) ? 0 : costs.answerSC;
    }
  }
}

void ChatPrices::WhenAffordable(Price price, std::function<void()> buy) {
  if (price.gems > 0) return ScreenBuyMoreCoinsBehaviour::WhenAffordable(price.gems, "buy_gems_chat", std::move(buy));
  Game::Instance().Wallet()->CanAfford(price) ? buy() : PopupHowToWinCoinsBehaviour::Open();
}

void ChatPrices::LogSpent(Price price, std::string_view item) {
  const Wallet& wallet = *Game::Instance().Wallet();
  const bool isGems = price.gems > 0;
  const int amount = isGems ? price.gems : price.coins;
  const char* currency = isGems ? "hc" : "sc";
  FirebaseHelper::LogPlayerWalletEvent(item);
  FirebaseHelper::LogSpendVirtualCurrencyEvent(amount, item, currency);
  SingularHelper::LogSpentCreditsEvent(currency, amount, isGems ? wallet.Gems() : wallet.Coins());
}

bool ChatPrices::IsVideoOf(const Npc& npc) { return Game::Instance().GirlsRvManager()->LastRvGirlId() == npc.Id(); }

bool ChatPrices::CountVideo(const Npc& npc, GirlRvInteractionType type, std::string_view placement) {
  FirebaseHelper::LogSpendVirtualCurrencyEvent(1, placement, "ad");
  FirebaseHelper::LogAdWatchEvent("reward", true, placement, npc.Name());
  GirlsRvManager& videos = *Game::Instance().GirlsRvManager();
  const bool isLast = videos.TryConsumeRvUsage(npc.Id(), type);
  if (isLast) videos.ResetGirlRvUsage(npc.Id(), type);
  return isLast;
}

void ChatPrices::LogFailedVideo(std::string_view placement) {
  FirebaseHelper::LogAdWatchEvent("reward", false, placement);
}

}  // namespace Corvana::Casual

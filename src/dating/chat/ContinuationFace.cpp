#include "dating/chat/ContinuationFace.h"

#include "dating/cards/ScreenPremiumGirlPromoBehaviour.h"
#include "dating/cards/ScreenSwipeUIMatchBehaviour.h"
#include "dating/chat/ChatHelper.h"
#include "dating/chat/ChatPrices.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual {
namespace {

constexpr int kPictureOfAContinuation = 6;

Price PriceOfContinuation(const NpcDlc& dlc) {
  return dlc.CostHc() > 0 ? Price::Gems(dlc.CostHc()) : Price::Coins(std::max(0, dlc.CostSc()));
}

}  // namespace

COMPONENT(ContinuationFace)

void ContinuationFace::Describe(Binder& b) {
  using Face = ContinuationFace;
  FIELDS(Face, textLockedTitle, textLockedText, textLockedButtonUnlock, textLockedOtherNpc, textLockedUnlockCost,
         lockedPriceLabel, lockedPriceLabelImage, buttonOtherNpc, lockedOtherNpcImage, gemSprite, coinSprite);
  OPERATIONS(Face, OnClickButtonUnlockDlc, OnClickButtonOtherNpc);
}

bool ContinuationFace::IsOffered(PlayerNpcMatch& match) {
  return match.IsCompleted() && NpcDlc(*match.lastMessage).IsValid() && !match.GetNextMessage().empty() &&
         match.Npc().CheckIfCGTextureExist(kPictureOfAContinuation);
}

void ContinuationFace::Draw(PlayerNpcMatch& newMatch) {
  match = &newMatch;
  const NpcDlc dlc(*match->lastMessage);
  const Npc* required = dlc.RequiredNpc();
  const auto textOf = [&](const char* key) { return ChatHelper::ReplaceNpcNames(key, match->Npc(), required); };
  textLockedTitle->text = textOf(required ? "chatUI_chatLocked_header" : "chatUI_chatLocked_no_other_npc");
  textLockedText->text = textOf("chatUI_chatLocked_text");
  textLockedText->Owner().SetActive(required);
  textLockedButtonUnlock->text = textOf("chatUI_chatLocked_btnUnlockNow");
  textLockedOtherNpc->text = textOf("chatUI_chatLocked_btnFinishStoryFirst");
  lockedOtherNpcImage->ShowPicture(required ? required->GetProfileAvatarTexture() : "");
  buttonOtherNpc->SetActive(required);

  const Price price = PriceOfContinuation(dlc);
  lockedPriceLabel->SetActive(price.gems + price.coins > 0);
  lockedPriceLabelImage->SetSprite(price.gems > 0 ? gemSprite : coinSprite);
  textLockedUnlockCost->text = std::to_string(price.gems + price.coins);
}

void ContinuationFace::OnClickButtonUnlockDlc() {
  if (!match || !IsOffered(*match)) return;
  ChatPrices::WhenAffordable(PriceOfContinuation(NpcDlc(*match->lastMessage)),
                             WhileAlive(this, [this, locked = match] { UnlockDlc(locked.Get()); }));
}

// Its first line is stored with the payment: behind that, nothing is locked any more.
void ContinuationFace::UnlockDlc(const PlayerNpcMatch* locked) {
  ScreenHomeChatUIBehaviour& chatUI = *ChatHelper::ChatScreen();
  if (!match || match != locked || !chatUI.IsOpenOn(*match) || !IsOffered(*match)) return;
  const NpcDlc dlc(*match->lastMessage);
  const Price price = PriceOfContinuation(dlc);
  const NpcMessagePtr first = match->GetNextMessage().front();
  const bool isPaid = Game::Instance().Wallet()->Buy(price, {}, [&] {
    match->dlcIsUnlocked = true;
    chatUI.StoreMessage(first);
  });
  if (!isPaid) return;
  if (price.gems + price.coins > 0) ChatPrices::LogSpent(price, "DLC");
  dlc.LogUnlock();
  chatUI.PlayPlayerChoiceMessage(first);
  chatUI.UpdateChatDetailsOnlineStatus();
}

void ContinuationFace::OnClickButtonOtherNpc() {
  const Npc* required = match ? NpcDlc(*match->lastMessage).RequiredNpc() : nullptr;
  if (PlayerNpcMatch* other = ChatHelper::Matches().FindMatch(required)) {
    other->isRedirectedFromDlc = true;
    return ChatHelper::ChatScreen()->OnLoadChatDetails(*other);
  }
  if (!required) return;
  if (!required->IsVip()) return ScreenSwipeUIMatchBehaviour::Present(*required, {true, true});
  if (const auto& promotion = Game::Instance().Menu()->screenPremiumGirlPromoBehaviour) promotion->Show(*required);
}

}  // namespace Corvana::Casual

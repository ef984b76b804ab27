#include "dating/cards/SwipeCardBehaviour.h"

#include "dating/cards/NpcRewardMarksBehaviour.h"
#include "dating/cards/NpcSale.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(SwipeCardBehaviour)

void SwipeCardBehaviour::Describe(Binder& b) {
  using Card = SwipeCardBehaviour;
  FIELDS(Card, animator, overlayAnimator, imageProfile, textName, textDescription, isNew, iconNoAds, premiumLook,
         rewardMarks);
  b.Field("overlayLike", &Card::overlayLikeCanvasGroup);
  b.Field("overlayDislike", &Card::overlayDislikeCanvasGroup);
}

// A tall phone's card has room for all of her portrait; the usual square of it would lose what she holds at the side.
std::string SwipeCardBehaviour::PictureName() const {
  const Vec2 size = imageProfile->Owner().Size();
  return size.y > 1.33f * size.x ? npc->Picture("carousel-full") : npc->GetSwipeTexture();
}

void SwipeCardBehaviour::Created() {
  if (auto* texts = Game::Instance().LocalizationEngine()) texts->OnLanguageChanged.Add(this, [this] { ShowTag(); });
}

void SwipeCardBehaviour::Show(const PlayerNpcDeckItem& deckItem) {
  npc = &deckItem.Npc();
  textName->text = "<b>" + npc->Name() + "</b>, <size=64>" + std::to_string(npc->Age()) + "</size>";
  ShowTag();
  imageProfile->ShowPicture(PictureName());
  isNew->SetActive(deckItem.isNew);
  premiumLook->SetActive(npc->IsVip());
  rewardMarks->Show(NpcReward::Of(*npc));
  iconNoAds->SetActive(NpcSale::EndsAds(*npc));
  Owner().SetActive(true);
}

void SwipeCardBehaviour::ShowTag() {
  if (npc) textDescription->text = npc->Tag();
}

void SwipeCardBehaviour::Lift(bool toTheRight) {
  overlayLikeCanvasGroup->alpha = toTheRight ? 1 : 0;
  overlayDislikeCanvasGroup->alpha = toTheRight ? 0 : 1;
  if (!std::exchange(shadowIsVisible, true)) animator->SetTrigger("ShowShadow");
}

void SwipeCardBehaviour::LayDown() {
  overlayLikeCanvasGroup->alpha = overlayDislikeCanvasGroup->alpha = 0;
  animator->ResetTrigger("ShowShadow");
  if (std::exchange(shadowIsVisible, false)) animator->Play("HideShadow");
  Owner().SetPlace({});
  Owner().SetRotation({});
}

void SwipeCardBehaviour::ShowHint() { overlayAnimator->Play("Appear"); }

void SwipeCardBehaviour::HideHint() {
  if (!overlayAnimator->IsHiding()) overlayAnimator->Play("Disappear");
}

COMPONENT(PromoSwipeCardsStackBehaviour)

void PromoSwipeCardsStackBehaviour::Describe(Binder& b) {
  b.Field("cards", &PromoSwipeCardsStackBehaviour::promoSwipeCards);
}

void PromoSwipeCardsStackBehaviour::Created() { Game::Instance().PlayerNpcVipDeck()->Attach(*this); }

// It leaves the deck's cursor alone, by which the swipe screen shows and sells.
void PromoSwipeCardsStackBehaviour::Draw() {
  const std::vector<PlayerNpcDeckItem>& cards = Game::Instance().PlayerNpcVipDeck()->GetPlayerNpcDeckItems();
  for (size_t i = 0; i < promoSwipeCards.size() && !cards.empty(); ++i) {
    promoSwipeCards[i]->Show(cards[i % cards.size()]);
    promoSwipeCards[i]->HideIsNewLabel();
  }
}

}  // namespace Corvana::Casual

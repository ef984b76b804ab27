#include "dating/Installation.h"

#include "dating/CrossPromoManager.h"
#include "dating/GirlsRvManager.h"
#include "dating/NpcCollection.h"
#include "dating/PlayerNpcDeck.h"
#include "dating/PlayerNpcMatches.h"
#include "foundation/Game.h"
#include "menus/carousel/CarouselMenuManager.h"
#include "platform/store/IAPEngine.h"

namespace Corvana::Casual {
namespace {

void AnswerAnalytics(Game& game) {
  using Facts = AnalyticsFacts;
  Facts& facts = game.Owned<Facts>();
  facts.lastVisitedNpc = [&game] {
    const Npc* npc = game.PlayerNpcMatches()->LastVisitedNpc();
    return npc ? std::optional(Facts::Character{npc->Name(), npc->IsVip()}) : std::nullopt;
  };
  facts.currentMatch = [&game] {
    const PlayerNpcMatch* match = game.PlayerNpcMatches()->CurrentMatch();
    return match ? std::optional(match->Facts()) : std::nullopt;
  };
  facts.conversations = [&game] {
    const PlayerNpcMatches& matches = *game.PlayerNpcMatches();
    return Facts::Conversations{matches.Count(), matches.CompletedStoryCount(), matches.GetTotalTimegatesReached()};
  };
  facts.lastChatMessageKey = [&game] {
    const NpcMessagePtr message = game.PlayerNpcMatches()->GetLastChatMessage();
    return message ? std::optional(message->Key()) : std::nullopt;
  };
}

}  // namespace

void InstallDating(Game& game) {
  game.NpcCollection.Install({.make = [] { return std::make_shared<NpcCollection>(); }});
  game.PlayerNpcMatches.Install(
      {.make = [] { return std::make_shared<PlayerNpcMatches>(); }, .start = &PlayerNpcMatches::Load});
  game.PlayerNpcDeck.Install(
      {.make = [] { return std::make_shared<PlayerNpcDeck>(false); }, .start = &PlayerNpcDeck::Load});
  game.PlayerNpcVipDeck.Install(
      {.make = [] { return std::make_shared<PlayerNpcDeck>(true); }, .start = &PlayerNpcDeck::Load});
  game.GirlsRvManager.Install({.make = [] { return std::make_shared<GirlsRvManager>(); }});
  game.CrossPromoManager.Install({.make = [] { return std::make_shared<CrossPromoManager>(); }});
  game.CarouselMenuManager.Install({.make = [] { return std::make_shared<CarouselMenuManager>(); }});
  AnswerAnalytics(game);
  if (IAPEngine* store = game.IAPEngine()) {
    store->OnPurchaseCompleted.Add(&game, [&game](const std::string& productId, const std::string&) {
      game.PlayerNpcMatches()->OnPurchase(productId);
    });
  }
}

}  // namespace Corvana::Casual

// The places that the menu keeps for the features, each of which fills its own (Menu.h).
#pragma once

#include "foundation/ITabScreen.h"

namespace Corvana::Casual {

// In the order of their making; before a level they go the other way round.
enum class MenuStep {
  TutorialChat,
  SizzlePass,
  BasketSystem,
  Offers,
  Gifts,
  ScreenPreLevel,
  ScreenBuySpecials,
  Modals,
  LiveOps,
  MainUI,  // and what belongs to it:
  Shop,
  HomeChatUI,
  RoomsSystem,
  ScreenSwipeUI,
  ScreenAlbum,
  ModalSettings,
  SwipeUI,
  QuestEvent,
  AnimatedCg,
  Duels,
  Count
};

// The managers that each load of the menu wakes, in this order.
enum class MenuStart {
  VoiceoversManager,
  AdManager,
  PlayerNpcMatches,
  PlayerNpcDeck,
  PlayerNpcVipDeck,
  BoosterCollection,
  SimpleBoosterCollection,
  PlayerSpecialsManager,
  BundleEventManager,
  QuestEventManager,
  CalendarManager,
  BasketSystemManager,
  PlayerPuzzleCgs,
  AnimatedCgManager,
  CarouselMenuManager,
  CrossPromoManager,
  GirlsRvManager,
  SizzleTreasureManager,
  EventListManager,
  CompetitionManager,
  SegmentationManager,
  FlashEventManager,
  CustomOffersManager,
  AIOpponentSelecter
};

// What may open when the menu has loaded, all in one frame and in this order. Each decides for itself whether it is
// due. The first time they open under the splash screen.
enum class FirstLoadPopUp {
  Splash,
  Calendar,  // the daily gift comes before all that can wait
  FlashEventReward,
  SizzlePassUnlocked,
  Survey,
  PremiumGirlPromo,
  SupportActions,
  ChatGroupInvite,
  StarterPack,
  Bundle,
  HolidayEvent,
  PrivacyPolicy,
  QuestEvent,
  CustomOffer,
  SeasonEnded,
  GirlsRv,
  QuestProgress,
  Duels
};
enum class AfterLevelPopUp {
  LastLevel,
  CrossPromo,
  SizzlePassUnlocked,
  StarterPack,
  Bundle,
  QuestEvent,
  SizzleTreasure,
  Competition,
  CalendarTutorial,
  FlashEvent,
  CustomOffer,
  SupportActions,
  QuestProgress,
  Duels
};

// Home is the chat; SwipUI the carousel, or the swipe cards. No button leads to the arenas of the duels.
enum class ActiveTab { Shop, Home, SwipUI, Album, Arenas };

}  // namespace Corvana::Casual

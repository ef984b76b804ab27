// How the characters are met and unlocked.
#pragma once

#include "config/RemoteConfig.h"
#include "config/SizzlePassReward.h"

namespace Corvana::Casual {

enum class ActiveTypes { none, hc, rv, iap };  // how a character is unlocked
ENUM_NAMES(ActiveTypes, none, hc, rv, iap)

// What unlocking a character costs and gives: from her own key, else from "npcAll", else the defaults.
struct RemoteConfigNpc {
  bool remoteConfigFound = true;  // false when she has no key of her own, and the others were not asked for
  bool isVip = true;
  std::string activeTypeName = "hc";
  int priceRV = 0;
  int priceHC = 10000;
  std::string iapProduct;
  int bonusHC = 200;
  int bonusTime = 1800;         // seconds of unlimited energy
  std::string boosterAndCount;  // "Booster2,3"

  explicit RemoteConfigNpc(int npcId, bool loadDefaultIfNotFound = true);
  ActiveTypes ActiveType() const;  // none for an unknown name
  RewardType Booster() const;      // None for an unknown name
  int BoosterCount() const;
  static void Describe(Engine::Binder& b);
};

struct NpcRv {
  int npcId = -1;

  static void Describe(Engine::Binder& b);
};

// The characters who are unlocked by videos, and how many videos each step takes; 0 offers none for it.
struct RemoteConfigGirlsRV {
  int onUnlock = 1;
  int onStartConversationCount = 1;
  int onTimegateCount = 2;
  int onPremiumAnswersCount = 2;
  bool rvCapEnabled = true;
  std::vector<NpcRv> npcIdList;

  RemoteConfigGirlsRV();
  static void Describe(Engine::Binder& b);
};

// The tab of the premium characters.
struct RemoteConfigPremiumGirls {
  int unlockLevel = 16;
  int bonusTime = 900;  // seconds of unlimited energy when it opens
  int popupSwitch = 1;

  RemoteConfigPremiumGirls();
  bool ShowPopup() const { return popupSwitch != 0; }
  static void Describe(Engine::Binder& b);
};

// Two characters who are left out of the carousel and of the lists of unlocked ones.
struct RemoteConfigDerodi {
  int id = 0;
  int id2 = 98;

  RemoteConfigDerodi();
  bool Names(int npcId) const { return npcId == id || npcId == id2; }
  static void Describe(Engine::Binder& b);
};

struct OrderedNpc {
  int npcId = -1;
  int unlockLevel = -1;
  std::string visibilityCheck;  // the name of a condition; empty always holds

  static void Describe(Engine::Binder& b);
};

struct RemoteConfigCarouselMenu {
  bool enabled = false;
  bool lockedProfileObscured = false;
  bool showAfterLevelPlay = false;
  std::vector<OrderedNpc> orderedNpcs;

  RemoteConfigCarouselMenu();
  static void Describe(Engine::Binder& b);
};

// The character who advertises another game.
struct RemoteConfigCrossPromo {
  bool enabled = false;
  int npcID = 97;
  int levelTrigger = 7;
  bool inAllTimegates = true;

  RemoteConfigCrossPromo();
  static void Describe(Engine::Binder& b);
};

}  // namespace Corvana::Casual

/*
 * Reads how characters are unlocked, priced and shown, mostly one remote key for one struct.
 * RemoteConfigNpc is the exception, as it can fall back from a character's own key to a common
 * one. Its unlock type and booster are kept as text and parsed at each call by the helpers at the
 * top, which accept names as well as numbers.
 */
#include "config/RemoteConfigCharacters.h"

#include <charconv>

namespace Corvana::Casual {
using namespace Engine;

namespace {

// The whole text has to be a number once the spaces around it are gone: " 3 " gives 3, while "3x",
// an empty text or a number too large for an int gives nothing.
std::optional<int> WholeNumberIn(std::string_view text) {
  while (text.starts_with(' ')) text.remove_prefix(1);
  while (text.ends_with(' ')) text.remove_suffix(1);
  int number = 0;
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  return error == std::errc() && end == text.data() + text.size() ? std::optional(number) : std::nullopt;
}

template <class Enum>
Enum ByNameOrNumber(std::string_view text, Enum otherwise) {
  // The number is tried before the name, so "2" and "rv" both give ActiveTypes::rv; `otherwise` is
  // left for text that is neither.
  if (const auto number = WholeNumberIn(text)) return static_cast<Enum>(*number);
  return ParseEnum<Enum>(text).value_or(otherwise);
}

// Both are empty unless the text has exactly one comma.
std::pair<std::string_view, std::string_view> AroundTheComma(std::string_view text) {
  const size_t comma = text.find(',');
  if (comma == text.npos || comma != text.rfind(',')) return {};
  // Both parts are views into the caller's text, so that text has to outlive them.
  return {text.substr(0, comma), text.substr(comma + 1)};
}

}  // namespace

void RemoteConfigNpc::Describe(Binder& b) {
  b.Field("isVIP", &RemoteConfigNpc::isVip);
  b.Field("activeType", &RemoteConfigNpc::activeTypeName);
  FIELDS(RemoteConfigNpc, priceRV, priceHC, iapProduct, bonusHC, bonusTime);
  b.Field("booster", &RemoteConfigNpc::boosterAndCount);
}

RemoteConfigNpc::RemoteConfigNpc(int npcId, bool loadDefaultIfNotFound) {
  if (ReadRemoteConfig("npc" + std::to_string(npcId), *this)) return;
  // Follows the argument and not the result of the next read: it is true even if "npcAll" has no
  // value either and the defaults remain.
  remoteConfigFound = loadDefaultIfNotFound;
  if (loadDefaultIfNotFound) ReadRemoteConfig("npcAll", *this);
}

ActiveTypes RemoteConfigNpc::ActiveType() const { return ByNameOrNumber(activeTypeName, ActiveTypes::none); }

RewardType RemoteConfigNpc::Booster() const {
  // From "Booster2,3" this takes "Booster2". Without the comma the name part is empty, so a
  // booster written alone is not recognised.
  return ByNameOrNumber(AroundTheComma(boosterAndCount).first, RewardType::None);
}

// From "Booster2,3" this takes "3"; a missing comma or a count that is not a number gives 0.
int RemoteConfigNpc::BoosterCount() const { return WholeNumberIn(AroundTheComma(boosterAndCount).second).value_or(0); }

void NpcRv::Describe(Binder& b) { FIELDS(NpcRv, npcId); }

void RemoteConfigGirlsRV::Describe(Binder& b) {
  FIELDS(RemoteConfigGirlsRV, onUnlock);
  b.Field("onStartConversation", &RemoteConfigGirlsRV::onStartConversationCount);
  b.Field("onTimegate", &RemoteConfigGirlsRV::onTimegateCount);
  b.Field("onPremiumAnswers", &RemoteConfigGirlsRV::onPremiumAnswersCount);
  b.Field("rVCapEnabled", &RemoteConfigGirlsRV::rvCapEnabled);
  b.Field("npcRv", &RemoteConfigGirlsRV::npcIdList);
}

RemoteConfigGirlsRV::RemoteConfigGirlsRV() { ReadRemoteConfig("girlsRv", *this, "npcRv"); }

RemoteConfigPremiumGirls::RemoteConfigPremiumGirls() { ReadRemoteConfig("premiumGirls", *this); }

void RemoteConfigPremiumGirls::Describe(Binder& b) {
  FIELDS(RemoteConfigPremiumGirls, unlockLevel, bonusTime);
  b.Field("showPopup", &RemoteConfigPremiumGirls::popupSwitch);
}

RemoteConfigDerodi::RemoteConfigDerodi() { ReadRemoteConfig("derodiFilter", *this); }

void RemoteConfigDerodi::Describe(Binder& b) { FIELDS(RemoteConfigDerodi, id, id2); }

void OrderedNpc::Describe(Binder& b) { FIELDS(OrderedNpc, npcId, unlockLevel, visibilityCheck); }

void RemoteConfigCarouselMenu::Describe(Binder& b) {
  FIELDS(RemoteConfigCarouselMenu, enabled);
  b.Field("lockedProfilesObscured", &RemoteConfigCarouselMenu::lockedProfileObscured);
  FIELDS(RemoteConfigCarouselMenu, showAfterLevelPlay);
  b.Field("unlockOrder", &RemoteConfigCarouselMenu::orderedNpcs);
}

RemoteConfigCarouselMenu::RemoteConfigCarouselMenu() { ReadRemoteConfig("carouselMenu", *this, "unlockOrder"); }

RemoteConfigCrossPromo::RemoteConfigCrossPromo() { ReadRemoteConfig("crossPromoCozyroost", *this); }

void RemoteConfigCrossPromo::Describe(Binder& b) {
  FIELDS(RemoteConfigCrossPromo, enabled, npcID, levelTrigger, inAllTimegates);
}

}  // namespace Corvana::Casual

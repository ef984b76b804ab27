#include "wallet/RewardIcons.h"

#include <algorithm>

#include "engine/base/Text.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "foundation/SceneNodeFactory.h"

namespace Corvana::Casual {

namespace {

struct LoadedIconDatabases {
  std::map<std::string, TemplateRef, std::less<>> byName;
};

}  // namespace

// --- Icons

void IconDatabase::Icon::Describe(Binder& b) { FIELDS(IconDatabase::Icon, name, sprite); }

COMPONENT(IconDatabase)

void IconDatabase::Describe(Binder& b) { b.Field("icon", &IconDatabase::icons); }

const IconDatabase& IconDatabase::Load(std::string_view name) {
  TemplateRef& list = Game::Instance().Owned<LoadedIconDatabases>().byName[std::string(name)];
  if (!list) list = AssetBundleManager::LoadAsset<Template>("global", name);
  if (!list) throw MissingError("no list of icons " + std::string(name));
  return *list->Original().Get<IconDatabase>();
}

SpriteRef IconDatabase::GetRewardSprite(std::string_view name) const {
  const auto found = std::ranges::find(icons, name, &Icon::name);
  return found == icons.end() ? nullptr : found->sprite;
}

SpriteRef IconDatabase::GetSpriteContaining(std::string_view partOfName) const {
  const auto found =
      std::ranges::find_if(icons, [&](const Icon& icon) { return icon.name.find(partOfName) != std::string::npos; });
  return found == icons.end() ? nullptr : found->sprite;
}

SpriteRef RewardIcons::Of(std::string_view typeName) {
  return IconDatabase::Load("rewardIcons").GetRewardSprite(typeName);
}

SpriteRef RewardIcons::OfObjective(std::string_view typeAndMeta) {
  return IconDatabase::Load("LosingQuestProgressDatabase").GetSpriteContaining(typeAndMeta);
}

COMPONENT(RewardIndicatorBoostBehaviour)

void RewardIndicatorBoostBehaviour::Describe(Binder& b) {
  b.Field("icon", &RewardIndicatorBoostBehaviour::rewardIndicatorBoostsIcon);
}

void RewardIndicatorBoostBehaviour::SetIcon(RewardType inRewardType) {
  if (const SpriteRef sprite = RewardIcons::Of(inRewardType)) rewardIndicatorBoostsIcon->SetSprite(sprite);
}

// --- Amounts

void ShowPrice(Label& text, Node& currency, int amount) {
  currency.SetActive(amount > 0);
  amount > 0 ? void(text.text = std::to_string(amount)) : text.Say("free");
}

COMPONENT(RewardTypeBehavior)

void RewardTypeBehavior::Describe(Binder& b) { FIELDS(RewardTypeBehavior, textAmount, icon); }

RewardTypeBehavior* RewardTypeBehavior::Spawn(RewardType type, bool isDoubleReward) {
  if (!CountedReward::Find(type) && type != RewardType::WinMultiplier) return nullptr;
  const std::string pool = isDoubleReward ? "doubledReward" : "reward";
  SceneNodeFactory::CreatePool(AssetBundleManager::LoadAsset<Template>("global", pool), pool, 1);
  RewardTypeBehavior* widget = SceneNodeFactory::Spawn(pool).Get<RewardTypeBehavior>();
  widget->type = type;
  widget->pool = pool;
  widget->icon->SetSprite(RewardIcons::Of(type));
  return widget;
}

void RewardTypeBehavior::Show(const SizzlePassReward& reward, bool playerDoubledReward, Node& container) {
  textAmount->text = FormatAmount(reward, playerDoubledReward ? 2 : 1);
  Owner().SetParent(&container, Keep::LocalPlace);
}

void RewardTypeBehavior::ShowDouble(const SizzlePassReward& reward, Node& container) {
  Show(reward, true, container);
  if (type == RewardType::Energy) ForceSetAmount(reward.energy * 2);
}

void RewardTypeBehavior::ForceSetAmount(int amount) {
  if (type == RewardType::WinMultiplier) return;
  const bool isSpecialsTime = IsTime(type) && type != RewardType::Energy;
  textAmount->text = isSpecialsTime ? FormatRewardTime(amount) : FormatAmount({type, amount});
}

void RewardTypeBehavior::Recycle() { SceneNodeFactory::Recycle(Owner(), pool); }

std::string RewardTypeBehavior::FormatRewardTime(int minutes) {
  return minutes > 59 ? FormatIndexed("{0}h {1}m", minutes / 60, minutes % 60) : FormatIndexed("{0}m", minutes);
}

std::string RewardTypeBehavior::FormatRewardTimeNoZeroMinutes(int minutes) {
  return minutes > 59 && minutes % 60 == 0 ? FormatIndexed("{0}h", minutes / 60) : FormatRewardTime(minutes);
}

std::string RewardTypeBehavior::FormatAmount(RewardAmount reward, int factor) {
  const int amount = InMinutes(reward) * factor;
  return IsTime(reward.first) ? FormatRewardTimeNoZeroMinutes(amount) : std::to_string(amount);
}

std::string RewardTypeBehavior::FormatAmount(const SizzlePassReward& reward, int factor) {
  const RewardType kind = reward.Type();
  if (kind == RewardType::WinMultiplier)
    return FormatIndexed("{0}x", std::round(reward.scMultiplier * factor * 1000.0) / 1000);
  return CountedReward::Find(kind) ? FormatAmount({kind, reward.AmountOf(kind)}, factor) : "";
}

}  // namespace Corvana::Casual

// How a reward is shown: its icon and its amount. And how a price is.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "config/SizzlePassReward.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A list of icons, written as a template that is never made: <IconDatabase><icon name="Gems" sprite="..."/>...
class IconDatabase : public Component {
 public:
  static const IconDatabase& Load(std::string_view name);  // of the bundle "global"

  // Of the first entry that fits, or none.
  SpriteRef GetRewardSprite(std::string_view name) const;
  SpriteRef GetSpriteContaining(std::string_view partOfName) const;
  static void Describe(Binder& b);

 private:
  struct Icon {
    std::string name;
    SpriteRef sprite;
    static void Describe(Binder& b);
  };
  std::vector<Icon> icons;
};

namespace RewardIcons {

SpriteRef Of(std::string_view typeName);  // "Gems"
inline SpriteRef Of(RewardType kind) { return Of(EnumName(kind)); }
SpriteRef OfObjective(std::string_view typeAndMeta);  // of a quest: "cube2", "level-finish"

}  // namespace RewardIcons

// Beside the picture of its currency; nothing is "Free", without one.
void ShowPrice(Label& text, Node& currency, int amount);

// The icon of the booster or special that a match pays.
class RewardIndicatorBoostBehaviour : public Component {
 public:
  void SetIcon(RewardType inRewardType);  // a kind without an icon leaves it as it is
  static void Describe(Binder& b);

 private:
  Ref<Image> rewardIndicatorBoostsIcon;
};

// One reward with its amount, from a pool; plain, or as it would be when doubled.
class RewardTypeBehavior : public StagioBaseComponent {
 public:
  static RewardTypeBehavior* Spawn(RewardType type, bool isDoubleReward);  // none for presents and pictures
  void Show(const SizzlePassReward& reward, bool playerDoubledReward, Node& container);
  void ShowDouble(const SizzlePassReward& reward, Node& container);
  void ForceSetAmount(int amount);  // as a claim counts it down; energy in seconds
  void Recycle();

  // The game's ways to write how long a reward lasts.
  static std::string FormatRewardTime(int minutes);                                 // "45m", "1h 30m", "2h 0m"
  static std::string FormatRewardTimeNoZeroMinutes(int minutes);                    // "2h"
  static std::string FormatAmount(RewardAmount reward, int factor = 1);             // "250", "1h"
  static std::string FormatAmount(const SizzlePassReward& reward, int factor = 1);  // "1.5x", too; "" for a present

  static void Describe(Binder& b);

 private:
  Ref<Label> textAmount;
  Ref<Image> icon;
  RewardType type = RewardType::None;
  std::string pool;
};

}  // namespace Corvana::Casual

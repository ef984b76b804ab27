// A bundle of rewards: all that the wallet pays in one go, and what a gift screen shows. An amount of 0 or below is
// nothing of that kind. A crate is never stored.
//
//   Crate crate{.hardCurrency = 50, .infiniteEnergyDuration = 30};
//   crate.AddBooster(2, 3);
#pragma once

#include <map>
#include <string>
#include <vector>

#include "config/SizzlePassReward.h"
#include "engine/draw/Sprite.h"

namespace Corvana::Casual {

struct Crate {
  enum class CrateType { Star, QuestionMark, Planet };
  struct CrateItem {
    int booster = 0;  // the id of one that is kept in stock
    int amount = 0;
  };

  struct AnimatedPiece {  // of an animated picture
    int cgId = 0;
    std::string source = "reward";  // who pays it, for analytics: an event's id
  };

  CrateType type = CrateType::QuestionMark;
  int hardCurrency = 0;                   // gems
  int softCurrency = 0;                   // coins
  int infiniteEnergyDuration = 0;         // minutes
  std::vector<CrateItem> items = {};      // two may name the same booster
  std::map<RewardType, int> others = {};  // what else is kept in stock: specials, and minutes of them
  std::vector<PuzzlePart> puzzleParts = {};
  std::vector<AnimatedPiece> animatedPictures = {};
  bool hasNoAds = false;  // only to be shown: who builds the crate makes the player free of ads

  // All of the record that the wallet pays. Hearts and the multiplier are their features' to pay.
  static Crate Of(const RewardAmounts& amounts);
  static Crate Of(const SizzlePassReward& reward, const std::string& source = "reward");
  static Crate Of(RewardAmount reward) { return Of(RewardAmounts::Of({reward})); }

  void AddBooster(int booster, int amount) { items.push_back({booster, amount}); }
  void Add(const Crate& other);               // all that it holds
  void AddRandomBooster(int amount);          // of a type that it doesn't hold yet, if there is one
  std::vector<RewardAmount> Amounts() const;  // all that it holds
  Engine::SpriteRef CrateTypeSprite() const;  // none before the bundle "home" is there
};

}  // namespace Corvana::Casual

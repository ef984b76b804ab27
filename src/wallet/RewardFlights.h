// What the player gains flies to where it is counted, with its sounds, and the counter rises as it arrives. Flights
// only show: the wallet has paid before, in the same frame.
#pragma once

#include <functional>
#include <optional>
#include <string>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

namespace RewardFlights {

// The pivots of the home side's counters, and the node that takes in what goes to the stock. What has no place to land
// doesn't fly.
struct LandingPlaces {
  Ref<Node> gems, coins, lives, stock;
};
void SetLandingPlaces(LandingPlaces places);
void CreatePools();                         // at the first load of the menu
Node& SpawnInFront(std::string_view pool);  // for a flight: in front of all screens, and as large as it was drawn

struct Route {
  Vec3 from;                    // in the world
  std::optional<Vec3> to = {};  // else its landing place
  bool showAmount = true;
  std::function<void()> onCompleted = nullptr;  // in any case, unless the game ends
};
void Fly(Currency currency, int amount, Route route);
void Fly(RewardAmount reward, Route route);  // any kind but pictures
void Fly(const Crate& crate, Vec3 from);     // each kind that it holds

}  // namespace RewardFlights

// One icon that recoils, and then flies to its target on a curve.
class FlyingSimpleRewardBehaviour : public StagioBaseComponent {
 public:
  void Show(Vec3 position, Vec3 targetPosition, std::string recycleBlueprintName,
            std::function<void()> completedCallback);
  static void Describe(Binder& b);

 private:
  Steplet DelayedHide(std::function<void()> completedCallback);

  Ref<Animator> animator;
};

// A fan of coins that fly to an icon one after another. It destroys itself afterwards.
class FlyingCoinsBehaviour : public StagioBaseComponent {
 public:
  void Show(int amount, Vec3 receiveCoinsFromPosition, Node& coinsIcon) {
    StartSteplet(DeliverCoins(amount, receiveCoinsFromPosition, &coinsIcon));
  }
  static void Describe(Binder& b);

 private:
  Steplet DeliverCoins(int amount, Vec3 receiveCoinsFromPosition, Ref<Node> coinsIcon);

  Ref<Animator> animator, coins;
  Ref<Label> text;
};

}  // namespace Corvana::Casual

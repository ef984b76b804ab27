// Paying for a custom offer: with money, gems, coins or videos. The price, all rewards and the mark that it is bought
// are saved in one step, whatever has become of the view meanwhile. Then the rewards take off, one after the other.
#pragma once

#include <functional>
#include <vector>

#include "config/RemoteConfigCustomOffers.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual::CustomOfferSale {

constexpr size_t kRewardSlots = 6;  // the build rejects an offer with more rewards

void SetDelivery();

// As this player gets it: gems take the place of a character whom he has already.
CustomOfferConfig AsPaid(CustomOfferConfig offer);

// What the wallet pays, in the order of the slots. A character has the slot after them.
std::vector<RewardAmount> GetRewards(const CustomOfferConfig& offer);

bool CanBePressed(const CustomOfferConfig& offer);  // not once it is bought, nor without a video
// `leaveForLevel` closes what would keep the player from going to win the coins that are missing.
void Press(const CustomOfferConfig& offer, std::vector<Vec3> slotPositions, bool isFromShop,
           std::function<void()> leaveForLevel);

}  // namespace Corvana::Casual::CustomOfferSale

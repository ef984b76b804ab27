// Draws a custom offer from its record. Header, decorations, fonts and background are picked by name from three lists,
// templates that are never made: customOfferImageDatabase, customOfferFontDatabase and customOfferBgDatabase.
#pragma once

#include <functional>
#include <optional>
#include <vector>

#include "config/RemoteConfigCustomOffers.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The slot of one reward.
class CustomOfferRewardUI : public Component {
 public:
  void Show(RewardAmount reward);
  void ShowNpc(int npcId);
  static void Describe(Binder& b);

 private:
  Ref<Image> rewardIcon, npcRewardIcon;
  Ref<Node> npcContainer;
  Ref<Label> rewardAmountText;
};

class CustomOfferUI : public StagioBaseComponent {
 public:
  void Setup(const CustomOfferConfig& offer, std::function<void()> closePopUp, bool newIsFromShop);  // none in the shop
  void OnClickButton();
  void Update();
  static void Describe(Binder& b);

 private:
  void SetupHeader();
  void SetupBg();
  void SetupDecorations();
  void SetupRewards();
  void SetupPrice();

  Ref<Node> grid, freeLayout;  // the slots stand in one of the two
  Ref<Node> bgContainer;
  std::vector<Ref<CustomOfferRewardUI>> rewards;
  std::vector<Ref<Image>> decorations;  // each with a label below it
  Ref<Button> button;
  Ref<Label> buttonText, titleText, descriptionText;
  Ref<Image> buttonIcon, header;
  Ref<class CountDownBehaviour> countDown;
  SpriteRef rvSprite;

  std::optional<CustomOfferConfig> currentOffer;
  std::function<void()> close;
  bool isFromShop = false;
};

}  // namespace Corvana::Casual

#pragma once

namespace Corvana::Casual {

// Carried by the screen that fills a tab of the menu. It is made hidden.
class ITabScreen {
 public:
  virtual ~ITabScreen() = default;
  virtual void ShowTab(bool instantly) = 0;
  virtual void HideTab(bool instantly) = 0;  // also when it is hidden already
  virtual void ResetScroll() {}              // the player has tapped its tab
};

}  // namespace Corvana::Casual

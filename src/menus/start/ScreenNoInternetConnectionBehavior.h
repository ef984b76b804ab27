// "screenNoInternetConnection": what an event shows in place of itself while it can't be played offline. It closes by
// itself when the connection returns.
#pragma once

#include "foundation/PopUp.h"

namespace Corvana::Casual {

class ScreenNoInternetConnectionBehavior : public StagioBaseComponent {
 public:
  // Without the trusted time; or without a connection, if remote configuration demands one.
  static bool MustShowOfflinePopup();

  // `whenConnected` opens what the player wanted. Shown twice, the later one counts.
  static void Open(const std::string& questEventId = "", std::function<void()> whenConnected = nullptr);
  void Show(const std::string& questEventId = "", std::function<void()> whenConnected = nullptr);
  void Hide() { popUp.Hide(); }

  void Created();
  static void Describe(Binder& b);

 private:
  void OnConnectionAvailable();

  std::function<void()> whenConnected;
  PopUp popUp{*this, {.isAnnounced = false, .showSound = "", .hideSound = ""}};
};

}  // namespace Corvana::Casual

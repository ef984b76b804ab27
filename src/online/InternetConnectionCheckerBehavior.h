// The connectivity probe, as Game::Instance().InternetConnectionCheckerBehavior(): fetches a page to learn whether the
// internet can be reached. It is run at the start, before and after each level, and when the focus comes back.
#pragma once

#include <optional>

#include "engine/base/Event.h"
#include "foundation/IGameObserver.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class InternetConnectionCheckerBehavior : public StagioBaseComponent, private IGameObserver {
 public:
  // Three attempts at the most, each with its event. It asks for the trusted time, too, while there is none.
  void CheckInternetConnection();
  // At the attempt that ended last. Before the first has ended neither holds.
  bool ConnectionIsAvailable() const { return connectionIsAvailable == true; }
  bool ConnectionIsMissing() const { return connectionIsAvailable == false; }
  Event<> OnConnectionAvailable, OnConnectionUnavailable;

  std::optional<std::string> ipCountryCode;  // looked up once, at the start

  void Started();

 private:
  Steplet Probe();
  Steplet LookUpCountry();
  void OnFocusChange(bool hasFocus) override;

  std::optional<bool> connectionIsAvailable;
  int attempt = 0;  // that failed in a row; probes that run side by side share it
};

}  // namespace Corvana::Casual

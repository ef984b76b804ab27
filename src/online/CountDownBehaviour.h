#pragma once

#include <functional>
#include <string>

#include "engine/base/DateTime.h"
#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Shows the time that is left, as "1d 05h", "2h 03m", "5m 07s" or "45s", and calls back once when it is up.
//
//   <title name="left"><CountDownBehaviour text="."/></title>
class CountDownBehaviour : public StagioBaseComponent {
 public:
  void Configure(DateTime newExpiredDateTime, std::function<void()> onExpired, bool newUseSecureTime);
  bool IsExpired() const { return Now() > expiredDateTime; }
  static std::string Format(DateTime::Span rest);

  void Update();
  static void Describe(Binder& b);

 private:
  DateTime Now() const;
  void Draw();

  Ref<Label> text;
  DateTime expiredDateTime;
  std::function<void()> onExpiredCallback;
  bool onExpiredHasBeenCalled = false;
  bool useSecureTime = false;
};

}  // namespace Corvana::Casual

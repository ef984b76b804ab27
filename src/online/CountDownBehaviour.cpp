#include "online/CountDownBehaviour.h"

#include "engine/base/Text.h"
#include "online/SecureTime.h"

namespace Corvana::Casual {

COMPONENT(CountDownBehaviour)

void CountDownBehaviour::Describe(Binder& b) { FIELDS(CountDownBehaviour, text); }

void CountDownBehaviour::Configure(DateTime newExpiredDateTime, std::function<void()> onExpired,
                                   bool newUseSecureTime) {
  // As a moment, so that the rest is right also across a change of the clocks.
  expiredDateTime = newExpiredDateTime.IsSet() ? DateTime(newExpiredDateTime.ToUtc()) : DateTime();
  onExpiredCallback = std::move(onExpired);
  useSecureTime = newUseSecureTime;
  onExpiredHasBeenCalled = false;
  Draw();
}

DateTime CountDownBehaviour::Now() const { return useSecureTime ? SecureTime::UtcNow() : DeviceClock::UtcNow(); }

void CountDownBehaviour::Update() {
  if (onExpiredHasBeenCalled) return;
  Draw();
  if (!IsExpired()) return;
  onExpiredHasBeenCalled = true;  // first, since the callback may configure it anew
  if (const auto callback = onExpiredCallback) callback();
}

void CountDownBehaviour::Draw() {
  if (expiredDateTime.IsSet()) text->text = Format(expiredDateTime - Now());
}

std::string CountDownBehaviour::Format(DateTime::Span rest) {
  const int64_t seconds = std::max<int64_t>(std::chrono::duration_cast<std::chrono::seconds>(rest).count(), 0);
  const int64_t minutes = seconds / 60, hours = minutes / 60;
  if (hours >= 24) return FormatIndexed("{0}d {1:D2}h", hours / 24, hours % 24);
  if (hours >= 1) return FormatIndexed("{0}h {1:D2}m", hours, minutes % 60);
  if (minutes >= 1) return FormatIndexed("{0}m {1:D2}s", minutes, seconds % 60);
  return FormatIndexed("{0}s", seconds);
}

}  // namespace Corvana::Casual

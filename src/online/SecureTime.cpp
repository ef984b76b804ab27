#include "online/SecureTime.h"

#include <charconv>

#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/StringUtil.h"
#include "foundation/TimeUtil.h"
#include "online/RESTWrapper.h"

namespace Corvana::Casual {
namespace {

struct TrustedClock {
  UtcTime startedAt = DeviceClock::SteadyNow();
  UtcTime::Span aheadOfSteady = DeviceClock::UtcNow() - startedAt;
  bool isSecure = false;
  Event<UtcTime> onTimeSecured;
};

TrustedClock& TheClock() { return Game::Instance().Owned<TrustedClock>(); }

void OnTimeEnvelope(const std::string& envelope) {
  const std::string body(StringUtil::Trim(RESTWrapper::DataOf(envelope).value_or("")));
  int64_t stamp = 0;
  const char* end = body.data() + body.size();
  if (std::from_chars(body.data(), end, stamp).ptr != end || stamp == 0) return;
  SecureTime::TakeAnswer(TimeUtil::UnixTimeStampToDateTime(static_cast<double>(stamp)));
}

}  // namespace

UtcTime SecureTime::UtcNow() {
  const UtcTime::Span ahead = TheClock().aheadOfSteady;
  return DeviceClock::SteadyNow() + ahead;
}

bool SecureTime::IsSecure() { return TheClock().isSecure; }
void SecureTime::SetIsSecure(bool isSecure) { TheClock().isSecure = isSecure; }
Event<UtcTime>& SecureTime::OnTimeSecured() { return TheClock().onTimeSecured; }

void SecureTime::InitializeTime() {
  TheClock();  // it starts now at the latest
  if (RESTWrapper* rest = Game::Instance().RESTWrapper()) {
    rest->GET(AppSettings::Installed().backEndURL + "/time/Default.aspx", OnTimeEnvelope);
  }
}

// An answer of the first minute counts as the time of the start. After hours offline that would be hours wrong.
void SecureTime::TakeAnswer(UtcTime answer) {
  TrustedClock& clock = TheClock();
  const UtcTime now = DeviceClock::SteadyNow();
  clock.aheadOfSteady = answer - (now - clock.startedAt < std::chrono::minutes(1) ? clock.startedAt : now);
  clock.isSecure = true;
  clock.onTimeSecured.Raise(answer);
}

}  // namespace Corvana::Casual

#include "online/InternetConnectionCheckerBehavior.h"

#include "engine/net/WebRequest.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "online/SecureTime.h"

namespace Corvana::Casual {

COMPONENT(InternetConnectionCheckerBehavior)

void InternetConnectionCheckerBehavior::Started() { StartSteplet(LookUpCountry()); }

void InternetConnectionCheckerBehavior::OnFocusChange(bool hasFocus) {
  if (hasFocus) CheckInternetConnection();
}

void InternetConnectionCheckerBehavior::CheckInternetConnection() {
  Game::Instance().Attach(*this);
  if (!SecureTime::IsSecure()) SecureTime::InitializeTime();
  StartSteplet(Probe());
}

Steplet InternetConnectionCheckerBehavior::Probe() {
  constexpr double kTimeOut = 6, kWaitForClock = 4, kWaitForNextAttempt = 2;
  constexpr int kAttempts = 3;
  const double deadline = Time::Now() + kTimeOut;
  const auto request = WebRequest::Get(AppSettings::Installed().connectivityProbeURL);
  co_await Until([&] { return request->IsDone() || (Time::Now() >= deadline && request->Progress() <= 0.5f); });
  if (!SecureTime::IsSecure()) {
    SecureTime::InitializeTime();
    co_await Seconds(kWaitForClock);
  }

  connectionIsAvailable = request->IsDone() && request->Error().empty();
  if (ConnectionIsAvailable()) {
    attempt = 0;
    OnConnectionAvailable.Raise();
    co_return;
  }
  request->Abort();
  attempt = (attempt + 1) % kAttempts;
  const bool triesAgain = attempt > 0;
  OnConnectionUnavailable.Raise();
  if (!triesAgain) co_return;
  co_await Seconds(kWaitForNextAttempt);
  CheckInternetConnection();
}

Steplet InternetConnectionCheckerBehavior::LookUpCountry() {
  const auto request = WebRequest::Get(AppSettings::Installed().countryURL);
  co_await Until([&] { return request->IsDone(); });
  if (!request->Error().empty()) co_return Log(request->Error());
  Log("Received" + request->Answer());
  try {
    const Data answer = Data::FromJson(request->Answer());
    const Data* code = answer.Find("country_code");
    if (!code || code->IsNothing()) co_return;  // not every address has one
    ipCountryCode = code->Text();
    Log("Player country code, according to its IP address: " + *ipCountryCode);
  } catch (const FormatError& error) {
    Log(error.what());
  }
}

}  // namespace Corvana::Casual

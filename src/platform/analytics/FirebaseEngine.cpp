#include "platform/analytics/FirebaseEngine.h"

#include "engine/base/Dates.h"
#include "engine/base/Device.h"
#include "engine/base/Log.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "platform/analytics/FirebaseDatabaseEngine.h"

namespace Corvana::Casual {

namespace {

constexpr size_t kMostCachedEvents = 25;
constexpr int kMostFetches = 2;
// The start waits for the first one, and asks the game server meanwhile. Nothing waits for the second: on a slow line
// it brings what the next run begins with.
constexpr double kSecondsOfFetch[kMostFetches] = {2.5, 60};
constexpr double kLongestFetch = 10;  // seconds; one that ends as pending or invalid must not hold the start for ever

}  // namespace

FirebaseEngine::FirebaseEngine(std::unique_ptr<RemoteConfigClient> remoteConfig)
    : remoteConfig(std::move(remoteConfig)) {}

void FirebaseEngine::Initialize(bool enabled) {
  isEnabled = enabled;
  StartFetch();
  instanceIDToken = Device::UniqueId();
  database = std::make_shared<FirebaseDatabaseEngine>(AppSettings::Installed().realtimeDatabaseURL);
}

// --- Analytics ------------------------------------------------------------------------------------------------------

void FirebaseEngine::SetLoggingEnabled(bool enabled) {
  isEnabled = enabled;
  if (!enabled) return;
  for (const FirebaseEvent& event : cachedFirebaseEvents) events.Write(event.name, event.parameters);
  cachedFirebaseEvents.clear();
}

void FirebaseEngine::LogEvent(std::string_view name, FirebaseParameters parameters) {
  if (isEnabled) return events.Write(name, parameters);
  if (cachedFirebaseEvents.size() == kMostCachedEvents) cachedFirebaseEvents.pop_front();
  cachedFirebaseEvents.push_back({std::string(name), std::move(parameters)});
}

void FirebaseEngine::SetUserID(std::string_view userId) { WriteIfEnabled("user_id", {{"id", userId}}); }

void FirebaseEngine::SetUserProperty(std::string_view propertyName, std::string_view propertyValue) {
  WriteIfEnabled("user_property", {{std::string(propertyName), propertyValue}});
}

void FirebaseEngine::SetSessionTimeoutDuration(std::chrono::seconds timeSpan) {
  WriteIfEnabled("session_timeout", {{"seconds", timeSpan.count()}});
}

void FirebaseEngine::CrashlyticsSetCustomKey(std::string_view key, std::string_view value) {
  WriteIfEnabled("crash_key", {{std::string(key), value}});
}

void FirebaseEngine::WriteIfEnabled(std::string_view name, const FirebaseParameters& parameters) {
  if (isEnabled) events.Write(name, parameters);
}

// --- Remote configuration -------------------------------------------------------------------------------------------

bool FirebaseEngine::FetchCompleted() const {
  return fetchCompleted || (fetchAttempt > 0 && Time::Real() - lastFetchStart >= kLongestFetch);
}

void FirebaseEngine::StartFetch() {
  if (fetchAttempt == kMostFetches) {
    fetchCompleted = true;
    return;
  }
  fetchCompleted = FetchCompleted();  // it never goes back
  lastFetchStart = Time::Real();
  remoteConfig->Fetch(kSecondsOfFetch[fetchAttempt++], [this](const FetchResult& result) { OnFetchDone(result); });
}

// A failed task and a failed status each ask for another fetch, so that a plain failure uses both attempts up and the
// game starts at once.
void FirebaseEngine::OnFetchDone(const FetchResult& result) {
  if (result.task == FetchResult::Task::Completed) {
    Log::Info("Fetch completed successfully!");
  } else {
    Log::Info(result.task == FetchResult::Task::Canceled ? "Fetch canceled." : "Fetch encountered an error.");
    StartFetch();
  }
  switch (result.status) {
    case FetchResult::Status::Success:
      if (FetchCompleted()) return;  // the game has begun to read: these values wait for the next run
      remoteConfig->Activate();
      fetchCompleted = true;
      return Log::Info("Remote data loaded and ready (last fetch time " + DeviceClock::UtcNow().ToText() + ").");
    case FetchResult::Status::Throttled:
      Log::Warning("Fetch throttled until " + result.throttledUntil);
      return StartFetch();
    case FetchResult::Status::Error:
      Log::Warning("Fetch failed for unknown reason");
      return StartFetch();
    case FetchResult::Status::Pending:
      return Log::Warning("Latest Fetch call still pending.");
    case FetchResult::Status::Invalid:
      return;
  }
}

}  // namespace Corvana::Casual

#include "platform/analytics/RemoteConfigClient.h"

#include "engine/base/Callback.h"
#include "engine/base/Files.h"
#include "engine/base/Log.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

Steplet RequestConfiguration(std::string url, std::function<void(WebRequest&)> onEnd) {
  constexpr double kTimeOut = 2.5;  // seconds; the start waits for it, and asks the game server meanwhile
  const double deadline = Time::Real() + kTimeOut;
  const auto web = WebRequest::Get(url);
  co_await Until([&] { return web->IsDone() || Time::Real() >= deadline; });
  onEnd(*web);
}

}  // namespace

RemoteConfigClient::RemoteConfigClient(std::string url) : url(std::move(url)) {
  try {
    if (const auto kept = Files::Read(Files::PlayerPath(kFile))) active = fetched = FromJson<Values>(*kept);
  } catch (const GameError& error) {
    Log::Warning(std::string("The kept remote configuration can't be read: ") + error.what());
  }
}

void RemoteConfigClient::Fetch(std::function<void(const FetchResult&)> onDone) {
  Game::Instance().StepletExecuter()->StartSteplet(
      RequestConfiguration(url, WhileAlive(this, [this, onDone](WebRequest& web) { onDone(TakeAnswer(web)); })));
}

FetchResult RemoteConfigClient::TakeAnswer(WebRequest& web) {
  using enum FetchResult::Status;
  constexpr int kTooManyRequests = 429;
  if (!web.IsDone() || !web.Error().empty()) {
    return {FetchResult::Task::Failed, web.Status() == kTooManyRequests ? Throttled : Error};
  }
  try {
    Keep(FromJson<Values>(web.Answer()));
    return {FetchResult::Task::Completed, Success};
  } catch (const FormatError&) {
    return {FetchResult::Task::Failed, Invalid};
  }
}

void RemoteConfigClient::Keep(Values values) {
  if (values == fetched) return;
  fetched = std::move(values);
  try {
    Files::Write(Files::PlayerPath(kFile), ToJson(fetched));
  } catch (const GameError& error) {
    Log::Warning(std::string("The remote configuration can't be kept: ") + error.what());
  }
}

void RemoteConfigClient::Activate() { active = fetched; }

FirebaseConfigValue RemoteConfigClient::GetValue(std::string_view key) const {
  const auto found = active.find(std::string(key));
  return found == active.end() ? FirebaseConfigValue()
                               : FirebaseConfigValue{ConfigValueSource::RemoteValue, found->second};
}

}  // namespace Corvana::Casual

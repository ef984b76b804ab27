#include "platform/analytics/RemoteConfigClient.h"

#include "engine/base/Files.h"
#include "engine/base/Log.h"
#include "engine/base/WebRequest.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

RemoteConfigClient::RemoteConfigClient(std::string url) : url(std::move(url)) {
  try {
    if (const auto kept = Files::Read(Files::PlayerPath(kFile))) active = fetched = FromJson<Values>(*kept);
  } catch (const GameError& error) {
    Log::Warning(std::string("The kept remote configuration can't be read: ") + error.what());
  }
}

void RemoteConfigClient::Fetch(std::function<void(const FetchResult&)> onDone) {
  request = Game::Instance().StepletExecuter()->StartSteplet(Request(std::move(onDone)));
}

Steplet RemoteConfigClient::Request(std::function<void(const FetchResult&)> onDone) {
  constexpr double kTimeOut = 5;  // seconds; the start waits for it
  const double deadline = Time::Real() + kTimeOut;
  const auto web = WebRequest::Get(url);
  co_await Until([&] { return web->IsDone() || Time::Real() >= deadline; });
  if (!web->IsDone() || !web->Error().empty()) {
    onDone({FetchResult::Task::Failed, FetchResult::Status::Error});
    co_return;
  }
  FetchResult result;
  try {
    Keep(FromJson<Values>(web->Answer()));
  } catch (const FormatError&) {
    result = {FetchResult::Task::Failed, FetchResult::Status::Invalid};
  }
  onDone(result);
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
  const auto found = active.find(key);
  return found == active.end() ? FirebaseConfigValue() : FirebaseConfigValue{ConfigValueSource::RemoteValue, found->second};
}

}  // namespace Corvana::Casual

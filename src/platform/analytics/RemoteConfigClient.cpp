#include "platform/analytics/RemoteConfigClient.h"

#include "engine/base/Callback.h"
#include "engine/base/Files.h"
#include "engine/base/Log.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

Steplet RequestConfiguration(std::string url, double mostSeconds, std::function<void(WebRequest&)> onEnd) {
  const double deadline = Time::Real() + mostSeconds;
  const auto web = WebRequest::Get(url);
  co_await Until([&] { return web->IsDone() || Time::Real() >= deadline; });
  onEnd(*web);
}

RemoteConfigClient::Values ReadKeptValues(const char* file) try {
  const auto kept = Files::Read(Files::PlayerPath(file));
  return kept ? FromJson<RemoteConfigClient::Values>(*kept) : RemoteConfigClient::Values();
} catch (const GameError& error) {
  Log::Warning(std::string("The kept remote configuration can't be read: ") + error.what());
  return {};
}

// A value that isn't a text is taken for one that somebody forgot to quote.
RemoteConfigClient::Values ReadAnswer(const std::string& json) {
  const Data answer = Data::FromJson(json);
  RemoteConfigClient::Values values;
  for (const auto& [key, value] : answer.Fields()) values[key] = value.IsText() ? value.Text() : value.ToJson();
  return values;
}

}  // namespace

RemoteConfigClient::RemoteConfigClient(std::string url)
    : url(std::move(url)), fetched(ReadKeptValues(kFile)), replaced(ReadKeptValues(kReplacedFile)) {
  active = fetched;
}

void RemoteConfigClient::Fetch(double mostSeconds, std::function<void(const FetchResult&)> onDone) {
  const auto onEnd = [this, onDone](WebRequest& web) { onDone(TakeAnswer(web)); };
  Game::Instance().StepletExecuter()->StartSteplet(RequestConfiguration(url, mostSeconds, WhileAlive(this, onEnd)));
}

FetchResult RemoteConfigClient::TakeAnswer(WebRequest& web) {
  using enum FetchResult::Status;
  constexpr int kTooManyRequests = 429;
  if (!web.IsDone() || !web.Error().empty()) {
    return {FetchResult::Task::Failed, web.Status() == kTooManyRequests ? Throttled : Error};
  }
  try {
    Keep(ReadAnswer(web.Answer()));
    return {FetchResult::Task::Completed, Success};
  } catch (const FormatError&) {
    return {FetchResult::Task::Failed, Invalid};
  }
}

void RemoteConfigClient::Keep(Values values) {
  if (values == fetched) return;
  for (const auto& [key, text] : fetched) {
    const auto next = values.find(key);
    if (next != values.end() && next->second != text) replaced[key] = text;
  }
  fetched = std::move(values);
  WriteFiles();
}

void RemoteConfigClient::WriteFiles() const {
  try {
    Files::Write(Files::PlayerPath(kReplacedFile), ToJson(replaced));  // first: a kill between the two loses nothing
    Files::Write(Files::PlayerPath(kFile), ToJson(fetched));
  } catch (const GameError& error) {
    Log::Warning(std::string("The remote configuration can't be kept: ") + error.what());
  }
}

void RemoteConfigClient::Activate() { active = fetched; }

// What has been fetched meanwhile may have mended it, and holds from the next run on.
void RemoteConfigClient::Discard(const std::string& key) {
  const auto unreadable = active.extract(key), before = replaced.extract(key);
  if (!unreadable || !before) return;
  if (before.mapped() != unreadable.mapped()) {
    active[key] = before.mapped();
    if (fetched[key] == unreadable.mapped()) fetched[key] = before.mapped();
  }
  WriteFiles();
}

FirebaseConfigValue RemoteConfigClient::GetValue(std::string_view key) const {
  const auto found = active.find(std::string(key));
  return found == active.end() ? FirebaseConfigValue()
                               : FirebaseConfigValue{ConfigValueSource::RemoteValue, found->second};
}

}  // namespace Corvana::Casual

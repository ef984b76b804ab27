// Fetches all keys of remote configuration from the services, as one JSON record of texts, and keeps them on the disk
// for runs without a connection. A phone's own configuration service would take its place.
#pragma once

#include <functional>
#include <map>
#include <string>

#include "engine/net/WebRequest.h"
#include "foundation/StagioBase.h"
#include "foundation/adapters/IFirebaseEngine.h"

namespace Corvana::Casual {

struct FetchResult {
  enum class Task { Completed, Canceled, Failed };
  enum class Status { Success, Throttled, Error, Invalid, Pending };

  Task task = Task::Completed;
  Status status = Status::Success;
  std::string throttledUntil = {};
};

class RemoteConfigClient : public StagioBase {
 public:
  using Values = std::map<std::string, std::string>;
  static constexpr const char* kFile = "remote-config.json";  // beside the player's data

  explicit RemoteConfigClient(std::string url);  // begins with the values that were fetched last

  virtual void Fetch(
      std::function<void(const FetchResult&)> onDone);  // what it fetches is in force from the next run on
  void Activate();                                      // and from now on

  FirebaseConfigValue GetValue(std::string_view key) const;
  void Discard(std::string_view key) { active.erase(std::string(key)); }

 protected:
  void Keep(Values values);

 private:
  FetchResult TakeAnswer(WebRequest& web);

  std::string url;
  Values active, fetched;
};

}  // namespace Corvana::Casual

#pragma once

#include <functional>
#include <optional>
#include <string>

namespace Corvana::Casual {

// What this device keeps of the season pass and the daily basket: JSON texts, made and read by those features. Loads
// answer at once, also offline, and see what was saved before them. Saves reach the service when it can be reached.
class IFirebaseDatabase {
 public:
  using Json = std::optional<std::string>;  // none where nothing was saved

  virtual ~IFirebaseDatabase() = default;
  virtual void SubscribeOnReady(std::function<void()> onReady) = 0;  // called once, at once if it is ready; load then
  virtual void DeletePlayerData() = 0;
  virtual bool DeletionIsUnderWay() const = 0;  // the service hasn't heard of it yet
  virtual void Close() = 0;                     // what is saved after that in this run is dropped

  virtual void SaveSizzlePassPlayerInfo(const std::string& jsonValue, int seasonId) = 0;
  virtual Json LoadSizzlePassPlayerInfo(int seasonId) const = 0;
  virtual void SaveSizzlePassLevelInfo(const std::string& jsonValue, int seasonId, int level) = 0;
  virtual Json LoadSizzlePassLevelInfo(int seasonId, int level) const = 0;
  virtual void SaveBasketSystemPlayerInfo(const std::string& jsonValue) = 0;
  virtual Json LoadBasketSystemPlayerInfo() const = 0;
};

}  // namespace Corvana::Casual

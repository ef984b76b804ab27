// The player's lives for single-player levels: at most five, one more every 25 minutes while some are missing.
#pragma once

#include <cstdint>
#include <string>

#include "engine/base/Observers.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

class ILivesObserver : public Engine::Observer {
 public:
  virtual void OnLifeAdded(int lives) = 0;  // the count after the change
  virtual void OnInfiniteEnergyTimeAdded() = 0;
};

class Lives {
 public:
  static constexpr int kMaxLives = AppSettings::kMaxLives;
  static constexpr int kLifeRegenerateSeconds = AppSettings::kLifeRegenerateTimeMinutes * 60;

  int CurrentLives() const { return lives; }
  void AddLives(int numberOfLives);     // the caller saves the profile, here and below
  void RemoveLives(int numberOfLives);  // starts the clock, unless it runs
  void Reset();                         // all of them, without notifying anyone
  void Reload(int newLives, int64_t newRegenerateFromTimeStamp);

  // Adds what has grown back. Returns how many periods have ended: after any, the profile is to be saved.
  // A stamp that lies more than a period ahead counts as now.
  int Update();

  // Seconds since 1970 from which the next life grows; 0 while none does.
  int64_t RegenerateFromTimeStamp() const { return regenerateFromTimeStamp; }
  int64_t GetRegenerateTimeOut() const { return regenerateFromTimeStamp + kLifeRegenerateSeconds; }
  std::string RegenerateInTime() const;  // until then, as "4:07"

  void Attach(ILivesObserver& observer) { observers.Attach(observer); }
  void Detach(const ILivesObserver& observer) { observers.Detach(observer); }
  void RaiseOnLifeAdded() const { observers.Raise(&ILivesObserver::OnLifeAdded, lives); }
  void RaiseOnInfiniteEnergyTimeAdded() const { observers.Raise(&ILivesObserver::OnInfiniteEnergyTimeAdded); }

 private:
  void StartRegeneration();
  int lives = kMaxLives;
  int64_t regenerateFromTimeStamp = 0;
  Engine::Observers<ILivesObserver> observers;
};

}  // namespace Corvana::Casual

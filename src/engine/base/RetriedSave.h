// A save that never throws into game code. When the disk refuses, the failure is logged and the save stays due: it is
// tried again every few seconds, when the app pauses and when it quits.
//
//   RetriedSave save{"The quests", [this] { store.Write(record); }};   // writes what is in memory then, or throws
//   save.SaveNow();
//
// The app watches AnyIsFailing and tells the player, once.
#pragma once

#include <functional>
#include <string>

namespace Corvana::Engine {

class RetriedSave {
 public:
  static constexpr double kRetrySeconds = 5;

  RetriedSave(std::string name, std::function<void()> write);  // the name is for the log
  ~RetriedSave();
  RetriedSave(const RetriedSave&) = delete;
  RetriedSave& operator=(const RetriedSave&) = delete;

  void SaveNow();
  void MarkDue() { isDue = true; }  // for a change that can wait for the next save, pause or quit
  void SaveIfDue();
  void Cancel() { isDue = isFailing = false; }  // what was to be saved is gone
  bool IsDue() const { return isDue; }

  static bool AnyIsFailing();
  static void SaveAllDue();
  static void RetryFailed(double realSeconds);  // by the frame loop, with the length of the frame

 private:
  std::string name;
  std::function<void()> write;
  bool isDue = false;
  bool isFailing = false;
  double secondsToRetry = 0;
};

}  // namespace Corvana::Engine

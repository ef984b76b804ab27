// What is listened to for itself: a voice line, or an animated picture's sound. One plays at a time, and the music is
// silent meanwhile.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class SoloSound : public StagioBase {
 public:
  static SoloSound& Instance();
  static bool IsAudioOn();  // in the player's settings, which may change at any time

  // The names of a folder's recordings. Only one folder's are in memory at a time, and they are there at once.
  bool LoadAudio(const std::string& newFolder, const std::vector<std::string>& recordings);

  // False when nothing is played. `onEnded` is called once, however it ends.
  bool Play(const std::string& recording, std::function<void()> onEnded = nullptr);
  void Stop();
  const std::string& Playing() const { return playing; }  // empty when nothing does
  float PlayedShare() const;                              // 0 to 1

 private:
  void End(int ended, const std::function<void()>& onEnded);

  std::string folder, playing;
  int plays = 0;
};

}  // namespace Corvana::Casual

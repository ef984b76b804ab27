#pragma once

#include <functional>

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "platform/SystemScreen.h"

namespace Corvana::Casual {

// The clip that stands in for an advertisement. Game time stands still while it runs, so all of it goes by real time.
// It leaves by itself at its end, or earlier by the cross or the back key.
class ScreenAdClipBehaviour : public SystemScreen {
 public:
  static ScreenAdClipBehaviour& Open(double seconds);
  void Promise(std::function<void()> reward);  // to a player who sees it to its end
  bool isPaused = false;
  bool IsOver() const { return !popUp.IsVisible(); }  // it may still be fading

  void OnClickButtonClose();
  void Update();
  void Destroyed() { LetGameRun(); }
  static void Describe(Binder& b);

 private:
  void ShowProgress();
  void Finish();
  void LetGameRun();

  Ref<Label> countdown, hint;
  Ref<Image> progress;
  Ref<Node> finished;
  double length = 0, played = 0;
  std::function<void()> onSeen;
  std::optional<float> timeScaleOfGame;
};

}  // namespace Corvana::Casual

// The device's back key. Every listener hears of a press, the newest first. The one that acts on it captures it, and
// the others leave a captured press alone:
//
//   void ScreenShop::OnBackButtonPressed() {
//     if (!Game::Instance().AndroidHelper()->Capture()) return;
//     Hide();
//   }
//
// A pop-up with a PopUp has nothing of this to do itself.
#pragma once

#include <functional>

#include "engine/base/Observers.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class IAndroidHelperObserver : public Engine::Observer {
 public:
  virtual void OnBackButtonPressed() = 0;
};

class AndroidHelperBehaviour : public StagioBaseComponent {
 public:
  void Attach(IAndroidHelperObserver& observer) { observers.Attach(observer); }
  void Detach(IAndroidHelperObserver& observer) { observers.Detach(observer); }
  bool IsAttached(const IAndroidHelperObserver& observer) const { return observers.Has(observer); }
  int ListenerCount() const { return observers.Count(); }
  // A screen that opens or closes by a tap does it this way, so that a back key pressed in the same frame is not taken
  // by the next screen as well. The observer must stop the steplet if it goes before the end of the frame.
  StepletHandle AttachAtEndOfFrame(IAndroidHelperObserver& observer);
  StepletHandle DetachAtEndOfFrame(IAndroidHelperObserver& observer);

  bool BackButtonHasBeenCaptured() const { return isCaptured; }
  void SetBackButtonHasBeenCaptured(bool captured) { isCaptured = captured; }
  bool Capture() { return !std::exchange(isCaptured, true); }  // false when another listener was first

  // What a press does that nobody captured: the menu asks whether to quit.
  void SetOnNotCaptured(std::function<void()> ask) { onNotCaptured = std::move(ask); }
  void AskToQuit() const;  // the same, for a pop-up that the back key mustn't close

  void PressBackButton();
  void Update();

 private:
  Steplet AttachLater(IAndroidHelperObserver& observer);
  Steplet DetachLater(IAndroidHelperObserver& observer);

  CopiedObservers<IAndroidHelperObserver> observers;
  std::function<void()> onNotCaptured;
  bool isCaptured = false;
};

}  // namespace Corvana::Casual

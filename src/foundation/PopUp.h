// What being open means for a pop-up, as a member of its component: it keeps touches off what lies below, is counted
// and announced to the game's observers, and hears the back key. All of it ends, once, when the pop-up hides or when
// its node is destroyed; other open pop-ups keep theirs.
//
//   class ModalRateUsBehaviour ... {
//     PopUp popUp{*this};
//   void ModalRateUsBehaviour::Show() {
//     popUp.Show([this] { Hide(); });       // the back key hides it, too
//     popUp.StopOnHide(StartSteplet(AppearLater()));
#pragma once

#include <functional>

#include "foundation/AndroidHelperBehaviour.h"

namespace Corvana::Casual {

class PopUp : private IAndroidHelperObserver {
 public:
  enum class Kind {
    Modal,      // all of it
    Announced,  // counted and announced, but what lies below can be touched
    Lock,       // only keeps touches off, while something flies about
  };

  explicit PopUp(Component& owner, Kind kind = Kind::Modal) : owner(&owner), kind(kind) {}
  ~PopUp() override;
  PopUp(const PopUp&) = delete;
  PopUp& operator=(const PopUp&) = delete;

  void Show(std::function<void()> onBackButton = nullptr);
  void Hide();
  bool IsVisible() const { return isVisible && owner; }
  void StopOnHide(StepletHandle steplet) { stopOnHide = steplet; }  // a delayed appearing, for instance

  bool IsAnnounced() const { return kind != Kind::Lock; }
  bool IsCounted() const { return IsVisible() && IsAnnounced(); }
  bool TakesTouches() const { return IsVisible() && kind != Kind::Announced; }

 private:
  void OnBackButtonPressed() override;

  Ref<Component> owner;
  Kind kind;
  bool isVisible = false;
  std::function<void()> onBackButton;
  StepletHandle stopOnHide, backButtonChange;
};

}  // namespace Corvana::Casual

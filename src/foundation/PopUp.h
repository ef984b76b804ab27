// Opening and closing a pop-up, as a member of its component:
//
//   class ModalRateUsBehaviour : public StagioBaseComponent {
//     PopUp popUp{*this};                                          // or {*this, {.appearDelay = 0.3, .hideSound = ""}}
//
//   void ModalRateUsBehaviour::Show() {
//     if (!popUp.Show([this] { OnClickClose(); })) return;          // open already
//     popUp.Run(CountUp());                                         // a steplet that ends with this showing
//   }
//   void ModalRateUsBehaviour::OnClickClose() { popUp.Hide(onClosed); }
//   void ModalRateUsBehaviour::OnClickRate() {
//     if (popUp.Hide()) OpenStorePage();                            // the first exit of a showing is the only one
//   }
//
// Show activates the node, brings it to the front, plays its animator's "Appear" and the sound. While it is open it
// keeps touches off what lies below, is counted and announced to the game's observers, and hears the back key, unless
// one in front of it does. Hide plays "Disappear" and the sound, and its controls answer no more. One that is destroyed
// or deactivated while open holds nothing back; other open pop-ups keep what is theirs.
#pragma once

#include <functional>
#include <string>
#include <typeinfo>

#include "foundation/AndroidHelperBehaviour.h"
#include "foundation/ResourceCache.h"

namespace Corvana::Casual {

struct PopUpStyle {
  enum class Afterwards { Stay, Deactivate, Destroy };

  bool isModal = true;      // what lies below takes no touches: Game::ModalIsVisible
  bool isAnnounced = true;  // it is counted, and the game's observers hear of it
  bool isPresented = true;  // else its node is left alone, and nothing below counts

  double appearDelay = 0;      // it is open at once, and appears so much later
  std::string animator = ".";  // the path of the node that has it; a pop-up may have none
  std::string appear = "Appear", disappear = "Disappear", hidden = "Hidden";  // states; empty plays none
  std::string showSound = "sfx-woosh-in", hideSound = "sfx-woosh-out";        // empty is silent
  double hideSeconds = 0.2;                                                   // until it is out of sight
  Afterwards afterwards = Afterwards::Stay;                                   // what becomes of its node then

  // Only keeps touches off: while something flies about, or for a screen that comes and goes in its own way.
  static PopUpStyle Lock() { return {.isAnnounced = false, .isPresented = false}; }
};

class PopUp : private IAndroidHelperObserver {
 public:
  using Afterwards = PopUpStyle::Afterwards;

  explicit PopUp(Component& owner, PopUpStyle style = {}) : style(std::move(style)), owner(&owner) {}
  ~PopUp() override;
  PopUp(const PopUp&) = delete;
  PopUp& operator=(const PopUp&) = delete;

  // For a pop-up that is made when it is needed: its component on a new copy of the template. None while one of that
  // class is open, so that two quick taps make one.
  template <class T>
  static T* Make(const TemplateRef& blueprint, int canvasIndex, bool inSafeArea = false) {
    Node* node = MakeNode(typeid(T), blueprint, canvasIndex, inSafeArea);
    return node ? &*Ref<T>(node->Get<T>()) : nullptr;
  }

  // False, and nothing happens, if it is open already. Without a handler the back key passes it by.
  bool Show(std::function<void()> onBackButton = nullptr);
  void SetOnBackButton(std::function<void()> newOnBackButton);  // for the rest of this showing

  // --- The exits. Each is false, and nothing happens, unless the pop-up is open.
  bool Hide(std::function<void()> whenGone = nullptr);  // called after hideSeconds, unless the node is destroyed first
  bool HideInstantly();                                 // no movement and no sound
  bool Leave();                                         // it stays in sight, for a loading screen to cover it

  bool IsVisible() const { return isVisible && owner; }  // open: from Show to the first exit

  bool IsCovered() const;  // by an open one that is drawn in front of it

  // --- What belongs to one showing, and ends with it
  void Run(Steplet steplet);
  template <class Callback>
  auto WhileVisible(Callback callback) {  // as WhileAlive: for the answer that only this showing waits for
    return WhileAlive(showing, WhileAlive(owner.Get(), std::move(callback)));
  }

  PopUpStyle style;

  // --- For Game
  std::string Name() const { return owner ? owner->Owner().Name() : ""; }
  Ref<const Lifetime> Showing() const { return &showing; }  // none once this one has ended
  bool IsCounted() const { return IsOpenAndActive() && style.isAnnounced; }
  bool TakesTouches() const { return IsOpenAndActive() && style.isModal; }
  bool IsWindow() const { return IsOpenAndActive() && (style.isPresented || style.isAnnounced); }  // no mere lock

 private:
  static Node* MakeNode(const std::type_info& type, const TemplateRef& blueprint, int canvasIndex, bool inSafeArea);
  bool IsOpenAndActive() const { return IsVisible() && owner->Owner().IsActiveInHierarchy(); }
  bool IsBehindAListener() const;
  void OnBackButtonPressed() override;
  void Appear();
  Steplet AppearLater();
  Steplet FinishLater(std::function<void()> whenGone);
  void Finish(const std::function<void()>& whenGone);
  void Play(const std::string& state, const std::string& sound);
  void SetInteractable(bool interactable);

  Ref<Component> owner;
  bool isVisible = false, hasAppeared = false;
  std::function<void()> onBackButton;
  Lifetime showing;
  std::vector<StepletHandle> steplets;
  StepletHandle backButtonChange;
};

}  // namespace Corvana::Casual

#pragma once

#include <functional>
#include <string>

#include "engine/text/Label.h"
#include "foundation/Loading.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// The support offers to take all progress away, for players who asked for a new start.
class ModalResetPlayerProgressBehavior : public StagioBaseComponent {
 public:
  struct Offer {
    std::string message;                       // as the support wrote it
    std::function<void()> withdraw = nullptr;  // the player wants none of it: it must not come again
    std::function<void()> whenClosed = nullptr;
  };
  static void Open(Offer offer);
  static void Reset(std::function<void()> whenEnded = nullptr);  // without a question

  void OnClickButtonReset();
  void OnClickButtonNotNow();
  void OnClickButtonCancel();
  static void Describe(Binder& b);

 private:
  static std::shared_ptr<Loading> Cover();
  Steplet CloseAfterCancel();
  void Close();

  Ref<Label> textMessage;
  Offer offer;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Destroy}};
};

// All progress is gone. There is no way on from here but to start the game anew.
class ModalResetPlayerProgressCompleteBehavior : public StagioBaseComponent {
 public:
  static void Open();
  void OnClickButtonHow();
  static void Describe(Binder& b);

 private:
  PopUp popUp{*this, {.hideSound = ""}};
};

}  // namespace Corvana::Casual

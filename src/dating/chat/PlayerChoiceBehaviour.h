#pragma once

#include "characters/messages/NpcMessage.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The button of one answer, with its price in coins, gems or videos.
class PlayerChoiceBehaviour : public StagioBaseComponent {
 public:
  void Initialize(NpcMessagePtr message);
  void Hidden();
  void Show(bool isEnabled = true) { button->SetInteractable(isEnabled); }
  void UpdateText();  // and the price

  const NpcMessagePtr& Message() const { return npcMessage; }  // none while it is hidden
  bool IsRvGirlMessage() const;                                // it is paid with videos

  void Created();
  void Enabled() { UpdateText(); }
  static void Describe(Binder& b);

 private:
  Ref<Button> button;
  Ref<Label> buttonText, buttonTextCost;
  Ref<Node> bgSC, bgHC, bgRV;
  NpcMessagePtr npcMessage;
};

}  // namespace Corvana::Casual

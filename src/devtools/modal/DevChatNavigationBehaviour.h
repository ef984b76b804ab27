#pragma once

#include "characters/messages/NpcMessage.h"
#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Goes through the story of the open conversation without reading it: past time gates, and with the first answer of
// each choice.
class DevChatNavigationBehaviour : public StagioBaseComponent {
 public:
  void ShowIfNeeded();  // while a conversation lies below
  void Skip(int messages);
  void Destroyed();  // the conversation then shows where it stands
  static void Describe(Binder& b);

 private:
  void Show(const NpcMessage* message);

  Ref<Label> character, key, message;
  bool hasSkipped = false;
};

}  // namespace Corvana::Casual

#pragma once

#include <string>

#include "foundation/PopUp.h"

namespace Corvana::Casual {

// The invitations to the players' group: the one that comes every few levels, until the player follows it, and the
// holiday's. No holiday has one so far: the settings lead there directly.
class ModalDiscordBehaviour : public StagioBaseComponent {
 public:
  static bool ModalMustBeDisplayed() { return false; }
  static void Show(const std::string& source);
  static void ShowIfNecessary();
  static void OpenGroup();

  void OnClickButtonDiscord();
  void OnClickButtonClose() { Hide(false); }
  static void Describe(Binder& b);

 private:
  static void Open(Ref<ModalDiscordBehaviour>& slot, const char* templateName, const std::string& source);
  void Hide(bool discordButtonTapped);

  std::string source;
  int seenCount = 0;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Deactivate}};
};

}  // namespace Corvana::Casual

#pragma once

#include <string>

#include "foundation/PopUp.h"

namespace Corvana::Casual {

// The holiday's invitation to the players' group. No holiday has one so far: the settings lead there directly.
class ModalEventValentineDiscordBehaviour : public StagioBaseComponent {
 public:
  static bool ModalMustBeDisplayed() { return false; }
  static void Show(const std::string& source);
  static void OpenGroup();

  void OnClickButtonDiscord();
  void OnClickButtonClose() { Hide(false); }
  static void Describe(Binder& b);

 private:
  void Hide(bool discordButtonTapped);

  std::string source;
  int seenCount = 0;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Deactivate}};
};

}  // namespace Corvana::Casual

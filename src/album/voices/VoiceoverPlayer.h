#pragma once

#include <string>

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A voice line with its wave, which fills while it plays: in a chat, in the album and in a biography. One that is still
// locked shows its price in place of the play button.
class VoiceoverPlayer : public StagioBaseComponent {
 public:
  // The source is where it stands, for analytics: "chat", "album" or "bio". A line that is no message costs nothing.
  void Show(int newNpcId, const std::string& newKey, const std::string& newSource);
  const std::string& Key() const { return key; }
  void OnPlayButton();
  void OnPurchaseButtonClick();

  void Created();
  void Update();
  static void Describe(Binder& b);

 private:
  void Setup();
  void FlyNote();

  Ref<Node> playButton, buyButton;  // the second may be missing
  Ref<Label> buttonText;
  Ref<Image> singlePurchaseIcon, barBg, barFill;
  int npcId = -1;
  std::string key, source;
};

}  // namespace Corvana::Casual

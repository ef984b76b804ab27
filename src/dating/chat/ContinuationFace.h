#pragma once

#include "characters/NpcDlc.h"
#include "characters/PlayerNpcMatch.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The face of the answer panel before a locked continuation: its price, and whose story would open it for nothing.
class ContinuationFace : public StagioBaseComponent {
 public:
  static bool IsOffered(PlayerNpcMatch& match);
  void Draw(PlayerNpcMatch& newMatch);

  void OnClickButtonUnlockDlc();
  void OnClickButtonOtherNpc();

  static void Describe(Binder& b);

 private:
  void UnlockDlc(const PlayerNpcMatch* locked);

  Ref<Label> textLockedTitle, textLockedText, textLockedButtonUnlock, textLockedOtherNpc, textLockedUnlockCost;
  Ref<Node> lockedPriceLabel, buttonOtherNpc;
  Ref<Image> lockedPriceLabelImage, lockedOtherNpcImage;
  SpriteRef gemSprite, coinSprite;
  Ref<PlayerNpcMatch> match;
};

}  // namespace Corvana::Casual

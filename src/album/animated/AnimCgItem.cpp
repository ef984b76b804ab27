#include "album/animated/AnimCgItem.h"

#include "album/animated/AnimatedCgManager.h"
#include "album/screen/ScreenAlbumBehaviour.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(AnimCgItem)

void AnimCgItem::Describe(Binder& b) {
  FIELDS(AnimCgItem, cover, coverFrame, thumbnail);
  OPERATIONS(AnimCgItem, OnClickButton);
}

void AnimCgItem::Created() {
  Game::Instance().AnimatedCgManager()->onPurchaseCompleted.Add(this, [this](int changed) {
    if (changed == cgId) SetupCover();
  });
}

void AnimCgItem::ScrollCellIndex(int index) {
  cgId = index + 1;
  SetupCover();
}

void AnimCgItem::SetupCover() {
  const AnimCg* cg = Game::Instance().AnimatedCgManager()->GetAnimCg(cgId);
  if (!cg) return;
  thumbnail->ShowPicture(cg->GetTextureThumbnail());
  cover->Show(*cg);
  coverFrame->SetActive(cg->HasLockedPart());
}

void AnimCgItem::OnClickButton() { Owner().GetAbove<ScreenAlbumBehaviour>()->ShowAnimatedPicture(cgId); }

}  // namespace Corvana::Casual

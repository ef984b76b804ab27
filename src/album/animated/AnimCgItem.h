#pragma once

#include "album/animated/AnimCgCover.h"
#include "engine/ui/Image.h"
#include "engine/ui/RecyclingList.h"

namespace Corvana::Casual {

// A cell in the album's list of animated pictures.
class AnimCgItem : public StagioBaseComponent, public IScrollCell {
 public:
  void ScrollCellIndex(int index) override;
  void OnClickButton();

  void Created();
  static void Describe(Binder& b);

 private:
  void SetupCover();

  Ref<AnimCgCover> cover;
  Ref<Node> coverFrame;
  Ref<Image> thumbnail;
  int cgId = 0;
};

}  // namespace Corvana::Casual

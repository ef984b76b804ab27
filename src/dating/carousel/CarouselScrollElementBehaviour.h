#pragma once

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "engine/ui/RecyclingList.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A cell of the carousel's strip. She is shown large when it is tapped, or comes to rest in the centre.
class CarouselScrollElementBehaviour : public StagioBaseComponent, public IScrollCell {
 public:
  void ScrollCellIndex(int index) override;
  void ScrollSnappedToThisObject(int index) override;
  void ForceRefresh() { ScrollCellIndex(scrollIndex); }
  void ButtonClicked();
  void LateUpdate();
  static void Describe(Binder& b);

 private:
  Ref<Image> avatarImage;
  Ref<Label> textName;
  Ref<Node> body, lockImage, notificationImage, premiumLook;
  int scrollIndex = 0;  // its place on the endless strip
  int realIndex = 0;    // and hers in the list
};

}  // namespace Corvana::Casual

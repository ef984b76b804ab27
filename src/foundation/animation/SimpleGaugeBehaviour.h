#pragma once

#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A picture that fills up.
class SimpleGaugeBehaviour : public StagioBaseComponent {
 public:
  Ref<Image> fill;

  void SetPercentage(float newPercentage);  // from 0 to 1; more is full
  float GetPercentage() const { return percentageCompleted; }

  void Created() { SetPercentage(percentageCompleted); }  // what was set while it was inactive, else 0
  static void Describe(Binder& b);

 private:
  float percentageCompleted = 0;
};

}  // namespace Corvana::Casual

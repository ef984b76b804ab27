#pragma once

#include <string>
#include <vector>

#include "data/levels/LevelVersion.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// What a level asks for: a picture of each target, and a line that names them.
class ObjectiveBehaviour : public StagioBaseComponent {
 public:
  void Show(const LevelVersion& version);
  static std::string Line(const LevelVersion& version);  // "Clear cubes and balloons"
  static void Describe(Binder& b);

 private:
  Ref<Label> line;
  Ref<Node> target1, target2, target3;
  Ref<Image> target1Image, target2Image, target3Image;
};

}  // namespace Corvana::Casual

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
  void ShowRemaining(const LevelVersion& version);       // of the running level: the open targets, and how many of each
  static std::string Line(const LevelVersion& version);  // "Goal: cubes and balloons"
  static void Describe(Binder& b);

 private:
  void ShowTargets(const std::vector<Target>& targets, const LevelVersion& version);

  Ref<Label> line, target1Count, target2Count;
  Ref<Node> target1, target2, target3;  // the last one that the template has takes all further targets
  Ref<Node> noTarget;                   // shown when the score is all that counts
  Ref<Image> target1Image, target2Image, target3Image;
};

}  // namespace Corvana::Casual

#include "level/banners/ObjectiveBehaviour.h"

#include "engine/scene/Names.h"
#include "foundation/Game.h"
#include "level/header/LevelTargetBehaviour.h"

namespace Corvana::Casual {

COMPONENT(ObjectiveBehaviour)

void ObjectiveBehaviour::Describe(Binder& b) {
  b.Field("line", &ObjectiveBehaviour::line);
  b.Field("target1", &ObjectiveBehaviour::target1);
  b.Field("target2", &ObjectiveBehaviour::target2);
  b.Field("target3", &ObjectiveBehaviour::target3);
  b.Field("target1Image", &ObjectiveBehaviour::target1Image);
  b.Field("target2Image", &ObjectiveBehaviour::target2Image);
  b.Field("target3Image", &ObjectiveBehaviour::target3Image);
}

void ObjectiveBehaviour::Show(const LevelVersion& version) {
  line->text = Line(version);
  const std::vector<Target>& targets = version.LevelTarget()->Targets();
  const Ref<Node> slots[] = {target1, target2, target3};
  const Ref<Image> images[] = {target1Image, target2Image, target3Image};
  for (size_t i = 0; i < std::size(slots); ++i) {
    slots[i]->SetActive(i < targets.size());
    if (i < targets.size()) images[i]->SetSprite(LevelTargetBehaviour::GetTargetSprite(targets[i], version));
  }
}

// More than two kinds would be too long to read: the pictures show them.
std::string ObjectiveBehaviour::Line(const LevelVersion& version) {
  const ILocalizationEngine& texts = *Game::Instance().LocalizationEngine();
  const std::vector<Target>& targets = version.LevelTarget()->Targets();
  if (targets.empty()) return texts.Get("targetScore");
  const std::string first = LevelTargetBehaviour::GetTargetName(targets[0]);
  std::string text = texts.Get("Remove") + " " + first;
  if (targets.size() != 2) return text;
  const std::string second = LevelTargetBehaviour::GetTargetName(targets[1]);
  return second == first ? text : text + " " + texts.Get("and") + " " + second;
}

}  // namespace Corvana::Casual

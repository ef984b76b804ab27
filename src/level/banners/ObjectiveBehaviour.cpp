#include "level/banners/ObjectiveBehaviour.h"

#include "engine/scene/Names.h"
#include "foundation/Game.h"
#include "level/header/LevelTargetBehaviour.h"

namespace Corvana::Casual {

COMPONENT(ObjectiveBehaviour)

void ObjectiveBehaviour::Describe(Binder& b) {
  FIELDS(ObjectiveBehaviour, line, target1, target2, target1Image, target2Image);
  OPTIONAL_FIELDS(ObjectiveBehaviour, target3, target3Image, target1Count, target2Count, noTarget);
}

void ObjectiveBehaviour::Show(const LevelVersion& version) {
  line->text = Line(version);
  ShowTargets(version.LevelTarget()->Targets(), version);
}

void ObjectiveBehaviour::ShowRemaining(const LevelVersion& version) {
  std::vector<Target> open = version.LevelTarget()->Targets();
  std::erase_if(open, [](const Target& target) { return target.remaining < 1; });
  line->Say(open.empty() ? "targetScore" : "stillToClear");
  ShowTargets(open, version);
}

void ObjectiveBehaviour::ShowTargets(const std::vector<Target>& targets, const LevelVersion& version) {
  const Ref<Node> slots[] = {target1, target2, target3};
  const Ref<Image> images[] = {target1Image, target2Image, target3Image};
  const Ref<Label> counts[] = {target1Count, target2Count, nullptr};
  const size_t slotCount = target3 ? 3 : 2;
  for (size_t slot = 0; slot < slotCount; ++slot) {
    slots[slot]->SetActive(slot < targets.size());
    if (slot >= targets.size()) continue;
    const Target& target = slot + 1 == slotCount ? targets.back() : targets[slot];
    images[slot]->SetSprite(LevelTargetBehaviour::GetTargetSprite(target, version));
    if (counts[slot])
      counts[slot]->text = target.remaining > 0 ? std::to_string(target.remaining) : "<sprite=badge-tick>";
  }
  if (noTarget) noTarget->SetActive(targets.empty());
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

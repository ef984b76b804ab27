/*
 * Shows a side's score and greys its panel. Created gives all the panel's images one shared
 * material, so SetActive dims them together by changing just that material's saturation and value.
 */
#include "level/duel/DuelPanelBehaviour.h"

#include "engine/scene/Names.h"

namespace Corvana::Casual {

void DuelPanelBehaviour::Describe(Binder& b) { FIELDS(DuelPanelBehaviour, pointsAnimator, textPoints, panel); }

void DuelPanelBehaviour::Created() {
  for (const Ref<Image>& image : panel) image->material = material;
}

void DuelPanelBehaviour::SetScore(int score) {
  textPoints->text = std::to_string(score);
  pointsAnimator->PlayFromStart("PointsIncrease");
}

void DuelPanelBehaviour::SetActive(bool isActive) {
  material->saturation = isActive ? 1 : 0.8f;
  material->value = isActive ? 1 : 0.6f;
}

}  // namespace Corvana::Casual

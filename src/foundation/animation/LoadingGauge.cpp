#include "foundation/animation/LoadingGauge.h"

#include "engine/assets/Resources.h"
#include "foundation/ResourceCache.h"

namespace Corvana::Casual {

LoadingGauge::LoadingGauge(float min, float max, Node& container, bool reverseColors) {
  constexpr std::string_view kBlueprint = "Blueprints/LoadingGauge";
  ResourceCache::AddResource(kBlueprint, Resources::Load<Template>(kBlueprint));  // one that was cached before stays
  Node& gauge = ResourceCache::GetResource<TemplateRef>(kBlueprint)->Make();
  gauge.SetParent(&container);
  gauge.SetWorldPosition({});
  gaugeBehavior = gauge.Get<LoadingGaugeBehaviour>();
  gaugeBehavior->Initialize(min, max);
  gaugeBehavior->reverseColors = reverseColors;
}

}  // namespace Corvana::Casual

#pragma once

#include <string>
#include <string_view>

#include "engine/base/Data.h"

namespace Corvana::Casual {

// Something that happened in the game, with whatever describes it.
struct MetricsGameEvent {
  std::string eventName;
  Engine::Data parameters = Engine::Data::Members{};
};

enum class MetricsProgression { Started, Completed, Failed };
enum class MetricsResourceFlow { Source, Sink };  // earned, spent

// Tells a service how the game is played. None is installed so far.
class IMetricsEngine {
 public:
  virtual ~IMetricsEngine() = default;
  virtual void NewGameEvent(const MetricsGameEvent&) {}
  virtual void Initialize() {}
  virtual void NewResourceEvent(MetricsResourceFlow, std::string_view /*currency*/, float /*amount*/,
                                std::string_view /*itemType*/, std::string_view /*itemId*/) {}
  virtual void NewEventDesign(std::string_view /*eventName*/, float /*eventValue*/,
                              const Engine::Data& /*fields*/ = Engine::Data::Members{}) {}
  virtual void NewEventProgression(MetricsProgression, std::string_view /*progression01*/,
                                   std::string_view /*progression02*/ = "", std::string_view /*progression03*/ = "",
                                   int /*score*/ = 0) {}
  virtual void ConfigureSystemTracker(bool /*enabled*/) {}
};

}  // namespace Corvana::Casual

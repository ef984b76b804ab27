#pragma once

#include <string>
#include <string_view>

#include "engine/base/Data.h"
#include "engine/base/Errors.h"

namespace Corvana::Casual {

// Something that happened in the game, with whatever describes it.
struct MetricsGameEvent {
  std::string eventName;
  Engine::Data parameters = Engine::Data::Members{};

  void AddParam(std::string_view paramName, Engine::Data paramValue) {
    if (parameters.Find(paramName)) throw Engine::ArgumentError("a second parameter " + std::string(paramName));
    parameters.Add(std::string(paramName), std::move(paramValue));
  }
};

namespace MetricItemType {
constexpr std::string_view Moves = "moves", Booster = "booster";
}
namespace MetricCurrency {
constexpr std::string_view Coin = "coin";
}

enum class MetricsProgression { Started, Completed, Failed };
enum class MetricsResourceFlow { Source, Sink };  // earned, spent

// An older channel beside analytics, which tells how the game is played. No service stands behind it.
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
  virtual void NewEventProgressionTutorial(MetricsProgression, std::string_view /*progression01*/,
                                           std::string_view /*progression02*/) {}
  virtual void ConfigureSystemTracker(bool /*enabled*/) {}
};

}  // namespace Corvana::Casual

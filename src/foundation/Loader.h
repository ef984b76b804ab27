// Spreads long work over many frames. The menu makes its dozens of screens with one: a step each, and as many steps a
// frame as the frame has time for.
#pragma once

#include <memory>
#include <vector>

#include "engine/base/Stopwatch.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class ILoadStep {
 public:
  virtual ~ILoadStep() = default;
  // Each does a slice of the step's work and returns true when all of it is done.
  virtual bool Load() = 0;
  virtual bool Unload(bool partialUnload) = 0;  // may be asked again after it was done
};

class Loader : public StagioBase {
 public:
  explicit Loader(float stepTimeLimitMs);
  void AddStep(std::unique_ptr<ILoadStep> loadStep);

  // Called once a frame until they return true. Each call does at least one slice and begins no new one after its time.
  bool Load();                      // goes on where the last call stopped
  bool Unload(bool partialUnload);  // begins at the last step again

 private:
  float stepTimeLimitMs;
  std::vector<std::unique_ptr<ILoadStep>> loadSteps;
  size_t loadStepIndex = 0;
};

}  // namespace Corvana::Casual

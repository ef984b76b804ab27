#include "foundation/Loader.h"

namespace Corvana::Casual {

Loader::Loader(float stepTimeLimitMs) : stepTimeLimitMs(stepTimeLimitMs) { logEnabled = false; }

void Loader::AddStep(std::unique_ptr<ILoadStep> loadStep) { loadSteps.push_back(std::move(loadStep)); }

bool Loader::Load() {
  const Stopwatch stopwatch;
  while (loadStepIndex < loadSteps.size()) {
    if (loadSteps[loadStepIndex]->Load()) ++loadStepIndex;
    if (loadStepIndex < loadSteps.size() && stopwatch.Milliseconds() >= stepTimeLimitMs) return false;
  }
  loadStepIndex = 0;
  return true;
}

bool Loader::Unload(bool partialUnload) {
  const Stopwatch stopwatch;
  for (size_t left = loadSteps.size(); left > 0;) {
    if (loadSteps[left - 1]->Unload(partialUnload)) --left;
    if (left > 0 && stopwatch.Milliseconds() >= stepTimeLimitMs) return false;
  }
  loadStepIndex = 0;
  return true;
}

}  // namespace Corvana::Casual

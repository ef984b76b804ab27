/*
 * Runs a write function and keeps account of whether it has yet to succeed. Each save is in a
 * shared list while it lives, through which the static methods reach them all to write, to retry
 * or to ask for failures.
 */
#include "engine/base/RetriedSave.h"

#include <algorithm>
#include <exception>
#include <utility>
#include <vector>

#include "engine/base/Log.h"

namespace Corvana::Engine {
namespace {

std::vector<RetriedSave*>& AllSaves() {
  // Made on first use, so saves that are globals of other files can register in whatever order
  // those are initialised.
  static std::vector<RetriedSave*> saves;
  return saves;
}

}  // namespace

RetriedSave::RetriedSave(std::string name, std::function<void()> write)
    : name(std::move(name)), write(std::move(write)) {
  AllSaves().push_back(this);
}

RetriedSave::~RetriedSave() { std::erase(AllSaves(), this); }

void RetriedSave::SaveNow() {
  MarkDue();
  SaveIfDue();
}

void RetriedSave::SaveIfDue() {
  // Cleared before the write, so a change marked during it stays due for another save.
  if (!std::exchange(isDue, false)) return;
  try {
    write();
    if (std::exchange(isFailing, false)) Log::Info(name + " could be saved again");
  } catch (const std::exception& error) {
    isDue = true;
    secondsToRetry = kRetrySeconds;
    // Logged only when the failing begins, not again at every retry.
    if (!std::exchange(isFailing, true)) Log::Error(name + " can't be saved, and will be tried again: " + error.what());
  }
}

bool RetriedSave::AnyIsFailing() {
  return std::any_of(AllSaves().begin(), AllSaves().end(), [](const RetriedSave* save) { return save->isFailing; });
}

// These two go by index: a write may make a manager that has a save of its own.
void RetriedSave::SaveAllDue() {
  for (size_t i = 0; i < AllSaves().size(); ++i) AllSaves()[i]->SaveIfDue();
}

void RetriedSave::RetryFailed(double realSeconds) {
  for (size_t i = 0; i < AllSaves().size(); ++i) {
    RetriedSave& save = *AllSaves()[i];
    if (save.isFailing && (save.secondsToRetry -= realSeconds) <= 0) save.SaveIfDue();
  }
}

}  // namespace Corvana::Engine

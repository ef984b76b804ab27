/*
 * Actions gather behind a mutex, and the main thread swaps the whole list out and runs it
 * unlocked, so an action may itself post another without a deadlock.
 */
#include "engine/scene/MainThread.h"

#include <mutex>
#include <utility>
#include <vector>

#include "engine/scene/Guard.h"

namespace Corvana::Engine::MainThread {
namespace {

std::mutex door;
std::vector<std::function<void()>> posted;

std::vector<std::function<void()>> TakeAll() {
  const std::lock_guard lock(door);
  return std::exchange(posted, {});
}

}  // namespace

void Post(std::function<void()> action) {
  const std::lock_guard lock(door);
  posted.push_back(std::move(action));
}

void Run() {
  for (const auto& action : TakeAll()) Guard(nullptr, action);
}

void Clear() { TakeAll(); }

}  // namespace Corvana::Engine::MainThread

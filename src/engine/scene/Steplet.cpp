#include "engine/scene/Steplet.h"

#include <memory>
#include <vector>

#include "engine/scene/Guard.h"
#include "engine/scene/Node.h"
#include "engine/scene/Stillness.h"
#include "engine/scene/Time.h"

namespace Corvana::Engine {

namespace Details {

struct StepletRun {
  explicit StepletRun(uint64_t id, Node& node, Steplet steplet) : id(id), node(&node), whole(std::move(steplet)) {
    whole.handle.promise().run = this;
    next = whole.handle;
  }
  bool IsOver() const { return stopped || whole.handle.done(); }
  void Resume() {
    resuming = true;
    Guard(node, [&] { next.resume(); });
    resuming = false;
    if (const auto error = whole.handle.promise().error) {
      Guard(node, [&] { std::rethrow_exception(error); });
    }
  }

  uint64_t id;
  Node* node;  // stops its steplets before it goes
  Steplet whole;
  std::coroutine_handle<> next;  // the innermost one that waits
  Wait wait;
  double due = 0;
  uint64_t since = 0;  // the frame in which it began to wait
  bool stopped = false;
  bool resuming = false;  // it may be stopped from within; its frame is freed when it has come back
};

}  // namespace Details

namespace {

using Details::StepletRun;

std::vector<std::unique_ptr<StepletRun>> runs;  // in the order of their start
uint64_t lastId = 0;
constexpr double kRounding = 1e-6;  // frames that should add up to a wait do

StepletRun* Find(uint64_t id) {
  for (const auto& run : runs) {
    if (run->id == id) return run->IsOver() ? nullptr : run.get();
  }
  return nullptr;
}

bool IsDue(const StepletRun& run) {
  if (run.wait.kind == Wait::Kind::Condition) return run.wait.condition();
  return run.since < Time::Frame() && (run.wait.kind == Wait::Kind::Frame || Time::Now() + kRounding >= run.due);
}

// What a steplet holds may stop others as it goes, so it goes when the list is whole again.
void Sweep() {
  std::vector<std::unique_ptr<StepletRun>> over;
  for (auto& run : runs) {
    if (run->IsOver() && !run->resuming) over.push_back(std::move(run));
  }
  std::erase(runs, nullptr);
}

}  // namespace

Wait NextFrame() { return {}; }
Wait EndOfFrame() { return {Wait::Kind::EndOfFrame, 0, {}}; }
Wait Seconds(double seconds) { return {Wait::Kind::Seconds, seconds, {}}; }
Wait Until(std::function<bool()> condition) { return {Wait::Kind::Condition, 0, std::move(condition)}; }

void Steplet::promise_type::Pause::await_suspend(Handle waiting) {
  StepletRun& run = *waiting.promise().run;
  run.wait = std::move(wait);
  run.due = Time::Now() + run.wait.seconds;
  run.since = Time::Frame();
  run.next = waiting;
}

bool StepletHandle::IsRunning() const { return id && Find(id); }

void StepletHandle::Stop() {
  if (StepletRun* run = id ? Find(id) : nullptr) run->stopped = true;
}

StepletHandle Steplets::Start(Node& node, Steplet steplet) {
  if (!node.IsActiveInHierarchy()) return {};
  runs.push_back(std::make_unique<StepletRun>(++lastId, node, std::move(steplet)));
  const StepletHandle handle(lastId);
  node.NoteSteplets();
  runs.back()->Resume();
  return handle;
}

void Steplets::StopAllOf(const Node& node) {
  for (const auto& run : runs) {
    if (run->node == &node) run->stopped = true;
  }
}

void Steplets::RunDue() {
  for (size_t i = 0, count = runs.size(); i < count; ++i) {
    StepletRun& run = *runs[i];
    if (run.IsOver() || run.resuming || run.wait.kind == Wait::Kind::EndOfFrame) continue;
    if (Stillness::Holds(*run.node)) {
      run.due += Time::Delta();
      continue;
    }
    bool due = false;
    Guard(run.node, [&] { due = IsDue(run); });
    if (due && !run.IsOver()) run.Resume();
  }
  Sweep();
}

void Steplets::RunEndOfFrame() {
  std::vector<StepletRun*> waiting;  // taken first: a wait that begins now is for the next frame's end
  for (const auto& run : runs) {
    if (!run->IsOver() && run->wait.kind == Wait::Kind::EndOfFrame) waiting.push_back(run.get());
  }
  for (StepletRun* run : waiting) {
    if (!run->IsOver()) run->Resume();
  }
  Sweep();
}

void Steplets::Clear() { const auto over = std::exchange(runs, {}); }
int Steplets::Count() { return static_cast<int>(runs.size()); }

}  // namespace Corvana::Engine

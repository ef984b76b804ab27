// Steplets: sequences that run over many frames, written as one function. A component starts them; they stop for good
// when their node is deactivated or destroyed.
//
//   Steplet Door::Open() {
//     Play("Opening");
//     co_await Seconds(0.4);
//     co_await Until([this] { return guests > 0; });
//     co_await Welcome();          // another steplet, to its end
//   }
//   StartSteplet(Open());
//
// The first segment, up to the first wait, runs inside the call of StartSteplet. Write steplets as member functions
// that take their arguments by value: a lambda's captures are destroyed before its coroutine.
#pragma once

#include <coroutine>
#include <cstdint>
#include <exception>
#include <functional>
#include <utility>

namespace Corvana::Engine {

class Node;

struct Wait {
  enum class Kind { Frame, EndOfFrame, Seconds, Condition };
  Kind kind = Kind::Frame;
  double seconds = 0;
  std::function<bool()> condition;
};
Wait NextFrame();
Wait EndOfFrame();                            // asked for at the end of a frame, it means the end of the next one
Wait Seconds(double seconds);                 // game time; 0 is the next frame
Wait Until(std::function<bool()> condition);  // tested once a frame

namespace Details {
struct StepletRun;
}

class [[nodiscard]] Steplet {
 public:
  struct promise_type;
  using Handle = std::coroutine_handle<promise_type>;

  explicit Steplet(Handle handle) : handle(handle) {}
  Steplet(Steplet&& other) noexcept : handle(std::exchange(other.handle, nullptr)) {}
  Steplet& operator=(Steplet&&) = delete;
  ~Steplet() {
    if (handle) handle.destroy();
  }

 private:
  friend struct Details::StepletRun;
  friend class Steplets;
  Handle handle;
};

// Names a started steplet. Stopping it twice, or after its end, is harmless.
class StepletHandle {
 public:
  StepletHandle() = default;
  bool IsRunning() const;
  void Stop();

 private:
  friend class Steplets;
  explicit StepletHandle(uint64_t id) : id(id) {}
  uint64_t id = 0;
};

// What runs them; called by nodes and by the frame loop.
class Steplets {
 public:
  static StepletHandle Start(Node& node, Steplet steplet);
  static void StopAllOf(const Node& node);
  static void RunDue();  // those whose wait is over
  static void RunEndOfFrame();
  static void Clear();
  static int Count();
};

// --- How it works ---------------------------------------------------------------------------------------------------

struct Steplet::promise_type {
  Details::StepletRun* run = nullptr;
  std::coroutine_handle<> whoWaits;  // the steplet that awaits this one
  std::exception_ptr error;

  Steplet get_return_object() { return Steplet(Handle::from_promise(*this)); }
  std::suspend_always initial_suspend() noexcept { return {}; }
  auto final_suspend() noexcept {
    struct Back {
      bool await_ready() noexcept { return false; }
      std::coroutine_handle<> await_suspend(Handle ended) noexcept {
        if (ended.promise().whoWaits) return ended.promise().whoWaits;
        return std::noop_coroutine();
      }
      void await_resume() noexcept {}
    };
    return Back{};
  }
  void return_void() {}
  void unhandled_exception() { error = std::current_exception(); }

  struct Pause {
    explicit Pause(Wait wait) : wait(std::move(wait)) {}
    bool await_ready() noexcept { return false; }
    void await_suspend(Handle waiting);
    void await_resume() noexcept {}
    Wait wait;
  };
  struct Nested {
    explicit Nested(Handle inner) : inner(inner) {}
    bool await_ready() noexcept { return false; }
    Handle await_suspend(Handle waiting) {
      inner.promise().run = waiting.promise().run;
      inner.promise().whoWaits = waiting;
      return inner;
    }
    void await_resume() {
      if (inner.promise().error) std::rethrow_exception(inner.promise().error);
    }
    Handle inner;  // owned by the steplet that the waiting function's expression holds
  };
  Pause await_transform(Wait wait) { return Pause(std::move(wait)); }
  Nested await_transform(const Steplet& inner) { return Nested(inner.handle); }
};

}  // namespace Corvana::Engine

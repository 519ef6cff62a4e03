#pragma once
#include <functional>
#include <memory>
#include <stdexcept>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QXCommon::Promises {

/// A value that will be available later. `Then` calls a function when the value is there, `Catch` when there is an error.
template <class T>
class Promise {
 public:
  Promise& Then(std::function<void(const T&)> action) {
    if (state == State::Resolved) action(value);
    else if (state == State::Pending) onResolved.push_back(std::move(action));
    return *this;
  }
  Promise& Catch(std::function<void(const std::exception&)> action) {
    if (state == State::Rejected) action(problem);
    else if (state == State::Pending) onRejected.push_back(std::move(action));
    return *this;
  }
  void Resolve(T to) {
    value = std::move(to);
    Settle(State::Resolved, onResolved, value);
  }
  void Reject(const std::string& message) {
    problem = std::runtime_error(message);
    Settle(State::Rejected, onRejected, problem);
  }

 private:
  enum class State { Pending, Resolved, Rejected };
  template <class Actions, class Outcome> void Settle(State to, Actions& actions, const Outcome& outcome) {
    if (state != State::Pending) return;
    state = to;
    for (auto& action : std::exchange(actions, {})) action(outcome);
  }
  State state = State::Pending;
  T value{};
  std::runtime_error problem{""};
  std::vector<std::function<void(const T&)>> onResolved;
  std::vector<std::function<void(const std::exception&)>> onRejected;
};

/// A promise whose value is made by a routine, which may take several frames.
struct RoutinePromise {
  Routine Coroutine;
  std::string Error;  ///< reason why there is no value
  explicit RoutinePromise(Routine coroutine) : Coroutine(std::move(coroutine)) {}
  virtual ~RoutinePromise() = default;
  virtual void Finish() = 0;
};

/// Runs the routines of promises, even when the scene changes.
class PromiseRunner : public Component {
  NAMED(PromiseRunner, Component, "QXCommon.Promises.PromiseRunner")
 public:
  static void Run(std::shared_ptr<RoutinePromise> promise);

 private:
  static Routine RunToItsEnd(std::shared_ptr<RoutinePromise> promise);
  static inline Ref<PromiseRunner> instance;
};

/// A promise with a routine that sets `Result` or `Error`. The routine begins in the next frame, after the caller has got the
/// promise.
template <class T>
class EnginePromise : public Promise<T>, public RoutinePromise {
 public:
  using RoutinePromise::RoutinePromise;
  T Result{};
  static std::shared_ptr<EnginePromise> Start(Routine coroutine) {
    auto promise = std::make_shared<EnginePromise>(std::move(coroutine));
    PromiseRunner::Run(promise);
    return promise;
  }
  void Finish() override {
    if (Error.empty()) this->Resolve(Result);
    else this->Reject(Error);
  }
};

}  // namespace QXCommon::Promises

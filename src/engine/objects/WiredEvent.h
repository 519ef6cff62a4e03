#pragma once
#include <string>
#include <vector>

#include "engine/objects/Event.h"
#include "engine/objects/Method.h"

namespace engine {

/// The calls that a scene file ties to an event: a target, the name of one of its methods, and a
/// constant for it or nothing, which passes on what the event carries.
class WiredCalls {
 public:
  struct Call {
    Ref<Object> target;
    std::string method;
    Argument constant;
  };
  std::vector<Call> calls;

  /// Calls every target that is still there; a call that can't be made is logged with its name.
  void Invoke(const Argument& carried) const;
};

/// An event that scene data can wire as well. Calls from data come first, then the listeners.
template <class... Args>
class WiredEvent : public WiredCalls, public Event<Args...> {
 public:
  int WiredCount() const { return static_cast<int>(calls.size()); }
  void Raise(Args... args) const {
    if (!calls.empty()) {
      if constexpr (sizeof...(Args) == 0) Invoke({});
      else Invoke(First(args...));
    }
    Event<Args...>::Raise(args...);
  }
  void operator()(Args... args) const { Raise(args...); }

 private:
  template <class A, class... Rest> static Argument First(const A& a, const Rest&...) { return Argument::From(a); }
};

/// Finds a method that a class describes under this name; `call` is null when it has none.
Method FindMethod(Described& on, std::string_view name);

}  // namespace engine

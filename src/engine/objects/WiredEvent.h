#pragma once
#include <string>
#include <vector>

#include "engine/objects/Event.h"
#include "engine/objects/Method.h"

namespace engine {

/// The calls that a scene file connects to an event. Each has a target object, the name of its method, and perhaps a constant as
/// argument. Without a constant, the method gets the event's first argument.
class WiredCalls {
 public:
  struct Call {
    Ref<Object> target;
    std::string method;
    Argument constant;
  };
  std::vector<Call> calls;

  /// Makes all calls whose target still exists. `carried` is the event's argument. Calls that fail are logged.
  void Invoke(const Argument& carried) const;
};

/// An event to which scene files can connect calls. These calls are made before the listeners are called.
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

/// Finds the method that a class describes under this name. If there is none, `call` is null.
Method FindMethod(Described& on, std::string_view name);

}  // namespace engine

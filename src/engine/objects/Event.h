#pragma once
#include <vector>

#include "engine/objects/Listener.h"

namespace engine {

/// Logs the current exception with the path of the listener that threw it. Call it only in a catch block.
void LogListenerException(const Object* listener);

/// Calls its listeners in the order in which they were added. A listener is an object with one of its methods, or a plain function.
/// During `Raise`, changes to the list have no effect yet. Listeners whose object is destroyed are skipped. If one throws an
/// exception, it is logged, and the others are still called.
///
///     button.OnClick.Add(this, &Title::Start);
template <class... Args>
class Event {
 public:
  template <class T, class M> requires std::is_member_function_pointer_v<M>
  void Add(T* object, M method) { listeners.emplace_back(object, method); }
  /// Removes only the last one if the listener was added several times.
  template <class T, class M> requires std::is_member_function_pointer_v<M>
  void Remove(T* object, M method) { Remove(Listener<Args...>(object, method)); }
  /// Adds the listener, or moves it to the end if it was already added.
  template <class T, class M> requires std::is_member_function_pointer_v<M>
  void AddOnce(T* object, M method) { Remove(object, method); Add(object, method); }
  void Add(void (*function)(Args...)) { listeners.emplace_back(function); }
  void Remove(void (*function)(Args...)) { Remove(Listener<Args...>(function)); }
  void RemoveAll(const void* object) { RemoveIf([&](auto& l) { return l.BelongsTo(object); }); }
  template <class Test> void RemoveIf(Test test) { std::erase_if(listeners, test); }
  void Clear() { listeners.clear(); }
  bool Empty() const { return listeners.empty(); }
  int Count() const { return static_cast<int>(listeners.size()); }

  void Raise(Args... args) const {
    if (listeners.empty()) return;
    const std::vector<Listener<Args...>> now = listeners;
    for (auto& l : now) {
      if (l.IsLost()) continue;
      try { l(args...); }
      catch (...) { LogListenerException(l.LivingObject()); }
    }
  }
  void operator()(Args... args) const { Raise(args...); }

  Event() = default;
  /// Copying an object doesn't copy the listeners of its events.
  Event(const Event&) {}
  Event& operator=(const Event&) { return *this; }

 private:
  void Remove(const Listener<Args...>& l) {
    for (size_t i = listeners.size(); i-- > 0;)
      if (listeners[i] == l) { listeners.erase(listeners.begin() + i); return; }
  }
  std::vector<Listener<Args...>> listeners;
};

}  // namespace engine

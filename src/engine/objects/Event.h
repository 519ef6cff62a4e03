#pragma once
#include <vector>

#include "engine/objects/Listener.h"

namespace engine {

/// Within a catch block: logs what a listener threw, with its path.
void LogListenerException(const Object* listener);

/// Calls its listeners in the order in which they were added. A listener is an object and one of its
/// methods; the same pair removes it again. Raising walks a copy of the list, so listeners may come
/// and go meanwhile, and passes over those whose object is gone. What one of them throws is logged, and
/// the others still hear.
///
///     button.OnClick.Add(this, &Title::Start);
template <class... Args>
class Event {
 public:
  template <class T, class M> requires std::is_member_function_pointer_v<M>
  void Add(T* object, M method) { listeners.emplace_back(object, method); }
  /// Takes away the last equal listener; none: nothing happens.
  template <class T, class M> requires std::is_member_function_pointer_v<M>
  void Remove(T* object, M method) { Remove(Listener<Args...>(object, method)); }
  /// The usual way to listen exactly once; the listener moves to the end.
  template <class T, class M> requires std::is_member_function_pointer_v<M>
  void AddOnce(T* object, M method) { Remove(object, method); Add(object, method); }
  /// Static functions listen too.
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
  /// Listeners belong to one event and are not copied with the object that holds it.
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

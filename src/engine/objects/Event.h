#pragma once
#include <cstring>
#include <memory>
#include <type_traits>
#include <vector>

#include "engine/objects/Ref.h"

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
  void Add(T* object, M method) { listeners.push_back(Make(object, method)); }
  /// Takes away the last equal listener; none: nothing happens.
  template <class T, class M> requires std::is_member_function_pointer_v<M>
  void Remove(T* object, M method) {
    Listener l = Make(object, method);
    for (size_t i = listeners.size(); i-- > 0;)
      if (listeners[i].Same(l)) { listeners.erase(listeners.begin() + i); return; }
  }
  /// The usual way to listen exactly once; the listener moves to the end.
  template <class T, class M> requires std::is_member_function_pointer_v<M>
  void AddOnce(T* object, M method) { Remove(object, method); Add(object, method); }
  /// Static functions listen too.
  void Add(void (*function)(Args...)) { listeners.push_back(MakeFree(function)); }
  void Remove(void (*function)(Args...)) {
    Listener l = MakeFree(function);
    for (size_t i = listeners.size(); i-- > 0;)
      if (listeners[i].Same(l)) { listeners.erase(listeners.begin() + i); return; }
  }
  void RemoveAll(const void* object) { std::erase_if(listeners, [&](auto& l) { return l.object == object; }); }
  void Clear() { listeners.clear(); }
  bool Empty() const { return listeners.empty(); }
  int Count() const { return static_cast<int>(listeners.size()); }

  void Raise(Args... args) const {
    if (listeners.empty()) return;
    const std::vector<Listener> now = listeners;
    for (auto& l : now) {
      if (l.life.Lost()) continue;
      try { l.call(l, args...); }
      catch (...) { LogListenerException(l.life); }
    }
  }
  void operator()(Args... args) const { Raise(args...); }

  Event() = default;
  /// Listeners belong to one event and are not copied with the object that holds it.
  Event(const Event&) {}
  Event& operator=(const Event&) { return *this; }

 private:
  struct Listener {
    void* object = nullptr;
    Ref<Object> life;  // empty for plain objects, which must remove themselves
    alignas(void*) unsigned char method[2 * sizeof(void*)] = {};
    void (*call)(const Listener&, Args...) = nullptr;
    bool Same(const Listener& o) const {
      return object == o.object && call == o.call && std::memcmp(method, o.method, sizeof method) == 0;
    }
  };
  template <class T, class M> static Listener Make(T* object, M method) {
    static_assert(sizeof(M) <= sizeof(Listener::method));
    Listener l;
    l.object = const_cast<std::remove_const_t<T>*>(object);
    if constexpr (std::is_convertible_v<T*, Object*>) l.life = object;
    std::memcpy(l.method, &method, sizeof method);
    l.call = [](const Listener& self, Args... args) {
      M m;
      std::memcpy(&m, self.method, sizeof m);
      if constexpr (std::is_invocable_v<M, T*, Args...>) (static_cast<T*>(self.object)->*m)(args...);
      else (static_cast<T*>(self.object)->*m)();  // a listener may leave out what it doesn't need
    };
    return l;
  }
  static Listener MakeFree(void (*function)(Args...)) {
    Listener l;
    std::memcpy(l.method, &function, sizeof function);
    l.call = [](const Listener& self, Args... args) {
      void (*f)(Args...);
      std::memcpy(&f, self.method, sizeof f);
      f(args...);
    };
    return l;
  }
  std::vector<Listener> listeners;
};

}  // namespace engine

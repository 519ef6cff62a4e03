#pragma once
#include <cstring>
#include <type_traits>

#include "engine/objects/Ref.h"

namespace engine {

/// An object and one of its methods, or a plain function, which an event calls. Listeners with the same object and method are
/// equal.
template <class... Args>
class Listener {
 public:
  template <class T, class M> requires std::is_member_function_pointer_v<M>
  Listener(T* on, M toCall) : object(const_cast<std::remove_const_t<T>*>(on)) {
    static_assert(sizeof(M) <= sizeof method);
    if constexpr (std::is_convertible_v<T*, Object*>) life = on;
    std::memcpy(method, &toCall, sizeof toCall);
    call = [](const Listener& self, Args... args) {
      M m;
      std::memcpy(&m, self.method, sizeof m);
      if constexpr (std::is_invocable_v<M, T*, Args...>) (static_cast<T*>(self.object)->*m)(args...);
      else (static_cast<T*>(self.object)->*m)();  // the method may also have no parameters
    };
  }
  explicit Listener(void (*function)(Args...)) {
    std::memcpy(method, &function, sizeof function);
    call = [](const Listener& self, Args... args) {
      void (*f)(Args...);
      std::memcpy(&f, self.method, sizeof f);
      f(args...);
    };
  }

  void operator()(Args... args) const { call(*this, args...); }
  bool operator==(const Listener& o) const {
    return object == o.object && call == o.call && std::memcmp(method, o.method, sizeof method) == 0;
  }
  bool BelongsTo(const void* other) const { return object == other; }
  bool IsFunction() const { return !object; }
  /// True if the listener's object has been destroyed. Always false for classes that aren't derived from Object; they must remove
  /// their listeners themselves.
  bool IsLost() const { return life.Lost(); }
  const Object* LivingObject() const { return life; }

 private:
  void* object = nullptr;
  Ref<Object> life;
  alignas(void*) unsigned char method[2 * sizeof(void*)] = {};
  void (*call)(const Listener&, Args...) = nullptr;
};

}  // namespace engine

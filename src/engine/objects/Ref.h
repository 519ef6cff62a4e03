#pragma once
#include <type_traits>
#include <utility>

namespace engine {

class Object;

/// Tells references whether their object still exists. Freed when the object and all references to it have been freed.
struct Life {
  Object* object = nullptr;  ///< null once the object's memory is freed
  bool exists = true;        ///< false as soon as the object is destroyed
  unsigned refs = 0;
};
Life* LifeOf(Object* object);
void FreeIfGone(Life* life);
[[noreturn]] void ThrowGone();

/// A reference to a scene object, a component, or an interface of a component. Get() returns null as soon as the object is
/// destroyed. `->` works until the end of the step; after that, it throws an exception. Store a Ref instead of a raw pointer in
/// everything that lives longer than the current call.
template <class T>
class Ref {
 public:
  Ref() = default;
  Ref(std::nullptr_t) {}
  Ref(T* to) { Hold(to); }
  Ref(const Ref& o) : target(o.target), life(o.life) { if (life) ++life->refs; }
  Ref(Ref&& o) noexcept : target(std::exchange(o.target, nullptr)), life(std::exchange(o.life, nullptr)) {}
  template <class U> requires std::is_convertible_v<U*, T*>
  Ref(const Ref<U>& o) { Hold(o.Get()); }
  ~Ref() { Release(); }
  Ref& operator=(Ref o) noexcept {
    std::swap(target, o.target);
    std::swap(life, o.life);
    return *this;
  }

  T* Get() const { return life && life->exists ? target : nullptr; }
  operator T*() const { return Get(); }
  T* operator->() const {
    if (!life || !life->object) ThrowGone();
    return target;
  }
  T& operator*() const { return *operator->(); }
  /// True if the reference had an object that has been destroyed.
  bool Lost() const { return life && !life->exists; }
  /// True if the object's memory has been freed, too, so that `->` throws an exception.
  bool Freed() const { return life && !life->object; }

 private:
  void Hold(T* to) {
    if (!to) return;
    if constexpr (std::is_convertible_v<T*, Object*>) life = LifeOf(to);
    else life = LifeOf(dynamic_cast<Object*>(to));
    if (!life) return;
    target = to;
    ++life->refs;
  }
  void Release() {
    if (life && --life->refs == 0) FreeIfGone(life);
  }
  T* target = nullptr;
  Life* life = nullptr;
};

}  // namespace engine

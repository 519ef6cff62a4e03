#pragma once
#include <type_traits>
#include <utility>

namespace engine {

class Object;

/// What remains of an object when its memory is gone, so that references can tell.
struct Life {
  Object* object = nullptr;  ///< null once the memory is freed
  bool exists = true;        ///< false from the moment of destruction
  unsigned refs = 0;
};
Life* LifeOf(Object* object);
void FreeIfGone(Life* life);
[[noreturn]] void ThrowGone();

/// A reference to a scene object, component or interface of one. It turns empty the moment its
/// target is destroyed. A call through it still reaches the target until the frame ends and throws
/// from then on. Store these, never raw pointers, in anything that lives past the current call.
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
  /// True when there was a target and it has been destroyed.
  bool Lost() const { return life && !life->exists; }
  /// True when its memory is gone as well, so that no call can reach it.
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

#pragma once
#include "engine/objects/ClassInfo.h"
#include "engine/objects/Ref.h"

namespace engine {

/// What a `Ref` can point to: a scene object or a component. Main thread only.
class Object : public Described {
 public:
  Object() = default;
  Object(const Object&) = delete;
  Object& operator=(const Object&) = delete;
  ~Object() override;
  /// False from the moment of destruction, though the memory stays until the call stack has unwound.
  bool Exists() const { return !life || life->exists; }

 private:
  friend Life* LifeOf(Object*);
  friend class World;
  mutable Life* life = nullptr;
  bool ended = false;  // its destroy calls have run
};

}  // namespace engine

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
  bool Exists() const { return exists; }

 private:
  friend Life* LifeOf(Object*);
  friend class World;
  friend class SceneObject;
  friend struct CallList;
  Life* life = nullptr;  // made with the first reference
  bool exists = true;
  bool ended = false;    // its destroy calls have run, or run now
};

}  // namespace engine

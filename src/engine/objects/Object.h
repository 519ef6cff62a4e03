#pragma once
#include "engine/objects/ClassInfo.h"
#include "engine/objects/Ref.h"

namespace engine {

/// The base of scene objects and components, to which a `Ref` can point. Only for the main thread.
class Object : public Described {
 public:
  Object() = default;
  Object(const Object&) = delete;
  Object& operator=(const Object&) = delete;
  ~Object() override;
  /// False as soon as the object is destroyed. Its memory is freed later, when none of its functions can be running.
  bool Exists() const { return exists; }

 private:
  friend Life* LifeOf(Object*);
  friend class World;
  friend class SceneObject;
  friend struct CallList;
  Life* life = nullptr;  // created with the first reference
  bool exists = true;
  bool ended = false;    // OnDisable and OnDestroy have been called or are being called
};

}  // namespace engine

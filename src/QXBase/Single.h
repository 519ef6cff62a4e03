#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"

namespace QX::Base {

/// Has the engine's reset drop what was made so far, the newest first.
void DropAtReset(void (*drop)());

/// The one object of a plain class: made at first use, there until the engine is reset. A class with a private
/// constructor makes this a friend.
template <class T>
class Single {
 public:
  static T& Get() {
    if (!object) {
      object.reset(new T);
      DropAtReset([] { object.reset(); });
    }
    return *object;
  }
  static bool Exists() { return object != nullptr; }

 private:
  static inline std::unique_ptr<T> object;
};

/// The one component of its class, on an object named after it that outlives scenes.
template <class T>
T& SingleComponent(Ref<T>& instance) {
  if (!instance) {
    auto* home = SceneObject::Create(std::string(T::Info().ShortName()));
    home->KeepAcrossScenes();
    instance = home->Add<T>();
  }
  return *instance;
}

}  // namespace QX::Base

#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"

namespace QX::Base {

/// Registers a function that the engine's next reset calls. The function that was registered last is called first.
void CallAtReset(void (*drop)());

/// Holds the only object of a class that is no component. The object is created at first use and destroyed when the engine is
/// reset. A class with a private constructor must declare `Single` a friend.
template <class T>
class Single {
 public:
  static T& Get() {
    if (!object) {
      object.reset(new T);
      CallAtReset([] { object.reset(); });
    }
    return *object;
  }
  static bool Exists() { return object != nullptr; }

 private:
  static inline std::unique_ptr<T> object;
};

/// Returns the only component of its class. Creates it at first use, on an object of its own that stays when the scene changes.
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

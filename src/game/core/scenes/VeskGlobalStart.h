#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// The first thing that runs. Sits in the scene of the same name.
class VeskGlobalStart : public Component {
  DESCRIBED(VeskGlobalStart, Component, "QX.Vesk.Core.VeskGlobalStart")
 public:
  Ref<SceneObject> globalEventSystem;  ///< kept for the whole run
  void Awake() override;
};

}  // namespace QX::Vesk::Core

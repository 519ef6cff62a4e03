#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Starts the game from the scene "VeskGlobalStart".
class VeskGlobalStart : public Component {
  DESCRIBED(VeskGlobalStart, Component, "QX.Vesk.Core.VeskGlobalStart")
 public:
  Ref<SceneObject> globalEventSystem;  ///< kept when the scene changes
  void Awake() override;
};

}  // namespace QX::Vesk::Core

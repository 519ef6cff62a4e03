#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Moves sideways with another object and seems to go on for ever: its pieces repeat, so it never has to go
/// further than the width of one.
class RepeatingBackdrop : public Component {
  DESCRIBED(RepeatingBackdrop, Component, "QX.Vesk.Core.RepeatingBackdrop")
 public:
  Ref<SceneObject> follows;
  float pieceWidth = 8;

  void LateUpdate() override;
};

}  // namespace QX::Vesk::Core

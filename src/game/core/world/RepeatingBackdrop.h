#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// A background of equal pieces that seems endless. It moves sideways with another object, and sometimes jumps back by one piece,
/// which can't be seen.
class RepeatingBackdrop : public Component {
  DESCRIBED(RepeatingBackdrop, Component, "QX.Vesk.Core.RepeatingBackdrop")
 public:
  Ref<SceneObject> follows;
  float pieceWidth = 8;

  void LateUpdate() override;
};

}  // namespace QX::Vesk::Core

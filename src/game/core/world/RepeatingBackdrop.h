#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// A background that seems endless. It moves sideways with `follows`, and sometimes jumps back by `pieceWidth`. The jump can't be
/// seen, as all pieces are equal.
class RepeatingBackdrop : public Component {
  DESCRIBED(RepeatingBackdrop, Component, "QX.Vesk.Core.RepeatingBackdrop")
 public:
  Ref<SceneObject> follows;
  float pieceWidth = 8;

  void LateUpdate() override;
};

}  // namespace QX::Vesk::Core

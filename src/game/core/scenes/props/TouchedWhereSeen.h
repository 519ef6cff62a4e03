#pragma once
#include "common/Prelude.h"
#include "common/touch/IQXRaycastChooser.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Chooses what a finger touches by the pictures under the finger. Touch boxes are larger and overlap, so they only decide where no
/// picture is seen. Belongs on a place's camera.
class TouchedWhereSeen : public Component, public IQXRaycastChooser {
  NAMED(TouchedWhereSeen, Component, "QX.Vesk.Core.TouchedWhereSeen")
 public:
  void Choose(std::vector<Hit2D>& hits, const Hit2D& topmost) override;
};

}  // namespace QX::Vesk::Core

#pragma once
#include "common/Prelude.h"
#include "common/touch/IQXRaycastChooser.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Beside the camera of a place. Boxes are larger than what they stand for, and large pieces lie before small ones: of
/// the furniture under a finger, the piece that is seen there is touched, and of the things likewise. Where none of them
/// is, boxes decide.
class TouchedWhereSeen : public Component, public IQXRaycastChooser {
  NAMED(TouchedWhereSeen, Component, "QX.Vesk.Core.TouchedWhereSeen")
 public:
  void Choose(std::vector<Hit2D>& hits, const Hit2D& topmost) override;
};

}  // namespace QX::Vesk::Core

#pragma once
#include "common/touch/QXRaycastReceiver.h"

namespace QX::Vesk::Core {

/// True if the touch began on an object with a component T, or on a child of one. A finger that slides onto the object from
/// elsewhere drags the view.
template <class T> bool BeganOn(const QXRaycastHit& hit) {
  if (hit.touch->touchPhase == TouchPhase::Began) return true;
  const auto& begun = hit.touch->raycastReceiver;
  return begun && begun->Owner().template GetAbove<T>();
}

}  // namespace QX::Vesk::Core

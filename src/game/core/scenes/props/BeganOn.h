#pragma once
#include "common/touch/QXRaycastReceiver.h"

namespace QX::Vesk::Core {

/// For what a finger runs over, like the keys of a piano: whether it came down on a T or within one. Those that swipe the
/// view come across too, and mean nothing by it.
template <class T> bool BeganOn(const QXRaycastHit& hit) {
  if (hit.touch->touchPhase == TouchPhase::Began) return true;
  const auto& begun = hit.touch->raycastReceiver;
  return begun && begun->Owner().template GetAbove<T>();
}

}  // namespace QX::Vesk::Core

#pragma once
#include <limits>
#include <string>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Ref.h"
#include "engine/platform/Input.h"

namespace QXCommon {

class QXRaycastReceiver;

/// A finger on the screen, from its touch to its lift. QXInput owns this object and uses it again for later fingers, so don't keep
/// a pointer to it after OnTouchUp. Fake touches belong to the code that creates them.
class QXTouch {
 public:
  static constexpr int freeFingerId = std::numeric_limits<int>::min();

  int fingerId = freeFingerId;  ///< -1 is the mouse; fake fingers have lower numbers
  TouchPhase touchPhase = TouchPhase::Began;
  Vec2 touchPosition;           ///< pixels from the lower left corner
  Vec2 deltaPosition;           ///< pixels since the last step
  float deltaTime = 0;
  bool isFake = false;
  bool isOverUI = false;
  Ref<QXRaycastReceiver> raycastReceiver;  ///< the receiver on which the touch began; set after the receiver's OnTouch
  Vec2 startPosition;
  float wayFromStart = 0;       ///< largest distance from startPosition so far, in pixels
  bool joinsAnother = false;    ///< came down together with another finger on the same thing; both count as one

  QXTouch() = default;
  QXTouch(int fingerId, TouchPhase touchPhase, Vec2 touchPosition, Vec2 deltaPosition, float deltaTime, bool isOverUI,
          bool isFake);
  /// Begins a new touch, but doesn't change `raycastReceiver`.
  QXTouch& Init(int fingerId, TouchPhase touchPhase, Vec2 touchPosition, Vec2 deltaPosition, float deltaTime,
                bool isOverUI, bool isFake);
  void Reset();  ///< makes the object free for another finger
  /// True if the finger has hardly moved on the screen, as in a tap. Don't measure that in the world: if the view moves with the
  /// finger, a long swipe seems to stay at one spot.
  bool HasStayed() const;
  void NoteWay();  ///< updates wayFromStart; QXInput calls it before each event
  std::string ToString() const;
};

}  // namespace QXCommon

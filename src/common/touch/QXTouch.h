#pragma once
#include <limits>
#include <string>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Ref.h"
#include "engine/platform/Input.h"

namespace QXCommon {

class QXRaycastReceiver;

/// One finger, from its touch-down to its lift the same record. QXInput owns it and uses it again for
/// later fingers: who holds one lets go of it at OnTouchUp. Whoever injects fake touches owns those.
class QXTouch {
 public:
  static constexpr int freeFingerId = std::numeric_limits<int>::min();

  int fingerId = freeFingerId;  ///< -1 is the mouse, fake ones lie below
  TouchPhase touchPhase = TouchPhase::Began;
  Vec2 touchPosition;           ///< pixels from the lower left
  Vec2 deltaPosition;           ///< since the update before
  float deltaTime = 0;
  bool isFake = false;
  bool isOverUI = false;
  Ref<QXRaycastReceiver> raycastReceiver;  ///< on which it began; set after that one's OnTouch
  Vec2 startPosition;
  float wayFromStart = 0;       ///< pixels: the farthest that it has been from there
  bool joinsAnother = false;    ///< came down together with another one on the same thing: the two are one tap

  QXTouch() = default;
  QXTouch(int fingerId, TouchPhase touchPhase, Vec2 touchPosition, Vec2 deltaPosition, float deltaTime, bool isOverUI,
          bool isFake);
  /// For a new finger. Leaves the receiver alone.
  QXTouch& Init(int fingerId, TouchPhase touchPhase, Vec2 touchPosition, Vec2 deltaPosition, float deltaTime,
                bool isOverUI, bool isFake);
  void Reset();  ///< to the state of a free record
  /// Whether the finger has kept to its spot on the screen, as far as small hands do. The one measure for taps: in
  /// the world, whatever moves along with the finger makes a long swipe look like a touch at one spot.
  bool HasStayed() const;
  void NoteWay();  ///< the hub does, before each event
  std::string ToString() const;
};

}  // namespace QXCommon

#pragma once
#include "common/touch/QXInput.h"

namespace QXCommon {

/// A second finger for the mouse, to try pinches and twists on a desk. It mirrors the pointer through the place
/// where left Alt went down. Never works in a store installation.
class QXDoubleTouchSimulator : public Component {
  DESCRIBED(QXDoubleTouchSimulator, Component, "QXCommon.QXDoubleTouchSimulator")
 public:
  static constexpr int updateOrder = QXInput::updateOrder + 1;  // as early as real fingers

  float radius = 0.004f;  ///< of the fingers as an editor may draw them

  void Start() override;
  void Update() override;
  void OnDestroy() override;

 private:
  TouchPhase MirrorMouse();

  Vec2 startPosition;    // the pivot
  Vec2 currentPosition;  // of the mouse
  QXTouch secondTouch;
};

}  // namespace QXCommon

#pragma once
#include "common/touch/QXInput.h"

namespace QXCommon {

/// Simulates a second finger with the mouse, to try pinches and twists. While left Alt is held, this finger mirrors the pointer at
/// the point where the key was pressed. Doesn't work in store installations.
class QXDoubleTouchSimulator : public Component {
  DESCRIBED(QXDoubleTouchSimulator, Component, "QXCommon.QXDoubleTouchSimulator")
 public:
  static constexpr int updateOrder = QXInput::updateOrder + 1;

  float radius = 0.004f;  ///< only used by scene editors that draw the fingers

  void Start() override;
  void Update() override;
  void OnDestroy() override;

 private:
  TouchPhase MirrorMouse();

  Vec2 startPosition;    // the pointer's position when Alt was pressed
  Vec2 currentPosition;
  QXTouch secondTouch;
};

}  // namespace QXCommon

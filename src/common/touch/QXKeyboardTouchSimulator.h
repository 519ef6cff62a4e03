#pragma once
#include "common/touch/QXInput.h"

namespace QXCommon {

/// Simulates three fingers with the keyboard. Only the first component of this class works, and none in a store installation.
///
///     finger   moves        touches
///     1        arrow keys   right Alt
///     2        W A S D      Q
///     3        T F G H      R
class QXKeyboardTouchSimulator : public Component {
  DESCRIBED(QXKeyboardTouchSimulator, Component, "QXCommon.QXKeyboardTouchSimulator")
 public:
  static constexpr int updateOrder = QXInput::updateOrder + 1;
  static Ref<QXKeyboardTouchSimulator> instance;

  float speed = 200;      ///< pixels a second
  float radius = 0.004f;  ///< only used by scene editors that draw the fingers
  Vec2 currentPosition, currentPosition2, currentPosition3;

  void UpdateTouch() { Follow(touch, currentPosition); }
  void UpdateTouch2() { Follow(touch2, currentPosition2); }
  void UpdateTouch3() { Follow(touch3, currentPosition3); }

  void Start() override;
  void Update() override;
  void OnDestroy() override;

 private:
  struct Keys { Key left, right, down, up, contact; };
  static void Follow(QXTouch& touch, Vec2 position);
  void Simulate(QXTouch& touch, Vec2& position, void (QXKeyboardTouchSimulator::*update)(), const Keys& keys);

  QXTouch touch, touch2, touch3;
};

}  // namespace QXCommon

#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QXCommon {

/// Never lets its object out of a box.
class KeepInSquareArea : public Component {
  DESCRIBED(KeepInSquareArea, Component, "QXCommon.KeepInSquareArea")
 public:
  using EventHandler = Event<KeepInSquareArea*>;
  bool local = false;             ///< the box is in the space of the parent
  Vec3 worldCenter, size;
  EventHandler OnPositionCorrect; ///< after every look, whether it was outside or not
  bool doOnFixedUpdate = true, doOnLateUpdate = true, doOnUpdate = false;

  void KeepInSquare();
  void FixedUpdate() override { if (doOnFixedUpdate) KeepInSquare(); }
  void Update() override { if (doOnUpdate) KeepInSquare(); }
  void LateUpdate() override { if (doOnLateUpdate) KeepInSquare(); }
};

}  // namespace QXCommon

#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QXCommon {

/// Keeps its object within a box.
class KeepInSquareArea : public Component {
  DESCRIBED(KeepInSquareArea, Component, "QXCommon.KeepInSquareArea")
 public:
  using EventHandler = Event<KeepInSquareArea*>;
  bool local = false;             ///< the box is relative to the object's parent
  Vec3 worldCenter, size;
  EventHandler OnPositionCorrect;  ///< raised after each check, even if the object was inside
  bool doOnFixedUpdate = true, doOnLateUpdate = true, doOnUpdate = false;

  void KeepInSquare();
  void FixedUpdate() override { if (doOnFixedUpdate) KeepInSquare(); }
  void Update() override { if (doOnUpdate) KeepInSquare(); }
  void LateUpdate() override { if (doOnLateUpdate) KeepInSquare(); }
};

}  // namespace QXCommon

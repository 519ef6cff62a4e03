#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QXCommon {

/// Moves its object up and down all the time.
class ConstantHover : public Component {
  DESCRIBED(ConstantHover, Component, "QXCommon.ConstantHover")
 public:
  bool startAtRandomDistance = false;
  float hoverDistance = 0.3f;  ///< units from the middle up to the highest point, and down to the lowest
  float timePerHover = 1;      ///< seconds for one movement up and down

  void Reset();                ///< starts again from the object's present height
  void Toggle(bool _on);       ///< true: continues where the movement stopped
  bool IsOn() const { return on; }
  void Start() override { Reset(); }
  void Update() override;

 private:
  float origY = 0;
  double startTime = 0, lastTimeDelta = 0;
  bool on = true;
};

}  // namespace QXCommon

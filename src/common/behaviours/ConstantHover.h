#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QXCommon {

/// Bobs its object up and down.
class ConstantHover : public Component {
  DESCRIBED(ConstantHover, Component, "QXCommon.ConstantHover")
 public:
  bool startAtRandomDistance = false;
  float hoverDistance = 0.3f;  ///< up and down from where it was
  float timePerHover = 1;      ///< seconds for once up and down

  void Reset();                ///< begins anew from where the object is now
  void Toggle(bool _on);       ///< on: goes on from where it stopped
  bool IsOn() const { return on; }
  void Start() override { Reset(); }
  void Update() override;

 private:
  float origY = 0;
  double startTime = 0, lastTimeDelta = 0;
  bool on = true;
};

}  // namespace QXCommon

#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QXCommon {

class QXPlane;
class SoundPlayer;

/// Sets up this library's example, a garden in which everything can be touched: `vesk --scene TouchExample`.
class ExampleScene : public Component {
  DESCRIBED(ExampleScene, Component, "QXCommon.ExampleScene")
 public:
  Ref<QXPlane> dragPlane;
  Ref<SoundPlayer> sounds;
  float ground = 0;

  void Start() override;

 private:
  void BuildWalls();
};

}  // namespace QXCommon

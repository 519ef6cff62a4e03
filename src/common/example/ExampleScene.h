#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QXCommon {

class QXPlane;
class SoundPlayer;

/// The library's example, `vesk --scene TouchExample`: a garden in which everything can be touched. This
/// gives its things what they share, and keeps what is thrown on the screen.
class ExampleScene : public Component {
  DESCRIBED(ExampleScene, Component, "QXCommon.ExampleScene")
 public:
  Ref<QXPlane> dragPlane;
  Ref<SoundPlayer> sounds;
  float ground = 0;  ///< the height at which things lie

  void Start() override;

 private:
  void BuildWalls();
};

}  // namespace QXCommon

#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

/// Hops when it is tapped: for all on the hub map that leads nowhere but wants to be touched.
class MapToy : public Component {
  DESCRIBED(MapToy, Component, "QX.Vesk.Core.MapToy")
 public:
  Ref<SceneObject> picture;  ///< what hops; empty: its own object
  std::string soundName;
  void Start() override;

 private:
  void Hop();
  Tween hopping;
};

}  // namespace QX::Vesk::Core

#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

/// Lets an object on the map hop when it is tapped. For objects that lead nowhere.
class MapToy : public Component {
  DESCRIBED(MapToy, Component, "QX.Vesk.Core.MapToy")
 public:
  Ref<SceneObject> picture;  ///< the object that hops; null: this object
  std::string soundName;
  void Start() override;

 private:
  void Hop();
  Tween hopping;
};

}  // namespace QX::Vesk::Core

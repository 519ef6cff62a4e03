#pragma once
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"

namespace engine { class Picture; }

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// Shows a soft shadow below everything that the ActionAreaAttach on this object holds.
class GroundShadows : public Component {
  DESCRIBED(GroundShadows, Component, "QX.Vesk.Core.GroundShadows")
 public:
  std::shared_ptr<Picture> picture;
  int sortingOrder = 75;  ///< order in the layer Background, in front of floors and rugs

  void Awake() override;
  void LateUpdate() override;

 private:
  struct Shadow {
    Ref<ItemDraggable> under;
    Ref<SceneObject> object;
  };
  void Add(ActionAreaAttach* area, ItemDraggable* item);
  void Remove(ActionAreaAttach* area, ItemDraggable* item);
  std::vector<Shadow> shadows;
};

}  // namespace QX::Vesk::Core

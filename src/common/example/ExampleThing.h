#pragma once
#include <string>

#include "common/Prelude.h"
#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "engine/objects/Component.h"

namespace engine { class Renderer; }

namespace QXCommon {

class QXDrag;
class SoundPlayer;

/// Something to pick up. It comes to the front, swells a little in the hand and sounds.
class ExampleThing : public Component, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(ExampleThing, Component, "QXCommon.ExampleThing")
 public:
  std::string pickUpSound = "PickUpItem", dropSound = "DropItem";
  bool comesToFront = true;
  Ref<SoundPlayer> sounds;

  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;
  void Awake() override;

 private:
  Renderer* Picture() const;  // on a child, so that it can swell apart from the collider
  void HandleOnDragStart(QXDrag*);
  void HandleOnDragEnd(QXDrag*);
  void Swell(float to);
};

}  // namespace QXCommon

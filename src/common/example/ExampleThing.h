#pragma once
#include <string>

#include "common/Prelude.h"
#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "engine/objects/Component.h"

namespace engine { class Renderer; }

namespace QXCommon {

class QXDrag;
class SoundPlayer;

/// An object that can be picked up. It then comes to the front, grows a little and makes a sound.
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
  Renderer* Picture() const;  // the picture is on a child object, so that it can grow without the collider
  void HandleOnDragStart(QXDrag*);
  void HandleOnDragEnd(QXDrag*);
  void Swell(float to);
};

}  // namespace QXCommon

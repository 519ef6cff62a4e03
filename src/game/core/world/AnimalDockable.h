#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/objects/Component.h"
#include "engine/time/Tween.h"

namespace QXCommon { class QXDrag; }

namespace QX::Vesk::Core {

class Animal;
class AnimalDock;

/// Added to friends in the dock. A finger that moves sideways on a friend scrolls the dock; one that moves up pulls him out.
class AnimalDockable : public Component {
  NAMED(AnimalDockable, Component, "QX.Vesk.Core.AnimalDockable")
 public:
  void Initialize(AnimalDock* dock);
  void OnTouch(QXRaycastHit hit);
  void OnTouching(QXTouch* touch);
  void OnTouchUp(QXTouch* touch);
  void OnTouchFinished();
  void OnDragStart(QXDrag* drag);
  void OnDestroy() override;

 private:
  QXRaycastReceiver* Receiver() const;

  Ref<Animal> animal;
  Ref<AnimalDock> animalDock;
  Vec2 touchPosition;           // where the finger came down, in pixels
  Sequence scaleSequence;
  bool isTouch = false;
  int fingerID = -1;
  float dragLeaveDistance = 0;  // pixels that the finger must rise to pull the friend out
  bool isDestroy = false;
};

}  // namespace QX::Vesk::Core

#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"
#include "engine/physics/Physics3D.h"

namespace QXCommon {

/// A contact between two 3D colliders, neither of which is a trigger.
struct Collision3D {
  Collider3D* own = nullptr;
  Collider3D* collider = nullptr;  ///< the other object's collider
};

/// Raises events when a 3D collider of its object touches another one.
class ColliderEventListener : public Component, public IContactListener3D {
  NAMED(ColliderEventListener, Component, "QXCommon.ColliderEventListener")
 public:
  using HandleCollision = Event<Collision3D>;
  using HandleTrigger = Event<Collider3D*>;
  HandleCollision OnCollisionEnterEvent, OnCollisionExitEvent, OnCollisionStayEvent;
  HandleTrigger OnTriggerEnterEvent, OnTriggerExitEvent, OnTriggerStayEvent;  ///< raised if at least one collider is a trigger

  void OnContact(Contact contact, Collider3D& mine, Collider3D& other) override;
};

}  // namespace QXCommon

#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"
#include "engine/physics/Physics3D.h"

namespace QXCommon {

/// Two solid shapes that touch.
struct Collision3D {
  Collider3D* own = nullptr;
  Collider3D* collider = nullptr;  ///< the other one
};

/// Lets others hear of the contacts of its object.
class ColliderEventListener : public Component, public IContactListener3D {
  NAMED(ColliderEventListener, Component, "QXCommon.ColliderEventListener")
 public:
  using HandleCollision = Event<Collision3D>;
  using HandleTrigger = Event<Collider3D*>;
  HandleCollision OnCollisionEnterEvent, OnCollisionExitEvent, OnCollisionStayEvent;
  HandleTrigger OnTriggerEnterEvent, OnTriggerExitEvent, OnTriggerStayEvent;  ///< one of the two is a trigger

  void OnContact(Contact contact, Collider3D& mine, Collider3D& other) override;
};

}  // namespace QXCommon

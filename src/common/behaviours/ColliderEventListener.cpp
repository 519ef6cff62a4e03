/*
 * Turns each contact into one of six events: the colliders decide between trigger and collision,
 * the contact between enter, stay and exit.
 */
#include "common/behaviours/ColliderEventListener.h"

namespace QXCommon {

void ColliderEventListener::OnContact(Contact contact, Collider3D& mine, Collider3D& other) {
  // Returns a reference, so that the listeners of the member itself are called and no event is
  // copied.
  const auto choose = [contact](auto& enter, auto& stay, auto& exit) -> auto& {
    return contact == Contact::Enter ? enter : contact == Contact::Stay ? stay : exit;
  };
  if (mine.isTrigger || other.isTrigger) choose(OnTriggerEnterEvent, OnTriggerStayEvent, OnTriggerExitEvent)(&other);
  else choose(OnCollisionEnterEvent, OnCollisionStayEvent, OnCollisionExitEvent)({&mine, &other});
}

}  // namespace QXCommon

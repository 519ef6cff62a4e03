#include "engine/physics/Body2D.h"
#include "engine/physics/BodyWorld.h"
#include "engine/physics/Contacts.h"
#include "engine/physics/Physics2D.h"

namespace engine {
namespace {

bool Touch(const Collider2D& a, const Collider2D& b) {
  const Body2D *first = BodyAbove<Body2D>(a.Owner()), *second = BodyAbove<Body2D>(b.Owner());
  if (first && first == second) return false;  // colliders of the same body don't touch each other
  return (first || second || a.isTrigger || b.isTrigger) && Physics2D::Overlap(a, b);
}

void Tell(IContactListener2D& listener, Contacts2DList::Change change, Collider2D& mine, Collider2D& other) {
  if (change == Contacts2DList::Change::Begin) listener.OnContactBegin(mine, other);
  if (change == Contacts2DList::Change::End) listener.OnContactEnd(mine, other);
}

}  // namespace

Contacts2DList& Contacts2D() {
  static Contacts2DList contacts(&Tell);
  return contacts;
}

void StepContacts2D() {
  Contacts2DList::Pairs now;
  if (!ListenersOf<IContactListener2D>().empty()) {
    now = Contacts2DList::Find(Collider2D::Active(), &Touch);
    // Adds contacts that Overlap() misses: resting bodies with a tiny gap between them, and bodies that bounced off within the
    // step.
    for (auto& [a, b] : BodyWorld::Bumps()) now.emplace(a, b);
  }
  Contacts2D().Update(now);
}

}  // namespace engine

#pragma once
#include <algorithm>
#include <set>
#include <vector>

#include "engine/math/Shapes.h"
#include "engine/objects/World.h"

namespace engine {

class Collider2D;
class Collider3D;
struct IContactListener2D;
struct IContactListener3D;
class Body2D;
class Body3D;

/// The active colliders in order of activation.
template <class Collider>
struct ActiveList {
  std::vector<Collider*> members;
  unsigned long long last = 0;
  void Add(Collider* c, unsigned long long& order) {
    order = ++last;
    members.push_back(c);
  }
  void Remove(Collider* c) {
    auto at = std::ranges::lower_bound(members, c->ActivationOrder(), {}, &Collider::ActivationOrder);
    if (at != members.end() && *at == c) members.erase(at);
  }
};

/// False for a collider that is about to be destroyed or deactivated. Queries must not report it.
template <class Collider> bool CanBeFound(const Collider& c) { return c.Exists() && c.Owner().IsActive(); }

/// Returns the nearest active body on the object or its parents. Null if there is none.
template <class Body> Body* BodyAbove(const SceneObject& object) {
  for (auto* o = &object; o; o = o->Parent())
    if (Body* b = o->Get<Body>(); b && b->IsActive()) return b;
  return nullptr;
}

/// Returns all contact listeners. Their constructors register them.
template <class Listener> std::vector<Listener*>& ListenersOf() {
  // Never destroyed, as listeners may unregister until the program ends.
  static auto& all = *new std::vector<Listener*>;
  return all;
}

/// Remembers which colliders touch, and notifies their listeners. `Update` must get the touching pairs of each step.
template <class Collider, class Body, class Listener>
class Contacts {
 public:
  /// Two colliders in order of activation. A collider's age is a number that rises with each activation, so one that is switched off
  /// and on again counts as new.
  struct Pair {
    unsigned long long firstAge, secondAge;
    Collider *first, *second;
    Pair(Collider* a, Collider* b) {
      if (a->ActivationOrder() > b->ActivationOrder()) std::swap(a, b);
      first = a, second = b;
      firstAge = a->ActivationOrder(), secondAge = b->ActivationOrder();
    }
    bool Lasts() const {
      return first->IsActive() && second->IsActive() && firstAge == first->ActivationOrder() && secondAge == second->ActivationOrder();
    }
    bool operator<(const Pair& o) const { return std::pair(firstAge, secondAge) < std::pair(o.firstAge, o.secondAge); }
  };
  using Pairs = std::set<Pair>;
  enum class Change { Begin, Stay, End };
  using Teller = void (*)(Listener& listener, Change change, Collider& mine, Collider& other);

  explicit Contacts(Teller teller) : teller(teller) {}

  /// Returns the touching pairs that have a listener. `touch(a, b)` is only called if the colliders' bounds overlap.
  template <class Touch> static Pairs Find(const std::vector<Collider*>& all, Touch&& touch) {
    Pairs found;
    std::vector<Bounds> bounds;
    for (auto* c : all) bounds.push_back(c->WorldBounds());
    for (Collider* mine : Heard()) {
      const Bounds box = mine->WorldBounds();
      for (size_t i = 0; i < all.size(); ++i)
        if (bounds[i].Overlaps(box) && &all[i]->Owner() != &mine->Owner() && touch(*mine, *all[i])) found.emplace(mine, all[i]);
    }
    return found;
  }

  void Update(const Pairs& now) {
    for (auto& pair : Pairs(touching))
      if (!now.contains(pair) && touching.erase(pair)) Tell(pair, Change::End);
    for (auto& pair : now) {
      if (!pair.Lasts()) continue;  // a listener has just switched one of the two off
      Tell(pair, touching.insert(pair).second ? Change::Begin : Change::Stay);
    }
  }

  /// Ends all contacts of a collider that is being disabled. Both colliders still exist while the listeners are notified.
  void Leave(Collider& c) {
    if (touching.empty()) return;
    for (auto& pair : Pairs(touching))
      if ((pair.first == &c || pair.second == &c) && touching.erase(pair)) Tell(pair, Change::End);
  }

 private:
  /// Returns the active colliders that have a listener on their own object or on the object of their body.
  static std::vector<Collider*> Heard() {
    std::vector<Collider*> heard;
    std::vector<SceneObject*> objects;
    for (auto* l : ListenersOf<Listener>())
      if (auto* c = dynamic_cast<Component*>(l); c && c->Exists() && c->Owner().IsActive()) objects.push_back(&c->Owner());
    std::ranges::sort(objects);
    const auto repeated = std::ranges::unique(objects);
    objects.erase(repeated.begin(), repeated.end());
    for (auto* o : objects) {
      Body* body = o->Get<Body>();
      if (body && !body->IsActive()) body = nullptr;
      for (auto* c : body ? o->GetAllBelow<Collider>() : o->GetAll<Collider>())
        if (c->IsActive() && (&c->Owner() == o || BodyAbove<Body>(c->Owner()) == body)) heard.push_back(c);
    }
    return heard;
  }

  void Tell(const Pair& pair, Change change) {
    TellSide(*pair.first, *pair.second, change);
    TellSide(*pair.second, *pair.first, change);
  }
  void TellSide(Collider& mine, Collider& other, Change change) {
    std::vector<Listener*> listeners = mine.Owner().template GetAll<Listener>();
    if (Body* body = mine.Owner().template GetAbove<Body>(); body && &body->Owner() != &mine.Owner())
      std::ranges::copy(body->Owner().template GetAll<Listener>(), std::back_inserter(listeners));
    for (auto* l : listeners)
      if (auto* c = dynamic_cast<Component*>(l); c->Exists()) World::Guard(*c, "OnContact", [&] { teller(*l, change, mine, other); });
  }

  Teller teller;
  Pairs touching;
};

// Called once in each step, after the bodies have moved. Finds contacts and notifies the listeners.
void StepContacts2D();
void StepContacts3D();

using Contacts2DList = Contacts<Collider2D, Body2D, IContactListener2D>;
using Contacts3DList = Contacts<Collider3D, Body3D, IContactListener3D>;
Contacts2DList& Contacts2D();
Contacts3DList& Contacts3D();

}  // namespace engine

/*
 * Keeps the list of active 3D colliders, casts rays against it, finds touching pairs and moves
 * bodies. Colliders join the list in OnEnable and leave it in OnDisable. In each contact step, the
 * list and Touch() go to Contacts3DList::Find, and Update receives the pairs. Body3D moves by its
 * own velocity and takes no account of contacts.
 */
#include "engine/physics/Physics3D.h"

#include <algorithm>

#include "engine/physics/Contacts.h"
#include "engine/time/Time.h"

namespace engine {
namespace {

constexpr Vec3 Gravity{0, -9.81f, 0};
ActiveList<Collider3D> active;

/// True if the convex hulls of two colliders touch. Searches for the shortest vector between the hulls, which is zero if they
/// touch.
bool Touch(const Collider3D& a, const Collider3D& b) {
  const Body3D *first = BodyAbove<Body3D>(a.Owner()), *second = BodyAbove<Body3D>(b.Owner());
  if (first == second) return false;  // neither has a body, or both belong to the same one
  Vec3 nearest = a.WorldBounds().Center() - b.WorldBounds().Center();
  for (int i = 0; i < 64 && nearest.LengthSquared() > 1e-8f; ++i) {
    // The point of the difference between the hulls that lies furthest against `nearest`. If even
    // this one is on the near side of the origin, a plane separates the hulls.
    const Vec3 outer = a.Support(-nearest) - b.Support(nearest);
    if (Dot(outer, nearest) > 0) return false;
    const Vec3 way = outer - nearest;
    if (way.LengthSquared() < 1e-12f) break;
    // Moves to the point closest to the origin on the way to `outer`. From (2,0,0) towards
    // (-1,0,0) the factor is 6 / 9, which lands on the origin: they touch.
    nearest += way * Clamp01(-Dot(nearest, way) / way.LengthSquared());
  }
  // Also reached when the steps run out or no longer make progress, so undecided pairs count as
  // touching.
  return true;
}

void Tell(IContactListener3D& listener, Contacts3DList::Change change, Collider3D& mine, Collider3D& other) {
  using Change = Contacts3DList::Change;
  using Contact = IContactListener3D::Contact;
  listener.OnContact(change == Change::Begin ? Contact::Enter : change == Change::Stay ? Contact::Stay : Contact::Exit, mine, other);
}

}  // namespace

Contacts3DList& Contacts3D() {
  static Contacts3DList contacts(&Tell);
  return contacts;
}

void StepContacts3D() {
  // Without listeners the pair search is skipped, but Update still runs with an empty set.
  Contacts3D().Update(ListenersOf<IContactListener3D>().empty() ? Contacts3DList::Pairs() : Contacts3DList::Find(active.members, &Touch));
}

// The list holds this object's address, so the destructor must take it out again, and copying is
// disabled.
IContactListener3D::IContactListener3D() { ListenersOf<IContactListener3D>().push_back(this); }
IContactListener3D::~IContactListener3D() { std::erase(ListenersOf<IContactListener3D>(), this); }

void Collider3D::OnEnable() { active.Add(this, order); }
void Collider3D::OnDisable() {
  active.Remove(this);
  Contacts3D().Leave(*this);
}

std::vector<Hit3D> Physics3D::RaycastAll(const Ray& ray, float distance, LayerMask mask) {
  const Ray straight{ray.origin, ray.direction.Normalized()};
  std::vector<Hit3D> hits;
  // Unlike in 2D, a ray without a direction hits nothing.
  if (straight.direction == Vec3{}) return hits;
  for (Collider3D* c : active.members) {
    Hit3D hit{c};
    if (!CanBeFound(*c) || !mask.Has(c->Owner().Layer()) || !c->Hit(straight, hit.distance, hit.normal)) continue;
    if (hit.distance > distance) continue;
    hit.point = straight.At(hit.distance);
    hits.push_back(hit);
  }
  // Stable, so hits at equal distance stay in the order of the active list.
  std::ranges::stable_sort(hits, {}, &Hit3D::distance);
  return hits;
}

Hit3D Physics3D::Raycast(const Ray& ray, float distance, LayerMask mask) {
  const auto hits = RaycastAll(ray, distance, mask);
  return hits.empty() ? Hit3D{} : hits.front();
}

bool Plane::Hit(const Ray& ray, float& at) const {
  const float along = Dot(normal, ray.direction);
  if (std::abs(along) < 1e-6f) return false;
  // For the default plane, a ray from (0,0,-10) along (0,0,1) gives -10 / -1 = 10. The result
  // counts in lengths of the ray's direction, which isn't normalized here.
  const float found = -DistanceTo(ray.origin) / along;
  if (!(found >= 0)) return false;
  at = found;
  return true;
}

void Body3D::Describe(Description& d) {
  Component::Describe(d);
  d("velocity", velocity)("spin", spin)("useGravity", useGravity)("isKinematic", isKinematic)("drag", drag);
}

void Body3D::FixedUpdate() {
  if (isKinematic) return;
  const float time = Time::Delta();
  if (useGravity) velocity += Gravity * time;
  // Dividing, unlike subtracting, can't reverse the velocity at high drag: drag 2 over 0.5 s
  // halves it.
  velocity *= 1 / (1 + drag * time);
  Owner().Move(velocity * time);
  // The length of `spin` is the angular speed and its direction the axis, so zero spin has no axis
  // to turn about. Normalizing keeps rounding errors from building up.
  if (spin != Vec3{}) Owner().SetRotation((Quaternion::AngleAxis(spin.Length() * time * RadToDeg, spin) * Owner().Rotation()).Normalized());
}

}  // namespace engine

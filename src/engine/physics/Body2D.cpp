/*
 * Passes settings, velocities and forces from the components to Box2D, whose bodies and joints
 * BodyWorld creates and destroys. A Box2D body exists from OnEnable to OnDisable. A velocity or
 * spin set before that waits in the component until BodyWorld::Add applies it, and
 * BodyWorld::Remove clears it.
 */
#include "engine/physics/Body2D.h"

#include <box2d/box2d.h>

#include "engine/data/Log.h"
#include "engine/physics/BodyWorld.h"
#include "engine/physics/Contacts.h"

namespace engine {
namespace {
/// Returns false and logs an error if the vector isn't finite. Such a value would spread to every body that this one touches.
bool IsUsable(const Body2D& body, Vec2 v) {
  if (std::isfinite(v.x) && std::isfinite(v.y)) return true;
  Log::Once(Log::Level::Error, body.Path() + ": Body2D: a force or velocity was ignored, as it is infinite or NaN");
  return false;
}
}  // namespace

const EnumInfo& EnumOf(BodyKind) {
  static const EnumInfo info("BodyKind", {{"Dynamic", 0}, {"Kinematic", 1}, {"Static", 2}});
  return info;
}

void Body2D::Describe(Description& d) {
  Component::Describe(d);
  d("kind", kind)("mass", mass)("drag", drag)("angularDrag", angularDrag)("gravityScale", gravityScale);
  d("friction", friction)("bounciness", bounciness)("freezeRotation", freezeRotation);
}

Body2D::~Body2D() { BodyWorld::Remove(*this); }
void Body2D::OnEnable() { BodyWorld::Add(*this); }
void Body2D::OnDisable() { BodyWorld::Remove(*this); }

Vec2 Body2D::Velocity() const {
  return body ? Vec2{body->GetLinearVelocity().x, body->GetLinearVelocity().y} : velocity;
}
void Body2D::SetVelocity(Vec2 v) {
  if (!IsUsable(*this, v)) return;
  velocity = v;
  // Update must come first: it applies a changed kind, and Box2D ignores a velocity given to a
  // static body.
  if (BodyWorld::Update(*this)) body->SetLinearVelocity({v.x, v.y});
}
float Body2D::Spin() const { return body ? body->GetAngularVelocity() * RadToDeg : spin; }
void Body2D::SetSpin(float degreesPerSecond) {
  if (!IsUsable(*this, {degreesPerSecond, 0})) return;
  spin = degreesPerSecond;
  if (BodyWorld::Update(*this)) body->SetAngularVelocity(spin * DegToRad);
}
void Body2D::AddForce(Vec2 force) {
  // The force acts through all partial steps of the next BodyWorld::Step, which then clears it. On
  // an inactive body it is lost, unlike a velocity.
  if (IsUsable(*this, force) && BodyWorld::Update(*this)) body->ApplyForceToCenter({force.x, force.y}, true);
}
void Body2D::AddImpulse(Vec2 impulse) {
  if (IsUsable(*this, impulse) && BodyWorld::Update(*this)) body->ApplyLinearImpulseToCenter({impulse.x, impulse.y}, true);
}
void Body2D::SetKind(BodyKind to) {
  kind = to;
  BodyWorld::Update(*this);
}
void Body2D::Sleep() {
  // Box2D also sets the velocity and spin to zero here.
  if (body) body->SetAwake(false);
}

void Hinge2D::Describe(Description& d) {
  Component::Describe(d);
  d("connected", connected)("anchor", anchor)("limits", limits)("minAngle", minAngle)("maxAngle", maxAngle);
}
// Only registers the hinge. BodyWorld::Step creates the joint, as the connected body may not be
// active yet.
void Hinge2D::OnEnable() { BodyWorld::Add(*this); }
void Hinge2D::OnDisable() { BodyWorld::Remove(*this); }

IContactListener2D::IContactListener2D() { ListenersOf<IContactListener2D>().push_back(this); }
IContactListener2D::~IContactListener2D() { std::erase(ListenersOf<IContactListener2D>(), this); }

}  // namespace engine

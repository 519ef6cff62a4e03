#include "engine/physics/BodyWorld.h"

#include <box2d/box2d.h>

#include <algorithm>
#include <memory>

#include "engine/physics/Body2D.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Contacts.h"
#include "engine/physics/Fixtures.h"
#include "engine/time/Time.h"

namespace engine {
namespace {

using Bump = std::pair<Collider2D*, Collider2D*>;

Bump BumpOf(b2Contact* contact) {
  auto collider = [](b2Fixture* f) { return reinterpret_cast<Collider2D*>(f->GetUserData().pointer); };
  return {collider(contact->GetFixtureA()), collider(contact->GetFixtureB())};
}

/// Records the contacts that begin in a step, even if they are over at its end.
struct BumpListener : b2ContactListener {
  std::vector<Bump> bumps;
  void BeginContact(b2Contact* contact) override { bumps.push_back(BumpOf(contact)); }
};

/// A collider and its Box2D fixtures.
struct Part {
  Collider2D* collider;
  unsigned long long age;
  Shape2D shape;  // relative to the body
  std::vector<b2Fixture*> fixtures;
};

struct Moving {
  Body2D* owner;
  b2Body* body;
  unsigned moves = 0;  // the object's last known MoveCount(), to notice when other code moves it
  Quaternion tilt;     // the object's rotation without its turn about the z axis
  float angle = 0;
  float mass = 0;      // the mass that Box2D was last given
  bool carried = false;  // true if something else than this body has moved the object since the last step
  std::vector<Part> parts;
  std::vector<Collider2D*> colliders;
};

struct State {
  Vec2 gravity{0, -9.81f};
  BumpListener listener;
  std::unique_ptr<b2World> world;
  b2Body* ground = nullptr;  // fixed body for all colliders without a Body2D, and for hinges to the world
  std::vector<Part> scenery;
  std::vector<Moving> bodies;
  std::vector<Hinge2D*> hinges;
};
State& S() {
  static State state;
  return state;
}

b2Vec2 ToLibrary(Vec2 v) { return {v.x, v.y}; }
Vec2 FromLibrary(b2Vec2 v) { return {v.x, v.y}; }
bool IsFinite(Vec3 v) { return std::isfinite(v.x + v.y + v.z); }

b2BodyType TypeOf(BodyKind kind) {
  return kind == BodyKind::Dynamic ? b2_dynamicBody : kind == BodyKind::Kinematic ? b2_kinematicBody : b2_staticBody;
}

/// Sets the mass of the whole body. Box2D would compute it from the density of the colliders.
void ApplyMass(Moving& m) {
  m.mass = m.owner->mass;
  m.body->ResetMassData();
  if (m.body->GetType() != b2_dynamicBody) return;
  b2MassData data;
  m.body->GetMassData(&data);
  const float factor = data.mass > 0 ? m.mass / data.mass : 0;
  data.mass = m.mass;
  // Box2D converts this inertia from the object's origin to the centre of mass. For a small collider far from the origin, rounding
  // could make it negative.
  if (data.I > 0) data.I = std::max(data.I * factor, m.mass * data.center.LengthSquared() * 1.0001f + 1e-6f);
  else data.I = m.mass * 0.1f;  // without an area, the body gets the inertia of a small disc, so that it can rotate
  m.body->SetMassData(&data);
}

void ApplySettings(Moving& m) {
  Body2D& o = *m.owner;
  m.body->SetLinearDamping(o.drag);
  m.body->SetAngularDamping(o.angularDrag);
  if (m.body->GetGravityScale() != o.gravityScale) m.body->SetAwake(true);  // a resting body may now fall
  m.body->SetGravityScale(o.gravityScale);
  for (auto* f = m.body->GetFixtureList(); f; f = f->GetNext()) {
    f->SetFriction(o.friction);
    f->SetRestitution(o.bounciness);
  }
  if (m.body->GetType() == TypeOf(o.kind) && m.body->IsFixedRotation() == o.freezeRotation && m.mass == o.mass) return;
  m.body->SetType(TypeOf(o.kind));
  m.body->SetFixedRotation(o.freezeRotation);
  ApplyMass(m);
}

void DropJoint(b2RevoluteJoint*& joint) {
  if (joint) S().world->DestroyJoint(joint);
  joint = nullptr;
}

/// Moves the body to its object if the object was moved since the last step.
void FollowObject(Moving& m) {
  const SceneObject& o = m.owner->Owner();
  m.carried = m.moves != o.MoveCount();
  if (!m.carried) return;
  const Vec3 at = o.Position();
  m.moves = o.MoveCount();
  const Quaternion turn = o.Rotation();
  const float degrees = turn.Angle();
  if (!IsFinite(at) || !std::isfinite(degrees)) return;
  m.tilt = Quaternion::Turn(-degrees) * turn;
  m.angle = degrees * DegToRad;
  m.body->SetTransform(ToLibrary(at.XY()), m.angle);
  m.body->SetAwake(true);
}

/// Moves the object to where the physics step has moved its body. Does nothing if the body is static, or kinematic and at rest.
void FollowBody(Moving& m) {
  SceneObject& o = m.owner->Owner();
  const bool moved = m.moves != o.MoveCount();  // true if a parent's body has moved this object in this step
  const auto type = m.body->GetType();
  if (type == b2_staticBody || (!m.body->IsAwake() && !(moved && type == b2_dynamicBody))) return;
  if (type == b2_kinematicBody && m.body->GetLinearVelocity() == b2Vec2(0, 0) && m.body->GetAngularVelocity() == 0) return;
  o.SetPosition(FromLibrary(m.body->GetPosition()));
  if (moved || m.body->GetAngle() != m.angle) {
    m.angle = m.body->GetAngle();
    o.SetRotation(Quaternion::Turn(m.angle * RadToDeg) * m.tilt);
  }
  o.World();  // updates the world position; otherwise, MoveCount() wouldn't count the next movement
  m.moves = o.MoveCount();
}

bool SameShape(const Shape2D& known, const Shape2D& now, const b2Body& body) {
  if (known.points.size() != now.points.size() || known.solid != now.solid || std::abs(known.radius - now.radius) > 1e-3f) return false;
  for (size_t i = 0; i < now.points.size(); ++i)  // rounding moves the points a little in every step
    if (!((known.points[i] - FromLibrary(body.GetLocalPoint(ToLibrary(now.points[i])))).LengthSquared() < 1e-6f)) return false;
  return true;
}

/// Creates fixtures for new or changed colliders, and destroys the old ones. Both lists are in order of activation. True if
/// anything changed.
bool UpdateParts(b2Body& body, std::vector<Part>& parts, const std::vector<Collider2D*>& colliders) {
  bool changed = false;
  auto drop = [&](Part& part) {
    for (auto* f : part.fixtures) body.DestroyFixture(f);
    changed = true;
  };
  std::vector<Part> now;
  now.reserve(colliders.size());
  size_t old = 0;
  for (Collider2D* c : colliders) {
    while (old < parts.size() && parts[old].age < c->ActivationOrder()) drop(parts[old++]);
    const Shape2D& shape = c->Shape();
    if (old < parts.size() && parts[old].age == c->ActivationOrder()) {
      Part& part = parts[old++];
      if (SameShape(part.shape, shape, body)) {
        now.push_back(std::move(part));
        continue;
      }
      drop(part);
    }
    Part part{c, c->ActivationOrder(), shape, {}};
    for (Vec2& p : part.shape.points) p = FromLibrary(body.GetLocalPoint(ToLibrary(p)));
    part.fixtures = MakeFixtures(body, part.shape, c);
    now.push_back(std::move(part));
    changed = true;
  }
  while (old < parts.size()) drop(parts[old++]);
  parts = std::move(now);
  return changed;
}

void UpdateColliders() {
  auto& s = S();
  std::vector<Collider2D*> still;
  for (auto& m : s.bodies) m.colliders.clear();
  for (Collider2D* c : Collider2D::Active()) {
    if (c->isTrigger) continue;  // bodies pass through triggers
    Body2D* body = BodyAbove<Body2D>(c->Owner());
    auto at = std::ranges::find(s.bodies, body, &Moving::owner);
    (at == s.bodies.end() ? still : at->colliders).push_back(c);
  }
  UpdateParts(*s.ground, s.scenery, still);
  for (auto& m : s.bodies) {
    if (!UpdateParts(*m.body, m.parts, m.colliders)) continue;
    ApplyMass(m);
    m.body->SetAwake(true);
  }
}

}  // namespace

Vec2 BodyWorld::Gravity() { return S().gravity; }

void BodyWorld::SetGravity(Vec2 gravity) {
  auto& s = S();
  s.gravity = gravity;
  if (s.world) s.world->SetGravity(ToLibrary(gravity));
  for (auto& m : s.bodies) m.body->SetAwake(true);
}

void BodyWorld::Add(Body2D& body) {
  auto& s = S();
  if (body.body) return;
  if (!s.world) {
    s.world = std::make_unique<b2World>(ToLibrary(s.gravity));
    s.world->SetAutoClearForces(false);
    s.world->SetContactListener(&s.listener);
    b2BodyDef still;
    s.ground = s.world->CreateBody(&still);
  }
  b2BodyDef def;
  def.type = TypeOf(body.kind);
  body.body = s.world->CreateBody(&def);
  Moving m{&body, body.body};
  m.moves = body.Owner().MoveCount() - 1;
  FollowObject(m);
  ApplySettings(m);
  ApplyMass(m);
  body.body->SetLinearVelocity(ToLibrary(body.velocity));
  body.body->SetAngularVelocity(body.spin * DegToRad);
  s.bodies.push_back(std::move(m));
}

void BodyWorld::Remove(Body2D& body) {
  auto& s = S();
  if (!body.body) return;
  for (auto* h : s.hinges)
    if (h->joint && (h->joint->GetBodyA() == body.body || h->joint->GetBodyB() == body.body)) DropJoint(h->joint);
  s.world->DestroyBody(body.body);
  body.body = nullptr;
  body.velocity = {};
  body.spin = 0;
  std::erase_if(s.bodies, [&](auto& m) { return m.owner == &body; });
  if (!s.bodies.empty()) return;
  s.world.reset();
  s.ground = nullptr;
  s.scenery.clear();
  s.listener.bumps.clear();
}

bool BodyWorld::Update(Body2D& body) {
  auto at = std::ranges::find(S().bodies, &body, &Moving::owner);
  if (at == S().bodies.end()) return false;
  ApplySettings(*at);
  return true;
}

void BodyWorld::Add(Hinge2D& hinge) {
  hinge.hung = false;
  S().hinges.push_back(&hinge);
}

void BodyWorld::Remove(Hinge2D& hinge) {
  DropJoint(hinge.joint);
  std::erase(S().hinges, &hinge);
}

/// Creates the hinge's joint once both bodies exist, replaces it if they change, and applies the limits.
void BodyWorld::Update(Hinge2D& h) {
  auto& s = S();
  Body2D* own = h.Get<Body2D>();
  b2Body* from = h.connected ? h.connected->body : h.connected.Lost() ? nullptr : s.ground;
  if (h.joint && (h.joint->GetBodyA() != from || !own || h.joint->GetBodyB() != own->body)) DropJoint(h.joint);
  if (!own || !own->body || !from || own->body == from) return;
  const b2Vec2 anchor = ToLibrary(h.Owner().ToWorld(h.anchor).XY());
  if (from == s.ground && std::ranges::find(s.bodies, own, &Moving::owner)->carried) DropJoint(h.joint);
  if (!h.joint) {
    b2RevoluteJointDef def;
    def.Initialize(from, own->body, anchor);
    if (!std::exchange(h.hung, true)) h.restAngle = def.referenceAngle;
    def.referenceAngle = h.restAngle;
    h.joint = static_cast<b2RevoluteJoint*>(s.world->CreateJoint(&def));
  }
  h.joint->SetLimits(std::min(h.minAngle, h.maxAngle) * DegToRad, std::max(h.minAngle, h.maxAngle) * DegToRad);
  h.joint->EnableLimit(h.limits);
}

void BodyWorld::Step() {
  auto& s = S();
  s.listener.bumps.clear();
  if (s.bodies.empty()) return;
  auto depth = [](const Moving& m) {
    int depth = 0;
    for (auto* o = m.owner->Parent(); o; o = o->Parent()) ++depth;
    return depth;
  };
  // Parents first: they move their children, and a child's own body must then correct the position.
  std::ranges::stable_sort(s.bodies, {}, depth);
  for (auto& m : s.bodies) {
    FollowObject(m);
    ApplySettings(m);
  }
  UpdateColliders();
  for (auto* h : s.hinges) Update(*h);

  // If game time is sped up, simulates several shorter steps, as one long step would be inaccurate.
  const int parts = std::clamp(static_cast<int>(std::ceil(Time::Scale() - 0.01f)), 1, 8);
  for (int i = 0; i < parts; ++i) s.world->Step(Time::Delta() / parts, 8, 3);
  s.world->ClearForces();
  for (auto& m : s.bodies) FollowBody(m);
}

std::vector<Bump> BodyWorld::Bumps() {
  auto& s = S();
  std::vector<Bump> bumps = s.listener.bumps;
  if (s.world)
    for (auto* c = s.world->GetContactList(); c; c = c->GetNext()) if (c->IsTouching()) bumps.push_back(BumpOf(c));
  return bumps;
}

void BodyWorld::Reset() { S().gravity = State().gravity; }

}  // namespace engine

#pragma once
#include "engine/objects/Component.h"

class b2Body;
class b2RevoluteJoint;

namespace engine {

class Collider2D;

enum class BodyKind { Dynamic, Kinematic, Static };
const EnumInfo& EnumOf(BodyKind);

/// Moves its object by forces and collisions. Its shape consists of the colliders on the object and on children without a body of
/// their own. If other code moves the object, the body jumps there. Colliders without a body are fixed obstacles.
class Body2D : public Component {
  DESCRIBED(Body2D, Component, "Body2D")
 public:
  ~Body2D() override;
  BodyKind kind = BodyKind::Dynamic;
  float mass = 1, drag = 0, angularDrag = 0.05f, gravityScale = 1;
  float friction = 0.4f, bounciness = 0;
  bool freezeRotation = false;

  Vec2 Velocity() const;
  void SetVelocity(Vec2 v);
  float Spin() const;  ///< in degrees per second
  void SetSpin(float degreesPerSecond);
  void AddForce(Vec2 force);
  void AddImpulse(Vec2 impulse);
  void SetKind(BodyKind to);
  void Sleep();  ///< stops the body until something touches or moves it

  void OnEnable() override;
  void OnDisable() override;

 private:
  friend class BodyWorld;
  b2Body* body = nullptr;
  Vec2 velocity;
  float spin = 0;
};

/// Connects the body on its object to another body, or to the world. The body swings about the anchor. If other code moves the
/// object, an anchor in the world moves with it.
class Hinge2D : public Component {
  DESCRIBED(Hinge2D, Component, "Hinge2D")
 public:
  Ref<Body2D> connected;  ///< empty: the hinge is fixed to the world
  Vec2 anchor;            ///< the point about which the body swings, relative to this object
  bool limits = false;
  float minAngle = 0, maxAngle = 0;  ///< in degrees, counter-clockwise from the initial angle
  void OnEnable() override;
  void OnDisable() override;

 private:
  friend class BodyWorld;
  b2RevoluteJoint* joint = nullptr;
  // Initial angle between the two bodies, in radians. The limits are measured from it.
  float restAngle = 0;
  bool hung = false;
};

/// Notifies a component when colliders of its object or body begin or stop touching others. One of the two colliders must have a
/// body or be a trigger.
struct IContactListener2D {
  IContactListener2D();
  IContactListener2D(const IContactListener2D&) = delete;
  virtual ~IContactListener2D();
  virtual void OnContactBegin(Collider2D& mine, Collider2D& other) = 0;
  virtual void OnContactEnd(Collider2D& mine, Collider2D& other) = 0;
};

}  // namespace engine

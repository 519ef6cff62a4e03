#pragma once
#include "engine/objects/Component.h"

class b2Body;
class b2RevoluteJoint;

namespace engine {

class Collider2D;

enum class BodyKind { Dynamic, Kinematic, Static };
const EnumInfo& EnumOf(BodyKind);

/// Moves its object by forces and bumps into colliders, its own being those on it and below it. Moving
/// the object by hand teleports the body. Colliders without a body stand still.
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
  float Spin() const;  ///< degrees a second
  void SetSpin(float degreesPerSecond);
  void AddForce(Vec2 force);
  void AddImpulse(Vec2 impulse);
  void SetKind(BodyKind to);
  void Sleep();  ///< lies still until something touches or moves it

  void OnEnable() override;
  void OnDisable() override;

 private:
  friend class BodyWorld;
  b2Body* body = nullptr;
  Vec2 velocity;
  float spin = 0;
};

/// Ties the body on its object to another, or to the world, at a point about which it swings. Moved by
/// hand, a body that hangs in the world takes its nail along.
class Hinge2D : public Component {
  DESCRIBED(Hinge2D, Component, "Hinge2D")
 public:
  Ref<Body2D> connected;  ///< empty: the world
  Vec2 anchor;            ///< on this object
  bool limits = false;
  float minAngle = 0, maxAngle = 0;  ///< degrees from where it hung at first, against the clock
  void OnEnable() override;
  void OnDisable() override;

 private:
  friend class BodyWorld;
  b2RevoluteJoint* joint = nullptr;
  float restAngle = 0;  // between the bodies when the hinge came to life, from where the limits count
  bool hung = false;
};

/// Told to components on either object, or on its body's, when colliders of which one has a body or is a
/// trigger begin or cease to touch. Seen once a fixed step.
struct IContactListener2D {
  IContactListener2D();
  IContactListener2D(const IContactListener2D&) = delete;
  virtual ~IContactListener2D();
  virtual void OnContactBegin(Collider2D& mine, Collider2D& other) = 0;
  virtual void OnContactEnd(Collider2D& mine, Collider2D& other) = 0;
};

}  // namespace engine

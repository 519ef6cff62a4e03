/*
 * Turns an object to a goal or by an amount, in world or local space. Begin reads the starting
 * rotation and works out the whole turn once, depending on the kind; Apply then computes each
 * rotation from that start rather than from the previous step, so errors don't add up. For
 * repeated rounds, StartFromCurrent moves the start but keeps the turn, and Restore brings the
 * first start back.
 */
#include "engine/time/Motions.h"

namespace engine {
namespace {

/// Returns the degrees of the shorter way between two angles. For half a turn, the sign of `to - from` decides, not a rounding
/// error.
float ShorterTurn(float from, float to) {
  const float near = AngleBetween(from, to);
  return std::abs(std::abs(near) - 180) < 0.01f ? std::copysign(near, to - from) : near;
}

class TurnMotion final : public Motion {
 public:
  TurnMotion(Vec3 to, TurnKind kind, bool local) : to(to), kind(kind), local(local) {}

  void Begin(bool relative) override {
    if (relative) kind = TurnKind::Relative;
    first = start = Get();
    // Subtracts plain angles without wrapping, so going from 0 to 720 degrees makes two full
    // turns.
    if (kind == TurnKind::Full) change = to - start.ToEuler();
    if (kind != TurnKind::Shortest) return;
    // Turns around z alone are handled as angles, so that ShorterTurn can settle the direction of
    // half a turn.
    if (start.x == 0 && start.y == 0 && to.x == 0 && to.y == 0) {
      axis = {0, 0, 1};
      degrees = ShorterTurn(start.Angle(), to.z);
      return;
    }
    // The rotation that leads from the start to the goal when multiplied from the left, as Apply
    // does.
    const Quaternion way = Quaternion::Euler(to) * start.Inverse();
    // A quaternion and its negative are the same rotation. Choosing the one with positive `w`
    // keeps the turn within 180 degrees.
    axis = way.w < 0 ? Vec3{-way.x, -way.y, -way.z} : Vec3{way.x, way.y, way.z};
    degrees = 2 * std::atan2(axis.Length(), std::abs(way.w)) * RadToDeg;
  }

  void Apply(float part, int rounds) override {
    const float way = part + static_cast<float>(rounds);
    if (way == 0) Set(start);
    else if (way == 1 && kind != TurnKind::Relative && !goneOn) Set(Turned(to));  // exactly the goal
    else if (kind == TurnKind::Shortest) Set(Quaternion::AngleAxis(degrees * way, axis) * start);
    else if (kind == TurnKind::Full) Set(Turned(start.ToEuler() + change * way));
    else Set(local ? start * Turned(to * way) : Turned(to * way) * start);
  }
  void StartFromCurrent() override {
    start = Get();
    goneOn = true;
  }
  void Restore() override {
    start = first;
    goneOn = false;
  }

 private:
  static Quaternion Turned(Vec3 euler) {
    return euler.x == 0 && euler.y == 0 ? Quaternion::Turn(euler.z) : Quaternion::Euler(euler);
  }
  Quaternion Get() const { return local ? object->LocalRotation() : object->Rotation(); }
  void Set(const Quaternion& q) { local ? object->SetLocalRotation(q) : object->SetRotation(q); }

  Vec3 to;
  TurnKind kind;
  bool local, goneOn = false;
  Quaternion start, first;
  Vec3 change;           // degrees from start to goal, for TurnKind::Full
  Vec3 axis;             // for TurnKind::Shortest: turns by `degrees` around this axis
  float degrees = 0;
};

}  // namespace

namespace tween {

Tween Rotate(SceneObject* o, Vec3 euler, float seconds, TurnKind kind) {
  return AddMotion<TurnMotion>(o, seconds, Ease::Default, euler, kind, false);
}
Tween RotateLocal(SceneObject* o, Vec3 euler, float seconds, TurnKind kind) {
  return AddMotion<TurnMotion>(o, seconds, Ease::Default, euler, kind, true);
}
Tween Turn(SceneObject* o, float degrees, float seconds, TurnKind kind) {
  return Rotate(o, {0, 0, degrees}, seconds, kind);
}
Tween TurnLocal(SceneObject* o, float degrees, float seconds, TurnKind kind) {
  return RotateLocal(o, {0, 0, degrees}, seconds, kind);
}

}  // namespace tween
}  // namespace engine

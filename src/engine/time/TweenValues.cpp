/*
 * Tweens values that are read and written through functions or through fields of a scene object.
 * The motions based on Span supply the goal and the access to the value, whereas AddingMotion
 * keeps its own account of what it has added. The functions in `tween` choose the motion and the
 * field.
 */
#include "engine/time/Motions.h"

namespace engine {
namespace {

// Whatever `get` and `set` refer to must stay alive as long as the tween may call them.
template <class T> class ValueMotion final : public Span<T> {
 public:
  ValueMotion(std::function<T()> get, std::function<void(T)> set, T to)
      : Span<T>(to), get(std::move(get)), set(std::move(set)) {}

 private:
  T Get() const override { return get(); }
  void Set(const T& to) override { set(to); }
  std::function<T()> get;
  std::function<void(T)> set;
};

class FieldMotion final : public Span<Vec3> {
 public:
  FieldMotion(Field field, Vec3 to) : Span(to), field(field) {}

 private:
  Vec3 Get() const override { return Read(*object, field); }
  void Set(const Vec3& to) override { Write(*object, field, to); }
  Field field;
};

/// Changes only one axis, so that other tweens can change the others.
class AxisMotion final : public Span<float> {
 public:
  AxisMotion(Field field, float Vec3::*axis, float to) : Span(to), field(field), axis(axis) {}

 private:
  float Get() const override { return Read(*object, field).*axis; }
  void Set(const float& to) override {
    // Reads all axes anew on each step; values kept from an earlier step would undo what others
    // did to the other two axes.
    Vec3 all = Read(*object, field);
    all.*axis = to;
    Write(*object, field, all);
  }
  Field field;
  float Vec3::*axis;
};

// Adds only the difference from its previous step, so several of these can move the same field at
// once. With 10 as `by`, going from 0.3 to 0.5 adds 2, wherever the object is by then.
class AddingMotion final : public Motion {
 public:
  AddingMotion(Field field, Vec3 by) : field(field), by(by) {}
  // No starting value is needed, and the change is relative in any case.
  void Begin(bool) override {}
  void Apply(float way, int rounds) override {
    const Vec3 now = by * (way + static_cast<float>(rounds));
    Write(*object, field, Read(*object, field) + (now - done));
    done = now;
  }
  // Counts the next round from zero, so its first step doesn't take back what was added so far.
  // `earlier` remembers that amount for Restore.
  void StartFromCurrent() override {
    earlier += done;
    done = {};
  }
  // Makes the next Apply take back the earlier rounds too. After two rounds of 10, `done` becomes
  // 20, so Apply(0, 0) subtracts 20.
  void Restore() override {
    done += earlier;
    earlier = {};
  }

 private:
  Field field;
  Vec3 by, done, earlier;
};

// The overloads of Value select T through the types of their functions. No scene object is handed
// over here.
template <class T> Tween AddValue(std::function<T()> get, std::function<void(T)> set, T to, float seconds) {
  return TweenEngine::Add(seconds, std::make_unique<ValueMotion<T>>(std::move(get), std::move(set), to));
}

Tween AddField(SceneObject* o, Field field, Vec3 to, float seconds) {
  return AddMotion<FieldMotion>(o, seconds, Ease::Default, field, to);
}
Tween AddAxis(SceneObject* o, Field field, float Vec3::*axis, float to, float seconds) {
  return AddMotion<AxisMotion>(o, seconds, Ease::Default, field, axis, to);
}

}  // namespace

namespace tween {

Tween Value(std::function<float()> get, std::function<void(float)> set, float to, float seconds) {
  return AddValue(std::move(get), std::move(set), to, seconds);
}
Tween Value(std::function<Vec3()> get, std::function<void(Vec3)> set, Vec3 to, float seconds) {
  return AddValue(std::move(get), std::move(set), to, seconds);
}
Tween Value(std::function<Color()> get, std::function<void(Color)> set, Color to, float seconds) {
  return AddValue(std::move(get), std::move(set), to, seconds);
}

Tween Move(SceneObject* o, Vec3 to, float seconds) { return AddField(o, Field::Position, to, seconds); }
Tween MoveX(SceneObject* o, float to, float seconds) { return AddAxis(o, Field::Position, &Vec3::x, to, seconds); }
Tween MoveY(SceneObject* o, float to, float seconds) { return AddAxis(o, Field::Position, &Vec3::y, to, seconds); }
Tween MoveLocal(SceneObject* o, Vec3 to, float seconds) { return AddField(o, Field::LocalPosition, to, seconds); }
Tween MoveLocalX(SceneObject* o, float to, float seconds) {
  return AddAxis(o, Field::LocalPosition, &Vec3::x, to, seconds);
}
Tween MoveLocalY(SceneObject* o, float to, float seconds) {
  return AddAxis(o, Field::LocalPosition, &Vec3::y, to, seconds);
}
// Unlike Move, this has no fixed goal: the object ends up shifted by `by` from wherever other
// changes have taken it.
Tween MoveBy(SceneObject* o, Vec3 by, float seconds) {
  return AddMotion<AddingMotion>(o, seconds, Ease::Default, Field::Position, by);
}
Tween MoveLocalBy(SceneObject* o, Vec3 by, float seconds) {
  return AddMotion<AddingMotion>(o, seconds, Ease::Default, Field::LocalPosition, by);
}
Tween Scale(SceneObject* o, Vec3 to, float seconds) { return AddField(o, Field::Scale, to, seconds); }
// Sets all three axes, including z, to the same factor.
Tween Scale(SceneObject* o, float to, float seconds) { return Scale(o, Vec3{to, to, to}, seconds); }

}  // namespace tween
}  // namespace engine

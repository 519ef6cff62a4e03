#pragma once
#include "engine/time/TweenEngine.h"

namespace engine {

enum class Field { Position, LocalPosition, Scale };

inline Vec3 Read(const SceneObject& o, Field field) {
  return field == Field::Position ? o.Position() : field == Field::LocalPosition ? o.LocalPosition() : o.LocalScale();
}
inline void Write(SceneObject& o, Field field, Vec3 to) {
  switch (field) {
    case Field::Position: return o.SetPosition(to);
    case Field::LocalPosition: return o.SetLocalPosition(to);
    case Field::Scale: return o.SetLocalScale(to);
  }
}

inline Color operator+(const Color& a, const Color& b) { return {a.r + b.r, a.g + b.g, a.b + b.b, a.a + b.a}; }
inline Color operator-(const Color& a, const Color& b) { return {a.r - b.r, a.g - b.g, a.b - b.b, a.a - b.a}; }

/// Changes a value from what it is at the start to a goal.
template <class T> class Span : public Motion {
 public:
  explicit Span(T to) : goal(to) {}
  void Begin(bool relative) override {
    first = start = Get();
    if (relative) goal = start + goal;
  }
  void Apply(float way, int rounds) override { Set(At(way + static_cast<float>(rounds))); }
  void StartFromCurrent() override { StartFrom(Get()); }
  void Restore() override { StartFrom(first); }

 protected:
  virtual T Get() const = 0;
  virtual void Set(const T& to) = 0;
  T At(float way) const { return way == 0 ? start : way == 1 ? goal : Lerp(start, goal, way); }  // exact at both ends
  void StartFrom(T from) {
    goal = goal + (from - start);
    start = from;
  }
  T start{}, goal, first{};
};

/// Creates a tween that changes an object. Throws an exception if the object is null, for example after its destruction.
template <class M, class... A> Tween AddMotion(SceneObject* o, float seconds, Ease ease, A&&... arguments) {
  if (!o) ThrowGone();
  auto motion = std::make_unique<M>(std::forward<A>(arguments)...);
  motion->object = o;
  return TweenEngine::Add(seconds, std::move(motion), ease);
}

}  // namespace engine

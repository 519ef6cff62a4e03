/*
 * Swings an object's position, scale or rotation around its resting value, in a regular punch or a
 * random shake. Begin reads the resting value and asks the subclass for all peaks in advance, so
 * Apply only has to find the current swing and add its offset to the resting value. The last peak
 * is zero, which brings the object back.
 */
#include <algorithm>

#include "engine/math/Random.h"
#include "engine/time/Motions.h"

namespace engine {
namespace {

/// Swings an object from peak to peak, and back to where it was. Each swing takes longer than the one before.
class SwingMotion : public Motion {
 public:
  enum class Kind { Position, Scale, Turn };
  // `vibrato` counts swings per second, and fractions are cut off: 10 for 0.55 seconds gives 5. At
  // least two are needed, one to leave the resting value and one to return.
  SwingMotion(Kind kind, float seconds, int vibrato)
      : kind(kind), swings(std::max(2, static_cast<int>(static_cast<float>(vibrato) * seconds))) {}

  // Peaks are made here because a constructor of the base class can't reach the subclass's Peak.
  // With 4 swings, the strengths are 1, 0.75 and 0.5, then the zero peak follows.
  void Begin(bool) override {
    Read();
    peaks.clear();
    for (int i = 0; i + 1 < swings; ++i) peaks.push_back(Peak(i, 1 - static_cast<float>(i) / static_cast<float>(swings)));
    peaks.push_back({});
  }
  void Apply(float way, int) override {
    const Vec3 off = At(Clamp01(way));
    const bool atRest = off == Vec3();  // then the rotation is restored exactly
    switch (kind) {
      case Kind::Position: return object->SetLocalPosition(rest + off);
      case Kind::Scale: return object->SetLocalScale(rest + off);
      case Kind::Turn: return object->SetLocalRotation(atRest ? restTurn : restTurn * Quaternion::Euler(off));
    }
  }
  void StartFromCurrent() override { Read(); }

 protected:
  virtual Vec3 Peak(int swing, float strength) = 0;

 private:
  void Read() {
    rest = kind == Kind::Scale ? object->LocalScale() : object->LocalPosition();
    restTurn = object->LocalRotation();
  }
  // With 4 swings there are 10 shares. At `way` 0.5, `left` is 5; taking off 1 and 2 leaves 2 of
  // the 3 shares of the third swing.
  Vec3 At(float way) const {
    // The first swing takes one share of the time, the second two, and so on.
    float left = way * static_cast<float>(swings * (swings + 1)) / 2;
    int i = 0;
    // The bound on `i` keeps the end of the last swing from running past the last peak.
    for (; i + 1 < swings && left >= static_cast<float>(i + 1); ++i) left -= static_cast<float>(i + 1);
    const float part = engine::Apply(Ease::OutQuad, left / static_cast<float>(i + 1));
    const Vec3 from = i ? peaks[i - 1] : Vec3();
    // Returns the peak itself at the end, as a rounding error from Lerp would keep Apply from
    // seeing the zero offset.
    return part == 1 ? peaks[i] : Lerp(from, peaks[i], part);
  }
  Kind kind;
  int swings;
  std::vector<Vec3> peaks;
  Vec3 rest;
  Quaternion restTurn;
};

class PunchMotion final : public SwingMotion {
 public:
  PunchMotion(Kind kind, float seconds, int vibrato, Vec3 by, float elasticity)
      : SwingMotion(kind, seconds, vibrato), by(by), elasticity(elasticity) {}

 private:
  // Odd swings go the other way, weakened by `elasticity`. For 8, an elasticity of 0.5 and 4
  // swings, the peaks are 8, -3, 4 and 0.
  Vec3 Peak(int swing, float strength) override { return by * (swing % 2 ? -strength * elasticity : strength); }
  Vec3 by;
  float elasticity;
};

/// Each swing goes roughly in the opposite direction of the last one, up to `randomness` degrees off.
class ShakeMotion final : public SwingMotion {
 public:
  ShakeMotion(Kind kind, float seconds, int vibrato, Vec3 by, float randomness)
      : SwingMotion(kind, seconds, vibrato), by(by), randomness(randomness), angle(360 * Random::Value()) {}

 private:
  Vec3 Peak(int swing, float strength) override {
    // With a randomness of 90, the next direction is 90 to 270 degrees further on, and the depth
    // is 0.5 to 1 with alternating sign.
    angle += 180 + Random::Range(-randomness, randomness);
    const float depth = Random::Range(1 - Clamp01(randomness / 180), 1.0f) * (swing % 2 ? -1.0f : 1.0f);
    return by * Vec3{std::cos(angle * DegToRad), std::sin(angle * DegToRad), depth} * strength;
  }
  Vec3 by;
  float randomness, angle;
};

using Kind = SwingMotion::Kind;

// Passes `seconds` twice: for the tween and for the number of swings. The ease is linear because
// At shapes each swing itself.
template <class M> Tween Add(SceneObject* o, Kind kind, Vec3 by, float seconds, int vibrato, float manner) {
  return AddMotion<M>(o, seconds, Ease::Linear, kind, seconds, vibrato, by, manner);
}

}  // namespace

namespace tween {

Tween PunchPosition(SceneObject* o, Vec3 by, float seconds, int vibrato, float elasticity) {
  return Add<PunchMotion>(o, Kind::Position, by, seconds, vibrato, elasticity);
}
Tween PunchTurn(SceneObject* o, Vec3 euler, float seconds, int vibrato, float elasticity) {
  return Add<PunchMotion>(o, Kind::Turn, euler, seconds, vibrato, elasticity);
}
Tween PunchScale(SceneObject* o, Vec3 by, float seconds, int vibrato, float elasticity) {
  return Add<PunchMotion>(o, Kind::Scale, by, seconds, vibrato, elasticity);
}
Tween ShakePosition(SceneObject* o, Vec3 strength, float seconds, int vibrato, float randomness) {
  return Add<ShakeMotion>(o, Kind::Position, strength, seconds, vibrato, randomness);
}
Tween ShakeTurn(SceneObject* o, Vec3 euler, float seconds, int vibrato, float randomness) {
  return Add<ShakeMotion>(o, Kind::Turn, euler, seconds, vibrato, randomness);
}

}  // namespace tween
}  // namespace engine

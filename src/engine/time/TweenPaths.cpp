/*
 * Moves objects along hops and along paths of points. A path is measured once, when its tween
 * begins: BuildPath adds up the lengths of short steps, and At later turns a share of the whole
 * length back into a position. Apply uses this for the position, the points reached and the
 * direction. Jumps need no measuring, as they only add height to a straight move.
 */
#include <algorithm>

#include "engine/time/Motions.h"

namespace engine {
namespace {

class JumpMotion final : public Span<Vec3> {
 public:
  // At least one hop, as with 0 the object would just slide to the goal.
  JumpMotion(Field field, Vec3 to, float height, int hops)
      : Span(to), field(field), height(height), hops(std::max(1, hops)) {}
  void Apply(float way, int rounds) override {
    Vec3 at = At(way + static_cast<float>(rounds));
    const float hop = way * static_cast<float>(hops), part = hop - std::floor(hop);
    // A parabola that is 0 at both ends of a hop and `height` in its middle. With 2 hops and
    // height 2, way 0.625 gives hop 1.25 and part 0.25, so y rises by 4 * 2 * 0.25 * 0.75 = 1.5.
    at.y += 4 * height * part * (1 - part);
    Set(at);
  }

 private:
  Vec3 Get() const override { return Read(*object, field); }
  void Set(const Vec3& to) override { Write(*object, field, to); }
  Field field;
  float height;
  int hops;
};

/// Measures the path in small steps, so that the speed doesn't depend on the distances between points.
class PathMotion final : public Motion {
 public:
  PathMotion(Field field, std::vector<Vec3> points, tween::PathKind kind, float lookAhead)
      : field(field), given(std::move(points)), kind(kind), lookAhead(lookAhead) {}

  void Begin(bool relative) override {
    const Vec3 start = Read(*object, field);
    // Changes `given` itself, so a second call would add the start twice. The engine's `begun`
    // flag prevents that.
    if (relative) for (auto& p : given) p += start;
    BuildPath(start);
  }
  void Apply(float way, int rounds) override {
    // In incremental loops, each round continues at the end of the last: a path from (0, 0) to (3,
    // 1) is shifted by (6, 2) after two rounds.
    const Vec3 shift = (points.back() - points.front()) * static_cast<float>(rounds);
    Write(*object, field, At(way) + shift + moved);
    // Finds the last mark that isn't ahead, or -1 before the first. The small addition lets a
    // point count in spite of rounding.
    const auto next = std::ranges::upper_bound(marks, way * PathLength() + 1e-4f);
    reached = static_cast<int>(next - marks.begin()) - 1;
    if (lookAhead <= 0) return;
    // Near the end, the direction stays that of the last stretch: with lookAhead 0.1 and way 0.95,
    // it is taken from 0.9 to 1.
    const float from = Clamp(way, 0, 1 - lookAhead);
    const Vec3 ahead = At(from + lookAhead) - At(from);
    if (ahead.XY().LengthSquared() > 0) Turn(std::atan2(ahead.y, ahead.x) * RadToDeg);
  }
  // Keeps the measured path and only shifts it, so that it begins at the object's present
  // position.
  void StartFromCurrent() override { moved = Read(*object, field) - points.front(); }
  void Restore() override { moved = {}; }
  int Waypoint() const override { return reached; }

 private:
  static constexpr int Samples = 16;  // measured steps between two points

  float PathLength() const { return lengths.back(); }
  void Turn(float degrees) { field == Field::Position ? object->SetAngle(degrees) : object->SetLocalAngle(degrees); }

  void BuildPath(Vec3 start) {
    points = {start};
    std::vector<size_t> ends;
    for (auto& p : given) {
      if (Distance(p, points.back()) > 1e-4f) points.push_back(p);  // a repeated point would make a kink
      // A skipped point gets the index of the point before it, so `marks` keeps one entry for each
      // given point and the indices passed to OnWaypoint stay right.
      ends.push_back(points.size() - 1);
    }
    if (!given.empty()) points.back() = given.back();
    lengths = {0};
    Vec3 last = points[0];
    for (size_t leg = 0; leg + 1 < points.size(); ++leg)
      for (int i = 1; i <= Samples; ++i) {
        const Vec3 next = PointOnLeg(leg, static_cast<float>(i) / Samples);
        lengths.push_back(lengths.back() + Distance(last, next));
        last = next;
      }
    marks.clear();
    // After the leading 0, each leg adds 16 lengths, so point 2 is found at index 32.
    for (size_t end : ends) marks.push_back(lengths[end * Samples]);
  }

  Vec3 PointOnLeg(size_t leg, float t) const {
    const Vec3 b = points[leg], c = points[leg + 1];
    if (kind == tween::PathKind::Straight || points.size() < 3) return Lerp(b, c, t);
    // The first and last leg lack a neighbour, so one is mirrored: for b = 0 and c = 1, `a` is -1
    // and `d` is 2.
    const Vec3 a = leg > 0 ? points[leg - 1] : b * 2 - c;
    const Vec3 d = leg + 2 < points.size() ? points[leg + 2] : c * 2 - b;
    return (b * 2 + (c - a) * t + (a * 2 - b * 5 + c * 4 - d) * (t * t) + (b * 3 - a - c * 3 + d) * (t * t * t)) * 0.5f;
  }

  Vec3 At(float way) const {
    if (way == 0 || points.size() < 2) return points.front();
    if (way == 1) return points.back();
    // With eases that overshoot, the path goes straight on beyond its ends.
    if (way < 0) return points.front() + (points.front() - At(0.01f)) * (-way * 100);
    // Way 1.05 adds the last hundredth of the path five times.
    if (way > 1) return points.back() + (points.back() - At(0.99f)) * ((way - 1) * 100);
    const float length = way * PathLength();
    const auto next = std::ranges::upper_bound(lengths, length);
    // The limit keeps `i + 1` valid if rounding brings `length` up to the full length.
    const size_t i = std::min<size_t>(next - lengths.begin(), lengths.size() - 1) - 1;
    const float part = (length - lengths[i]) / std::max(lengths[i + 1] - lengths[i], 1e-9f);
    // Step 20 is step 4 of leg 1; with part 0.5, t is 4.5 / 16.
    return PointOnLeg(i / Samples, (static_cast<float>(i % Samples) + part) / Samples);
  }

  Field field;
  std::vector<Vec3> given, points;
  tween::PathKind kind;
  float lookAhead;
  std::vector<float> lengths;  // distances along the path, from the start to each measured step
  std::vector<float> marks;    // distances along the path, from the start to each given point
  int reached = -1;
  Vec3 moved;
};

Sequence AddJump(SceneObject* o, Field field, Vec3 to, float height, int hops, float seconds) {
  // The jump itself runs evenly. An ease set on the returned sequence bends the sequence's time,
  // which the engine clamps to its length.
  return Sequence::Create().Append(AddMotion<JumpMotion>(o, seconds, Ease::Linear, field, to, height, hops));
}

}  // namespace

namespace tween {

Sequence Jump(SceneObject* o, Vec3 to, float height, int hops, float seconds) {
  return AddJump(o, Field::Position, to, height, hops, seconds);
}
Sequence JumpLocal(SceneObject* o, Vec3 to, float height, int hops, float seconds) {
  return AddJump(o, Field::LocalPosition, to, height, hops, seconds);
}
Tween Path(SceneObject* o, std::vector<Vec3> points, float seconds, PathKind kind, float lookAhead) {
  return AddMotion<PathMotion>(o, seconds, Ease::Default, Field::Position, std::move(points), kind, lookAhead);
}
Tween PathLocal(SceneObject* o, std::vector<Vec3> points, float seconds, PathKind kind) {
  // Look-ahead 0 means that the object isn't turned.
  return AddMotion<PathMotion>(o, seconds, Ease::Default, Field::LocalPosition, std::move(points), kind, 0.0f);
}

}  // namespace tween
}  // namespace engine

#pragma once
#include <vector>

namespace engine {
class Description;

/// A smooth curve through its keys, for easing and particles. Its value is constant before the first key and after the last one.
class Curve {
 public:
  struct Key {
    float time = 0, value = 0, slopeIn = 0, slopeOut = 0;
    void Describe(Description& d);
  };
  Curve() = default;
  explicit Curve(std::vector<Key> keys) : keys(std::move(keys)) {}
  static Curve Line(float from, float to) { return Curve({{0, from, to - from, to - from}, {1, to, to - from, to - from}}); }
  float At(float time) const;
  bool Empty() const { return keys.empty(); }
  void Describe(Description& d);
  std::vector<Key> keys;
};

}  // namespace engine

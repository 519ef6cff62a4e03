#pragma once
#include <array>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// To whom a finger holds what it carries: whom it means, and whom it only passes on its way. It means whoever it has been on
/// for a moment without getting anywhere, as it rests there or rubs, and whoever it lets go on. Where it took the thing, only
/// rubbing counts: else it lifts it, or puts it back.
class HeldTo {
 public:
  explicit HeldTo(Vec2 from) : from(from) {}
  void Move(Vec2 to);  ///< each step
  void LetGo() { isLetGo = true; }
  /// To be asked in each step in which the thing is on that one.
  bool IsMeant(const Component& one);

 private:
  struct Visit {
    const Component* one;
    double since, last;
    bool isMeant = false;  // until the finger leaves
  };
  static constexpr size_t Steps = 64;
  Vec2 At(size_t stepsAgo) const { return way[(steps - 1 - stepsAgo) % Steps]; }
  bool Rests() const;
  bool Rubs() const;

  Vec2 from;
  std::vector<Visit> visits;
  std::array<Vec2, Steps> way{};  // where it was in the latest steps, in turn
  size_t steps = 0;
  bool isLetGo = false;
};

}  // namespace QX::Vesk::Core

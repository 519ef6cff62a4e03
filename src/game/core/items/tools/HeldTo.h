#pragma once
#include <array>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// To whom a finger holds what it carries: whom it means, and whom it only passes on its way. It means whoever it has been on
/// for a moment without getting anywhere, as it rests there or rubs.
class HeldTo {
 public:
  static constexpr float Moment = 0.35f;  ///< seconds; one that passes never stays so long
  static constexpr float Nowhere = 0.6f;  ///< units that a finger may get on within a moment, and still rests
  static constexpr float Gap = 0.12f;     ///< seconds that a finger that rubs may be beside

  void Begin();         ///< a finger takes the thing
  void Move(Vec2 to);   ///< each step
  /// To be asked in each step in which the thing is on that one.
  bool IsMeant(const Component& one);

 private:
  struct Visit {
    const Component* one;
    double since, last;
    bool isMeant = false;  // until the finger leaves
  };
  std::vector<Visit> visits;
  std::array<Vec2, 21> way{};  // where it was in the latest steps, in turn
  size_t steps = 0;
};

}  // namespace QX::Vesk::Core

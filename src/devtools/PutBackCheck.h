#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "devtools/Trial.h"
#include "engine/math/Vec.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class Animal;
class ItemDraggable;

/// Drops each thing up to half a unit beside its old spot, as small children do, and tests whether its area takes it back. Also
/// drops friends near seats and beds, but doesn't put them back.
class PutBackCheck : public Trial {
 public:
  /// `isHasty`: the finger doesn't rest before it lets go. That is much faster, and enough for Faults().
  explicit PutBackCheck(bool isHasty = false);
  bool Step() override;
  /// Counts drops up to 0.25 units beside the old spot or the seat. Reports areas that caught less than half of these.
  std::vector<std::string> Faults() const;
  std::vector<std::string> Report() const override;

 private:
  struct Try {
    Ref<ItemDraggable> thing;
    Ref<ActionAreaAttach> meant;
    size_t way;
    bool isFriend;
    Vec2 from = {};
    enum { Untried, Flies, Missed, Hit } result = Untried;
    std::string got = {};
    bool isExcused = false;
  };
  void AddSeatTries(Animal* guest);
  bool Begin(Try& t);
  bool TryFinish(Try& t);
  const bool isHasty;
  std::vector<Try> tries;
  size_t next = 0;
  int stepsLeft = 0;
};

}  // namespace QX::Vesk::Core

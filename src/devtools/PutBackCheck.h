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

/// Small hands let go a little beside what they mean. This picks up everything in the loaded place and puts it back, or
/// nearly so, and seats and beds friends by their faces. Things lie where they were afterwards, friends don't.
class PutBackCheck : public Trial {
 public:
  /// `isHasty`: the finger doesn't rest. That is enough to find areas that are too tight, and many times as quick.
  explicit PutBackCheck(bool isHasty = false);
  bool Step() override;
  /// Areas that lose most of what is let go so near to its place. One line for each.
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
  void AddFriends(Animal* guest);
  bool Begin(Try& t);
  bool HasLanded(Try& t);
  const bool isHasty;
  std::vector<Try> tries;
  size_t next = 0;
  int stepsLeft = 0;
};

}  // namespace QX::Vesk::Core

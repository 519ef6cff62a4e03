#pragma once
#include <functional>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

class ActionArea;
class Animal;
class ItemDraggable;

/// What a child means who lets something go: what is seen right under it. Things are held before friends, and stood on all else.
/// Where nothing is seen there that takes it, the nearest area is meant.
class DropAim {
 public:
  /// Whether the item may go there at all.
  using Takes = std::function<bool(ActionArea*)>;
  DropAim(ItemDraggable& item, Vec2 foot, Takes takes);

  /// To what is seen under it. False where nothing takes it there.
  bool Give(bool useTween);
  /// Whether it is held before a friend who doesn't take it: then it isn't for what is behind him, but for the ground.
  bool IsBehindFriend(const ActionArea& area) const;
  bool IsBeforeFriend() const { return before; }
  /// `found` would take it, as it lies below or above. Another one that is nearer, or null.
  ActionArea* NearerThan(ActionArea* found) const;

 private:
  bool Offer(ActionArea* area, bool useTween) const;
  bool Feed(bool useTween) const;
  bool GiveToFriend(Animal& animal, bool useTween) const;
  bool SeatFriend(Animal& animal, bool useTween) const;
  /// Between his feet and his middle.
  std::vector<ActionArea*> FloorsUnder() const;
  float WayTo(ActionArea& area) const;
  ItemDraggable& item;
  Vec2 foot, middle;
  Takes takes;
  Animal* before = nullptr;
};

}  // namespace QX::Vesk::Core

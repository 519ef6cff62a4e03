#pragma once
#include <functional>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

class ActionArea;
class ItemDraggable;

/// How far areas reach for what is let go beside them. Small hands miss by the width of a pencil or two: a toy let go a
/// little too low belongs on its shelf, not on the one below, and a friend whose face is on the pillow belongs in bed.
/// So things go to the area where they would have to move least, whatever the sizes of the areas are.
class DropReach {
 public:
  /// Whether the item may go there at all.
  using Takes = std::function<bool(ActionArea*)>;
  DropReach(ItemDraggable& item, Vec2 letGo, Takes takes) : item(item), letGo(letGo), takes(std::move(takes)) {}

  /// Whether this is an area of a kind that others may be nearer than: not a mouth, a bin or a door.
  bool Competes(ActionArea* found) const;
  /// `found` would take the item. Another one that is nearer, or null.
  ActionArea* NearerThan(ActionArea* found) const;
  /// For a friend: the door or the stairs, or the seat or bed in which the face would be just about where it is now.
  ActionArea* ForFriend() const;

 private:
  std::vector<ActionArea*> Others(ActionArea* found) const;
  float WayTo(ActionArea& area) const;
  ItemDraggable& item;
  Vec2 letGo;
  Takes takes;
};

}  // namespace QX::Vesk::Core

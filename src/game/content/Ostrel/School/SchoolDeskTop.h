#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"

namespace QX::Vesk::Ostrel {

/// The lid of a pupil's desk. A satchel is put down at one of its ends, or it would hide the face of who sits there.
class SchoolDeskTop : public ActionAreaAttachRedirect {
  NAMED(SchoolDeskTop, ActionAreaAttachRedirect, "QX.Vesk.Ostrel.SchoolDeskTop")
 public:
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;

 private:
  bool isForSatchel = false;  // just now
};

}  // namespace QX::Vesk::Ostrel

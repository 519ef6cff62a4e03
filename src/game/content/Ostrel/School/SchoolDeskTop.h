#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"

namespace QX::Vesk::Ostrel {

/// The lid of a pupil's desk. Tall things that would hide the pupil's face are put at one end.
class SchoolDeskTop : public ActionAreaAttachRedirect {
  DESCRIBED(SchoolDeskTop, ActionAreaAttachRedirect, "QX.Vesk.Ostrel.SchoolDeskTop")
 public:
  void Initialize() override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;

 private:
  bool HidesFace(const ItemDraggable& item, Vec2 at) const;
  void MakeFaceVisible(ActionAreaAttach* seat, ItemDraggable* pupil);
  Ref<ActionAreaAttach> seat;
  bool isMakingWay = false;  // true while a thing is moved away from the pupil's face
};

}  // namespace QX::Vesk::Ostrel

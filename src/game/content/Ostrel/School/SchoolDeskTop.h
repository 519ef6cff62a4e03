#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"

namespace QX::Vesk::Ostrel {

/// The lid of a pupil's desk. Whatever is tall stands anywhere on it while nobody sits there, and else at one of its ends: it would
/// hide her face.
class SchoolDeskTop : public ActionAreaAttachRedirect {
  DESCRIBED(SchoolDeskTop, ActionAreaAttachRedirect, "QX.Vesk.Ostrel.SchoolDeskTop")
 public:
  void Initialize() override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;

 private:
  bool HidesFace(const ItemDraggable& item, Vec2 at) const;
  void ShowFace(ActionAreaAttach* seat, ItemDraggable* pupil);
  Ref<ActionAreaAttach> seat;
  bool isMakingWay = false;  // just now
};

}  // namespace QX::Vesk::Ostrel

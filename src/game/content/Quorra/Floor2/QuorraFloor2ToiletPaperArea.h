#pragma once
#include "common/touch/QXRaycastHit.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Ostrel {

/// The hidden stock of a toilet paper holder. Each touch takes out a roll, which the finger can drag away.
class QuorraFloor2ToiletPaperArea : public ActionAreaAttach {
  DESCRIBED(QuorraFloor2ToiletPaperArea, ActionAreaAttach, "QX.Vesk.Ostrel.QuorraFloor2ToiletPaperArea")
 public:
  Ref<SceneObject> linkedPaper;  ///< the paper that hangs out, unless the holder is empty

  ItemDraggable* GetPaper() const;
  void OnTouch(QXRaycastHit hit);
  void Initialize() override;
  void ToggleArea(ObjectState state, bool withChildren) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  bool AcceptsStains() const override { return false; }
};

}  // namespace QX::Vesk::Ostrel

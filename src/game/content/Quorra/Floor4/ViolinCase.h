#pragma once
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {

/// The inside of a violin case. A violin always lies at the same spot.
class QuorraFloor4VionlinBoxArea : public ActionAreaAttach {
  DESCRIBED(QuorraFloor4VionlinBoxArea, ActionAreaAttach, "QX.Vesk.Quorra.QuorraFloor4VionlinBoxArea")
 public:
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  Vec2 violinPosition{-1.4f, 0.28f};
  Quaternion violinRotation = Quaternion::Turn(270);
};

/// A violin case. A tap opens it, or closes it and hides its contents.
class QuorraFloor4VionlinBoxItem : public ItemDraggable {
  DESCRIBED(QuorraFloor4VionlinBoxItem, ItemDraggable, "QX.Vesk.Quorra.QuorraFloor4VionlinBoxItem")
 public:
  void ChangeOpenState();
  void SetBoxState();
  void ToggleInventory(ObjectState state) { ToggleOwnedAreas(state, true); }

  void Initialize() override;
  void ToggleOwnedAreas(ObjectState state, bool withChildren) override;
  void AnswerTap() override;

 private:
  Ref<Renderer> closeSVG, openSVG;
  bool isOpen = false;
  Ref<BoxCollider2D> openBoxCollider, closeBoxCollider;
};

}  // namespace QX::Vesk::Quorra

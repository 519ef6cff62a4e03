#pragma once
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Ostrel {

/// A box whose lid opens at a tap or in a hand. What lies in it is out of sight and reach while it is closed, and
/// can't be wrapped there.
class ItemDonutsBox : public ItemDraggable {
  DESCRIBED(ItemDonutsBox, ItemDraggable, "QX.Vesk.Ostrel.ItemDonutsBox")
 public:
  bool IsOpen() const { return isOpen; }
  void ToggleCover(bool isOpen);

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;

 private:
  void FollowCover();  // areas and touch box
  Ref<SceneObject> openedCover, closedCover;
  Ref<BoxCollider2D> itemCollider;
  bool isOpen = false;
  bool canBeControl = true;  // not right after a change, as a tap and a hand may come together
  Vec2 openColliderSize{4.5f, 4.7f}, closeColliderSize{4.5f, 2.8f};
};

}  // namespace QX::Vesk::Ostrel

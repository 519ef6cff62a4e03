#pragma once
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/items/kinds/ItemWithLid.h"

namespace QX::Vesk::Ostrel {

/// A box of donuts. While it is open, it has another picture, and its lid can be touched, too. It closes when it leaves a friend's
/// hand or is unwrapped.
class ItemDonutsBox : public ItemWithLid {
  DESCRIBED(ItemDonutsBox, ItemWithLid, "QX.Vesk.Ostrel.ItemDonutsBox")
 public:
  bool IsOpen() const;

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  void HandleOnDetachedFromAnimalHand() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;

 private:
  void UpdateCover();
  Ref<SceneObject> openedCover, closedCover;
  Ref<BoxCollider2D> itemCollider;
  bool canBeControl = true;  // false right after a tap, so that hasty taps count as one
  Vec2 openColliderSize{4.5f, 4.7f}, closeColliderSize{4.5f, 2.8f};
};

}  // namespace QX::Vesk::Ostrel

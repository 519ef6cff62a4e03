#pragma once
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/items/kinds/ItemWithLid.h"

namespace QX::Vesk::Ostrel {

/// A box that looks different while it is open, and can be touched by its lid then, too. It shuts as it leaves a hand,
/// and comes shut out of its wrapping.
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
  void FollowCover();  // looks and touch box
  Ref<SceneObject> openedCover, closedCover;
  Ref<BoxCollider2D> itemCollider;
  bool canBeControl = true;  // not right after a tap, for hasty fingers
  Vec2 openColliderSize{4.5f, 4.7f}, closeColliderSize{4.5f, 2.8f};
};

}  // namespace QX::Vesk::Ostrel

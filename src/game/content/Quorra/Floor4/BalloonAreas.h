#pragma once
#include "engine/drawing/Animation.h"
#include "game/content/Quorra/Floor4/ItemBalloonManager.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

class QuorraFloor4BalloonItem;

/// What flies about when a balloon of that colour pops.
struct BalloonEffect {
  Ref<EffectController> explodeEffect;
  BalloonTypeEnum ballType{};
  void Describe(Description& d);
};

/// The nozzle of a pump. Each press blows the balloon on it up a little; one too many, and it pops. One that nobody has
/// pumped makes way for the next.
class Floor4PumpBalloonArea : public ActionAreaAttachSlot {
  DESCRIBED(Floor4PumpBalloonArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.Floor4PumpBalloonArea")
 public:
  void PumpBalloon();
  void ChangeBigBalloon();  ///< it sits on the nozzle now, and can be pumped up
  void ChangeBalloonSize(SceneObject* transform, float duration);
  void ExplodeBalloon();
  bool CanPumpBalloon() const { return canPumpBalloon; }
  /// Whoever takes it off now has a big one, and so it comes back after a visit elsewhere.
  bool HasPumpedUp(const QuorraFloor4BalloonItem& balloon) const { return mBalloonItem == &balloon && presses >= Big; }

  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool IsSlotTaken() override { return presses > 0 && ActionAreaAttachSlot::IsSlotTaken(); }

 private:
  static constexpr int Big = 11, Bursting = 16;  // presses
  Ref<ClipPlayer> pumpAnimtion;  ///< one press; the balloon grows as long as it lasts
  std::vector<BalloonEffect> explodeEffect;
  Ref<QuorraFloor4BalloonItem> mBalloonItem;
  bool canPumpBalloon = false;
  int presses = 0;
  InvokeHelper::Handle setUp;
};

/// A magician's hat. A big balloon that goes in comes out as an animal. What lies in it makes way for the next (HatTrick);
/// a friend stays.
class Floor4MagicHatArea : public ActionAreaAttachSlot {
  NAMED(Floor4MagicHatArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.Floor4MagicHatArea")
 public:
  void ChangeBalloon(QuorraFloor4BalloonItem* balloon);
  bool IsSlotTaken() override;

  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
};

/// Big balloons are tied to a point and float over it.
class Floor4BalloonTableArea : public ActionAreaAttach {
  DESCRIBED(Floor4BalloonTableArea, ActionAreaAttach, "QX.Vesk.Quorra.Floor4BalloonTableArea")
 public:
  void OnItemWrapped(ItemDraggable* item, bool wrapped, bool fromSaveData) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  Ref<SceneObject> attachPoint;  ///< where the strings end
  bool isLeft = false;           ///< tied by the point for the left hand, else by that for the right one
};

}  // namespace QX::Vesk::Quorra

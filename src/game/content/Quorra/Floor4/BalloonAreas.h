#pragma once
#include "engine/drawing/Animation.h"
#include "game/content/Quorra/Floor4/ItemBalloonManager.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

class QuorraFloor4BalloonItem;

/// The effect that is played when a balloon of the colour `ballType` pops.
struct BalloonEffect {
  Ref<EffectController> explodeEffect;
  BalloonTypeEnum ballType{};
  void Describe(Description& d);
};

/// The nozzle of a balloon pump. Each press inflates the balloon on the nozzle a little, until it pops. A balloon that hasn't been
/// pumped yet makes way for the next one.
class Floor4PumpBalloonArea : public ActionAreaAttachSlot {
  DESCRIBED(Floor4PumpBalloonArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.Floor4PumpBalloonArea")
 public:
  void PumpBalloon();
  /// Shows the picture of an inflated balloon, shrunk so that pumping enlarges it.
  void ChangeBigBalloon();
  void ChangeBalloonSize(SceneObject* transform, float duration);
  void ExplodeBalloon();
  bool CanPumpBalloon() const { return canPumpBalloon; }
  /// True if the balloon is on the nozzle, and inflated enough to stay big when it is taken off.
  bool HasPumpedUp(const QuorraFloor4BalloonItem& balloon) const { return mBalloonItem == &balloon && presses >= Big; }

  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool IsSlotTaken() override { return presses > 0 && ActionAreaAttachSlot::IsSlotTaken(); }

 private:
  /// After `Big` presses, a balloon stays inflated. After more than `Bursting` presses, it pops.
  static constexpr int Big = 11, Bursting = 16;
  Ref<ClipPlayer> pumpAnimtion;  ///< the pump's movement for one press, during which the balloon grows
  std::vector<BalloonEffect> explodeEffect;
  Ref<QuorraFloor4BalloonItem> mBalloonItem;
  bool canPumpBalloon = false;
  int presses = 0;
  InvokeHelper::Handle setUp;
};

/// The inside of a magician's hat. A big balloon turns into a balloon animal here. In a hat with a HatTrick component, a new thing
/// replaces the old one, but not a friend.
class Floor4MagicHatArea : public ActionAreaAttachSlot {
  NAMED(Floor4MagicHatArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.Floor4MagicHatArea")
 public:
  void ChangeBalloon(QuorraFloor4BalloonItem* balloon);
  bool IsSlotTaken() override;

  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
};

/// A point on a table to which big balloons are tied.
class Floor4BalloonTableArea : public ActionAreaAttach {
  DESCRIBED(Floor4BalloonTableArea, ActionAreaAttach, "QX.Vesk.Quorra.Floor4BalloonTableArea")
 public:
  void OnItemWrapped(ItemDraggable* item, bool wrapped, bool fromSaveData) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  Ref<SceneObject> attachPoint;
  bool isLeft = false;  ///< true: ties balloons at their attach point for a left hand; false: for a right hand
};

}  // namespace QX::Vesk::Quorra

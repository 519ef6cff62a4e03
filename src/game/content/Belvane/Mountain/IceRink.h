#pragma once
#include <limits>
#include <map>
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/math/Shapes.h"
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Belvane {

/// Ice: whatever is dropped on it glides on a little, the way it came, and pucks can be shot over it.
class BelvaneMountainSkateArea : public ActionAreaAttach {
  NAMED(BelvaneMountainSkateArea, ActionAreaAttach, "QX.Vesk.Belvane.BelvaneMountainSkateArea")
 public:
  void OnItemBePushed(ItemDraggable* item, Vec2 offset);
  Vec2 GetTargetPosition(ItemDraggable* item) const;
  bool IsTargetPositionInsideArea(Vec2 position) const;
  bool CanItemBePush(ItemDraggable* item) const;  ///< not right after the last push
  /// A swing that is meant for the goal shoots the puck in, from anywhere on the ice and however short it was. One that leads
  /// straighter to somebody before the goal is a pass. A slow stick only nudges it.
  Vec2 AimedAtGoal(const ItemDraggable& puck, Vec2 shot) const;
  bool IsShotIn(const ItemDraggable& puck) const;  ///< on its way into the goal
  void TryToPlaySlideSound(ItemDraggable* item, Vec2 target);
  void TryToPlayAttackSound(ItemDraggable* item);
  void AddItemToDic(ItemDraggable* item);
  void RemoveItemFromDic(ItemDraggable* item);

  void Initialize() override;
  void OnItemHovering(ItemDraggable* item) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void Update() override;
  Ref<Collider2D> goal;  ///< told by the goal

 private:
  void Glide(ItemDraggable* item, Vec2 target);
  Vec2 RestOf(const SaveableObject& thing) const;  ///< where it lies, or will
  /// There, or above or below where another puck comes to rest: so each of them is seen.
  Vec2 FreeSpot(Vec2 wanted, const ItemDraggable& puck) const;
  Vec2 InGoal(float x, const ItemDraggable& puck) const;  ///< on the ice, or on the pucks that lie there
  /// The farthest point towards the target that is still on the ice; from itself when there is none.
  Vec2 KeepOnIce(Vec2 from, Vec2 target, Vec2 step) const;

  // By item; only ever compared.
  std::map<const void*, std::vector<Vec2>> itemDic;  // where it was dragged last, oldest first
  std::map<const void*, int> itemSlideSoundIDDic, itemAttachSoundIDDic;
  std::map<const void*, double> itemBePushedCoolDownDic;
  struct Gliding {
    Vec2 to;
    double until = 0;
  };
  std::map<const SaveableObject*, Gliding> gliding;
  double stopUpdatTime = 0;                          // until then things move, and are sorted anew
};

class IceHockeySaveData : public ItemSaveData {
  DESCRIBED(IceHockeySaveData, ItemSaveData, "QX.Vesk.Belvane.IceHockeySaveData")
 public:
  int SVGIndex = 0;
  IceHockeySaveData() = default;
  explicit IceHockeySaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// The puck.
class ItemBelvaneMountainIceHockey : public ItemDraggable {
  DESCRIBED(ItemBelvaneMountainIceHockey, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneMountainIceHockey")
 public:
  virtual void UpdateVisual();
  void OnStickInCheckArea(Vec2 strength);
  const BelvaneMountainSkateArea* Ice() const { return skateArea; }  ///< on which it lies, or null
  bool IsPointInOwnArea(Vec3 point);

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnItemTriggeredArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;

 private:
  Ref<PictureRenderer> svgRender;
  std::vector<std::shared_ptr<Picture>> svgList;
  int svgIndex = 0;
  std::shared_ptr<Picture> currentGraphic;
  Rect bounds;
  Ref<BelvaneMountainSkateArea> skateArea;
};

/// Notices each puck that slides into it, for the scene to cheer. It belongs beside the goal's collider.
class IceHockeyGoal : public Component {
  DESCRIBED(IceHockeyGoal, Component, "QX.Vesk.Belvane.IceHockeyGoal")
 public:
  WiredEvent<> OnGoal;
  void Start() override;
  void Update() override;

 private:
  int Pucks() const;
  Ref<BelvaneMountainSkateArea> rink;
  int inside = std::numeric_limits<int>::max();  // what lay in it from the start is no goal
};

/// Shoots pucks, in the child's hand or in a friend's who is carried over the ice.
class ItemBelvaneMountainIceHockeyStick : public ItemDraggable {
  NAMED(ItemBelvaneMountainIceHockeyStick, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneMountainIceHockeyStick")
 public:
  Vec2 GetStrength() const;
  void RecordPath();
  void ClearPath() { positionList.clear(); }

  void HandleOnDraggingSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  void Reset() override;

 private:
  void OnHolderDragging(ItemDraggable* holder);
  void OnHolderDragEnd(ItemDraggable* holder);
  void LeaveHolder();
  std::vector<Vec2> positionList;
  Ref<Animal> parentAnimal;
};

/// On a puck: feels the stick, and takes nothing.
class IceHockeyStickCheckArea : public ActionAreaAttachSlot {
  DESCRIBED(IceHockeyStickCheckArea, ActionAreaAttachSlot, "QX.Vesk.Belvane.IceHockeyStickCheckArea")
 public:
  Ref<ItemBelvaneMountainIceHockey> parent;
  void OnItemHovering(ItemDraggable* item) override;
  bool OnlyWatches() const override { return true; }
  bool ForceTriggerAction(ItemDraggable*, std::optional<Vec2>) override { return false; }
  bool AcceptsStains() const override { return false; }
};

}  // namespace QX::Vesk::Belvane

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

/// An ice rink. Dropped things glide on in the direction in which the finger moved, and sticks can shoot pucks.
class BelvaneMountainSkateArea : public ActionAreaAttach {
  NAMED(BelvaneMountainSkateArea, ActionAreaAttach, "QX.Vesk.Belvane.BelvaneMountainSkateArea")
 public:
  void OnItemBePushed(ItemDraggable* item, Vec2 offset);
  Vec2 GetTargetPosition(ItemDraggable* item) const;
  bool IsTargetPositionInsideArea(Vec2 position) const;
  bool CanItemBePush(ItemDraggable* item) const;  ///< false for half a second after a push
  /// Returns the puck's movement. A shot that leads roughly to the goal goes in, unless it leads straighter to a friend.
  Vec2 AimedAtGoal(const ItemDraggable& puck, Vec2 shot) const;
  bool IsShotIn(const ItemDraggable& puck) const;  ///< true while the puck glides into the goal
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
  Ref<Collider2D> goal;  ///< set by IceHockeyGoal

 private:
  void Glide(ItemDraggable* item, Vec2 target);
  Vec2 FinalPositionOf(const SaveableObject& thing) const;  ///< where the thing lies, or will lie after it has glided
  /// Returns `wanted`, or a spot above or below it if another puck lies there.
  Vec2 FreeSpot(Vec2 wanted, const ItemDraggable& puck) const;
  Vec2 InGoal(float x, const ItemDraggable& puck) const;  ///< returns a free spot in the goal at `x`
  /// Returns the last point on the way to `target` that is on the ice, or `from` if there is none.
  Vec2 KeepOnIce(Vec2 from, Vec2 target, Vec2 step) const;

  // The keys point to things that may be destroyed already, so they must never be dereferenced.
  std::map<const void*, std::vector<Vec2>> itemDic;  // the last positions of things that are held over the ice, oldest first
  std::map<const void*, int> itemSlideSoundIDDic, itemAttachSoundIDDic;
  std::map<const void*, double> itemBePushedCoolDownDic;
  struct Gliding {
    Vec2 to;
    double until = 0;
  };
  std::map<const SaveableObject*, Gliding> gliding;
  double stopUpdatTime = 0;  // until this time, things glide, and their drawing order is updated
};

class IceHockeySaveData : public ItemSaveData {
  DESCRIBED(IceHockeySaveData, ItemSaveData, "QX.Vesk.Belvane.IceHockeySaveData")
 public:
  int SVGIndex = 0;
};

/// A puck for ice hockey.
class ItemBelvaneMountainIceHockey : public ItemDraggable {
  DESCRIBED(ItemBelvaneMountainIceHockey, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneMountainIceHockey")
 public:
  virtual void UpdateVisual();
  void OnStickInCheckArea(Vec2 strength);
  const BelvaneMountainSkateArea* Ice() const { return skateArea; }  ///< the ice rink on which the puck lies, or null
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

/// Raises OnGoal when a puck gets into the goal. Must be on the same object as the goal's collider.
class IceHockeyGoal : public Component {
  DESCRIBED(IceHockeyGoal, Component, "QX.Vesk.Belvane.IceHockeyGoal")
 public:
  WiredEvent<> OnGoal;
  void Start() override;
  void Update() override;

 private:
  int Pucks() const;
  Ref<BelvaneMountainSkateArea> rink;
  // Number of pucks in the goal; an increase is a goal. With the maximum at first, pucks from the save don't count.
  int inside = std::numeric_limits<int>::max();
};

/// A stick for ice hockey. It hits pucks while a finger moves the stick or the friend who holds it.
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

/// The area in which a stick hits the puck. Nothing can be put here.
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

#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ITappedThrough.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QXCommon { class SoundInfo; }

namespace QX::Vesk::Belvane {

/// The seat of something to slide on, or a stand for such things.
class BelvaneMountainSkiingSlot : public ActionAreaAttachSlot {
  DESCRIBED(BelvaneMountainSkiingSlot, ActionAreaAttachSlot, "QX.Vesk.Belvane.BelvaneMountainSkiingSlot")
 public:
  bool acceptAnimal = true;
  static bool IsAnimalContainerWithAnimal(ItemDraggable* item);  ///< a ski with its rider
  bool AnimalChecking(ItemDraggable* item) const { return acceptAnimal || !item->AsAnimal(); }
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void ToggleArea(ObjectState state, bool withChildren) override;
  void OnItemWrapped(ItemDraggable*, bool, bool) override {}  ///< it stays
};

/// Snow discs have a point of their own here.
class CircleSkiSlotArea : public BelvaneMountainSkiingSlot {
  DESCRIBED(CircleSkiSlotArea, BelvaneMountainSkiingSlot, "QX.Vesk.Belvane.CircleSkiSlotArea")
 public:
  SceneObject* GetSlotAttachPoint(ItemDraggable* item) override;

 private:
  Ref<SceneObject> circleSkiAttachPoint;
};

class SnowmobileSlot : public BelvaneMountainSkiingSlot {
  NAMED(SnowmobileSlot, BelvaneMountainSkiingSlot, "QX.Vesk.Belvane.SnowmobileSlot")
 public:
  void Initialize() override;
};

class SkiSaveData : public ItemSaveData {
  DESCRIBED(SkiSaveData, ItemSaveData, "QX.Vesk.Belvane.SkiSaveData")
 public:
  int SVGIndex = 0;
  SkiSaveData() = default;
  explicit SkiSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// A board with a seat. With its rider on the start of a slope, it slides down; elsewhere a tap sends both a little way and back.
class ItemBelvaneMountainRectangleSki : public ItemDraggable, public ITappedThrough {
  DESCRIBED(ItemBelvaneMountainRectangleSki, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneMountainRectangleSki")
 public:
  bool IsAnimalInside() const { return isAnimalInside; }
  bool CarriesCharacter() const override { return isAnimalInside; }
  virtual void UpdateVisual();

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnAttachedToArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  void AnswerTap() override;
  void OnHeldTapped(ItemDraggable&) override { OnItemTap(); }
  void OnTaken() override;

 protected:
  bool IsOnTrip() const;
  virtual void OnTrip(bool /*sets off*/) {}
  /// The picture of its index; null, with a log line, when the list hasn't got it.
  std::shared_ptr<Picture> Look(const std::vector<std::shared_ptr<Picture>>& list) const;
  int svgIndex = 0;

 private:
  Ref<PictureRenderer> svgRender;
  std::vector<std::shared_ptr<Picture>> svgList;
  Ref<BelvaneMountainSkiingSlot> slot;
  ItemDraggableSize originalSize = ItemDraggableSize::None;  ///< without a rider; none: as it is at first
  bool isAnimalInside = false, isTakenByAnimal = false;
  double backAt = 0;  ///< from its trip
  Ref<ActionArea> parentArea;
};

/// A snow disc.
class ItemBelvaneMountainCircleSki : public ItemBelvaneMountainRectangleSki {
  NAMED(ItemBelvaneMountainCircleSki, ItemBelvaneMountainRectangleSki, "QX.Vesk.Belvane.ItemBelvaneMountainCircleSki")
};

class ItemBelvaneMountainSnowmobile : public ItemBelvaneMountainRectangleSki {
  DESCRIBED(ItemBelvaneMountainSnowmobile, ItemBelvaneMountainRectangleSki, "QX.Vesk.Belvane.ItemBelvaneMountainSnowmobile")
 public:
  void StopAllSound();
  void UpdateVisual() override;
  void Reset() override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;

 protected:
  void OnTrip(bool setsOff) override { setsOff ? StartEngine() : StopEngine(); }

 private:
  void StartEngine();
  void StopEngine();
  Ref<PictureRenderer> frontSvgRender, backSvgRender;
  std::vector<std::shared_ptr<Picture>> frontSvgList, backSvgList;
  std::shared_ptr<SoundInfo> dragStartSound, dragEndSound, dragAnimalOutSound;
  int dragStartSoundID = -1, dragEndSoundID = -1;
};

}  // namespace QX::Vesk::Belvane

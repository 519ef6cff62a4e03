#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ITappedThrough.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QXCommon { class SoundInfo; }

namespace QX::Vesk::Belvane {

/// The seat on a sledge or snowmobile, or a stand for them.
class BelvaneMountainSkiingSlot : public ActionAreaAttachSlot {
  DESCRIBED(BelvaneMountainSkiingSlot, ActionAreaAttachSlot, "QX.Vesk.Belvane.BelvaneMountainSkiingSlot")
 public:
  bool acceptAnimal = true;
  static bool IsAnimalContainerWithAnimal(ItemDraggable* item);  ///< true for a sledge on which a friend sits
  bool AnimalChecking(ItemDraggable* item) const { return acceptAnimal || !item->AsAnimal(); }
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void ToggleArea(ObjectState state, bool withChildren) override;
  void OnItemWrapped(ItemDraggable*, bool, bool) override {}  ///< things stay here when they are wrapped or unwrapped
};

/// A stand with a separate point for round sledges.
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
};

/// A sledge. At the top of a slope, it slides down when a friend sits on it. Elsewhere, a tap sends it with its friend a little way
/// and back.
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
  /// Returns the picture at `svgIndex`. If the list has none, logs an error and returns null.
  std::shared_ptr<Picture> Look(const std::vector<std::shared_ptr<Picture>>& list) const;
  int svgIndex = 0;

 private:
  void EndTrip();  ///< puts a sledge that is on its trip back to where the trip began, before the place is saved
  Ref<PictureRenderer> svgRender;
  std::vector<std::shared_ptr<Picture>> svgList;
  Ref<BelvaneMountainSkiingSlot> slot;
  ItemDraggableSize originalSize = ItemDraggableSize::None;  ///< size of the empty sledge; if None, Initialize copies `size`
  bool isAnimalInside = false, isTakenByAnimal = false;
  Tween trip;         ///< the way there and back
  double backAt = 0;  ///< time in seconds when a tapped sledge is back from its trip
  Ref<ActionArea> parentArea;
};

/// A round sledge.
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

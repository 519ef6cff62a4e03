#pragma once
#include <memory>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Belvane/WildAnimals/WildAnimalAreas.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Belvane {

/// The lower half of a snowman, with areas for the head, a scarf and both arms.
class ItemBelvaneMountainSnowManBody : public ItemDraggable {
  DESCRIBED(ItemBelvaneMountainSnowManBody, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneMountainSnowManBody")
 public:
  void Initialize() override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void AnswerTap() override { Greet(); }
  void Greet();  ///< shakes the snowman's head, if it has one

 private:
  void OnSceneInitialized() { isInited = true; }
  Ref<ActionAreaAttachSlot> scarfSlot, headSlot;
  Ref<EffectController> effect;  ///< snow that flies off the snowman
  bool isInited = false;
};

class ItemBelvaneMountainSnowManHead : public ItemDraggable {
  NAMED(ItemBelvaneMountainSnowManHead, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneMountainSnowManHead")
 public:
  void AnswerTap() override;
};

/// A scarf. It has another picture while a snowman wears it.
class ItemBelvaneMountainSnowManScarf : public ItemDraggable {
  DESCRIBED(ItemBelvaneMountainSnowManScarf, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneMountainSnowManScarf")
 public:
  void SwitchState(bool isWeared);
  void OnTaken() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  Ref<PictureRenderer> render;
  std::shared_ptr<Picture> svgNormal, svgWeared;
  bool m_IsWeared = false;
};

/// The area for one arm of a snowman. An arm that is put here gets the picture for this side.
class SnowManArmSlot : public ActionAreaAttachSlot {
  DESCRIBED(SnowManArmSlot, ActionAreaAttachSlot, "QX.Vesk.Belvane.SnowManArmSlot")
 public:
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;

 private:
  std::shared_ptr<Picture> look;
  bool isLeft = false;
};

/// The area for a snowman's nose. It only takes carrots.
class ItemBelvaneMountainSnowManNoseSlot : public ActionAreaAttachSlot {
  NAMED(ItemBelvaneMountainSnowManNoseSlot, ActionAreaAttachSlot, "QX.Vesk.Belvane.ItemBelvaneMountainSnowManNoseSlot")
 public:
  static bool CheckIsSnowManNose(ItemDraggable* item);
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// A block of ice. Friends and things that are put in shrink to fit, and are frozen until a tap breaks the ice.
class BelvaneMountainFrozenCube : public ActionAreaAttachSlot, public IFreezesAnimals {
  DESCRIBED(BelvaneMountainFrozenCube, ActionAreaAttachSlot, "QX.Vesk.Belvane.BelvaneMountainFrozenCube")
 public:
  void OnTouch();  ///< called by the scene when the ice is tapped
  static bool IsAnimalContainerWithAnimal(ItemDraggable* item);
  void TryToKillInvoke();

  void Initialize() override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnActionTriggered(ItemDraggable* item) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
  bool IsIceBroken() const override { return isBroken; }
  void SetIceBroken(bool value) { isBroken = value; }

 private:
  void OnIdleComplete(OstrelSVGAnimator* animator);
  void OnBreakFrame(OstrelSVGAnimator* animator, int frame);
  void OnBreakComplete(OstrelSVGAnimator* animator);
  Ref<OstrelSVGAnimator> idleAnimation, breakAnimation;  ///< the ice that glints now and then, and the breaking ice
  Ref<SceneObject> TouchArea;
  Vec3 areaSize;
  InvokeHelper::Handle currentInvoke;
  bool isBroken = false;  ///< true from the tap that breaks the ice until the next friend or thing is put in
};

/// The piece of furniture around a block of ice. Saves keep whether the ice is broken, so that a freed friend who stays there isn't
/// frozen again at the next visit.
class MountainIceCube : public SaveableObjectStatic {
  DESCRIBED(MountainIceCube, SaveableObjectStatic, "QX.Vesk.Belvane.MountainIceCube")
 public:
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  Ref<BelvaneMountainFrozenCube> inside;
};

}  // namespace QX::Vesk::Belvane

#pragma once
#include <memory>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Belvane/WildAnimals/WildAnimalAreas.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Belvane {

/// The lower half of a snowman, with room for a head and a scarf.
class ItemBelvaneMountainSnowManBody : public ItemDraggable {
  DESCRIBED(ItemBelvaneMountainSnowManBody, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneMountainSnowManBody")
 public:
  void Initialize() override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void AnswerTap() override { Greet(); }
  void Greet();  ///< once it has a head, it wags it

 private:
  void OnSceneInitialized() { isInited = true; }
  Ref<ActionAreaAttachSlot> scarfSlot, headSlot;
  Ref<EffectController> effect;  ///< snow that flies up when the head is put on
  bool isInited = false;
};

class ItemBelvaneMountainSnowManHead : public ItemDraggable {
  NAMED(ItemBelvaneMountainSnowManHead, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneMountainSnowManHead")
 public:
  void AnswerTap() override;
};

/// Looks different round a neck.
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

/// For either arm: on this side it looks as it should.
class SnowManArmSlot : public ActionAreaAttachSlot {
  DESCRIBED(SnowManArmSlot, ActionAreaAttachSlot, "QX.Vesk.Belvane.SnowManArmSlot")
 public:
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;

 private:
  std::shared_ptr<Picture> look;
  bool isLeft = false;
};

/// For carrots.
class ItemBelvaneMountainSnowManNoseSlot : public ActionAreaAttachSlot {
  NAMED(ItemBelvaneMountainSnowManNoseSlot, ActionAreaAttachSlot, "QX.Vesk.Belvane.ItemBelvaneMountainSnowManNoseSlot")
 public:
  static bool CheckIsSnowManNose(ItemDraggable* item);
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// A block of ice. Whatever is put into it shrinks to fit and is frozen, until a tap breaks the ice.
class BelvaneMountainFrozenCube : public ActionAreaAttachSlot, public IFreezesAnimals {
  DESCRIBED(BelvaneMountainFrozenCube, ActionAreaAttachSlot, "QX.Vesk.Belvane.BelvaneMountainFrozenCube")
 public:
  void OnTouch();  ///< for a scene to wire to the ice
  static bool IsAnimalContainerWithAnimal(ItemDraggable* item);
  void TryToKillInvoke();

  void Initialize() override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnActionTriggered(ItemDraggable* item) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void OnIdleComplete(OstrelSVGAnimator* animator);
  void OnBreakFrame(OstrelSVGAnimator* animator, int frame);
  void OnBreakComplete(OstrelSVGAnimator* animator);
  Ref<OstrelSVGAnimator> idleAnimation, breakAnimation;  ///< a glint now and then; the breaking ice
  Ref<SceneObject> TouchArea;
  Vec3 areaSize;
  InvokeHelper::Handle currentInvoke;
};

}  // namespace QX::Vesk::Belvane

#pragma once
#include "engine/drawing/Animation.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/portals/SceneDoorByAnimator.h"

namespace QX::Vesk::Quorra {

/// A rope to hang on. It swings when it is tapped.
class PetShopActionAreaSwingRope : public ActionAreaAttach {
  DESCRIBED(PetShopActionAreaSwingRope, ActionAreaAttach, "QX.Vesk.Quorra.PetShopActionAreaSwingRope")
 public:
  static constexpr const char* ropeTighten = "Item_Swing_RopeTighten";
  static constexpr const char* ropeSwaying = "Item_Swing_Swaying";

  bool Ready = true;  ///< false while it swings
  void Trigger();
  void OnActionTriggered(ItemDraggable* item) override;
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;

 private:
  void BeReady() { Ready = true; }
  Ref<PictureRenderer> svg;
  Ref<engine::Animator> Animator;  ///< its trigger is "Swing"
};

/// Cats live in it. They are glad when somebody plays with its toy.
class PetShopCatHouse : public SaveableObjectStatic {
  DESCRIBED(PetShopCatHouse, SaveableObjectStatic, "QX.Vesk.Quorra.PetShopCatHouse")
 public:
  void OnToyTriggered();
};

/// A basket to carry about, in which a pet sleeps.
class PetBed : public ItemDraggable {
  NAMED(PetBed, ItemDraggable, "QX.Vesk.Quorra.PetBed")
 public:
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
};

/// A cushion in a hollow, beside the area that it is: the pet that a child lays there soon falls asleep, once it has eaten what
/// stands there. Who is there as the place opens is awake.
class PetCushion : public Component {
  NAMED(PetCushion, Component, "QX.Vesk.Quorra.PetCushion")
 public:
  void Awake() override;

 private:
  void OnItemHere(ActionAreaAttach*, ItemDraggable* item);
  void LetSleep();
};

/// The way out of the pet store.
class PetShopSceneDoor : public SceneDoorByAnimator {
  DESCRIBED(PetShopSceneDoor, SceneDoorByAnimator, "QX.Vesk.Quorra.PetShopSceneDoor")
 public:
  void PlayDoorAnimation(bool open) override;

 private:
  Ref<OstrelSVGAnimator> openAnimation, closeAnimation;
};

}  // namespace QX::Vesk::Quorra

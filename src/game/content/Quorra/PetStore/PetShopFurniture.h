#pragma once
#include "engine/drawing/Animation.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ITappedThrough.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/portals/SceneDoorByAnimator.h"

namespace QX::Vesk::Quorra {

/// A rope on which pets and their toys can hang. A tap lets it swing.
class PetShopActionAreaSwingRope : public ActionAreaAttach {
  DESCRIBED(PetShopActionAreaSwingRope, ActionAreaAttach, "QX.Vesk.Quorra.PetShopActionAreaSwingRope")
 public:
  static constexpr const char* ropeTighten = "Item_Swing_RopeTighten";
  static constexpr const char* ropeSwaying = "Item_Swing_Swaying";

  bool Ready = true;  ///< false while the rope swings
  void Trigger();
  void OnActionTriggered(ItemDraggable* item) override;
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;

 private:
  void BeReady() { Ready = true; }
  Ref<PictureRenderer> svg;
  Ref<engine::Animator> Animator;
};

/// Lets the rope swing when a child taps a friend or pet on it, as they cover the rope.
class PetShopSwingRopeRiders : public Component, public ITappedThrough {
  NAMED(PetShopSwingRopeRiders, Component, "QX.Vesk.Quorra.PetShopSwingRopeRiders")
 public:
  void OnHeldTapped(ItemDraggable&) override { Owner().GetBelow<PetShopActionAreaSwingRope>()->Trigger(); }
};

/// A cat house with a toy. When the toy is tapped, the pets in the house look happy.
class PetShopCatHouse : public SaveableObjectStatic {
  DESCRIBED(PetShopCatHouse, SaveableObjectStatic, "QX.Vesk.Quorra.PetShopCatHouse")
 public:
  void OnToyTriggered();
};

/// A basket in which a pet sleeps.
class PetBed : public ItemDraggable {
  NAMED(PetBed, ItemDraggable, "QX.Vesk.Quorra.PetBed")
};

/// Lets pets in the area on the same object fall asleep. Before that, they have time to eat from a bowl beside them. Pets that are
/// there when the place opens stay awake.
class PetCushion : public Component {
  NAMED(PetCushion, Component, "QX.Vesk.Quorra.PetCushion")
 public:
  void Awake() override;

 private:
  void OnItemHere(ActionAreaAttach*, ItemDraggable* item);
  void LetSleep();
};

/// The pet store's door, with separate animations for opening and shutting.
class PetShopSceneDoor : public SceneDoorByAnimator {
  DESCRIBED(PetShopSceneDoor, SceneDoorByAnimator, "QX.Vesk.Quorra.PetShopSceneDoor")
 public:
  void PlayDoorAnimation(bool open) override;

 private:
  Ref<OstrelSVGAnimator> openAnimation, closeAnimation;
};

}  // namespace QX::Vesk::Quorra

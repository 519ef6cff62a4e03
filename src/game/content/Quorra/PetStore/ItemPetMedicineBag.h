#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/IAreaColliderBlocker.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core { class DoorMechanism; }

namespace QX::Vesk::Quorra {

/// The vet's bag. A tap opens and shuts its lid. What lies in it can be seen and reached only while it is open.
class ItemPetMedicineBag : public ItemDraggable, public IAreaColliderBlocker {
  DESCRIBED(ItemPetMedicineBag, ItemDraggable, "QX.Vesk.Quorra.ItemPetMedicineBag")
 public:
  /// By force: even while the lid moves.
  void ToggleLit(bool open, bool forceChange);
  void ToggleInventory(ObjectState state);
  void ToggleInventory(bool enabled) { ToggleInventory(enabled ? ObjectState::Active : ObjectState::InActiveAndHiding); }
  void ForceToSetAreaColliderState(bool bDisplayState) override { bForceDisplayAreaState = bDisplayState; }

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnAttachedToArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  void OnWrapEffectToggled(bool wrapped, bool fromSaveData) override;
  void AnswerTap() override;

 private:
  void OnSceneInitialized();
  bool IsLidOpen() const;
  void MoveLid(bool open, bool forceChange);
  /// Behind what lies in the open bag, before the closed one.
  void SortLid(bool open);

  Ref<DoorMechanism> doorMechanism;
  Ref<PictureRenderer> backRenderer, frontRenderer, litRenderer;
  Ref<SortedRendererController> src;
  Ref<SceneObject> grip;  ///< where fingers meet the open bag before what lies in it
  std::string openSoundName, closeSoundName;
  bool bItemTap = false;      ///< the last thing that happened to it was a tap
  bool isOpen = false;        ///< as it last lay somewhere, which is what a tap changes
  bool bInitialize = false;   ///< its place is ready: from now on the lid is heard
  bool bForceDisplayAreaState = true;
};

}  // namespace QX::Vesk::Quorra

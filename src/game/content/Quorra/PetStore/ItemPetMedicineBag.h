#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/IAreaColliderBlocker.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core { class DoorMechanism; }

namespace QX::Vesk::Quorra {

/// A vet's bag. A tap opens it, or shuts it and hides its contents.
class ItemPetMedicineBag : public ItemDraggable, public IAreaColliderBlocker {
  DESCRIBED(ItemPetMedicineBag, ItemDraggable, "QX.Vesk.Quorra.ItemPetMedicineBag")
 public:
  /// Opens or shuts the lid. With `forceChange`, this works even while the lid moves.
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
  /// Draws the open lid behind the contents, and the shut lid in front of the bag.
  void SortLid(bool open);

  Ref<DoorMechanism> doorMechanism;
  Ref<PictureRenderer> backRenderer, frontRenderer, litRenderer;
  Ref<SortedRendererController> src;
  Ref<SceneObject> grip;  ///< the front of the open bag: a finger there takes the bag, not its contents
  std::string openSoundName, closeSoundName;
  /// True if a tap has just lifted the bag for a moment. The lid then stays as it is when the bag returns to a friend's hand.
  bool bItemTap = false;
  /// Whether the lid was open when the bag last entered or left an area.
  bool isOpen = false;
  bool bInitialize = false;  ///< true when the place is ready; the lid makes no sound before
  bool bForceDisplayAreaState = true;
};

}  // namespace QX::Vesk::Quorra

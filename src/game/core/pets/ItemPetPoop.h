#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "common/Prelude.h"
#include "game/core/pets/ItemPetType.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Core {

/// The poop of a pet. It disappears when a child taps it, or holds another thing over it for a second. It is never saved.
class ItemPetPoop : public ItemDraggable {
  DESCRIBED(ItemPetPoop, ItemDraggable, "QX.Vesk.Quorra.ItemPetPoop")
 public:
  ActionArea* CurrentArea() const { return currentArea; }
  void SetPoopType(ItemPetType type);
  /// From now on, the poop is removed before the place is saved.
  void ListenToSaveEvent();
  void Cleaning(float amount);    ///< Wipes away a share of it. It is clean when the shares add up to 1.
  void DestroyPoop(bool fade);    ///< returns it to the pool: immediately, or after it has faded for a second

  void Reset() override;
  void TryToAttach(const AreaKinds& ignoredAreaTypes = {}, std::optional<Vec2> desiredPosition = {}, bool useTween = true) override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnAttachedToArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;
  void AnswerTap() override;
  void OnEnable() override;
  void OnDestroy() override;

 private:
  void OnScenePreparingSave() { DestroyPoop(false); }
  void CancelRemoval();

  Ref<PictureRenderer> poopSVG;      ///< The poop's picture. Its alpha is the share that is left to wipe.
  Ref<EffectController> poofParticle, smellyEffect;
  Ref<ActionArea> currentArea;
  Tween fadeTween;
  bool isCleaned = false;
  InvokeHelper::Handle currentInvoke;
};

}  // namespace QX::Vesk::Core

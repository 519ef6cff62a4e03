#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "common/Prelude.h"
#include "game/core/pets/ItemPetType.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Core {

/// What a pet leaves behind. A tap lets it vanish, and so does whatever is held over it for a second. It is never saved.
class ItemPetPoop : public ItemDraggable {
  DESCRIBED(ItemPetPoop, ItemDraggable, "QX.Vesk.Quorra.ItemPetPoop")
 public:
  ActionArea* CurrentArea() const { return currentArea; }  ///< in which it lies, or null
  void SetPoopType(ItemPetType type);
  /// From now on it is gone before the place is saved.
  void ListenToSaveEvent();
  void Cleaning(float amount);    ///< 1 wipes it away
  void DestroyPoop(bool fade);    ///< back to the pool, at once or within a second

  void Reset() override;
  void TryToAttach(const AreaKinds& ignoredAreaTypes = {}, std::optional<Vec2> desiredPosition = {}, bool useTween = true) override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnAttachedToArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;
  void OnEnable() override;
  void OnDestroy() override;

 private:
  void OnScenePreparingSave() { DestroyPoop(false); }
  void CancelRemoval();

  Ref<PictureRenderer> poopSVG;      ///< its alpha tells how much is left to wipe
  Ref<EffectController> poofParticle, smellyEffect;
  Ref<ActionArea> currentArea;
  Tween fadeTween;
  bool isCleaned = false;
  InvokeHelper::Handle currentInvoke;
};

}  // namespace QX::Vesk::Core

#pragma once
#include "game/content/Prelude.h"
#include "game/content/Quorra/Shared/ToolSound.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// A toy that blows bubbles while a finger carries it. Otherwise, a tap switches it on or off.
class QuorraPetStoreBubbleBlower : public ItemDraggable {
  DESCRIBED(QuorraPetStoreBubbleBlower, ItemDraggable, "QX.Vesk.Quorra.QuorraPetStoreBubbleBlower")
 public:
  void ToggleEffect(bool isOn);
  bool IsPlayingEffect() const { return isPlayingEffect; }

  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDraggingSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;

 private:
  bool IsDragNoTap() const;
  Ref<EffectController> particle;
  bool isPlayingEffect = false;
  double dragStartT = 0;
  bool hasBlown = false;        ///< true at the end of a long touch, so that AnswerTap ignores it
  float tapTriggerTime = 0.2f;  ///< seconds; a shorter touch is a tap
  ToolSound soundID;
};

}  // namespace QX::Vesk::Quorra

/*
 * Declares a dragged tool that answers through ITool: Touch() begins its sound and effect, and
 * Leave(), the end of a drag and OnDisable() all end them by way of TryStop().
 */
#pragma once
#include <string>

#include "game/content/Prelude.h"
#include "game/content/Quorra/Shared/ToolSound.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/ITool.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// A comb or brush that makes pets and friends smile.
class ItemPetStoreTools : public ItemDraggable, public ITool {
  DESCRIBED(ItemPetStoreTools, ItemDraggable, "QX.Vesk.Quorra.ItemPetStoreTools")
 public:
  // True from the first Touch() until TryStop().
  bool IsDraggingOverPet = false;
  void TryStop();
  void Touch(ItemDraggable& who) override;
  void Leave() override { TryStop(); }
  void HandleOnDragEndSpecificActions() override;
  void OnDisable() override;

 private:
  std::string itemUseSound = "Item_Sound";
  // May be null; the tool then only makes its sound.
  Ref<EffectController> effect;
  ToolSound soundID;
};

}  // namespace QX::Vesk::Quorra

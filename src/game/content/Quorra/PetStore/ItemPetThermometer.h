#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/tools/ITool.h"
#include "game/core/pets/ItemPetToy.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

/// Rises as long as a pet has it in its mouth, and then the pet feels better.
class ItemPetThermometer : public ItemPetToy {
  DESCRIBED(ItemPetThermometer, ItemPetToy, "QX.Vesk.Quorra.ItemPetThermometer")
 public:
  void OnAttachedToArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;

 private:
  void OnRisen(OstrelSVGAnimator* animator);
  Ref<OstrelSVGAnimator> animator;
};

/// A toy syringe. It hurts nobody.
class ItemPetSyringe : public ItemDraggable, public ITool {
  NAMED(ItemPetSyringe, ItemDraggable, "QX.Vesk.Quorra.ItemPetSyringe")
};

}  // namespace QX::Vesk::Quorra

#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/tools/ITool.h"
#include "game/core/pets/ItemPetToy.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

/// A thermometer. Its display rises in a pet's mouth. At the end, the pet smiles.
class ItemPetThermometer : public ItemPetToy {
  DESCRIBED(ItemPetThermometer, ItemPetToy, "QX.Vesk.Quorra.ItemPetThermometer")
 public:
  void OnAttachedToArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;
  void Reset() override;

 private:
  void OnRisen(OstrelSVGAnimator* animator);
  Ref<OstrelSVGAnimator> animator;
};

/// A toy syringe. Its effect is described in assets/templates/items/Heal.json.
class ItemPetSyringe : public ItemDraggable, public ITool {
  NAMED(ItemPetSyringe, ItemDraggable, "QX.Vesk.Quorra.ItemPetSyringe")
};

}  // namespace QX::Vesk::Quorra

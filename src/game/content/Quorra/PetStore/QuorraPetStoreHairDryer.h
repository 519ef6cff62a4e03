#pragma once
#include "game/content/Prelude.h"
#include "game/content/Quorra/Shared/ToolSound.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/ITool.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// A hair dryer. It blows while a finger holds it, or a friend who is awake and not in the dock.
class QuorraPetStoreHairDryer : public ItemDraggable, public ITool {
  DESCRIBED(QuorraPetStoreHairDryer, ItemDraggable, "QX.Vesk.Quorra.QuorraPetStoreHairDryer")
 public:
  static constexpr const char* soundName = "Item_HairDryer";

  bool IsOn() const { return isOn; }
  void TryStartPlaying();
  void StopPlaying();       ///< stops the dryer, unless a friend outside the dock holds it
  void ForceStopPlaying();

  void Reset() override;
  void HandleOnDragStartSpecificActions() override;
  void OnTaken() override;
  void HandleOnDragEndSpecificActions() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  void Update() override;

 private:
  bool IsDocked() const;    ///< true if the friend who holds the dryer is in the dock
  void ForgetHolder();
  Ref<EffectController> particle;
  ToolSound customSound;
  Ref<Animal> parentAnimal;
  bool isOn = false;
};

}  // namespace QX::Vesk::Quorra

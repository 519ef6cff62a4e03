#pragma once
#include <optional>

#include "common/Prelude.h"
#include "game/core/pets/ItemPetType.h"
#include "game/core/pets/PetVisualSettings.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/IMudVisual.h"

namespace QX::Vesk::Core {

class ActionAreaPetHat;
class ActionAreaPetMouth;
class ItemPetPoop;
class PetVisual;

/// A living pet of any species. It can be carried like a thing, eats with its mouth area, wears a hat, glasses and a necklace,
/// sleeps in pet beds and on cushions, and poops two seconds after each meal.
class ItemPet : public ItemDraggable, public IMudVisual {
  DESCRIBED(ItemPet, ItemDraggable, "QX.Vesk.Quorra.ItemPet")
 public:
  static constexpr int poopItemId = 20502, poopPoolSize = 10;

  /// Creates a pet in the open place. Returns null if the edition has no pets.
  static ItemPet* Create();

  Core::PetVisual* PetVisual() const { return petVisual; }
  ActionAreaPetHat* HatArea() const { return hatArea; }
  ActionAreaPetMouth* Mouth() const { return petMouth; }
  SceneObject* TreatPoint() const { return treatPoint; }  ///< the point where a doctor treats the pet

  /// Lets the pet sleep or wake up. When it falls asleep, it drops what it has in its mouth. `playSound`: it calls when it wakes
  /// up.
  void ToggleSleep(bool isSleep, bool playSound);
  void PlaySound();  ///< plays the call of its species, unless a sound of this pet is still playing
  /// Called when the pet is brushed. It looks happy for a second.
  void Brush();
  void Poop();
  void BecomeA(ItemPetType species);
  void FitTouchBox();  ///< adapts the touch box to the pet's pictures. The pet's scale must not be 0
  void SetVisualSettings(const PetVisualSettings& settings);
  void Dye(PetColor color);  ///< does nothing if pets of this species can't be dyed

  void LetItemMud() override;
  void CleanItemMud() override;

  void Initialize() override;
  void Reset() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void HandleOnDragStartSpecificActions() override;
  void OnTaken() override;
  void OnAttachedToArea(ActionArea* area) override;
  void OnOnItemPositioned(ActionArea* area) override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;

 private:
  void OnPetAte();
  void InitializePool();
  void EmptyPool();
  ItemPetPoop* NewPoop();
  void PlayUnlessCalling(const char* sound);

  Ref<Core::PetVisual> petVisual;
  Ref<SceneObject> poopHole;
  Ref<ActionAreaPetMouth> petMouth;
  Ref<ActionAreaPetHat> hatArea;
  Ref<SceneObject> treatPoint;
  std::optional<std::vector<Ref<ItemPetPoop>>> poopPool;  ///< Poops for later use. No value while the pet isn't in a place.
  int soundID = -1;
  PetVisualSettings visualSettings;
};

}  // namespace QX::Vesk::Core

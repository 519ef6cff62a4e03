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

/// A living pet of any species: a thing to carry, that eats from its mouth area, wears hat, glasses and necklace, sleeps
/// where characters sleep, and poops two seconds after each meal.
class ItemPet : public ItemDraggable, public IMudVisual {
  DESCRIBED(ItemPet, ItemDraggable, "QX.Vesk.Quorra.ItemPet")
 public:
  static constexpr int poopItemId = 20502, poopPoolSize = 10;

  /// One more for the place that is open. Null where there are no pets.
  static ItemPet* Create();

  Core::PetVisual* PetVisual() const { return petVisual; }
  ActionAreaPetHat* HatArea() const { return hatArea; }
  ActionAreaPetMouth* Mouth() const { return petMouth; }
  SceneObject* TreatPoint() const { return treatPoint; }  ///< where a doctor treats this species

  /// Asleep it drops what it has in its mouth. The sound is that of waking.
  void ToggleSleep(bool isSleep, bool playSound);
  void PlaySound();  ///< its call, unless it is just calling
  /// Stroked by a brush: happy for a second.
  void Brush();
  /// Drops one below it.
  void Poop();
  void BecomeA(ItemPetType species);
  void SetVisualSettings(const PetVisualSettings& settings);
  void Dye(PetColor color);  ///< if its species has looks in other colours

  void LetItemMud() override;
  void CleanItemMud() override;

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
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
  void FitTouchBox();
  void InitializePool();
  void EmptyPool();
  ItemPetPoop* NewPoop();
  void PlayUnlessCalling(const char* sound);

  Ref<Core::PetVisual> petVisual;
  Ref<SceneObject> poopHole;
  Ref<ActionAreaPetMouth> petMouth;
  Ref<ActionAreaPetHat> hatArea;
  Ref<SceneObject> treatPoint;
  std::optional<std::vector<Ref<ItemPetPoop>>> poopPool;  ///< none while the pet is in no place
  int soundID = -1;
  PetVisualSettings visualSettings;
};

}  // namespace QX::Vesk::Core

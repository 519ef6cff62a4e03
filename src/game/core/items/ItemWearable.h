#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ILiesBeside.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/AnimalCostumeType.h"

namespace QX::Vesk::Core {

/// A garment. When a friend puts it on, the same object is used for the clothes that he takes off. It is unfolded under a finger and
/// on hangers, and folded everywhere else.
class ItemWearable : public ItemDraggable, public ILiesBeside {
  DESCRIBED(ItemWearable, ItemDraggable, "QX.Vesk.Core.ItemWearable")
 public:
  enum class ClothState { Folded = 0, Unfolded = 1 };

  AnimalCostumeType CostumeType() const { return costumeType; }
  void SetCostumeType(AnimalCostumeType type);
  /// True if a friend has taken these clothes off to wear others, and nobody has picked them up or wrapped them since.
  bool IsTakenOff() const { return isTakenOff; }
  void SetTakenOff() { isTakenOff = true; }
  bool MustNotHideOthers() const override { return isTakenOff; }
  void SetClothState(ClothState state);
  /// Returns the point that hangs on a hanger, in the garment's local space.
  Vec3 HangerAttachOffset() const;

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnTaken() override;
  void OnItemTriggeredArea(ActionArea* area) override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;

 private:
  AnimalCostumeType costumeType = AnimalCostumeType::None;
  Ref<PictureRenderer> visual;
  ClothState currentClothState = ClothState::Folded;
  bool isTakenOff = false;
  Ref<SceneObject> hangerAttachPoint;
};
const EnumInfo& EnumOf(ItemWearable::ClothState);

}  // namespace QX::Vesk::Core

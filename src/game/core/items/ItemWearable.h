#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ILiesBeside.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/AnimalCostumeType.h"

namespace QX::Vesk::Core {

/// A garment. It can become any costume: whoever puts it on leaves the old outfit in it. It hangs open in the
/// hand and on hangers, and lies folded everywhere else.
class ItemWearable : public ItemDraggable, public ILiesBeside {
  DESCRIBED(ItemWearable, ItemDraggable, "QX.Vesk.Core.ItemWearable")
 public:
  enum class ClothState { Folded = 0, Unfolded = 1 };

  AnimalCostumeType CostumeType() const { return costumeType; }
  void SetCostumeType(AnimalCostumeType type);
  /// It is what somebody has just taken off for another one. A finger that takes it means it anew.
  bool IsTakenOff() const { return isTakenOff; }
  void SetTakenOff() { isTakenOff = true; }
  bool LiesBeside() const override { return isTakenOff; }
  void SetClothState(ClothState state);  ///< not while wrapped
  /// Where it hangs from, in its own space.
  Vec3 HangerAttachOffset() const;

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnTaken() override;
  void OnItemTriggeredArea(ActionArea* area) override;

 private:
  AnimalCostumeType costumeType = AnimalCostumeType::None;
  Ref<PictureRenderer> visual;
  ClothState currentClothState = ClothState::Folded;
  bool isTakenOff = false;
  Ref<SceneObject> hangerAttachPoint;
};
const EnumInfo& EnumOf(ItemWearable::ClothState);

}  // namespace QX::Vesk::Core

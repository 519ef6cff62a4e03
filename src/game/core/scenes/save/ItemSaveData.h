#pragma once
#include "game/core/items/WrapEffectType.h"
#include "game/core/scenes/VeskSeason.h"
#include "game/core/scenes/save/SaveData.h"

namespace engine { class SceneObject; }

namespace QX::Vesk::Core {

class ItemDraggable;

/// A placement in the world.
struct PositionData {
  Vec3 position;
  Quaternion rotation;

  PositionData() = default;
  explicit PositionData(const SceneObject& transform);
  void Describe(Description& d);
};

/// Where an item is within the object that holds it, so that it moves along with its holder.
class LocalPositionData : public StoredObject {
  DESCRIBED(LocalPositionData, StoredObject, "QX.Vesk.Core.LocalPositionData")
 public:
  std::string parentId;
  Vec3 localPosition;       ///< in the holder's space
  Quaternion localRotation;
  Vec3 realLocalPosition;   ///< below its direct parent in the scene, which need not be the holder

  LocalPositionData() = default;
  /// Of an item that something holds.
  explicit LocalPositionData(const ItemDraggable& item);
};

struct EffectSaveData {
  bool IsWrapped = false;
  WrapEffectType WrapType = WrapEffectType::TakeAwayBox;
  int WrapSVGIndex = 0;
  float BakeTime = 0;  ///< seconds on a stove or in an oven
  void Describe(Description& d);
};

/// The record of everything that can be carried. An item that saves more builds its own kind of record on
/// the one that ItemDraggable made.
class ItemSaveData : public SaveData {
  DESCRIBED(ItemSaveData, SaveData, "QX.Vesk.Core.ItemSaveData")
 public:
  int ItemId = 0;
  PositionData Position;
  std::shared_ptr<LocalPositionData> LocalPosition;  ///< null when nothing holds the item
  Core::EffectSaveData EffectSaveData;
  VeskSeason ItemSeason = VeskSeason::Normal;

  ItemSaveData() = default;
  explicit ItemSaveData(const SaveData& baseData) { SetBaseData(baseData); }
  /// A copy that is here, wherever the other one is. Both share LocalPosition.
  ItemSaveData(const ItemSaveData& itemData);
  ItemSaveData& operator=(const ItemSaveData&) = default;

  /// Takes over who it is and where its home is.
  void SetBaseData(const SaveData& baseData);
  std::string CurrentGame() const;  ///< the pack of the place where it is now
};

}  // namespace QX::Vesk::Core

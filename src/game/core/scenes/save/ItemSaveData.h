#pragma once
#include "game/core/items/WrapEffectType.h"
#include "game/core/scenes/VeskSeason.h"
#include "game/core/scenes/save/SaveData.h"

namespace engine { class SceneObject; }

namespace QX::Vesk::Core {

class ItemDraggable;

/// The position and rotation of an object in the world.
struct PositionData {
  Vec3 position;
  Quaternion rotation;

  PositionData() = default;
  explicit PositionData(const SceneObject& transform);
  void Describe(Description& d);
};

/// Where an item is relative to the object that holds it, so that it moves along with that object.
class LocalPositionData : public StoredObject {
  DESCRIBED(LocalPositionData, StoredObject, "QX.Vesk.Core.LocalPositionData")
 public:
  std::string parentId;
  Vec3 localPosition;       ///< position in the holder's coordinates
  Quaternion localRotation;
  /// Position relative to the item's parent in the scene tree, which isn't always the holder.
  Vec3 realLocalPosition;

  LocalPositionData() = default;
  /// The item must have a holder.
  explicit LocalPositionData(const ItemDraggable& item);
};

struct EffectSaveData {
  bool IsWrapped = false;
  WrapEffectType WrapType = WrapEffectType::TakeAwayBox;
  int WrapSVGIndex = 0;
  float BakeTime = 0;  ///< time on a stove or in an oven so far, in seconds
  void Describe(Description& d);
};

/// The record of a thing or friend. An item that saves more derives its own record from this class.
class ItemSaveData : public SaveData {
  DESCRIBED(ItemSaveData, SaveData, "QX.Vesk.Core.ItemSaveData")
 public:
  int ItemId = 0;
  PositionData Position;
  std::shared_ptr<LocalPositionData> LocalPosition;  ///< null if no object holds the item
  Core::EffectSaveData EffectSaveData;
  VeskSeason ItemSeason = VeskSeason::Normal;

  ItemSaveData() = default;
  /// Copies the fields of `baseData`, except for `LocationId`, which becomes the open place.
  explicit ItemSaveData(const SaveData& baseData);

  std::string CurrentGame() const;  ///< name of the pack that contains the item's current place
};

}  // namespace QX::Vesk::Core

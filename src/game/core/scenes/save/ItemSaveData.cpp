/*
 * Fills and describes the record of an item: where it is in the world, where it is relative to its
 * holder, and its effects. The positions are taken from live objects when the data is constructed,
 * and don't follow later moves.
 */
#include "game/core/scenes/save/ItemSaveData.h"

#include "engine/objects/SceneObject.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

namespace QX::Vesk::Core {

PositionData::PositionData(const SceneObject& transform) : position(transform.Position()), rotation(transform.Rotation()) {}

void PositionData::Describe(Description& d) { d("position", position)("rotation", rotation); }

LocalPositionData::LocalPositionData(const ItemDraggable& item) {
  SaveableObject& holder = *item.Parent();
  parentId = holder.UniqueDataID();
  localPosition = holder.Owner().ToLocal(item.Position());
  // Undoes the holder's rotation, so holder times local gives the item's rotation again. If the
  // holder is turned by 90 degrees and the item by 120 around the same axis, this is 30.
  localRotation = holder.Owner().Rotation().Inverse() * item.Owner().Rotation();
  realLocalPosition = item.Owner().LocalPosition();
}

void LocalPositionData::Describe(Description& d) {
  d("parentId", parentId)("localPosition", localPosition)("localRotation", localRotation);
  d("realLocalPosition", realLocalPosition);
}

void EffectSaveData::Describe(Description& d) {
  d("IsWrapped", IsWrapped)("WrapType", WrapType)("WrapSVGIndex", WrapSVGIndex)("BakeTime", BakeTime);
}

// The default constructor of SaveData has already set both places to the open one. Only the
// default place is replaced here.
ItemSaveData::ItemSaveData(const SaveData& baseData) {
  UniqueId = baseData.UniqueId;
  DefaultLocationId = baseData.DefaultLocationId;
  unknownMembers = baseData.unknownMembers;
}

std::string ItemSaveData::CurrentGame() const { return ItemTypeHelper::GetGameName(LocationId); }

void ItemSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("ItemId", ItemId)("Position", Position)("LocalPosition", LocalPosition)("EffectSaveData", EffectSaveData);
  d("ItemSeason", ItemSeason);
}

}  // namespace QX::Vesk::Core

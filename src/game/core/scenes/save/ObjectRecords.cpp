/*
 * Copies the basic fields into furniture records, and describes what each kind adds to them.
 */
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Core {

// Doesn't copy `LocationId`, which stays the open place. PositionSaveData copies it in its own
// constructor.
ObjectRecord::ObjectRecord(const SaveData& baseData) {
  UniqueId = baseData.UniqueId;
  DefaultLocationId = baseData.DefaultLocationId;
  unknownMembers = baseData.unknownMembers;
}

void PlantSaveData::plantData::Describe(Description& d) {
  d("plantId", plantId)("hasSeed", hasSeed)("plantState", plantState);
}

// Goes to SaveData directly, as ObjectRecord adds no fields of its own.
void PlantSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("haveSeeds", haveSeeds);
}

void PositionSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("Position", Position);
}

void SkeletonSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("Position", Position)("LocalPosition", LocalPosition)("costumeType", costumeType);
  d("RightArmRotation", RightArmRotation)("LeftArmRotation", LeftArmRotation);
  d("RightLegRotation", RightLegRotation)("LeftLegRotation", LeftLegRotation);
}

}  // namespace QX::Vesk::Core

#pragma once
#include <memory>

namespace QX::Vesk::Core {

class ItemDraggable;
class SaveData;

/// Converts an old record of a thing to the class that the thing's records have today. Fields that the old record lacks keep the
/// item's present values. Records that already fit, and those of friends, are returned unchanged.
std::shared_ptr<SaveData> FittingRecord(ItemDraggable& item, const std::shared_ptr<SaveData>& record);

/// Clears what FittingRecord() has noted about classes of items. It creates a record for each new class, which takes random numbers.
/// So a new game must begin without these notes, or it would get other random numbers than the first game of the process.
void ForgetRecordClasses();

}  // namespace QX::Vesk::Core

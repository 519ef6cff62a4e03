#pragma once
#include <memory>

namespace QX::Vesk::Core {

class ItemDraggable;
class SaveData;

/// Converts an old record of a thing to the class that the thing's records have today. Fields that the old record lacks keep the
/// item's present values. Records that already fit, and those of friends, are returned unchanged.
std::shared_ptr<SaveData> FittingRecord(ItemDraggable& item, const std::shared_ptr<SaveData>& record);

}  // namespace QX::Vesk::Core

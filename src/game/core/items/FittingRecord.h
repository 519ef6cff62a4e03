#pragma once
#include <memory>

namespace QX::Vesk::Core {

class ItemDraggable;
class SaveData;

/// The record in the form that this item's class saves. One from the time when the thing was still of a simpler
/// class keeps all it says; the rest is as the item has it now, fresh from the pool: as its template has it.
/// What is no item's record, or a character's, comes back as it is.
std::shared_ptr<SaveData> FittingRecord(ItemDraggable& item, const std::shared_ptr<SaveData>& record);

}  // namespace QX::Vesk::Core

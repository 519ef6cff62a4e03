#pragma once
#include <stdexcept>

#include "engine/objects/Component.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {

/// The record as that of "a hat"; throws when it is another thing's.
template <class Record> std::shared_ptr<Record> RecordOf(const char* what, const Component& item, const std::shared_ptr<SaveData>& data) {
  if (auto record = std::dynamic_pointer_cast<Record>(data)) return record;
  throw std::runtime_error(item.Path() + ": record " + (data ? data->UniqueId : "") + " is not that of " + what);
}

/// A record with more to tell than the item's base class has written down.
template <class Record> std::shared_ptr<Record> Extend(const std::shared_ptr<SaveData>& base) {
  return std::make_shared<Record>(static_cast<ItemSaveData&>(*base));
}

}  // namespace QX::Vesk::Core

#pragma once
#include <stdexcept>

#include "engine/objects/Component.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {

/// Returns the record as a `Record`. Throws if it has another class; the message then contains `what`, such as "a hat".
template <class Record> std::shared_ptr<Record> RecordOf(const char* what, const Component& item, const std::shared_ptr<SaveData>& data) {
  if (auto record = std::dynamic_pointer_cast<Record>(data)) return record;
  throw std::runtime_error(item.Path() + ": the record " + (data ? data->UniqueId : "") + " doesn't belong to " + what);
}

/// Returns a `Record` with the data of `base`, so that the caller can add the fields of a derived class.
template <class Record> std::shared_ptr<Record> Extend(const std::shared_ptr<SaveData>& base) {
  return std::make_shared<Record>(static_cast<ItemSaveData&>(*base));
}

}  // namespace QX::Vesk::Core

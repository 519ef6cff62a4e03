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

/// Returns a `Record` with all data of `base`, so that the caller only needs to set the fields that `Record` adds. `base` must be a
/// record of the class from which `Record` is derived. Otherwise, throws std::bad_cast.
template <class Record> std::shared_ptr<Record> Extend(const std::shared_ptr<SaveData>& base) {
  using Parent = typename Record::DescribedParent;
  auto record = std::make_shared<Record>();
  static_cast<Parent&>(*record) = dynamic_cast<const Parent&>(*base);
  return record;
}

}  // namespace QX::Vesk::Core

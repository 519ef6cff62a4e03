#pragma once
#include <vector>

#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {

/// Keeps changes to the database from deleting records that this edition can't interpret. The constructor notes these records, and
/// those of everything on such objects. The destructor restores noted records that have disappeared.
class KeepUnread {
 public:
  explicit KeepUnread(SaveDatabase& database);
  ~KeepUnread();
  KeepUnread(const KeepUnread&) = delete;

 private:
  struct Kept { int scene; std::string id; SaveDatabase::Record record; };
  SaveDatabase& database;
  std::vector<Kept> kept;
};

}  // namespace QX::Vesk::Core

#pragma once
#include <vector>

#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {

/// Keeps records that this edition can't read from being lost when a place is saved. The constructor notes them, and the records of
/// everything on the same objects. The destructor sends home those that are then missing in the database. Other editions may be
/// able to read them.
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

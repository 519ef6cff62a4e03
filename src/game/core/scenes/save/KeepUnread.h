#pragma once
#include <vector>

#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {

/// Makes sure that a change of the database loses no records that this edition can't read. The constructor notes them, and the
/// records of everything that the unreadable objects hold. The destructor sends home those that are gone.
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

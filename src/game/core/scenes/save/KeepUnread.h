#pragma once
#include <vector>

#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {

/// While a place is written anew, things that this build can't read are not in it, and neither is what lies in
/// them. At the end of this object's life those that the database no longer holds are sent home, where the
/// edition that knows them finds them.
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

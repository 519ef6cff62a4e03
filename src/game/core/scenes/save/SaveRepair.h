#pragma once
#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {

/// Makes whole what a damaged or foreign file left inconsistent, so that all else can rely on it: every record
/// knows its id and place, every place with records has a tree, no tree is endless or names a thing without a record,
/// and no thing is there twice. In the dock and the running pack's own places every thing hangs in its tree, and nothing
/// lies in a thing that can't be made.
class SaveRepair {
 public:
  /// Before the file is read: a place whose number was changed gets back the one that its things name.
  static void PlaceNumbers(Json& save);
  /// And the growth of a plant, which once stood among what every thing has, comes to the rest that is its own.
  static void Plants(Json& save);
  /// True when a thing had to be given up or replaced by its default.
  static bool Run(SaveDatabase& database);

 private:
  explicit SaveRepair(SaveDatabase& database) : database(database) {}
  void Records();
  void Friends();
  void Trees();
  void Twins();
  void ReplaceBrokenNativeThings();
  void Place(int scene);
  void Ghosts();
  void BringBack(const std::string& id);
  void BringBackAll();

  SaveDatabase& database;
  bool lost = false;
};

}  // namespace QX::Vesk::Core

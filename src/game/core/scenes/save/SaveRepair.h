#pragma once
#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {

/// Repairs a save that is damaged or was written by another edition. Afterwards:
/// - Each record has the right id and place.
/// - Each place with records has a tree that tells what holds what. Trees contain no loops, and no things without a record.
/// - No thing exists twice.
/// - In the dock and in places of the running game, each thing is in the tree.
/// - In places of the running game, nothing lies in a thing that can't be created.
class SaveRepair {
 public:
  /// Corrects damaged place numbers in the JSON of a save. The content of each place tells the right number.
  static void PlaceNumbers(Json& save);
  /// In old saves, a record's EffectSaveData contains the growth of a plant. Moves the growth into the record itself.
  static void Plants(Json& save);
  /// Repairs the save. Returns true if records were missing or damaged.
  static bool Run(SaveDatabase& database);

 private:
  explicit SaveRepair(SaveDatabase& database) : database(database) {}
  void Records();
  void Friends();
  void Trees();
  void Twins();
  void ReplaceBrokenNativeThings();
  void Place(int scene);
  void UnhideFriendsOutsideFurniture();
  void BringBack(const std::string& id);
  void BringBackAll();

  SaveDatabase& database;
  bool lost = false;
};

}  // namespace QX::Vesk::Core

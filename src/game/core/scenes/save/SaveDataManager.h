#pragma once
#include <functional>
#include <memory>
#include <set>
#include <string>

#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/save/SaveTrouble.h"
#include "game/core/world/AnimalType.h"

namespace QX::Vesk::Core {

class SaveDatabase;

/// Reads and writes the save file that all editions share, and owns the database in memory. If the file is broken, it is copied to
/// "savedata.broken.json", and the last good one, "savedata.last.json", is read.
class SaveDataManager {
 public:
  /// Never raise this number, not even for a new release: TryCleanOldGameData() deletes what saves with a lower number contain.
  static constexpr int gameDataVersion = 8;
  static constexpr const char* saveDataName = "savedata.json";
  static constexpr const char* saveDataModifierName = "savedatamodifier.json";
  static constexpr const char* defaultDataName = "defaultsavedata";
  static constexpr const char* SaveDataStartState = "Start";
  static constexpr const char* SaveDataEndState = "End";

  static std::string GetSavePath();
  static std::string GetModifierSavePath();
  static std::string CurrentGameName();

  /// Returns the database in memory. Reads the file if there is none yet, or if `reload` is true. Never null.
  static std::shared_ptr<SaveDatabase> LoadData(bool reload);
  /// Writes `saveData` to the file. Keeps changes that other editions have made there, and copies them to `saveData`. If a place
  /// stays open, `placeStaysOpen` must be true: its next save would undo the changes, so they are copied when it is left. Returns
  /// false if the file can't be written.
  static bool SaveData(const std::shared_ptr<SaveDatabase>& saveData, bool placeStaysOpen = false);
  /// Writes a save on another thread. There, `make` creates the save from the database in memory, or returns null if nothing is
  /// new. SaveCopy returns false if the last copy is still being written.
  static bool SaveCopy(std::function<std::shared_ptr<SaveDatabase>(const SaveDatabase& memory)> make);
  static void FinishCopy();  ///< waits until the thread of SaveCopy ends
  static bool HasSaveFailed();   ///< true if the last finished save couldn't be written
  /// True if the file contains changes of another edition that are missing in memory.
  static bool IsMemoryBehind();
  /// Reads the file again if another edition has written it. Call this only while no place is open.
  static void CatchUp();
  /// Returns the reason why the game can't be saved now, or None. If the last save couldn't be written but the disk works again,
  /// writes it now.
  static SaveTrouble FindTrouble();
  /// Deletes the save of all editions. The old file is kept as "savedata.deleted.json". Returns false and changes nothing if the
  /// folder can't be written to.
  static bool DeleteSaveData();

  // savedatamodifier.json says which edition is writing the save, or has written it last.
  static void SaveDataModifier(const std::string& saveState);
  static Games LoadDataModifier();
  static bool IsDataModifiedOutside();  ///< true if another edition is writing the save, or wrote it last
  static bool IsFinishSaveData();       ///< true if no edition is writing the save now

  /// Returns the running pack's places as they are in a new game. The caller may change this database.
  static std::shared_ptr<SaveDatabase> LoadDefaultData(bool reload);
  /// Returns the monsters who hide in a place in a new game. The place may belong to any pack.
  static std::set<AnimalType> WhoHidesIn(int place);
  /// For developers: writes the default data into the project's assets.
  static bool SaveDefaultData(SaveDatabase& defaultData);
  static std::string DefaultDataFile();                         ///< path of the file with the default data
  static std::string DefaultDataText(SaveDatabase& defaultData);

  // Steps of LoadData that bring the loaded database up to date
  static void TryCleanOldGameData(SaveDatabase& database);
  static void AssureDatabaseContainsNativeGameData(SaveDatabase& database);
  static void LoadDefaultGameData(SaveDatabase& database);
  static void AssureDatabaseContainsNativeAnimals(SaveDatabase& database);

  /// For a new game: resets progress that isn't in the save, such as visits to the map.
  static void ForgetProgress();

  static void ResetStatics();
};

}  // namespace QX::Vesk::Core

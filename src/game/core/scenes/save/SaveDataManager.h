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

/// Owns the save file that all editions of the family share, and the one database in memory.
///
/// Each write takes the old file's place in one step, and the last good file stays beside it as
/// "savedata.last.json", which is read when the newest is broken. What can't be read is kept as
/// "savedata.broken.json" before anything overwrites it.
class SaveDataManager {
 public:
  static constexpr int gameDataVersion = 8;
  static constexpr const char* saveDataName = "savedata.json";
  static constexpr const char* saveDataModifierName = "savedatamodifier.json";
  static constexpr const char* defaultDataName = "defaultsavedata";
  static constexpr const char* SaveDataStartState = "Start";
  static constexpr const char* SaveDataEndState = "End";

  static std::string GetSavePath();
  static std::string GetModifierSavePath();
  static std::string CurrentGameName();

  /// The database in memory, or with `reload` the file's. Never null.
  static std::shared_ptr<SaveDatabase> LoadData(bool reload);
  /// Writes the file, together with what siblings have written since. Memory takes that over as well, unless a place that
  /// was built from it stays open: else it would seem to have undone all of it.
  /// False, with a log line, when it couldn't be written: the old one is untouched.
  static bool SaveData(const std::shared_ptr<SaveDatabase>& saveData, bool placeStaysOpen = false);
  /// Makes a save from what is in memory, which stays as it is, and writes it: all on another thread. Null: there is nothing
  /// new. False while the last one is still on its way.
  static bool SaveCopy(std::function<std::shared_ptr<SaveDatabase>(const SaveDatabase& memory)> make);
  static void FinishCopy();  ///< waits for it
  static bool LacksCopy();   ///< the last one that is through couldn't be written
  /// The file has more than memory: a sibling has written since this one read it.
  static bool IsBehind();
  /// Reads the file anew if so. Only while no place is open.
  static void CatchUp();
  /// Why nothing can be saved just now. What the disk didn't take before is written as soon as it would.
  static SaveTrouble FindTrouble();
  /// Resets the game of the whole family. The old file stays as "savedata.deleted.json".
  static void DeleteSaveData();

  // The small file that says which edition is writing, or wrote last.
  static void SaveDataModifier(const std::string& saveState);
  static Games LoadDataModifier();
  static bool IsDataModifiedOutside();  ///< another edition wrote last
  static bool IsFinishSaveData();       ///< and has finished, or was ended meanwhile

  /// How the running pack's places are when the game is new: a database of the caller's own.
  static std::shared_ptr<SaveDatabase> LoadDefaultData(bool reload);
  /// Which monsters hide in a place of any pack when that is new.
  static std::set<AnimalType> WhoHidesIn(int place);
  /// For authors: writes the assets of the project.
  static bool SaveDefaultData(SaveDatabase& defaultData);
  static std::string DefaultDataFile();                         ///< where that is
  static std::string DefaultDataText(SaveDatabase& defaultData);  ///< what stands there then

  // Steps of reading.
  static void TryCleanOldGameData(SaveDatabase& database);
  static void AssureDatabaseContainsNativeGameData(SaveDatabase& database);
  static void LoadDefaultGameData(SaveDatabase& database);
  static void AssureDatabaseContainsNativeAnimals(SaveDatabase& database);

  /// The running pack starts anew, so does what it remembers outside the save.
  static void ForgetProgress();

  static void ResetStatics();  ///< back to how it was at program start
};

}  // namespace QX::Vesk::Core

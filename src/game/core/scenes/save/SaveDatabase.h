#pragma once
#include <map>
#include <memory>
#include <optional>
#include <set>
#include <string>
#include <vector>

#include "game/core/scenes/VeskSeason.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/save/HierarchyData.h"
#include "game/core/scenes/save/SaveData.h"
#include "game/core/scenes/save/SaveDataSignature.h"
#include "game/core/world/AnimalType.h"
#include "game/core/world/TimeState.h"

namespace QX::Vesk::Core {

class AnimalSaveData;
struct PortalData;

/// The content of the save file: the tree and the records of each place, and where each friend is. "Orphans" are things and friends
/// without a place. They appear in their home when it opens next.
///
/// A record that this edition can't read is an UnreadSaveData. As that isn't an ItemSaveData, code that builds a place skips it. It
/// is never lost.
class SaveDatabase : public StoredObject {
  DESCRIBED(SaveDatabase, StoredObject, "QX.Vesk.Core.SaveDatabase")
 public:
  using Tree = std::shared_ptr<Core::HierarchyData>;
  using Record = std::shared_ptr<Core::SaveData>;
  struct AnimalLocationData {
    std::string UniqueDataID;
    int CurrentSceneID = 0;  ///< number of the place where the friend is; 0: the dock
    void Describe(Description& d);
  };

  SaveDataSignature signature;
  std::map<int, SaveRecords> ItemData;            ///< records of each place, by the place's number
  std::map<int, Tree> HierarchyData;              ///< tree of each place, by the place's number
  std::map<AnimalType, AnimalLocationData> AnimalData;
  std::map<std::string, std::vector<Record>> OrphanItems;  ///< objects that appear when their home opens next, by the home's pack
  std::vector<std::string> SavedGames;            ///< names of the packs whose data are in the file
  std::map<Games, TimeState> DayNightData;
  VeskSeason CurrentSeason = VeskSeason::Normal;
  int CurrentSeasonVersion = -1;
  bool ShowAtlantisAndDesert = false;
  int ShowAtlantisAndDesertVersion = -1;

  /// Returns a copy that shares the records, but not the trees in `HierarchyData`.
  std::shared_ptr<SaveDatabase> Clone() const;

  // Saving a place
  void SaveScene(const Tree& hierarchy, const std::vector<Record>& savedata);
  void SaveDock(const Tree& hierarchy, const std::vector<Record>& savedata);  ///< replaces the dock's old content
  void RemoveDataOfScene(int sceneId);  ///< removes the records of a place, but keeps its tree
  void ClearDockData();
  void AddHierarchy(const Tree& hierarchy);
  void AddData(const Record& data);
  /// Registers a friend in the place that his record names, and removes him from his former place. But if he is in the dock only
  /// because his own place isn't open, returns him to that place. Ignores things.
  void ProcessAnimalData(const Record& data);
  /// If a friend exists twice, keeps only the one that `AnimalData` lists. Also removes friends who are in no place from
  /// `AnimalData`.
  void KeepEachFriendOnce();
  /// Moves friends to the places that they travel to, with everything that they hold.
  void AddPortalData(const std::vector<PortalData>& dataList);
  void AddOrphinData(const Record& orphin);
  void RemoveOrphinData(const Record& orphin);
  void SaveTimeState(TimeState currentTime);
  void SetSignature(int gameDataVersion);
  void AddDockedData(const Record& data);
  void AddDockHierarchy(const Tree& hierarchy);

  // Building a place
  SaveRecords* GetSceneItemData(int sceneId);  ///< null if the place isn't in the save
  Tree GetSceneHierarchyData(int sceneId) const;
  SaveRecords* GetDockItemData() { return GetSceneItemData(0); }
  /// Gets what the dock shows in this place: all friends who are elsewhere, with everything that they hold.
  void GetDockData(SaveRecords& records, Tree& tree, int sceneId);
  /// Returns the records from all places of the pack `gameId`, and those of the running pack's objects without a place, by id.
  SaveRecords GetGameItemData(int gameId) const;
  TimeState GetCurrentTimeState() const;
  /// Called before a place opens. Friends can have homes in several places: brings those who live here according to `defaults`,
  /// unless the child has moved them. Things of their other home stay there. Returns the friends' ids. Their nodes are children of
  /// the place's root.
  std::set<std::string> BringFriendsHome(int sceneId, const SaveDatabase& defaults);

  // Adding and removing packs
  void RemoveDataOfGame(const std::string& gameName);
  void InsertDefaultGameData(const SaveDatabase& defaultGameData);
  void AddGameData(const std::map<int, SaveRecords>& itemData);
  void AddGameHierarchy(const std::map<int, Tree>& hierarchyData);
  void AddSceneData(int sceneid, const SaveRecords& records);
  /// Registers the friends of an added pack. If a friend was already elsewhere in the save, removes him from the added places.
  void OverwriteAnimalLocationData(const std::map<AnimalType, AnimalLocationData>& newAnimalLocationData);

  // Single places
  /// Copies a missing place from another database, without the friends and things that are already elsewhere in this one.
  void InsertScene(int sceneId, const SaveDatabase& from);
  /// Resets a place to its content in `defaults`. Things and friends from other places go home.
  void ResetScene(int sceneId, const SaveDatabase& defaults);
  bool HasScene(int sceneId) const { return ItemData.contains(sceneId) || HierarchyData.contains(sceneId); }
  /// Returns the number of the place that contains the object with this id. No value if none does.
  std::optional<int> FindRecord(const std::string& uniqueId) const;
  /// True if a monster hides in this place, or will hide there when it opens next. `hideThere` are the monsters who hide there in a
  /// new game. Other hidden friends don't count.
  bool HidesMonster(int sceneId, const std::set<AnimalType>& hideThere) const;

  /// Numbers of the places that have changed since the file was read or written.
  std::set<int> changedScenes;
  /// `usage` is above 0 if the child has moved the friend. `things` describes him and everything that he holds; see SavedThings.
  struct FriendState {
    int usage = 0;
    std::string things;
  };
  using FriendStates = std::map<AnimalType, FriendState>;
  FriendState StateOf(AnimalType type) const;
  FriendStates StateOfFriends() const;

 private:
  friend class KeepUnread;
  void RenameRecord(int sceneId, const std::string& from, const std::string& to);
  Record FindFriend(AnimalType type) const;  // null if the friend is in no place
  std::vector<const AnimalSaveData*> FindFriendsToBringHome(int sceneId, const SaveDatabase& defaults) const;
  void LeaveWhatBelongsTo(int sceneId, const Tree& friendsNode, SaveRecords& luggage);
  void MoveIn(int sceneId, const Tree& friendsNode, const SaveRecords& luggage);
  void MoveAnimalBackFromDock(const Record& data, int home);
  /// Removes an object and everything on it from a place. Returns its tree, and adds the records to `taken`.
  Tree TakeOut(int sceneId, const std::string& id, SaveRecords& taken);
  void SendHomeWhatIsOn(const std::string& id, const SaveRecords& taken);
  void AddSavedGame(const std::string& gameName);
  SaveRecords* Records(int sceneId);  // null if the place has none
};

}  // namespace QX::Vesk::Core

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

/// All that the family's editions remember, as it lies in the save file: for each place a tree of ids and a
/// record for each thing, where every character is, and the things that have lost their place ("orphans")
/// and go back home when their home is built next.
///
/// A record that this build can't read, because a newer edition wrote it or the file is damaged, is an
/// UnreadSaveData. It is no ItemSaveData, so whoever builds a place passes it over; it is never lost.
class SaveDatabase : public StoredObject {
  DESCRIBED(SaveDatabase, StoredObject, "QX.Vesk.Core.SaveDatabase")
 public:
  using Tree = std::shared_ptr<Core::HierarchyData>;
  using Record = std::shared_ptr<Core::SaveData>;
  struct AnimalLocationData {
    std::string UniqueDataID;
    int CurrentSceneID = 0;  ///< location; 0 is the dock
    void Describe(Description& d);
  };

  SaveDataSignature signature;
  std::map<int, SaveRecords> ItemData;            ///< by location
  std::map<int, Tree> HierarchyData;              ///< by location
  std::map<AnimalType, AnimalLocationData> AnimalData;
  std::map<std::string, std::vector<Record>> OrphanItems;  ///< by the name of their home's pack
  std::vector<std::string> SavedGames;            ///< packs that the file holds data of
  std::map<Games, TimeState> DayNightData;
  VeskSeason CurrentSeason = VeskSeason::Normal;
  int CurrentSeasonVersion = -1;
  bool ShowAtlantisAndDesert = false;
  int ShowAtlantisAndDesertVersion = -1;

  /// A database of its own, though with the same records.
  std::shared_ptr<SaveDatabase> Clone() const;

  // Saving a place
  void SaveScene(const Tree& hierarchy, const std::vector<Record>& savedata);
  void SaveDock(const Tree& hierarchy, const std::vector<Record>& savedata);  ///< replaces what was in it
  void RemoveDataOfScene(int sceneId);  ///< its records; the tree stays
  void ClearDockData();
  void AddHierarchy(const Tree& hierarchy);
  void AddData(const Record& data);
  /// Every character exists once: takes it away from wherever it was registered before.
  void ProcessAnimalData(const Record& data);
  /// After changes from outside: of those of one kind only the registered one stays, whatever their ids are, and
  /// whoever is nowhere is registered no more.
  void KeepEachFriendOnce();
  /// Moves characters, with all they hold, to the places that they have left for.
  void AddPortalData(const std::vector<PortalData>& dataList);
  void AddOrphinData(const Record& orphin);
  void RemoveOrphinData(const Record& orphin);
  void SaveTimeState(TimeState currentTime);
  void SetSignature(int gameDataVersion);
  void AddDockedData(const Record& data);
  void AddDockHierarchy(const Tree& hierarchy);

  // Building a place
  SaveRecords* GetSceneItemData(int sceneId);  ///< null when there are none
  Tree GetSceneHierarchyData(int sceneId) const;
  SaveRecords* GetDockItemData() { return GetSceneItemData(0); }
  /// What the dock of a place shows: all characters that are elsewhere.
  void GetDockData(SaveRecords& records, Tree& tree, int sceneId);
  /// A pack's records by id, and the running pack's orphans.
  SaveRecords GetGameItemData(int gameId) const;
  TimeState GetCurrentTimeState() const;
  /// Whoever a child hasn't moved is wherever she looks, if he is at home there by `defaults`. Takes those who are elsewhere out
  /// of their places, where what was ready for them waits, and gives their ids. Their nodes are at the top of this place's tree.
  std::set<std::string> CallRegulars(int sceneId, const SaveDatabase& defaults);

  // Packs that come and go
  void RemoveDataOfGame(const std::string& gameName);
  void InsertDefaultGameData(const SaveDatabase& defaultGameData);
  void AddGameData(const std::map<int, SaveRecords>& itemData);
  void AddGameHierarchy(const std::map<int, Tree>& hierarchyData);
  void AddSceneData(int sceneid, const SaveRecords& records);
  /// Whoever is new to the family moves in. The others stay where they live, with all that is theirs.
  void OverwriteAnimalLocationData(const std::map<AnimalType, AnimalLocationData>& newAnimalLocationData);

  // Single places
  /// Gives a place that is missing here its content from another database. What is already elsewhere stays there.
  void InsertScene(int sceneId, const SaveDatabase& from);
  /// Puts one place back to how `defaults` has it. Things from other places go home, characters included.
  void ResetScene(int sceneId, const SaveDatabase& defaults);
  bool HasScene(int sceneId) const { return ItemData.contains(sceneId) || HierarchyData.contains(sceneId); }
  /// The place that holds a thing with this id, if any does.
  std::optional<int> FindRecord(const std::string& uniqueId) const;
  /// Now, or as soon as the place opens: a monster whom no child has found. `hideThere` are those of the new game. Friends who hide
  /// don't count: they are met elsewhere, too, and hide no more once a child has moved them there.
  bool HidesSomebody(int sceneId, const std::set<AnimalType>& hideThere) const;

  /// Places whose content changed since the file was read or written.
  std::set<int> changedScenes;
  /// How a friend is, with all that is on him.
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
  Record FindFriend(AnimalType type) const;  // null when he is in no place
  std::vector<const AnimalSaveData*> AbsentRegulars(int sceneId, const SaveDatabase& defaults) const;
  void LeaveWhatBelongsTo(int sceneId, const Tree& friendsNode, SaveRecords& luggage);
  void MoveIn(int sceneId, const Tree& friendsNode, const SaveRecords& luggage);
  void MoveAnimalBackFromDock(const Record& data, int home);
  /// Takes something away with all that is on it, whose records are then in `taken`.
  Tree TakeOut(int sceneId, const std::string& id, SaveRecords& taken);
  void SendHomeWhatIsOn(const std::string& id, const SaveRecords& taken);
  void AddSavedGame(const std::string& gameName);
  SaveRecords* Records(int sceneId);  // null when there are none
};

}  // namespace QX::Vesk::Core

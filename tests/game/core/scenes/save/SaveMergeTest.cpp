/*
 * Simulates two games that are open at once and share one save file, and checks that the latest
 * change to a friend wins wherever it was made. Each Window keeps its own database in memory and a
 * snapshot of the friends' states; Save rebuilds the records it shows, merges them with the file
 * by means of MergeSave, and renews the snapshot. The test runs through all series of three
 * changes and lets the outdated window save too, since its old view must not undo the newer
 * change.
 */
#include "game/core/scenes/save/SaveMerge.h"

#include <gtest/gtest.h>

#include <functional>
#include <map>

#include "Family.h"
#include "engine/data/Json.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/SaveReader.h"
#include "game/core/scenes/save/SaveWriter.h"

namespace QX::Vesk::Core {
namespace {

constexpr const char* Cow = "20000COW00000";

// The text must be valid, because the parsed result is used without a check. The cast needs none,
// as the reader was asked for a SaveDatabase.
std::shared_ptr<SaveDatabase> Read(const std::string& file) {
  return std::static_pointer_cast<SaveDatabase>(SaveReader(*Json::Parse(file)).Read(SaveDatabase::Info()));
}

/// A running game that shows the friend Cow in its open place or in its dock.
struct Window {
  const char* game;
  const char* place;
  int location;
  std::string toy;  ///< id of a toy that the cow holds or that lies in the place
  bool isHere;
  AnimalCostumeType costume{};
  int usage = 0;
  bool holdsToy = false;
  std::shared_ptr<SaveDatabase> memory{};
  // How the friends were when this window last opened or saved. MergeSave compares against it to
  // tell this window's own changes from old data.
  SaveDatabase::FriendStates friendsBefore{};

  void Open(Family& family, const std::string& file) {
    family.Play(game, place);
    memory = Read(file);
    friendsBefore = memory->StateOfFriends();
  }
  /// Merges what this game shows into `file`, which may contain the other game's changes.
  void Save(Family& family, std::string& file) {
    // Both windows share one process, so each has to make its game the running one again before it
    // creates records.
    family.Play(game, place);
    const auto cow = Family::Character(AnimalType::Cow, Cow, 20300);
    cow->ItemId = 102;
    cow->costumeType = costume;
    cow->usage = usage;
    std::vector<SaveDatabase::Record> records, hers{cow};
    (holdsToy ? hers : records).push_back(Family::Thing(toy, location));
    std::string things = holdsToy ? "" : toy + " ", her = Cow;
    if (holdsToy) her += "(" + toy + ")";
    if (isHere) {
      things += her;
      records.insert(records.end(), hers.begin(), hers.end());
      hers.clear();
    }
    // Only records in the place get its location. If the cow is in the dock, `hers` is still
    // filled and she and her toy keep theirs.
    for (auto& record : records) record->LocationId = location;
    // The old records go first. Otherwise a cow or toy that has left the place would remain in it.
    memory->RemoveDataOfScene(location);
    memory->SaveScene(Family::Tree(std::to_string(location) + "(" + things + ")"), records);
    memory->SaveDock(Family::Tree(isHere ? "0" : "0(" + her + ")"), hers);
    // The merge works on a copy, so the other game's changes reach the file but not this window's
    // memory. That is what makes it outdated.
    const auto all = memory->Clone();
    MergeSave(*all, *Read(file), friendsBefore);
    file = SaveWriter().Write(*all);
    // From here on, only later changes count as made by this window.
    memory->changedScenes.clear();
    friendsBefore = memory->StateOfFriends();
  }
};

/// Tries all series of three changes to the cow, each made in one of two open games.
TEST(SaveMergeTest, TheLastChangeToAFriendCounts) {
  // Quorra counts costumes up in ones and Ostrel in tens (1, 2, 3 or 10, 20, 30), so a costume
  // tells which window it came from.
  const std::vector<std::pair<const char*, std::function<void(Window&)>>> deeds{
      {"fetches her", [](Window& in) { in.isHere = true; }},
      {"dresses her", [](Window& in) { in.costume = AnimalCostumeType(int(in.costume) + (in.game[0] == 'Q' ? 1 : 10)); }},
      {"gives her the toy, or takes it", [](Window& in) { in.holdsToy = !in.holdsToy; }}};
  const int kinds = 2 * int(deeds.size());
  Family family;
  SaveDatabase fresh;
  for (auto* game : {"Ostrel", "Quorra"}) {
    family.Play(game);
    fresh.InsertDefaultGameData(*SaveDataManager::LoadDefaultData(false));
  }
  for (int story = 0; story < kinds * kinds * kinds; ++story) {
    std::string file = SaveWriter().Write(fresh), told;
    Window windows[] = {{"Quorra", "ToyStore", 20300, "20000DRUM0000", true}, {"Ostrel", "House1", 10100, "10000BALL0000", false}};
    for (auto& window : windows) window.Open(family, file);
    // Reads the story's number as three digits of base six, the lowest first. Story 17 is 5, 2, 0:
    // Ostrel moves the toy (17 % 2 = 1, 5 / 2 = 2), then Quorra dresses the cow, then Quorra
    // fetches her.
    for (int chapter = 0, rest = story; chapter < 3; ++chapter, rest /= kinds) {
      Window &played = windows[rest % 2], &other = windows[1 - rest % 2];
      auto& [name, deed] = deeds[size_t(rest % kinds / 2)];
      told += std::string(played.game) + " " + name + ", ";
      deed(played);
      ++played.usage;
      // The other window saves after the played one, twice, with its outdated view.
      for (auto* window : {&played, &other, &played, &other}) window->Save(family, file);

      const auto save = Read(file);
      // If the played window shows her in the dock, the save itself must tell the place where she
      // is.
      const int place = played.isHere ? played.location : save->AnimalData[AnimalType::Cow].CurrentSceneID;
      ASSERT_EQ(save->FindRecord(Cow), place) << told;
      EXPECT_EQ(NameOf(std::static_pointer_cast<AnimalSaveData>(save->ItemData[place][Cow])->costumeType), NameOf(played.costume)) << told;
      SaveRecords hers;
      HierarchyHelper::GetSaveDataFromHierarchy(HierarchyHelper::GetHierarchyFromId(save->HierarchyData[place], Cow), save->ItemData[place], hers);
      EXPECT_EQ(hers.contains(played.toy), played.holdsToy) << told;
      // Counts records in places and among orphans together, so a lost or doubled cow or toy is
      // noticed.
      std::map<std::string, int> count;
      for (auto& [_, records] : save->ItemData) for (auto& [id, record] : records) ++count[id];
      for (auto& [_, orphans] : save->OrphanItems) for (auto& record : orphans) ++count[record->UniqueId];
      for (const std::string& id : {std::string(Cow), windows[0].toy, windows[1].toy}) EXPECT_EQ(count[id], 1) << told << id;
      if (HasFailure()) return;
    }
  }
}

}  // namespace
}  // namespace QX::Vesk::Core

/*
 * Tests how the save survives damaged files, full or hanging disks, a killed process and several
 * editions that write to it. Many tests save, change a file by hand, restart through
 * Family::Play() and then look at the places and at `OrphanItems`. The present save is
 * savedata.json, the good one before it is savedata.last.json, and a broken one is put aside as
 * savedata.broken.json. If another edition has written in the meantime, Manager::SaveData() joins
 * both states and leaves the result in the database it was given. Because the manager keeps its
 * database in memory, a test must restart or ask for a new load to see the file.
 */
#include <fcntl.h>
#include <gtest/gtest.h>
#include <signal.h>
#include <sys/file.h>
#include <sys/resource.h>
#include <sys/stat.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>

#include "Family.h"
#include "engine/data/Asset.h"
#include "engine/data/Json.h"
#include "game/core/scenes/save/DiskWatch.h"
#include "game/core/scenes/save/SaveDataParseManager.h"
#include "game/core/scenes/save/SaveReader.h"
#include "game/core/scenes/save/SaveWriter.h"

namespace QX::Vesk::Core {
namespace {

using Manager = SaveDataManager;

// Looks for a part of a line, so tests don't depend on the full wording of a message.
bool Logged(const std::vector<std::string>& log, const std::string& part) {
  return std::ranges::any_of(log, [&](auto& line) { return line.find(part) != line.npos; });
}

/// Puts a thing into a place and saves.
void Place(const std::string& id, int location) {
  auto database = Manager::LoadData(false);
  std::vector<SaveDatabase::Record> records;
  // The records are collected before RemoveDataOfScene() takes them out of the database. The place
  // must already be in the save, because the pointer isn't checked.
  for (auto& [_, record] : *database->GetSceneItemData(location)) records.push_back(record);
  records.push_back(Family::Thing(id, location));
  auto tree = database->GetSceneHierarchyData(location);
  tree->children->push_back({std::make_shared<HierarchyData>(id), 0});
  // SaveScene() is given the complete contents, old and new, so the old state of the place is
  // removed first.
  database->RemoveDataOfScene(location);
  database->SaveScene(tree, records);
  Manager::SaveData(database);
}

TEST(SaveFileTest, OnlyANewGameHasTheDefaultData) {
  Family family;
  auto database = Manager::LoadData(false);
  EXPECT_EQ(Family::Show(database->HierarchyData[10100]), "10100(10000BROLLO0(10000CUP00000))");
  // The second call returns the same object, not an equal one. Tests can therefore change it and
  // save it later.
  EXPECT_EQ(Manager::LoadData(false), database);
  Place("10000NEW", 10200);
  EXPECT_EQ(family.Read("savedatamodifier.json"), "Ostrel_End");
  // Drops the database in memory, so the next line proves that the new thing is in the file.
  family.Play("Ostrel");
  EXPECT_EQ(Family::Show(Manager::LoadData(false)->HierarchyData[10200]), "10200(10000CHAIR000 10000NEW)");
  database = Manager::LoadData(false);
  Files::Delete(family.File("savedata.json"));
  EXPECT_EQ(Manager::LoadData(true), database);  // without a file, the database in memory is used
}

TEST(SaveFileTest, TheGameEndsIfTheDiskHangs) {
  Family family;
  // Shortens the wait for the disk. The value is set back at the end, because it is static and
  // would affect later tests.
  DiskWatch::patience = 0.2;
  const int held = open(family.File("savedata.json.tmp").c_str(), O_WRONLY | O_CREAT, 0666);
  // A lock of flock() belongs to the opened file. The save opens the file again and therefore
  // waits for this lock even in the same process, which looks like a disk that doesn't answer.
  ASSERT_EQ(flock(held, LOCK_EX), 0);
  // EXPECT_EXIT compares the message with what the ending process prints to stderr, so the log
  // must not be quiet.
  Log::SetQuiet(false);
  // Saves on the saving thread and then waits for it. The second check saves through SaveData()
  // instead, and both ways must end the process.
  const auto inPlay = [] { Manager::SaveCopy([](auto& memory) { return memory.Clone(); }), Manager::FinishCopy(); };
  EXPECT_EXIT(inPlay(), testing::ExitedWithCode(3), "disk hasn't answered");
  EXPECT_EXIT(Manager::SaveData(Manager::LoadData(false)), testing::ExitedWithCode(3), "disk hasn't answered");
  Log::SetQuiet(true);
  close(held);
  DiskWatch::patience = 30;
}

TEST(SaveFileTest, ABrokenFileLosesAtMostTheLastSave) {
  Family family;
  Place("10000FIRST", 10200);
  // The second save makes the first one the last good file, which holds the first thing but not
  // the second.
  Place("10000SECOND", 10200);
  const std::string sound = family.Read();
  std::string flipped = sound;
  // Turns "ItemData" into "It"mData", so a single changed character breaks the text in the middle
  // of a large file.
  flipped[flipped.find("\"ItemData\"") + 3] = '"';
  const std::string twoThings = "10200(10000CHAIR000 10000FIRST)";
  // Covers empty files, valid JSON of the wrong shape, files cut in half, text after the end and
  // blocks of zeros. The 100000 open brackets would exhaust the stack of a parser that calls
  // itself for each level without a limit.
  for (const std::string& broken : std::vector<std::string>{"", "{", "[]", "{}", "null", "\0\0\0\0", sound.substr(0, sound.size() / 2),
                                                           sound + "}", flipped, std::string(100000, '['),
                                                           std::string(5000, '\0')}) {
    family.Write(broken);
    family.Play("Ostrel");
    family.stage.TakeLog();
    EXPECT_EQ(Family::Show(Manager::LoadData(false)->HierarchyData[10200]), twoThings) << broken.substr(0, 50);
    const auto log = family.stage.TakeLog();
    EXPECT_TRUE(Logged(log, "going back to the last good one"));
    EXPECT_TRUE(Logged(log, "savedata.json")) << "no message names the broken file: " << broken.substr(0, 50);
    // The broken file is kept unchanged under another name.
    EXPECT_EQ(family.Read("savedata.broken.json"), broken);
    // The next save mustn't replace the last good file with the broken one.
    Manager::SaveData(Manager::LoadData(false));
    family.Write("broken again");
    // The file is broken once more after a save. The same two things must come back, so the last
    // good file must still be good.
    family.Play("Ostrel");
    EXPECT_EQ(Family::Show(Manager::LoadData(false)->HierarchyData[10200]), twoThings);
  }
  // Without a good file, a new game begins.
  family.Write("{");
  Files::Delete(family.File("savedata.last.json"));
  family.Play("Ostrel");
  EXPECT_EQ(Family::Show(Manager::LoadData(false)->HierarchyData[10200]), "10200(10000CHAIR000)");
}

TEST(SaveFileTest, ABrokenFileIsReplacedByTheOtherGamesNewerCopy) {
  Family family;
  Place("10000MINE", 10200);
  // Keeps both states as text: `mine` has one new thing, and `theirs` has that one and another.
  const std::string mine = family.Read();
  Place("10000THEIRS", 10200);
  const std::string theirs = family.Read();
  // This game reads the save. Then the other game writes twice, and its second file is broken.
  family.Write(mine);
  Manager::ResetStatics();
  // Brings the older state into memory, as if this game had been running since then.
  Manager::LoadData(false);
  Files::Write(family.File("savedata.last.json"), theirs);
  family.Write(theirs.substr(0, theirs.size() / 2));
  // Half of the newest file is missing, so it can't be read. The last good file is still newer
  // than the memory, and its second thing must arrive.
  Manager::CatchUp();
  EXPECT_EQ(Family::Show(Manager::LoadData(false)->HierarchyData[10200]), "10200(10000CHAIR000 10000MINE 10000THEIRS)");
}

TEST(SaveFileTest, ABrokenRecordResetsOnlyOneThing) {
  Family family;
  Place("10000BOX", 10200);
  // Changes the first match in the file and restarts. The assertion inside leaves only this
  // function, not the whole test.
  auto damage = [&](const std::string& from, const std::string& to) {
    std::string text = family.Read();
    const size_t at = text.find(from);
    ASSERT_NE(at, text.npos) << from;
    family.Write(text.replace(at, from.size(), to));
    family.Play("Ostrel");
  };
  // A thing or friend with a damaged record returns to its first place.
  damage(R"("UniqueId":"10000CHAIR000","LocationId":10200)", R"("UniqueId":"10000CHAIR000","LocationId":"here")");
  auto database = Manager::LoadData(false);
  // Only the chair's location is unreadable. The box beside it stays.
  EXPECT_EQ(Family::Show(database->HierarchyData[10200]), "10200(10000BOX)");
  ASSERT_EQ(database->OrphanItems["Ostrel"].size(), 1u);
  EXPECT_TRUE(std::dynamic_pointer_cast<ItemSaveData>(database->OrphanItems["Ostrel"][0]));
  // The orphans are saved too, so they add up: the chair is number 0, Brollo becomes 1 and the cup
  // 2.
  Manager::SaveData(database);
  damage(R"("animalType":"Brollo")", R"("animalType":"Brullo")");
  database = Manager::LoadData(false);
  // Brollo's type is unknown, so he is taken out, and the cup he carried moves up to the top
  // level.
  EXPECT_EQ(Family::Show(database->HierarchyData[10100]), "10100(10000CUP00000)");
  EXPECT_FALSE(database->AnimalData.contains(AnimalType::Brollo));
  ASSERT_EQ(database->OrphanItems["Ostrel"].size(), 2u);
  EXPECT_EQ(database->OrphanItems["Ostrel"][1]->UniqueId, "10000BROLLO0");
  // The cup must stay if only its entry in `HierarchyData` is damaged.
  Manager::SaveData(database);
  damage(R"({"dataId":"10000CUP00000","children":{}})", "17");
  // The tree has lost the cup, but its record still names the place, which is enough to put it
  // back.
  database = Manager::LoadData(false);
  EXPECT_EQ(Family::Show(database->HierarchyData[10100]), "10100(10000CUP00000)");
  // The cup's record is stored under another id.
  Manager::SaveData(database);
  damage(R"("10000CUP00000":{"$type")", R"("10000OTHER":{"$type")");
  database = Manager::LoadData(false);
  // The key in the list decides the id in the place. The cup's own id is then nowhere in a place,
  // so the cup is listed to return home.
  EXPECT_EQ(Family::Show(database->HierarchyData[10100]), "10100(10000OTHER)");
  ASSERT_EQ(database->OrphanItems["Ostrel"].size(), 3u);
  EXPECT_EQ(database->OrphanItems["Ostrel"][2]->UniqueId, "10000CUP00000");
  // The cup's record has lost its id.
  Manager::SaveData(database);
  damage(R"("UniqueId":"10000CUP00000")", R"("UniqueId":"")");
  database = Manager::LoadData(false);
  // The cup must be listed exactly once: neither lost with its id nor added twice.
  EXPECT_EQ(std::ranges::count(database->OrphanItems["Ostrel"], "10000CUP00000", [](auto& o) { return o->UniqueId; }), 1);
}

TEST(SaveFileTest, DamageInAnyPlaceLosesNoThings) {
  // The first text is the key of the cup's record, and the second is the beginning of the dock's
  // tree.
  const std::string record = R"("10000CUP00000":{"$type")", tree = R"({"Key":0,"Value":{"dataId":"0")";
  for (const bool inDock : {true, false})
    for (const std::string& damaged : {record, tree})
      for (const std::string first : {"Ostrel", "Quorra"}) {
        // The second text names place 0, so this damage is possible only in the dock.
        if (!inDock && damaged == tree) continue;
        SCOPED_TRACE(damaged + (inDock ? " in the dock, " : " elsewhere, ") + first);
        Family family;
        family.Play("Quorra", "ToyStore");
        Manager::SaveData(Manager::LoadData(false));
        family.Play("Ostrel", "House1");
        auto database = Manager::LoadData(false);
        // Brollo takes his cup to the dock or to the toy store.
        const int place = inDock ? 0 : 20300;
        database->RemoveDataOfScene(10100);
        database->SaveScene(Family::Tree("10100"), {});
        auto brollo = Family::Character(AnimalType::Brollo, "10000BROLLO0", 10100);
        auto cup = Family::Thing("10000CUP00000", 10100);
        // Both are now away from home, either in the dock or in a place of the other pack.
        brollo->LocationId = cup->LocationId = place;
        database->SaveScene(Family::Tree(std::to_string(place) + "(10000BROLLO0(10000CUP00000))"), {brollo, cup});
        ASSERT_TRUE(Manager::SaveData(database));

        std::string text = family.Read();
        const size_t at = text.find(damaged);
        ASSERT_NE(at, text.npos);
        // The 15 characters are the cup's id with its quotes. The record is now stored under an id
        // that no tree contains.
        if (damaged == record) text.replace(at, 15, "\"S-X\"");
        else text.replace(at, 6, "{\"Kex\"");
        family.Write(text);
        // Either edition may be the first to open the broken file. If it is Quorra, it must repair
        // things of Ostrel too, as Ostrel then sees only the repaired save.
        family.Play(first);
        database = Manager::LoadData(false);
        EXPECT_EQ(family.Read("savedata.broken.json"), text);
        ASSERT_TRUE(Manager::SaveData(database));
        family.Play("Ostrel");
        database = Manager::LoadData(false);
        EXPECT_TRUE(database->AnimalData.contains(AnimalType::Brollo));
        // The cup must be on its way home and, as checked below, in no place at the same time, or
        // it would exist twice.
        const auto home = std::ranges::find(database->OrphanItems["Ostrel"], "10000CUP00000", [](auto& o) { return o->UniqueId; });
        ASSERT_NE(home, database->OrphanItems["Ostrel"].end());
        EXPECT_EQ((*home)->DefaultLocationId, 10100);  // the cup returns to House1
        EXPECT_FALSE(database->FindRecord("10000CUP00000"));
        EXPECT_EQ(family.Read("savedata.broken.json"), text) << "the repaired save must not count as broken again";
      }
}

TEST(SaveFileTest, ARecordOfTheWrongKindCountsAsBroken) {
  const std::string type = R"("$type":"QX.Vesk.Core.)", sound = type + "ItemSaveData\"";
  // Each pair replaces a part of the chair's record: the class by a more general one, by that of a
  // friend or of a camera, or by no class at all, and then the item number by one that isn't the
  // chair's.
  for (const auto& [from, kind] : std::vector<std::pair<std::string, std::string>>{{sound, type + "SaveData\""},
           {sound, type + "AnimalSaveData\""}, {sound, type + "CameraSaveData\""}, {sound, "\"x\":0"}, {"\"ItemId\":10203", "\"ItemId\":7"}}) {
    Family family;
    Place("10000BOX", 10200);
    std::string text = family.Read();
    // The search starts at the chair's record, so the same text in the records of other things
    // stays unchanged.
    family.Write(text.replace(text.find(from, text.find("\"10000CHAIR000\":{")), from.size(), kind));
    family.Play("Ostrel");
    auto database = Manager::LoadData(false);
    EXPECT_EQ(Family::Show(database->HierarchyData[10200]), "10200(10000BOX)") << kind;
    ASSERT_EQ(database->OrphanItems["Ostrel"].size(), 1u) << kind;
    // The class must be exactly this one. A record of a derived class would mean that the wrong
    // kind was kept.
    EXPECT_EQ(&database->OrphanItems["Ostrel"][0]->GetClass(), &ItemSaveData::Info()) << kind;
    EXPECT_FALSE(database->FindRecord("10000CHAIR000")) << kind;
  }
}

TEST(SaveFileTest, AThingInTwoPlacesIsKeptOnce) {
  Family family;
  Place("10000BOX", 10200);
  Place("10000BOX", 10100);
  family.Play("Ostrel");
  auto database = Manager::LoadData(false);
  // Either place may keep the box, but only one of them, and the trees must agree with the
  // records.
  EXPECT_EQ(database->ItemData[10100].count("10000BOX") + database->ItemData[10200].count("10000BOX"), 1u);
  const std::string trees = Family::Show(database->HierarchyData[10100]) + Family::Show(database->HierarchyData[10200]);
  // The first and the last match are the same if the id appears only once in both trees together.
  EXPECT_EQ(trees.find("10000BOX"), trees.rfind("10000BOX")) << trees;
}

TEST(SaveFileTest, APlaceWhoseNumberBecameZeroKeepsItsThings) {
  // Damages the number in the records and the tree together, then in each alone. If only one is
  // damaged, the other still tells the number.
  for (const std::vector<std::string>& damaged : {std::vector<std::string>{"ItemData", "HierarchyData"}, {"ItemData"}, {"HierarchyData"}}) {
    Family family;
    Place("10000ODD", 10200);
    Place("10000BOX", 10200);
    std::string text = family.Read();
    // The 12 characters are the beginning of the entry up to 10200. The new number 0 is that of
    // the dock, so the place isn't unreadable but seems to be another one.
    for (auto& part : damaged) text.replace(text.find("{\"Key\":10200", text.find("\"" + part + "\":[")), 12, "{\"Key\":0");
    const std::string odd = R"("UniqueId":"10000ODD","LocationId":)";
    // Moves one record to 10300. The place must be recognised although its things don't all name
    // the same one: the chair and the box still say 10200.
    text.replace(text.find(odd) + odd.size(), 5, "10300");
    family.Write(text);
    family.Play("Ostrel");
    auto database = Manager::LoadData(false);
    EXPECT_EQ(Family::Show(database->HierarchyData[10200]), "10200(10000CHAIR000 10000ODD 10000BOX)") << damaged.front();
    EXPECT_TRUE(database->ItemData[10200].contains("10000BOX")) << damaged.front();
    // The things must not also stay in the dock, where the damaged number put them.
    EXPECT_FALSE(database->ItemData[0].contains("10000BOX")) << damaged.front();
  }
}

TEST(SaveFileTest, AMissingPlaceComesFromTheLastGoodFile) {
  Family family;
  Place("10000ONE", 10200);
  Place("10000TWO", 10100);
  std::string text = family.Read();
  // Without "Key", the entry for 10200 has no number in either part, and the place is missing from
  // the file.
  for (auto* part : {R"("ItemData":[)", R"("HierarchyData":[)"})
    text.replace(text.find("{\"Key\":10200", text.find(part)), 12, "{\"Kex\":10200");
  family.Write(text);
  family.Play("Ostrel");
  auto database = Manager::LoadData(false);
  EXPECT_EQ(Family::Show(database->HierarchyData[10100]), "10100(10000BROLLO0(10000CUP00000) 10000TWO)");
  // The last good file was written before 10000TWO was placed, but it has 10200 with 10000ONE. The
  // two places come from different files, so the newer thing in 10100 isn't lost either.
  EXPECT_EQ(Family::Show(database->HierarchyData[10200]), "10200(10000CHAIR000 10000ONE)");
}

TEST(SaveFileTest, AFullDiskLeavesTheOldSaveIntact) {
  Family family;
  Place("10000KEPT", 10200);
  const std::string before = family.Read();
  // No file may grow beyond 200 bytes, so the write fails midway as it would on a full disk.
  const rlimit little{200, RLIM_INFINITY};
  rlimit usual;
  getrlimit(RLIMIT_FSIZE, &usual);
  // The default action of this signal ends the process. If it is ignored, write() returns an error
  // instead, which the save must handle.
  const auto handler = signal(SIGXFSZ, SIG_IGN);
  setrlimit(RLIMIT_FSIZE, &little);
  Place("10000NEW", 10200);
  // Only the soft limit was lowered, so it can be raised again.
  setrlimit(RLIMIT_FSIZE, &usual);
  signal(SIGXFSZ, handler);
  EXPECT_TRUE(Logged(family.stage.TakeLog(), "Problem during saving, current process not saved."));
  // The failed write must not have touched the present file.
  EXPECT_EQ(family.Read(), before);
  // Changes that couldn't be written must survive when the old file is read again.
  EXPECT_TRUE(Manager::SaveData(Manager::LoadData(true)));
  family.Play("Ostrel");
  EXPECT_EQ(Family::Show(Manager::LoadData(false)->HierarchyData[10200]), "10200(10000CHAIR000 10000KEPT 10000NEW)");
}

/// Continues a test as an ordinary user, because root could read every file.
struct OrdinaryUser {
  // The process leaves the rights of root for as long as this object lives. It must be created
  // after the Family, so that it is destroyed first and the Family can delete its files with full
  // rights.
  static constexpr uid_t Nobody = 65534;
  OrdinaryUser() {
    if (getuid() != 0) return;
    const std::filesystem::path ours = Platform::Current().SharedFolder();
    // Opens both folders and those above them for other users, because a file can be reached only
    // if every folder on its path can be entered.
    for (std::filesystem::path at : {ours, std::filesystem::path(Resources::Folder())})
      for (; at.has_relative_path() && at != "/tmp"; at = at.parent_path()) chmod(at.c_str(), 0755);
    // The user must own the folder and the files, or chmod() and the saves in the test would fail
    // for the wrong reason.
    EXPECT_EQ(chown(ours.c_str(), Nobody, -1), 0);
    for (auto& file : std::filesystem::directory_iterator(ours)) EXPECT_EQ(chown(file.path().c_str(), Nobody, -1), 0);
    // Changes only the effective user. The real one is still root, which lets the destructor go
    // back.
    EXPECT_EQ(seteuid(Nobody), 0);
  }
  // For a process that didn't start as root, this sets the user it already has.
  ~OrdinaryUser() { EXPECT_EQ(seteuid(getuid()), 0); }
};

TEST(SaveFileTest, AFileThatCantBeReadIsNotOverwritten) {
  for (const std::string then : {"stays", "goes aside", "can be read again"}) {
    SCOPED_TRACE(then);
    Family family;
    Place("10000FIRST", 10200);
    Place("10000KEPT", 10200);
    const OrdinaryUser user;
    const std::string before = family.Read(), file = family.File("savedata.json"), folder = Platform::Current().SharedFolder();
    // The files exist but can't be opened, which is different from a new game without files and
    // from broken contents.
    for (auto* name : {"savedata.json", "savedata.last.json"}) chmod(family.File(name).c_str(), 0);
    family.Play("Ostrel");
    // The game can be played, but with the default contents. These must not replace the save that
    // couldn't be read.
    EXPECT_EQ(Family::Show(Manager::LoadData(false)->HierarchyData[10200]), "10200(10000CHAIR000)");
    // In a folder without write permission, the unread file can't be renamed, so the save must
    // fail and leave it where it is.
    if (then == "stays") chmod(folder.c_str(), 0555);
    if (then == "can be read again") chmod(file.c_str(), 0644);
    // In the other two cases the save succeeds: it either moves the unread file aside or reads it
    // at last and joins it with the memory.
    EXPECT_EQ(Manager::SaveData(Manager::LoadData(false)), then != "stays");
    chmod(folder.c_str(), 0755);
    const std::string kept = then == "goes aside" ? "savedata.unread.json" : "savedata.json";
    chmod(family.File(kept).c_str(), 0644);
    if (then != "can be read again") EXPECT_EQ(family.Read(kept), before);
    else EXPECT_EQ(Family::Show(Manager::LoadData(false)->HierarchyData[10200]), "10200(10000CHAIR000 10000FIRST 10000KEPT)");
  }
}

TEST(SaveFileTest, KillingTheGameDuringASaveLosesNothing) {
  Family family;
  Place("10000KEPT", 10200);
  // Each round kills the process at another moment, to meet different steps of a save.
  for (int round = 0; round < 50; ++round) {
    int saves[2];
    ASSERT_EQ(pipe(saves), 0);
    Manager::FinishCopy();  // waits for the saving thread, whose locks would stay locked in the new process
    const pid_t child = fork();
    if (child == 0) {
      auto database = Manager::LoadData(true);
      for (int i = 0;; ++i) {
        // Changes the length of the file from save to save: 1, 7920, 15839 and so on, and back to
        // 5434 in the eighth. If a shorter text were written over a longer one, remains would be
        // left behind it.
        database->SavedGames = {"Ostrel", std::string(1 + i * 7919 % 50000, 'x')};
        Manager::SaveData(database);
        // Reports each finished save with one byte, the zero that ends the empty text.
        if (write(saves[1], "", 1) != 1) _exit(1);
      }
    }
    close(saves[1]);  // otherwise, read() would wait for ever if the child process ended
    char saved;
    // After four saves, both files exist and the process is surely in the middle of its loop.
    for (int i = 0; i < 4; ++i) ASSERT_EQ(read(saves[0], &saved, 1), 1);
    // Waits from 0 to 49 * 97 = 4753 microseconds.
    usleep(round * 97);
    kill(child, SIGKILL);
    // The files are read only after the process has ended.
    waitpid(child, nullptr, 0);
    close(saves[0]);
    for (auto* name : {"savedata.json", "savedata.last.json"}) {
      // Both files must be complete at any moment, since either may be the one that a restart
      // needs.
      const auto json = Json::Parse(family.Read(name));
      ASSERT_TRUE(json) << name << " after round " << round;
      ASSERT_TRUE(json->Has("ShowAtlantisAndDesertVersion"));
    }
    family.Play("Ostrel");
    ASSERT_EQ(Family::Show(Manager::LoadData(false)->HierarchyData[10200]), "10200(10000CHAIR000 10000KEPT)");
  }
}

TEST(SaveFileTest, TwoEditionsAtOnceLoseNothing) {
  Family family;
  Place("10000OURS", 10100);
  // Loaded before the other game writes, so this database is out of date from here on.
  auto ostrel = Manager::LoadData(false);

  family.Meanwhile("Quorra", "ToyStore", [] {
    // The game Quorra takes the friend Brollo and his cup, and leaves a toy in House2.
    auto quorra = Manager::LoadData(false);
    auto brollo = Family::Character(AnimalType::Brollo, "10000BROLLO0", 10100);
    auto cup = Family::Thing("10000CUP00000", 10100);
    // The records keep their home in 10100, but now name the toy store as their place.
    brollo->LocationId = cup->LocationId = 20300;
    quorra->RemoveDataOfScene(20300);
    quorra->SaveScene(Family::Tree("20300(20000COW00000 10000BROLLO0(10000CUP00000))"),
                      {Family::Character(AnimalType::Cow, "20000COW00000", 20300), brollo, cup});
    auto toy = Family::Thing("20000TOY00000", 20300);
    toy->LocationId = 10200;
    quorra->RemoveDataOfScene(10200);
    quorra->SaveScene(Family::Tree("10200(10000CHAIR000 20000TOY00000)"), {Family::Thing("10000CHAIR000", 10200), toy});
    ASSERT_TRUE(Manager::SaveData(quorra));
  });

  // Ostrel saves its own House2. Quorra's toy isn't in it, and must be kept in `OrphanItems`.
  family.Enter("House2");
  // The process of Quorra has written the file since this game read it.
  EXPECT_TRUE(Manager::IsDataModifiedOutside());
  EXPECT_TRUE(Manager::IsFinishSaveData());
  // This save of House2 knows nothing of the toy that Quorra has put there.
  ostrel->RemoveDataOfScene(10200);
  ostrel->SaveScene(Family::Tree("10200(10000CHAIR000 10000HAT)"),
                    {Family::Thing("10000CHAIR000", 10200), Family::Thing("10000HAT", 10200)});
  ASSERT_TRUE(Manager::SaveData(ostrel));
  // Ostrel has changed only House2. For the other places, the newer state in the file counts, so
  // Brollo and his cup are gone from here.
  EXPECT_EQ(Family::Show(ostrel->HierarchyData[10100]), "10100(10000OURS)");
  EXPECT_EQ(Family::Show(ostrel->HierarchyData[10200]), "10200(10000CHAIR000 10000HAT)");
  EXPECT_EQ(Family::Show(ostrel->HierarchyData[20300]), "20300(20000COW00000 10000BROLLO0(10000CUP00000))");
  EXPECT_EQ(ostrel->AnimalData[AnimalType::Brollo].CurrentSceneID, 20300);
  // The toy was in House2 in the file but isn't in Ostrel's version of the place. It goes to the
  // pack of its home.
  ASSERT_EQ(ostrel->OrphanItems["Quorra"].size(), 1u);
  EXPECT_EQ(ostrel->OrphanItems["Quorra"].front()->UniqueId, "20000TOY00000");

  // The game Quorra moves the cow. She must not stay in the toy store, where the file has her.
  family.Play("Quorra", "ToyStore");
  const auto quorra = Manager::LoadData(false);
  family.Write(family.Read() + " ");  // a changed file counts as written by another edition
  auto cow = Family::Character(AnimalType::Cow, "20000COW00000", 20300);
  cow->LocationId = 20500;
  // Quorra saves only the cow's new place and leaves 20300 as it is. Joining with the file must
  // still take her out of there.
  quorra->RemoveDataOfScene(20500);
  quorra->SaveScene(Family::Tree("20500(20000COW00000)"), {cow});
  ASSERT_TRUE(Manager::SaveData(quorra));
  family.Play("Ostrel");
  auto all = Manager::LoadData(false);
  EXPECT_EQ(Family::Show(all->HierarchyData[20300]), "20300(10000BROLLO0(10000CUP00000))");
  EXPECT_EQ(Family::Show(all->HierarchyData[20500]), "20500(20000COW00000)");
}

TEST(SaveFileTest, FriendsInTheDockKeepOtherGamesChanges) {
  Family family;
  family.Play("Quorra", "ToyStore");
  auto quorra = Manager::LoadData(false);
  quorra->AnimalData[AnimalType::Pig] = {"20000PIG00000", 0};
  quorra->SaveDock(Family::Tree("0(20000PIG00000)"), {Family::Character(AnimalType::Pig, "20000PIG00000", 20300)});
  Manager::SaveData(quorra);
  family.Play("Ostrel", "House1");
  auto ostrel = Manager::LoadData(false);
  // Ostrel now has the cow without a hat and the pig in the dock, the state before Quorra's next
  // changes.
  Manager::SaveData(ostrel);

  family.Meanwhile("Quorra", "ToyStore", [] {  // the cow gets a hat, and the pig leaves the dock
    const auto sibling = Manager::LoadData(false);
    sibling->RemoveDataOfScene(20300);
    sibling->SaveScene(Family::Tree("20300(20000COW00000(20000HAT00000) 20000PIG00000)"),
                       {Family::Character(AnimalType::Cow, "20000COW00000", 20300), Family::Thing("20000HAT00000", 20300),
                        Family::Character(AnimalType::Pig, "20000PIG00000", 20300)});
    Manager::SaveData(sibling);
  });

  SaveRecords shown;
  SaveDatabase::Tree dock;
  // Shows the cow from the toy store and the pig from the dock itself. Both are friends without
  // things, so the cast below is valid for each record.
  ostrel->GetDockData(shown, dock, 10100);
  std::vector<SaveDatabase::Record> records;
  for (auto& [_, record] : shown) {
    // Copies the records, so that the new position doesn't change those in the database.
    auto animal = std::make_shared<AnimalSaveData>(static_cast<AnimalSaveData&>(*record));
    animal->Position.position = {1, 2, 3};
    records.push_back(animal);
  }
  ASSERT_EQ(records.size(), 2u);
  // Reads the file anew, because the database in memory could be right while the file is wrong.
  const auto inFile = [&](int scene) {
    const auto json = Json::Parse(family.Read());
    return Family::Show(std::static_pointer_cast<SaveDatabase>(SaveReader(*json).Read(SaveDatabase::Info()))->HierarchyData[scene]);
  };
  for (int save = 0; save < 2; ++save) {  // saves twice while Ostrel's place stays open
    // The dock still has the old state: no hat, and the pig inside. Since Ostrel has changed only
    // positions there, Quorra's changes must win, also in the second save.
    ostrel->SaveDock(dock, records);
    Manager::SaveData(ostrel, true);
    EXPECT_EQ(inFile(20300), "20300(20000COW00000(20000HAT00000) 20000PIG00000)") << save;
    EXPECT_EQ(inFile(0), "0");
  }

  // Ostrel saves the cow in House1, without her new hat. The hat must be kept in `OrphanItems`.
  const auto cow = Family::Character(AnimalType::Cow, "20000COW00000", 20300);
  cow->LocationId = 10100;
  ostrel->RemoveDataOfScene(10100);
  ostrel->SaveScene(Family::Tree("10100(20000COW00000)"), {cow});
  Manager::SaveData(ostrel);
  // The cow has really moved this time, so Ostrel decides where she is. The pig isn't affected.
  EXPECT_EQ(Family::Show(ostrel->HierarchyData[20300]), "20300(20000PIG00000)");
  ASSERT_EQ(ostrel->OrphanItems["Quorra"].size(), 1u);
  EXPECT_EQ(ostrel->OrphanItems["Quorra"].front()->UniqueId, "20000HAT00000");
}

TEST(SaveFileTest, AGiftInTheDockKeepsOtherGamesChanges) {
  Family family;
  family.Play("Quorra", "ToyStore");
  Manager::SaveData(Manager::LoadData(false));
  family.Play("Ostrel", "House1");
  auto ostrel = Manager::LoadData(false);
  // Ostrel's state is the one before the drum and the hat.
  Manager::SaveData(ostrel);

  family.Meanwhile("Quorra", "ToyStore", [] {
    auto quorra = Manager::LoadData(false);
    quorra->RemoveDataOfScene(20300);
    quorra->SaveScene(Family::Tree("20300(20000DRUM0000(20000COW00000(20000HAT00000)))"),
                      {Family::Thing("20000DRUM0000", 20300), Family::Character(AnimalType::Cow, "20000COW00000", 20300),
                       Family::Thing("20000HAT00000", 20300)});
    Manager::SaveData(quorra);
  });

  const auto cow = Family::Character(AnimalType::Cow, "20000COW00000", 20300);
  // Changes her looks in the dock, while the other game changes where she sits and what she wears.
  cow->costumeType = AnimalCostumeType::Costume3;
  cow->hairType = AnimalHairType::HairStyle4;
  cow->hairColorType = AnimalHairColorType::Blue;
  cow->hairTint = {0, 0, 1, 1};
  // A copy, so that the comparison at the end doesn't depend on what the save does with the record
  // itself.
  const auto given = *cow;
  ostrel->RemoveDataOfScene(10100);
  ostrel->SaveScene(Family::Tree("10100(10000BROLLO0)"), {Family::Character(AnimalType::Brollo, "10000BROLLO0", 10100)});
  // Brollo was saved without his cup, which the cow now has in the dock.
  ostrel->SaveDock(Family::Tree("0(20000COW00000(10000CUP00000))"), {cow, Family::Thing("10000CUP00000", 10100)});
  Manager::SaveData(ostrel);
  // Both changes are joined: she sits on the drum, keeps the hat from Quorra and gets the cup from
  // Ostrel.
  EXPECT_EQ(Family::Show(ostrel->HierarchyData[20300]), "20300(20000DRUM0000(20000COW00000(20000HAT00000 10000CUP00000)))");
  EXPECT_EQ(Family::Show(ostrel->HierarchyData[10100]), "10100(10000BROLLO0)");
  EXPECT_TRUE(ostrel->ItemData[20300].contains("10000CUP00000"));
  const auto& now = static_cast<AnimalSaveData&>(*ostrel->ItemData[20300]["20000COW00000"]);
  EXPECT_EQ(now.costumeType, given.costumeType);
  EXPECT_EQ(now.hairType, given.hairType);
  EXPECT_EQ(now.hairColorType, given.hairColorType);
  EXPECT_EQ(now.hairTint, given.hairTint);
}

TEST(SaveFileTest, OtherGamesKeepHairColouredInTheDock) {
  Family family;
  family.Enter("House1");
  const auto ostrel = Manager::LoadData(false);
  const Color blue{0, 0, 1, 1};
  // Creates a new record for each call, so the two games don't share one object.
  const auto brollo = [](Color hair) {
    const auto one = Family::Character(AnimalType::Brollo, "10000BROLLO0", 10100);
    // The item numbers are those of the default data, so that the hair is the only difference.
    one->ItemId = 101;
    one->hairTint = hair;
    return one;
  };
  const auto cup = Family::Thing("10000CUP00000", 10100);
  cup->ItemId = 10106;
  const auto saveHouse = [&] {
    ostrel->RemoveDataOfScene(10100);
    // Saves the house with Brollo as Ostrel knows him, without a colour in his hair.
    ostrel->SaveScene(Family::Tree("10100(10000BROLLO0(10000CUP00000))"), {brollo(Clear), cup});
    Manager::SaveData(ostrel);
  };
  saveHouse();
  family.Meanwhile("Quorra", "ToyStore", [&] {
    const auto quorra = Manager::LoadData(false);
    quorra->SaveDock(Family::Tree("0(10000BROLLO0(10000CUP00000))"), {brollo(blue), cup});
    Manager::SaveData(quorra);
  });
  // This state is the same as in Ostrel's first save, so Ostrel hasn't changed anything. The blue
  // hair from the other game must not be undone.
  saveHouse();
  EXPECT_EQ(Family::Show(ostrel->HierarchyData[10100]), "10100(10000BROLLO0(10000CUP00000))");
  EXPECT_EQ(std::static_pointer_cast<AnimalSaveData>(ostrel->ItemData[10100]["10000BROLLO0"])->hairTint, blue);
}

/// When the game Quorra has moved a friend, the game Ostrel mustn't overwrite him with an older version.
TEST(SaveFileTest, TheLastGameToMoveAFriendKeepsHim) {
  // Returns a function that moves Brollo to a place in certain clothes. The `usage` tells the
  // older deed, 1, from the newer one, 2.
  const auto dressed = [](int location, AnimalCostumeType costume, int usage) {
    return [=](SaveDatabase& save) {
      const auto brollo = Family::Character(AnimalType::Brollo, "10000BROLLO0", 10100);
      brollo->LocationId = location;
      brollo->costumeType = costume;
      brollo->usage = usage;
      save.RemoveDataOfScene(location);
      save.SaveScene(Family::Tree(std::to_string(location) + "(10000BROLLO0)"), {brollo});
    };
  };
  const auto olderDeed = dressed(10100, AnimalCostumeType::Costume2, 1), newerDeed = dressed(20300, AnimalCostumeType::Costume3, 2);
  const auto leave = [&] { olderDeed(*Manager::LoadData(false)), Manager::SaveData(Manager::LoadData(false)); };
  // Changes only the copy that is saved. The database in memory doesn't get the deed, unlike in
  // `leave`.
  const auto saveInPlay = [&] {
    Manager::SaveCopy([&](auto& memory) {
      const auto copy = memory.Clone();
      olderDeed(*copy);
      return copy;
    });
  };
  for (const std::string way : {"as the place was left", "in play", "in an earlier run"}) {
    SCOPED_TRACE(way);
    Family family;
    family.Enter("House1");
    way == "in play" ? saveInPlay() : leave();
    // After the restart, Ostrel knows its own older deed only from the file.
    if (way == "in an earlier run") family.Play("Ostrel", "House1"), Manager::LoadData(false);
    family.Meanwhile("Quorra", "ToyStore", [&] { newerDeed(*Manager::LoadData(false)), Manager::SaveData(Manager::LoadData(false)); });
    // Ostrel saves the same older state again, now after Quorra has moved him.
    leave();
    family.Play("Quorra");
    const auto all = Manager::LoadData(false);
    EXPECT_EQ(Family::Show(all->HierarchyData[20300]), "20300(10000BROLLO0)");
    EXPECT_EQ(Family::Show(all->HierarchyData[10100]), "10100");
    // A 2 shows that the record itself is Quorra's, not only its place.
    EXPECT_EQ(all->StateOf(AnimalType::Brollo).usage, 2);
  }
}

TEST(SaveFileTest, EachFriendExistsOnceInASharedSave) {
  // Counts Brollo in all places and among the orphans. He can have another id in each pack, such
  // as 10000BROLLO0 and 20000BROLLO0, so only the end is compared.
  const auto count = [](SaveDatabase& database) {
    int brollos = 0;
    const auto see = [&](auto& record) { brollos += bool(std::dynamic_pointer_cast<AnimalSaveData>(record)) && record->UniqueId.ends_with("BROLLO0"); };
    for (auto& [_, records] : database.ItemData) for (auto& [id, record] : records) see(record);
    for (auto& [_, orphans] : database.OrphanItems) for (auto& record : orphans) see(record);
    return brollos;
  };
  for (const bool atHome : {true, false}) {  // if false, Brollo is on his way home
    Family family;
    family.Play("Quorra", "ToyStore");
    auto quorra = Manager::LoadData(false);
    // Quorra has a Brollo of its own, who isn't in the file yet when Ostrel writes.
    quorra->SaveScene(Family::Tree("20300(20000COW00000 20000BROLLO0)"),
                      {Family::Character(AnimalType::Cow, "20000COW00000", 20300), Family::Character(AnimalType::Brollo, "20000BROLLO0", 20300)});
    family.Meanwhile("Ostrel", "House1", [&] {
      const auto ostrel = Manager::LoadData(false);
      if (!atHome) {
        // Keeps the record alive, because the next line removes it from the place.
        const auto brollo = ostrel->ItemData[10100]["10000BROLLO0"];
        ostrel->RemoveDataOfScene(10100);
        ostrel->SaveScene(Family::Tree("10100"), {});
        ostrel->AnimalData.clear();
        ostrel->AddOrphinData(brollo);
      }
      ASSERT_TRUE(Manager::SaveData(ostrel));
    });
    ASSERT_TRUE(Manager::SaveData(quorra));
    // The two have different ids. They must be recognised as the same friend by their type, even
    // if one of them is only an orphan.
    EXPECT_EQ(count(*quorra), 1) << atHome;
    // A file that contains Brollo several times is repaired.
    quorra->AddOrphinData(Family::Character(AnimalType::Brollo, "10000BROLLO0", 10100));
    quorra->ItemData[20500]["30000BROLLO0"] = Family::Character(AnimalType::Brollo, "30000BROLLO0", 20500);
    // Writes the text directly, so that the doubled friends reach the file without passing through
    // the manager's save.
    family.Write(SaveWriter().Write(*quorra));
    family.Play("Ostrel", "House1");
    EXPECT_EQ(count(*Manager::LoadData(false)), 1) << atHome;
  }
}

TEST(SaveFileTest, TheModifierFileNamesTheLastWriter) {
  Family family;
  // The name before "_" is read without regard to capital letters. Other text gives Ostrel and
  // counts as unfinished.
  const struct { const char* text; Games game; bool finished; } cases[] = {
      {"Quorra_Start", Games::Quorra, false}, {"quorra_End", Games::Quorra, true}, {"Lurra_End", Games::Lurra, true},
      {"nonsense", Games::Ostrel, false}, {"", Games::Ostrel, false}};
  for (auto& c : cases) {
    family.Write(c.text, "savedatamodifier.json");
    const int writer = open(family.File("savedatamodifier.json").c_str(), O_RDONLY);
    // A shared lock from elsewhere looks like a game that is still writing. While it is held, only
    // "_End" means that the save is finished.
    flock(writer, LOCK_SH);
    EXPECT_EQ(Manager::LoadDataModifier(), c.game) << c.text;
    EXPECT_EQ(Manager::IsFinishSaveData(), c.finished) << c.text;
    close(writer);
    EXPECT_TRUE(Manager::IsFinishSaveData()) << c.text;  // close() has released the lock, so nobody is writing
  }
}

TEST(SaveFileTest, AResetKeepsACopyOfTheSave) {
  Family family;
  Place("10000NEW", 10200);
  Place("10000NEWER", 10200);
  const std::string before = family.Read();
  Manager::DeleteSaveData();
  // The copy is that of the present file, with both new things, not of the last good one.
  EXPECT_EQ(family.Read("savedata.deleted.json"), before);
  // The last good file still had one of the new things when the reset began. It must not come back
  // in place of the new game.
  EXPECT_EQ(Family::Show(Manager::LoadData(false)->HierarchyData[10200]), "10200(10000CHAIR000)");
}

TEST(SaveFileTest, AResetThatFailsChangesNothing) {
  Family family;
  Place("10000KEPT", 10200);
  const OrdinaryUser user;
  const std::string folder = Platform::Current().SharedFolder();
  // Files in this folder can now be neither renamed nor deleted.
  chmod(folder.c_str(), 0555);
  EXPECT_FALSE(Manager::DeleteSaveData());
  chmod(folder.c_str(), 0755);
  // The reset must not have emptied the database in memory either, or the next save would finish
  // it.
  EXPECT_EQ(Family::Show(Manager::LoadData(true)->HierarchyData[10200]), "10200(10000CHAIR000 10000KEPT)");
}

TEST(SaveMigrationTest, OldClassNamesGetTheirNamespaces) {
  Stage stage;
  auto upgrade = [](const std::string& text) { return SaveDataParseManager::TryParseSaveData(text); };
  // A misspelt class name is corrected, and a nested one loses the outer class before its "+".
  // "DockData" stays, because it is the value of another field and not a class name.
  EXPECT_EQ(upgrade(R"({"$type": "BookSavaData", "a": {"$type": "OstrelHouse1Sofa+OstrelHouse1SofaSaveData"}, "b": "DockData"})"),
            R"({"$type": "QX.Vesk.Core.BookSaveData", "a": {"$type": "QX.Vesk.Ostrel.OstrelHouse1SofaSaveData"}, "b": "DockData"})");
  // Text without the space after "$type": or with a version of 2 must come back unchanged.
  for (const std::string same : {R"({"$type":"ItemSaveData"})", R"({"$type": "ItemSaveData", "dataVersionNo": 2})"})
    EXPECT_EQ(upgrade(same), same);
  // Spaces and line breaks around the colon are allowed. A value that isn't a number gives 0.
  EXPECT_EQ(SaveDataParseManager::GetDataVersion("{\"dataVersionNo\" :\n 17}"), 17);
  EXPECT_EQ(SaveDataParseManager::GetDataVersion("{\"dataVersionNo\": true}"), 0);
}

TEST(SaveMigrationTest, PacksWithOutdatedDataStartAnew) {
  Family family;
  // A pack below version 8 is removed, so a 7 goes while an 8 and a 9 stay. A version of 0 or no
  // entry at all is unknown, not old, and the pack stays.
  const struct { std::map<Games, int> versions; std::vector<std::string> left; } cases[] = {
      {{{Games::Ostrel, 8}, {Games::Quorra, 7}, {Games::Belvane, 9}}, {"Ostrel", "Belvane", "Lurra"}},
      {{{Games::Ostrel, 7}, {Games::Quorra, 8}, {Games::Belvane, 0}}, {"Quorra", "Belvane", "Lurra"}},
      {{}, {"Ostrel", "Quorra", "Belvane", "Lurra"}}};
  for (auto& c : cases) {
    SaveDatabase database;
    database.SavedGames = {"Ostrel", "Quorra", "Belvane", "Lurra"};
    database.signature.gameDataVersionDictionary = c.versions;
    Manager::TryCleanOldGameData(database);
    EXPECT_EQ(database.SavedGames, c.left);
  }
}

TEST(SaveMigrationTest, OnlyFriendsWhoWerentMovedComeHome) {
  // The game Quorra is played first and contains the friend Brollo. He also has a home in Ostrel.
  for (const int usage : {0, 1}) {
    Family family;
    family.Play("Quorra", "ToyStore");
    auto database = Manager::LoadData(false);
    // Brollo has an id here that Ostrel's default data doesn't contain. Only his type shows that
    // he is the same friend.
    auto brollo = Family::Character(AnimalType::Brollo, "10000OLDID", 20300);
    brollo->usage = usage;
    database->RemoveDataOfScene(20300);
    database->SaveScene(Family::Tree("20300(10000OLDID(20000TOY 10000CAR))"), {brollo, Family::Thing("20000TOY", 20300), Family::Thing("10000CAR", 20300)});
    // The car is Ostrel's, while the toy on him is at home in Quorra. This decides below which of
    // them he may take along.
    database->ItemData[20300]["10000CAR"]->DefaultLocationId = 10200;
    ASSERT_TRUE(Manager::SaveData(database));

    family.Play("Ostrel");
    database = Manager::LoadData(false);
    // Ostrel's default data is added now. House1 stays empty because Brollo already exists
    // elsewhere.
    EXPECT_EQ(Family::Show(database->HierarchyData[10100]), "10100");
    ASSERT_EQ(database->OrphanItems["Ostrel"].size(), 1u);  // Brollo's cup, which reappears when House1 opens
    EXPECT_EQ(database->OrphanItems["Ostrel"].front()->UniqueId, "10000CUP00000");
    // Returns the friends who were brought into the place: Brollo if nobody has used him,
    // otherwise no one.
    EXPECT_EQ(database->BringFriendsHome(10100, *Manager::LoadDefaultData(false)).size(), usage ? 0u : 1u);
    const int place = usage ? 20300 : 10100;
    // He keeps his old id and takes the car with him.
    EXPECT_EQ(Family::Show(database->HierarchyData[10100]), usage ? "10100" : "10100(10000OLDID(10000CAR))");
    EXPECT_EQ(Family::Show(database->HierarchyData[20300]), usage ? "20300(10000OLDID(20000TOY 10000CAR))" : "20300");
    EXPECT_EQ(database->FindRecord("10000OLDID"), place);
    EXPECT_EQ(database->AnimalData[AnimalType::Brollo].CurrentSceneID, place);
    // If Brollo was never moved (`usage` 0), he goes home and leaves Quorra's toy behind.
    EXPECT_EQ(database->OrphanItems["Quorra"].size(), usage ? 0u : 1u);
  }
}

/// Old saves don't mark friends whom the child has dressed. Loading must add the mark: `usage` 1.
TEST(SaveMigrationTest, ClothesInOldSavesCountAsGifts) {
  // The first is what the cow wears by default, and the second can only come from the child.
  const auto hers = AnimalCostumeType::Costume17, given = AnimalCostumeType::Costume3;
  // The mark is expected only for an old save in which her clothes differ from the default. The
  // texts say in which way the loading game meets the old save.
  const struct { AnimalCostumeType costume; bool isOld; const char* comes; int usage; } cases[]{
      {given, false, "at the start", 0}, {hers, true, "at the start", 0}, {given, true, "at the start", 1},
      {given, true, "as the last good one", 1}, {given, true, "while another game is open", 1},
      {given, true, "while she is on her way home", 1}, {hers, true, "while she is on her way home", 0}};
  // Reads the mark from the orphans if the cow is on her way home, and otherwise from her place.
  // No other orphan of Quorra may exist here, because the first one is taken for the cow.
  const auto usage = [](const SaveDatabase& save) {
    const auto orphans = save.OrphanItems.find("Quorra");
    const bool isOnHerWay = orphans != save.OrphanItems.end() && !orphans->second.empty();
    return isOnHerWay ? dynamic_cast<AnimalSaveData&>(*orphans->second.front()).usage : save.StateOf(AnimalType::Cow).usage;
  };
  for (auto& c : cases) {
    SCOPED_TRACE(NameOf(c.costume) + " " + c.comes);
    Family family;
    const auto ostrel = Manager::LoadData(false);
    Manager::SaveData(ostrel);
    family.Meanwhile("Quorra", "ToyStore", [&] {
      const auto quorra = Manager::LoadData(false);
      const auto cow = std::static_pointer_cast<AnimalSaveData>(quorra->ItemData[20300]["20000COW00000"]);
      cow->costumeType = c.costume;
      if (c.comes == std::string("while she is on her way home")) {
        quorra->RemoveDataOfScene(20300);
        quorra->SaveScene(Family::Tree("20300"), {});
        // Her entry must go too, or she would be listed as a friend in the toy store and as an
        // orphan.
        quorra->AnimalData.erase(AnimalType::Cow);
        quorra->AddOrphinData(cow);
      }
      Manager::SaveData(quorra);
      // An old edition changes the time stamp, but not the field `giftsCounted`, which it doesn't know.
      std::string text = family.Read();
      const std::string stamp = R"("timeStamp":")";
      // The time stamp no longer agrees with `giftsCounted`. This is how a save by an old edition
      // is recognised.
      if (c.isOld) text.replace(text.find(stamp) + stamp.size(), 5, "13-32");
      const bool isBroken = c.comes == std::string("as the last good one");
      // In the broken case, the old save becomes the last good file and the present one is cut
      // off, so the mark must also be added on that way.
      family.Write(text, isBroken ? "savedata.last.json" : "savedata.json");
      if (isBroken) family.Write("half a sa");
    });
    // Here the old save isn't loaded at a start but joined into a running game that saves.
    if (c.comes == std::string("while another game is open")) Manager::SaveData(ostrel);
    else family.Play("Ostrel");
    // The second round reads a save that has already been marked. The value must stay the same and
    // not be added again.
    for (int start = 0; start < 2; ++start) {
      EXPECT_EQ(usage(*Manager::LoadData(false)), c.usage) << start;
      Manager::SaveData(Manager::LoadData(false));
      family.Play("Ostrel");
    }
  }
}

TEST(SaveMigrationTest, ALostFriendComesBackOnce) {
  Family family;
  family.Play("Quorra", "ToyStore");
  auto database = Manager::LoadData(false);
  database->RemoveDataOfScene(20300);
  database->SaveScene(Family::Tree("20300"), {});
  // The cow is now in no place, no tree and no list of friends, as if she had been lost.
  database->AnimalData.erase(AnimalType::Cow);
  for (int i = 0; i < 2; ++i) {
    ASSERT_TRUE(Manager::SaveData(database));
    // The first load finds that she is missing and lists her to return home. The second finds her
    // in the list and must not add her again.
    database = Manager::LoadData(true);
    EXPECT_EQ(database->OrphanItems["Quorra"].size(), 1u);
  }
}

TEST(SaveFileTest, OnlyFriendsInFurnitureStayHidden) {
  Family family;
  const auto database = Manager::LoadData(false);
  // Creates a friend who is hidden in House2.
  const auto hide = [](AnimalType type, const char* id) {
    auto record = Family::Character(type, id, 10200);
    record->IsHidden = true;
    return record;
  };
  // The ghost stands free in the place, while the monster is inside a chest.
  database->SaveScene(Family::Tree("10200(10000CHAIR000 10000GHOST S-CHEST000(10000MONSTER))"),
                      {Family::Thing("10000CHAIR000", 10200), hide(AnimalType::Monster04, "10000GHOST"), hide(AnimalType::Monster01, "10000MONSTER")});
  ASSERT_TRUE(Manager::SaveData(database));
  family.Play("Quorra");
  auto& records = Manager::LoadData(false)->ItemData[10200];
  // Loading shows the friend who isn't in any furniture. The one in the chest stays hidden.
  EXPECT_FALSE(std::static_pointer_cast<AnimalSaveData>(records["10000GHOST"])->IsHidden);
  EXPECT_TRUE(std::static_pointer_cast<AnimalSaveData>(records["10000MONSTER"])->IsHidden);
}

}  // namespace
}  // namespace QX::Vesk::Core

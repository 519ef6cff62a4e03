/*
 * Lets tests play several editions on one shared save and describe whole places as short text. The
 * constructor prepares a temporary folder with the default data of two packs and starts Ostrel.
 * Play() drops what is in memory, so that the next edition must read the files, while Meanwhile()
 * lets a second process write to them and leaves this process with its older state. Tree() and
 * Show() convert between trees and text, so that a test can state the expected contents of a place
 * in one string.
 */
#pragma once
#include <gtest/gtest.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cstdio>
#include <filesystem>
#include <functional>
#include <memory>
#include <string>

#include "engine/data/Files.h"
#include "engine/objects/World.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/save/Module.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {

/// Runs editions that share one save. In a new game of Ostrel, the friend Brollo is in House1 with a cup, and a chair is in House2.
/// In a new game of Quorra, the friend Cow is in ToyStore.
class Family {
 public:
  Family() : stage(Assets()) {
    // A static variable is initialised once per process, so the classes are registered once
    // although each test creates its own Family.
    static const bool once = (RegisterSave(), true);
    (void)once;
    Play("Ostrel");
  }
  ~Family() {
    // Runs before the member `stage` is destroyed, because members go after the body of the
    // destructor.
    SaveDataManager::ResetStatics();
    VeskGameName::ResetStatics();
  }

  /// Starts an edition and opens a scene in it.
  void Play(const std::string& edition, const std::string& place = "start") {
    // Without this, the new edition would go on with the database that the previous one has in
    // memory.
    SaveDataManager::ResetStatics();
    VeskGameName::SelectEdition(edition);
    Enter(place);
  }
  /// Runs another edition in a new process, while the present edition keeps running.
  void Meanwhile(const std::string& edition, const std::string& place, const std::function<void()>& deed) {
    SaveDataManager::FinishCopy();  // waits for the saving thread, whose locks would stay locked in the new process
    // Text still in the buffer would be copied by fork() and printed by both processes.
    std::fflush(stdout);
    const pid_t sibling = fork();
    if (sibling == 0) {
      Play(edition, place);
      deed();
      // _exit() ends all threads at once, so a copy that is still being saved would be lost.
      SaveDataManager::FinishCopy();
      std::fflush(stdout);
      // Skips the destructors of static objects. One of them, `cleaner`, deletes the folder that
      // the first process still uses.
      _exit(testing::Test::HasFailure());
    }
    int end = 0;
    // The deed is finished when Meanwhile() returns. A crash of the other process also gives a
    // status other than 0 and fails the test.
    waitpid(sibling, &end, 0);
    EXPECT_EQ(end, 0) << edition;
  }
  void Enter(const std::string& place) {
    World::ActiveScene() = World::CreateScene(place);
    World::OpenScene(World::ActiveScene());
  }

  std::string File(const std::string& name) const { return Platform::Current().SharedFolder() + name; }
  // A file that can't be read gives the text "(no file)", so a comparison fails with a clear
  // message.
  std::string Read(const std::string& name = "savedata.json") const { return Files::Read(File(name)).value_or("(no file)"); }
  void Write(const std::string& text, const std::string& name = "savedata.json") const {
    Files::Write(File(name), text);
  }

  // The thing is at home in the given place. For a thing that is away from home, tests change
  // `LocationId` afterwards.
  template <class T = ItemSaveData> static std::shared_ptr<T> Thing(const std::string& id, int location) {
    auto thing = std::make_shared<T>();
    thing->UniqueId = id;
    thing->LocationId = thing->DefaultLocationId = location;
    thing->ItemId = location + 1;
    return thing;
  }
  static std::shared_ptr<AnimalSaveData> Character(AnimalType type, const std::string& id, int location) {
    auto character = Thing<AnimalSaveData>(id, location);
    character->animalType = type;
    return character;
  }
  /// Creates a tree from text such as "10100(A(B) C)": place 10100 contains A and C, and B is on A.
  static SaveDatabase::Tree Tree(const std::string& text) {
    size_t at = 0;
    return Node(text, at);
  }
  // The reverse of Tree(): areas aren't shown, and an empty pointer gives "none".
  static std::string Show(const SaveDatabase::Tree& tree) {
    if (!tree) return "none";
    std::string text = tree->dataId, inside;
    for (auto& child : tree->ChildNodes()) inside += (inside.empty() ? "" : " ") + Show(child.node);
    return inside.empty() ? text : text + "(" + inside + ")";
  }

  Stage stage;

 private:
  // Reads one node and its contents from position `at`, which all levels of the recursion share.
  // In "10100(A(B) C)", the call for A reads "A(B)" and leaves `at` on the space before C.
  // Brackets must be balanced, because the loop below ends only at a ")".
  static SaveDatabase::Tree Node(const std::string& text, size_t& at) {
    auto node = std::make_shared<HierarchyData>("");
    while (at < text.size() && !strchr("() ", text[at])) node->dataId += text[at++];
    if (at == text.size() || text[at] != '(') return node;
    for (++at; text[at] != ')';) {
      if (text[at] == ' ') ++at;
      else node->children->push_back({Node(text, at), 0});
    }
    // Steps over the closing bracket, so that the caller continues behind this node.
    ++at;
    return node;
  }

  static Stage::Options Assets() {
    static const std::string folder = [] {
      std::string name = (std::filesystem::temp_directory_path() / "vesk-save-XXXXXX").string();
      if (!mkdtemp(name.data())) throw std::runtime_error("no folder");
      return name;
    }();
    // Created after `folder` and therefore destroyed before it, so the name is still there when
    // the folder is deleted.
    static const struct Cleaner { ~Cleaner() { std::filesystem::remove_all(folder); } } cleaner;
    const std::string texts = folder + "/texts/";
    Files::Write(texts + "VeskGameNameData/Ostrel.json", R"({"GameName": "Ostrel", "MainSceneID": 10700})");
    Files::Write(texts + "VeskGameNameData/Quorra.json", R"({"GameName": "Quorra", "MainSceneID": 20100})");
    const std::string signature = R"({"signature": {"dataVersionNo": 2, "game": "G", "gameDataVersionDictionary": {"G": 8}}, )";
    auto pack = [&](const std::string& game, std::string rest) {
      std::string text = signature;
      // Puts the pack's name in place of both "G", as the game and as the key of its version 8.
      // The loop ends because the inserted names aren't "G" themselves.
      for (size_t at; (at = text.find("\"G\"")) != text.npos;) text.replace(at, 3, "\"" + game + "\"");
      Files::Write(texts + "defaultsavedata" + game + ".json", text + rest);
    };
    // Records lie side by side under their place, while the tree says that the cup is on Brollo.
    // Both parts must name the same ids.
    pack("Ostrel", R"("ItemData": [
      {"Key": 10100, "Value": {
        "10000BROLLO0": {"$type": "QX.Vesk.Core.AnimalSaveData", "UniqueId": "10000BROLLO0", "LocationId": 10100,
                         "DefaultLocationId": 10100, "ItemId": 101, "animalType": "Brollo"},
        "10000CUP00000": {"$type": "QX.Vesk.Core.ItemSaveData", "UniqueId": "10000CUP00000", "LocationId": 10100,
                          "DefaultLocationId": 10100, "ItemId": 10106}}},
      {"Key": 10200, "Value": {
        "10000CHAIR000": {"$type": "QX.Vesk.Core.ItemSaveData", "UniqueId": "10000CHAIR000", "LocationId": 10200,
                          "DefaultLocationId": 10200, "ItemId": 10203}}}],
      "HierarchyData": [
        {"Key": 10100, "Value": {"dataId": "10100", "children": [{"Value": 0, "Key": {"dataId": "10000BROLLO0",
          "children": [{"Key": {"dataId": "10000CUP00000", "children": {}}, "Value": 1}]}}]}},
        {"Key": 10200, "Value": {"dataId": "10200", "children": [{"Key": {"dataId": "10000CHAIR000", "children": {}}, "Value": 0}]}}],
      "AnimalData": {"Brollo": {"UniqueDataID": "10000BROLLO0", "CurrentSceneID": 10100}}})");
    pack("Quorra", R"("ItemData": [{"Key": 20300, "Value": {
        "20000COW00000": {"$type": "QX.Vesk.Core.AnimalSaveData", "UniqueId": "20000COW00000", "LocationId": 20300,
                          "DefaultLocationId": 20300, "ItemId": 102, "animalType": "Cow"}}}],
      "HierarchyData": [{"Key": 20300, "Value": {"dataId": "20300",
        "children": [{"Key": {"dataId": "20000COW00000", "children": {}}, "Value": 0}]}}],
      "AnimalData": {"Cow": {"UniqueDataID": "20000COW00000", "CurrentSceneID": 20300}}})");
    Stage::Options options;
    options.assets = folder;
    return options;
  }
};

}  // namespace QX::Vesk::Core

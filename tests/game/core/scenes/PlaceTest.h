/*
 * Gives tests a small game in a temporary asset folder, a stage to run it on, and helpers to
 * travel, move the ball and read the save files. The members are built in their declared order:
 * the game's types are registered, the assets are written, and then the stage opens that folder.
 * The constructor afterwards writes the default data and restarts. Restart() drops the running
 * state but keeps the files, so a value that survives it must have been saved.
 */
#pragma once
#include <gtest/gtest.h>

#include <filesystem>

#include "../../../engine/objects/AssetsFolder.h"
#include "app/Modules.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/DefaultDataAuthor.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/save/SaveData.h"
#include "game/core/scenes/save/SaveDataManager.h"

namespace QX::Vesk::Core {

/// A small edition. House1 has a floor, and a shelf with a ball. House2 has a floor. All other assets are the project's own.
struct PlaceTest : testing::Test {
  struct Assets : AssetsFolder {
    // Noted before the stage receives the test's own folder, so links lead to the project's files.
    const std::string project = Resources::Folder();
    Assets() {
      // Creating a link fails if something already has its name.
      std::filesystem::remove_all(path + "data");
      // Where a test adds or replaces files, as in scenes, single files are linked rather than the
      // folder. Writing below a linked folder would change the project itself.
      for (auto* name : {"data", "pictures", "sounds", "texts/VeskGameNameData/Ostrel.json", "texts/VeskGameNameData/Quorra.json",
                         "templates/Managers", "templates/effects", "templates/items", "templates/places", "templates/titles", "templates/UI", "templates/QXParentsLock_Global.json", "scenes/Loader.json", "scenes/Empty.json",
                         "scenes/VeskGlobalStart.json", "scenes/QXStarter.json", "scenes/start.json"})
        Link(name);
      Write("scenes/order.json", R"(["VeskGlobalStart", "QXStarter", "start"])");
      Write("scenes/House1.json", House("House1", R"("Floor", "Shelf")"));
      Write("scenes/House2.json", House("House2", R"("Floor")"));
      // The things of a house are kept apart from the house and attached by path, here to the
      // shelf. This makes the shelf the ball's home.
      Write("scenes/House1Items.json", R"({"objects": [{"name": "/House1/Shelf", "children": [
          {"template": "GameItems/Ostrel/House1/Ball1", "at": [0.5, 0]}]}]})");
      Write("templates/GameItems/Ostrel/House1/Ball1.json", R"({"template": "items/Thing",
          "ItemDraggable": {"itemId": 10140}, "BoxCollider2D": {}})");
    }
    void Link(const std::string& name) const {
      std::filesystem::create_directories(std::filesystem::path(path + name).parent_path());
      std::filesystem::create_symlink(project + name, path + name);
    }
    std::string Read(const std::string& name) const { return Files::Read(path + name).value_or(""); }
    // Builds a house as JSON text. The names in `areas` come with their quotes. `fields` and
    // `members` are put before other entries, so they must end with a comma unless empty. Floor
    // and Shelf exist in each house as objects; leaving one out of `areas` only means that the
    // scene doesn't own it.
    static std::string House(const std::string& name, const std::string& areas, const std::string& fields = "",
                             const std::string& members = "") {
      return R"({"objects": [{"template": "places/Place", "name": ")" + name + R"(", "LocalSceneManager": {)" + fields +
             R"("ownedAreas": [)" + areas + "]}, " + members + R"("children": [
                 {"name": "Floor", "at": [0, -3], "layer": "Area", "BoxCollider2D": {"size": [20, 1]}, "ActionAreaAttach": {}},
                 {"name": "Shelf", "at": [2, 1], "layer": "Area", "BoxCollider2D": {"size": [4, 1]}, "ActionAreaAttach": {}}]}]})";
    }
  };

  PlaceTest() {
    DefaultDataAuthor::WriteDefaultData();
    // Starts the program afresh with the default data just written.
    Restart();
  }

  /// Restarts the program. Files are kept.
  void Restart(const std::string& edition = "Ostrel") {
    Loop::Reset();
    VeskGameName::SelectEdition(edition);
    // Throws away the messages of the start, so that tests see only their own.
    stage.TakeLog();
  }
  void Go(int place) {
    // The number stands for a place: 10100 opens House1 and 10200 opens House2.
    VeskLoader::LoadSceneWithId(place);
    Arrive();
  }
  // A failed ASSERT returns only from this method, so the calling test goes on.
  void Arrive() { ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); })); }
  static std::string Here() { return Scenes::Active() ? Scenes::Active()->Name() : ""; }
  static ItemDraggable* Ball() {
    // Null if the open scene has no ball, which tests use to show that it stayed behind.
    auto* ball = Scenes::FindObject("Ball1");
    return ball ? ball->Get<ItemDraggable>() : nullptr;
  }
  /// Returns the name of the area that holds the ball. Empty if none does.
  static std::string BallIsOn() {
    auto* ball = Ball();
    return ball && ball->Owner().Parent() ? ball->Owner().Parent()->Name() : "";
  }
  static bool Put(ItemDraggable* item, const char* area, Vec2 at) {
    // Hands the item straight to the area, without a drag. Returns whether the area took it, and
    // needs an area of that name in the open scene.
    return Scenes::FindObject(area)->Get<ActionArea>()->TriggerAction(item, false, at);
  }
  std::string Save() const { return Files::Read(Platform::Current().SharedFolder() + "savedata.json").value_or(""); }
  std::string Writer() const { return Files::Read(Platform::Current().SharedFolder() + "savedatamodifier.json").value_or(""); }
  void WriteAs(const std::string& state) const { Files::Write(Platform::Current().SharedFolder() + "savedatamodifier.json", state); }

  // The comma expression runs RegisterGame() and yields true. As the first member it does so
  // before the assets and the stage are made.
  bool registered = (RegisterGame(), true);
  Assets assets;
  Stage stage{Stage::Options{.assets = assets.path}};
};

}  // namespace QX::Vesk::Core

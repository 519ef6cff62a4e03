/*
 * Checks the data files that are generated from scene files, and the worker processes that run
 * jobs side by side. The first test writes a small scene, generates the door table and the default
 * save from it, and looks at their content, their replacement during a write and their time
 * stamps. The second compares an item's id with the project's own default save, and the last one
 * feeds the workers with jobs that succeed, crash or throw.
 */
#include "game/core/scenes/AuthoredFiles.h"

#include "PlaceTest.h"
#include "engine/platform/Workers.h"
#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {
namespace {

TEST_F(PlaceTest, DoorsAndDefaultSavesAreGeneratedFromScenes) {
  namespace fs = std::filesystem;
  const std::string doors = "templates/places/Doors.json", things = "texts/defaultsavedataOstrel.json";
  // Removing a link leaves its target alone. The copy that replaces it lets the test overwrite
  // Doors.json without touching the project.
  fs::remove(assets.path + "templates/places");  // a link to the project's own folder
  fs::copy(assets.project + "templates/places", assets.path + "templates/places", fs::copy_options::recursive);
  assets.Link("templates/OstrelMusicPlayer.json");
  const auto door = [](const char* id, int target) {
    return std::string(R"({"template": "places/Door", "SceneDoorByAnimator": {"staticDataID": ")") + id + R"(", "targetSceneID": )" +
           std::to_string(target) + "}}";
  };
  assets.Write("scenes/House1.json", R"({"objects": [{"template": "places/Place", "name": "House1", "LocalSceneManager": {"ownedAreas": ["Floor"]},
      "children": [{"name": "Floor", "BoxCollider2D": {"size": [20, 1]}, "ActionAreaAttach": {"isFloorArea": true}, "children": [)" +
      door("S-OUT", 10200) + "]}]}]}");
  assets.Write("scenes/House1Items.json", R"({"objects": [{"name": "/House1/Floor", "children": [{"template": "GameItems/Ostrel/House1/Ball1"}]}]})");
  std::string first;
  // The old files are missing, broken by a merge conflict, or empty objects. Each case must give
  // the same text, so nothing may be taken over from the old content.
  for (auto* old : {"", "{\n<<<<<<< HEAD\n", "{}"}) {
    assets.Write(doors, old);
    assets.Write(things, old);
    if (!*old) fs::remove(assets.path + doors), fs::remove(assets.path + things);
    EXPECT_EQ(AuthoredFiles::Write(), std::vector<std::string>{}) << old;
    const std::string made = assets.Read(doors) + assets.Read(things);
    EXPECT_NE(made.find(R"("S-OUT", 10200)"), made.npos) << made;
    EXPECT_NE(made.find(R"("ItemId": 10140)"), made.npos) << made;
    if (first.empty()) first = made;
    EXPECT_EQ(made, first) << old;
  }

  // Another running game must always find the file `doors`, even while it is written.
  const std::string done = assets.path + "done";
  // The shell loop prints a word whenever the file is absent or lacks the door, and it ends when
  // `done` exists. No output at all therefore means that each look found a complete file.
  FILE* reader = popen(("until [ -e '" + done + "' ]; do grep -q S-OUT '" + assets.path + doors + "' || echo gone; done").c_str(), "r");
  AuthoredFiles::Write();
  // This must come before the read below, which waits for output or for the end of the loop.
  Files::Write(done, "");
  EXPECT_EQ(fgetc(reader), EOF);
  pclose(reader);

  // A scene file with a date in the future mustn't cause the files to be written at each start.
  const auto remade = [&, time = fs::last_write_time(assets.path + doors)](std::chrono::hours ahead) {
    fs::last_write_time(assets.path + "scenes/House1.json", fs::file_time_type::clock::now() + ahead);
    AuthoredFiles::BringUpToDate();
    return fs::last_write_time(assets.path + doors) != time;
  };
  EXPECT_FALSE(remade(std::chrono::hours(24)));
  EXPECT_TRUE(remade(std::chrono::hours(0)));
}

/// A thing with another id would appear in old saves a second time.
TEST_F(PlaceTest, AThingKeepsItsIdIfItsNewTemplateHasNoLook) {
  assets.Write("scenes/House1Items.json", R"({"objects": [{"name": "/House1/Shelf", "children": [{"template": "GameItems/Ostrel/House1/TeaGlass"}]}]})");
  // This template has a collider but no picture. The id must still be the one in the project's
  // default save.
  assets.Write("templates/GameItems/Ostrel/House1/TeaGlass.json", R"({"template": "items/Thing", "ItemDraggable": {"itemId": 10128}, "BoxCollider2D": {}})");
  const auto real = Files::Read(assets.project + "texts/defaultsavedataOstrel.json").value();
  const std::string id = DefaultDataAuthor::MakeDefaultData()->ItemData[10100].begin()->first;  // the camera's record comes last
  EXPECT_NE(real.find('"' + id + '"'), real.npos) << id;
}

TEST(WorkersTest, ReportsComeInOrderAndNameCrashedJobs) {
  std::vector<Workers::Job> jobs;
  for (int i = 0; i < 40; ++i)
    jobs.push_back({std::to_string(i), [i](const std::string& folder) -> std::vector<std::string> {
      // This ends the process at once, so the test can only go on if jobs run in processes of
      // their own.
      if (i == 7) _exit(3);
      if (i == 8) throw std::runtime_error("no luck");
      if (std::filesystem::is_empty(folder)) Files::Write(folder + "own", "x");
      // Jobs 0, 10, 20 and 30 return two reports each. The line break inside the second one must
      // not split it on its way back from the worker.
      return i % 10 ? std::vector<std::string>{} : std::vector<std::string>{std::to_string(i), "two\nlines"};
    }});
  EXPECT_EQ(Workers::Run(jobs), (std::vector<std::string>{"0", "two\nlines", "7: the process for this job has crashed, or couldn't write its results", "8: no luck", "10", "two\nlines", "20", "two\nlines",
                                                          "30", "two\nlines"}));
}

}  // namespace
}  // namespace QX::Vesk::Core

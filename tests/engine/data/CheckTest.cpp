/*
 * Fills a folder with small broken files of many kinds and checks that CheckAssets() reports each
 * mistake with its place. Some correct files lie among them to show that they aren't reported. The
 * whole check runs twice on the same stage.
 */
#include "engine/data/Check.h"

#include <gtest/gtest.h>

#include "../objects/AssetsFolder.h"
#include "../objects/Diary.h"
#include "../objects/Props.h"
#include "engine/play/Stage.h"

namespace engine {
namespace {

TEST(CheckTest, FindsMistakesInAllKindsOfFiles) {
  AssetsFolder assets;
  Stage::Options options;
  options.assets = assets.path;
  Stage stage(options);
  Diary::Session session;
  RegisterProps();
  assets.Write("data/table.json", "[1, 2]");
  assets.Write("data/torn.json", "{\n\"a\": ");
  assets.Write("data/soup.json", R"({"type": "Recipe", "minutes": "long"})");
  assets.Write("templates/deep/lamp.json", R"({"Lamp": {"lit": true}})");
  assets.Write("pictures/torn.svg", "<svg");
  assets.Write("pictures/open.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"9\" height=\"9\" viewBox=\"0 0 9 9\">\n<g>\n</svg>\n");
  assets.Write("sounds/torn.ogg", "no sound");
  // Both generated files have the same first line, but the body of the second has an extra space.
  // This one must pass and the next must be reported.
  assets.Write("templates/made.json", "// Made from tools/a.txt by tools/a.py: dda1b006\n{}\n");
  assets.Write("templates/changed.json", "// Made from tools/a.txt by tools/a.py: dda1b006\n{ }\n");
  // These two names need a file system that tells capital letters apart.
  assets.Write("texts/Note.txt", "a");
  assets.Write("texts/note.txt", "b");
  // `Hall` is listed but has no file. `Room` includes `Room/In` but not `Room/Lost`, which is
  // therefore reported as unused.
  assets.Write("scenes/order.json", R"(["Room", "Hall"])");
  assets.Write("scenes/Room.json", R"({"objects": [{"name": "a", "Diary": {}, "Box": {"lamp": "b"}}, {"include": "Room/In"}]})");
  assets.Write("scenes/Room/In.json", R"({"objects": [{"name": "in", "Nothing": {}}]})");
  assets.Write("scenes/Room/Lost.json", R"({"objects": []})");
  for (int round = 0; round < 2; ++round) {  // the second round checks that loaded assets don't change the result
    const auto problems = CheckAssets();
    std::string list;
    for (auto& p : problems) list += p + "\n";
    for (auto* expected : {"assets/data/torn.json: line 2", "assets/data/soup.json:1: Recipe.minutes", "assets/templates/deep/lamp.json:1: /lamp: Lamp",
                           "assets/pictures/torn.svg", "assets/pictures/open.svg", "assets/sounds/torn.ogg", "differ only in capital letters", "assets/templates/changed.json is a generated file, but was changed by hand. Change its source instead. Made from tools/a.txt by tools/a.py", "no scene \"Hall\"", "assets/scenes/Room.json:1: /a: Box.lamp",
                           "assets/scenes/Room/In.json:1: /in: \"Nothing\"", "assets/scenes/Room/Lost.json: no scene includes this file"})
      EXPECT_NE(list.find(expected), list.npos) << expected << " is missing in " << list;
    // Twelve texts are expected above, so this count rules out further reports, such as one about
    // table.json.
    EXPECT_EQ(problems.size(), 12u) << list;
  }
  // The scene contains a Diary, which must have noted nothing during the checks.
  EXPECT_TRUE(Diary::Take().empty());
}

}  // namespace
}  // namespace engine

/*
 * Checks the test harness itself: each new Stage starts from a clean engine state, RunUntil gives
 * up at its limit, and AddJson builds a tree of active objects.
 */
#include "engine/play/Stage.h"

#include <gtest/gtest.h>

#include <filesystem>

#include "engine/data/Log.h"
#include "engine/data/Preferences.h"
#include "engine/math/Random.h"
#include "engine/objects/Scenes.h"
#include "engine/time/Time.h"

namespace engine {
namespace {

TEST(StageTest, EveryStageBeginsInTheSameState) {
  std::string folder;
  float chance[2];
  for (float& value : chance) {
    Stage stage;
    EXPECT_EQ(Time::Frame(), 0);
    EXPECT_TRUE(Scenes::Roots().empty());
    EXPECT_FALSE(Preferences::Has("visited"));
    EXPECT_TRUE(stage.TakeLog().empty());
    // Both rounds draw their first random number here, so equal values show that a new stage also
    // resets the generator.
    value = Random::Value();
    Preferences::Set("visited", 1);
    Preferences::Flush();
    stage.Add("Thing");
    stage.Run(0.5f);
    EXPECT_NEAR(Time::Now(), 0.5, 1e-5);
    Log::Warning("left behind");
    folder = stage.DataFolder();
    EXPECT_FALSE(std::filesystem::is_empty(folder));
  }
  EXPECT_EQ(chance[0], chance[1]);
  EXPECT_FALSE(std::filesystem::exists(folder));
}

TEST(StageTest, RunUntilStopsAtTheLimit) {
  Stage stage;
  EXPECT_TRUE(stage.RunUntil([] { return Time::Frame() == 30; }, 1));
  EXPECT_FALSE(stage.RunUntil([] { return false; }, 0.5f));
  // Both calls count: 30 steps until the condition held, then 0.5 seconds of 60 steps each without
  // success.
  EXPECT_EQ(Time::Frame(), 60);
}

TEST(StageTest, AddJsonCreatesObjectsWithChildren) {
  Stage stage;
  SceneObject* house = stage.AddJson(R"({"name": "House", "children": [{"name": "Door"}]})");
  ASSERT_TRUE(house);
  EXPECT_TRUE(house->Find("Door")->IsActive());
}

}  // namespace
}  // namespace engine

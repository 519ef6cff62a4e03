/*
 * Checks which scene the Loader loads and in which order it reports its progress. One listener per
 * event notes the event's number and the scene active at that moment in a shared list. The tests
 * run twice, with the parameter false and true, and the first passes it on as useASync.
 */
#include "common/behaviours/Loader.h"

#include <gtest/gtest.h>

#include "common/Module.h"
#include "engine/objects/Scenes.h"
#include "engine/play/Stage.h"

namespace QXCommon {
namespace {

std::vector<std::string> heard;
// Each number makes a separate function, so the plain function pointers can tell the events apart
// without any state.
template <int number> void Hear(Loader*) { heard.push_back(std::to_string(number) + " " + Scenes::Active()->Name()); }

struct LoaderTest : testing::TestWithParam<bool> {
  LoaderTest() {
    RegisterCommon();
    heard.clear();
    Loader::OnStartLoadSequence.Add(&Hear<1>);
    Loader::OnLoadAnimationInComplete.Add(&Hear<2>);
    Loader::OnLoadAdditionalScenes.Add(&Hear<3>);
    Loader::OnLoadSequenceComplete.Add(&Hear<4>);
    Loader::OnLoadAnimationOutComplete.Add(&Hear<5>);
    Scenes::Load("Hello");
  }
  // As a member, the stage is built before the constructor's body runs, so it exists when the body
  // loads "Hello".
  Stage stage;
};

TEST_P(LoaderTest, OnlyTheFirstRequestedSceneIsLoaded) {
  Loader::useASync = GetParam();
  Loader::LoadScene("TouchExample");
  // This request comes while the first is still under way and must be dropped, not queued.
  Loader::LoadScene("Hello");
  EXPECT_TRUE(Loader::IsLoading());
  ASSERT_TRUE(stage.RunUntil([] { return !Loader::IsLoading(); }));
  EXPECT_EQ(Scenes::Active()->Name(), "TouchExample");
  // The active scene changes between events 2 and 3, after the curtain's first animation.
  EXPECT_EQ(heard, (std::vector<std::string>{"1 Hello", "2 Hello", "3 TouchExample", "4 TouchExample", "5 TouchExample"}));
  stage.Step();
  EXPECT_EQ(Scenes::FindObject("Curtain"), nullptr);
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>());
}
INSTANTIATE_TEST_SUITE_P(SoonOrAtOnce, LoaderTest, testing::Bool());

TEST_P(LoaderTest, AnUnknownSceneIsNotLoaded) {
  Loader::LoadScene("Nowhere");
  EXPECT_FALSE(Loader::IsLoading());
  EXPECT_EQ(stage.TakeLog().size(), 1u);
}

}  // namespace
}  // namespace QXCommon

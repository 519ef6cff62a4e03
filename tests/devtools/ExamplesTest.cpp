/*
 * Opens each example from the list of examples by clicking its button, waits for the scene,
 * expects an empty log and clicks the way back. Examples are found by their buttons, so a new one
 * is tested without a change here.
 */
#include <gmock/gmock.h>

#include "app/Modules.h"
#include "common/behaviours/Loader.h"
#include "engine/play/Stage.h"
#include "engine/ui/Controls.h"

namespace QXCommon {
namespace {

TEST(ExamplesTest, AllExamplesOpenAndLeadBack) {
  QX::Vesk::RegisterGame();
  Stage stage;
  ASSERT_TRUE(Scenes::Load("allexamples"));
  stage.Step(2);
  const size_t count = Scenes::FindObject("/Page/Buttons")->GetAllBelow<Button>().size();
  ASSERT_GT(count, 10u);
  for (size_t i = 0; i < count; ++i) {
    // Looked up again in each round, as the list was loaded anew and earlier pointers are no
    // longer valid. The name is copied for messages, because the click leads to another scene.
    auto* entry = Scenes::FindObject("/Page/Buttons")->GetAllBelow<Button>()[i];
    const std::string name = entry->Name();
    entry->Click();
    ASSERT_TRUE(stage.RunUntil([] { return !Loader::IsLoading() && Scenes::FindObject("/BackButton"); }, 20)) << name;
    EXPECT_THAT(stage.TakeLog(), testing::IsEmpty()) << name;
    Scenes::FindObject("/BackButton/All examples")->Get<Button>()->Click();
    ASSERT_TRUE(stage.RunUntil([] { return !Loader::IsLoading() && Scenes::FindObject("/Page/Buttons"); }, 20)) << name;
  }
}

}  // namespace
}  // namespace QXCommon

/*
 * Runs the game's own checkers over its assets and things, where a test passes if the list of
 * complaints is empty, or if no name is missing from the list of saved names.
 */
#include <gtest/gtest.h>

#include "app/Modules.h"
#include "devtools/GameCheck.h"
#include "devtools/SavedNames.h"
#include "devtools/UnmetThings.h"
#include "engine/data/Check.h"
#include "engine/play/Stage.h"

namespace QX::Vesk::Core {
namespace {

struct AssetsTest : testing::Test {
  // Must stay above `stage`: members are initialized in this order, so the game is registered
  // before the stage is made.
  bool registered = (RegisterGame(), true);
  Stage stage;
};

TEST_F(AssetsTest, AssetsHaveNoFaults) { EXPECT_EQ(CheckAssets(), std::vector<std::string>{}); }
TEST_F(AssetsTest, ThingsHaveNoFaults) { EXPECT_EQ(GameCheck::Things(), std::vector<std::string>{}); }
TEST_F(AssetsTest, NamesInSavesAreListed) {
  EXPECT_TRUE(SavedNames::IsComplete()) << "Saves contain a new name, such as that of a thing, area or look. Run build/play/vesk check, which "
                                           "adds it to assets/data/SavedNames.json, and commit this file with your change.";
}
TEST_F(AssetsTest, EverythingCanBeFoundInSomePlace) { EXPECT_EQ(UnmetThings(), std::vector<std::string>{}); }

}  // namespace
}  // namespace QX::Vesk::Core

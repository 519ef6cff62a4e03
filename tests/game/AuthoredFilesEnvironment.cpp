// Before the first test: what is made from the scenes must be there, as at each start of the game.
#include <gtest/gtest.h>

#include "app/Modules.h"
#include "engine/Engine.h"
#include "game/core/scenes/AuthoredFiles.h"

namespace {

struct AuthoredFilesEnvironment : testing::Environment {
  void SetUp() override {
    engine::StartEngine();
    QX::Vesk::RegisterGame();
    QX::Vesk::Core::AuthoredFiles::BringUpToDate();
  }
};
const auto* const environment = testing::AddGlobalTestEnvironment(new AuthoredFilesEnvironment);

}  // namespace

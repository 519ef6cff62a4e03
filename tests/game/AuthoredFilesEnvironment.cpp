// Before the first test, generates the files that depend on the scenes, as the game does at each start.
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

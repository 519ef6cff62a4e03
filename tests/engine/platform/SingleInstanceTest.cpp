#include "engine/platform/SingleInstance.h"

#include <gtest/gtest.h>

#include <optional>

#include "engine/play/Stage.h"

namespace engine {
namespace {

TEST(SingleInstanceTest, TheSecondCallsTheFirst) {
  Stage stage;
  const std::string folder = stage.DataFolder() + "/";
  std::optional<SingleInstance> first(folder);
  ASSERT_TRUE(first->Take());
  EXPECT_FALSE(first->WasCalled());
  SingleInstance second(folder);
  ASSERT_FALSE(second.Take());
  second.CallOther();
  EXPECT_TRUE(first->WasCalled());
  EXPECT_FALSE(first->WasCalled());
  first.reset();
  EXPECT_TRUE(second.Take());
}

}  // namespace
}  // namespace engine

/*
 * Lets two instances compete for one folder: the first to take it wins, and the other can call it,
 * or take over when it ends. Calls block, so they run on another thread while the test answers for
 * the first game.
 */
#include "engine/platform/SingleInstance.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <future>
#include <optional>

#include "engine/play/Stage.h"

namespace engine {
namespace {

TEST(SingleInstanceTest, ASecondGameCallsOrReplacesTheFirst) {
  Stage stage;
  const std::string folder = stage.DataFolder() + "/";
  using Answer = SingleInstance::Answer;
  std::optional<SingleInstance> first(folder);
  ASSERT_TRUE(first->Take());
  SingleInstance second(folder);
  ASSERT_FALSE(second.Take());
  const auto call = [&](double seconds) { return std::async(std::launch::async, [&, seconds] { return second.CallOther({"quorra", "a ticket"}, seconds); }); };

  auto heard = call(5);
  std::optional<SingleInstance::Call> said;
  while (!(said = first->TakeCall())) std::this_thread::yield();
  EXPECT_EQ(said->edition + ", " + said->ticket, "quorra, a ticket");
  EXPECT_FALSE(first->TakeCall());
  EXPECT_EQ(heard.get(), Answer::Came);
  EXPECT_EQ(second.CallOther({}, 0.01), Answer::None);  // the first game doesn't answer within 0.01 seconds
  EXPECT_TRUE(first->TakeCall());

  auto late = call(5);  // calls while the first game is ending
  while (!std::filesystem::exists(folder + "call")) std::this_thread::yield();
  // The call's file exists by now, so the first game ends with that call unanswered.
  first.reset();
  EXPECT_EQ(late.get(), Answer::Ended);
  EXPECT_FALSE(second.TakeCall());
  // The caller has taken over the folder, so a third instance fails.
  EXPECT_FALSE(SingleInstance(folder).Take());
}

}  // namespace
}  // namespace engine

/*
 * Checks the ways to run work later or elsewhere: calls queued for the main thread, background
 * threads, tasks made from coroutines, and delayed calls. Main-thread work advances only when the
 * stage steps, so the tests can tell in which frame something ran. Most results are letters
 * collected in `notes`, while the background tests count with atomics because several threads
 * write at once.
 */
#include <gmock/gmock.h>
#include <unistd.h>

#include <atomic>

#include "QXBase/threads/QXBaseInvokeHelper.h"
#include "QXBase/threads/QXBaseTask.h"
#include "QXBase/threads/QXBaseThreadManager.h"
#include "QXBase/threads/QXBaseThreadPool.h"
#include "app/Modules.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/time/Time.h"

using namespace QX::Base;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

struct ThreadsTest : testing::Test {
  ThreadsTest() { QX::Vesk::RegisterGame(); }
  std::function<void()> Note(std::string what) { return [this, what] { notes += what; }; }
  // Empties the notes as well, so each check sees only what was added since the one before.
  std::string TakeNotes() { return std::exchange(notes, {}); }
  Stage stage;
  std::string notes;
};

TEST_F(ThreadsTest, TheMainThreadRunsDueCallsInOrder) {
  QXBaseThreadManager::Initialize();
  QXBaseThreadManager::QueueOnMainThread(Note("c"), 0.5f);
  QXBaseThreadManager::QueueOnMainThread(Note("d"), 0.5f);
  // This call is due at once and overtakes "c" and "d". What it queues has to wait for the next
  // step, and its exception must be logged without losing that new call.
  QXBaseThreadManager::QueueOnMainThread([this] {
    notes += "a";
    QXBaseThreadManager::QueueOnMainThread(Note("b"));
    throw std::runtime_error("oh");
  });
  stage.Step();
  EXPECT_EQ(TakeNotes(), "a");
  EXPECT_THAT(stage.TakeLog(), ElementsAre(HasSubstr("oh")));
  stage.Step();
  EXPECT_EQ(TakeNotes(), "b");
  Time::SetScale(0);
  stage.Run(1);
  Time::SetScale(1);
  // The time at scale 0 doesn't count. With the two steps before, this makes 29 steps, and two
  // more make 31, so the half second must end in between.
  stage.Step(27);
  EXPECT_EQ(TakeNotes(), "") << "half a second of game time has not passed yet";
  stage.Step(2);
  EXPECT_EQ(TakeNotes(), "cd");
}

TEST_F(ThreadsTest, EightBackgroundTasksRunAtTheSameTime) {
  std::atomic<int> begun = 0, ended = 0;
  std::atomic<bool> release = false;
  for (int i = 0; i < 10; ++i)
    QXBaseThreadManager::RunAsync([&] {
      ++begun;
      while (!release) usleep(100);
      // Counting is the last use of the test's local variables in a task. Once `ended` is 10, the
      // test can return without leaving a task with dangling references. Exactly one task sees 0
      // and throws.
      if (ended++ == 0) throw std::runtime_error("work failed");
    });
  while (begun < 8) usleep(100);
  // Gives the two remaining tasks a chance to begin, which they must not do while eight are held
  // up.
  stage.Step(3);
  usleep(2000);
  EXPECT_EQ(begun, 8);
  release = true;
  std::vector<std::string> log;  // the error may be logged after `ended` has reached 10
  EXPECT_TRUE(stage.RunUntil([&] {
    usleep(100);
    if (log.empty()) log = stage.TakeLog();
    return ended == 10 && !log.empty();
  }));
  EXPECT_THAT(log, ElementsAre(HasSubstr("work failed")));
}

TEST(ThreadPoolTest, DisposeWaitsForAllTasks) {
  std::atomic<int> done = 0;
  QXBaseThreadPool pool(3);
  for (int i = 0; i < 20; ++i) pool.QueueTask([&] { usleep(200); ++done; });
  // Most of the 20 tasks are still queued for the three threads at this point. Dispose has to run
  // those too, not just finish the ones in progress.
  pool.Dispose();
  EXPECT_EQ(done, 20);
  EXPECT_THROW(pool.QueueTask([] {}), std::logic_error);
}

// The text is passed by pointer and has to outlive the coroutine, which continues after its caller
// has moved on.
Routine Steps(std::string* notes) {
  *notes += "1";
  co_await NextFrame();
  *notes += "2";
  co_await Seconds(1);
  *notes += "3";
}

struct Hearer {
  std::string* notes;
  // `manual` is true if the task ended through Stop and false if it ran to its end.
  void Finished(bool manual) { *notes += manual ? "stopped" : "finished"; }
};

TEST_F(ThreadsTest, TasksPauseAndStopBetweenSteps) {
  Hearer hearer{&notes};
  QXBaseTask task(Steps(&notes));
  task.Finished.Add(&hearer, &Hearer::Finished);
  EXPECT_EQ(TakeNotes(), "") << "a task shouldn't run in the frame in which it starts";
  stage.Step();
  EXPECT_EQ(TakeNotes(), "1");
  task.Pause();
  stage.Step(5);
  EXPECT_EQ(TakeNotes(), "");
  task.Unpause();
  stage.Step();
  EXPECT_EQ(TakeNotes(), "2");
  stage.Run(0.5f);
  task.Stop();
  // By now 0.9 s of the one-second wait have passed. The next 0.2 s complete it, and "stopped"
  // comes in place of "3".
  stage.Run(0.4f);
  EXPECT_EQ(TakeNotes(), "") << "a stopped task should finish its wait first";
  stage.Run(0.2f);
  EXPECT_EQ(TakeNotes(), "stopped");

  { QXBaseTask(Steps(&notes)).Finished.Add(&hearer, &Hearer::Finished); }  // a task goes on without its handle
  stage.Run(1.2f);
  EXPECT_EQ(TakeNotes(), "123finished");
}

TEST_F(ThreadsTest, DelayedCallsOutliveScenesAndCanBeCancelled) {
  QXBaseInvokeHelper::Invoke(Note("game"), 1);
  QXBaseInvokeHelper::InvokeRealTime(Note("real"), 1);
  const auto gone = QXBaseInvokeHelper::Invoke(Note("gone"), 1);
  // Cancelling twice, or with 0, must do nothing. If the cancelling failed, "gone" would turn up
  // beside "game" at the end.
  QXBaseInvokeHelper::CancelInvoke(gone);
  QXBaseInvokeHelper::CancelInvoke(gone);
  QXBaseInvokeHelper::CancelInvoke(0);
  Time::SetScale(0);
  stage.Run(1.1f);
  EXPECT_EQ(TakeNotes(), "real");
  Time::SetScale(1);
  Scenes::Load("Empty");
  stage.Run(1.1f);
  EXPECT_EQ(TakeNotes(), "game");
}

}  // namespace

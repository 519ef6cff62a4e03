/*
 * Checks how a game shares its save with sibling games: it saves when it loses the focus or quits,
 * reloads a save that has changed meanwhile, and waits while a sibling is writing. The tests play
 * the sibling by writing the save and the writer's mark themselves, then judge the result by where
 * the ball lies and which place is open. The last tests cover requests to open a place and an
 * update message that blocks touches.
 */
#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include "PlaceTest.h"
#include "common/touch/QXInput.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"

namespace QX::Vesk::Core {
namespace {

struct GlobalManagerTest : PlaceTest {
  void Begin() {
    Restart();
    Go(10100);
    LinkerGameGlobalManager::Instance();
  }
  void Focus(bool on) {
    Loop::SetFocused(on);
    stage.Step();
  }
  /// Returns a save in which the ball lies on the floor. Tests use it as if another game had written it.
  std::string SaveWithBallOnFloor() {
    Begin();
    Put(Ball(), "Floor", {-4, -3});
    Focus(false);
    return Save();
  }
  /// Asks this game to open a place, as another game would.
  static void SendHere(int place) { QXApplicationLinkerManager::SendHere(2, place); }
  void WriteSave(const std::string& text) { Files::Write(Platform::Current().SharedFolder() + "savedata.json", text); }
};

TEST_F(GlobalManagerTest, LosingFocusSavesAndGainingFocusLoadsNewerSaves) {
  const std::string theirs = SaveWithBallOnFloor();
  EXPECT_EQ(Writer(), "Ostrel_End");
  Focus(true);
  stage.Run(1);
  EXPECT_FALSE(VeskLoader::IsLoading());  // no other game has saved

  // A changed save must be loaded, whichever game `last` names as the save's writer.
  for (auto* last : {"Quorra_End", "Ostrel_End"}) {
    Put(Ball(), "Shelf", {2, 1});
    Focus(false);
    EXPECT_NE(Save(), theirs);
    WriteSave(theirs);
    WriteAs(last);
    Focus(true);
    stage.Run(1);
    EXPECT_TRUE(VeskLoader::IsLoading()) << last;
    Arrive();
    EXPECT_EQ(BallIsOn(), "Floor") << last;
    EXPECT_EQ(Writer(), "Ostrel_End");
  }
}

TEST_F(GlobalManagerTest, TheGameWaitsWhileAnotherGameIsSaving) {
  enum End { Finishes, Hangs, Killed };
  // A sibling that finishes writes its end mark, and loading must then end within 4 more seconds.
  // One that hangs keeps its lock without an end mark, so the game has to give up waiting by
  // itself. A killed one leaves a start mark but no lock, so nothing may still be loading after 3
  // seconds.
  for (const End end : {Finishes, Hangs, Killed}) {
    const std::string theirs = SaveWithBallOnFloor();
    Focus(true);
    stage.Run(1);
    Put(Ball(), "Shelf", {2, 1});
    Focus(false);
    WriteAs("Quorra_Start");
    const int sibling = open((Platform::Current().SharedFolder() + "savedatamodifier.json").c_str(), O_RDONLY);
    // A flock lock belongs to the open file description, so this one counts against other opens of
    // the file even inside the same process.
    if (end != Killed) flock(sibling, LOCK_SH);
    // Without a lock the game doesn't wait, so the new save must be there before the focus
    // returns. In the other cases it is written during the wait.
    if (end == Killed) WriteSave(theirs);
    Focus(true);
    stage.Run(3);
    EXPECT_EQ(VeskLoader::IsLoading(), end != Killed);
    if (end != Killed) EXPECT_EQ(BallIsOn(), "Shelf");  // the old place stays, behind the white screen
    WriteSave(theirs);
    if (end == Finishes) WriteAs("Quorra_End");
    ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }, end == Finishes ? 4 : 6));
    EXPECT_EQ(BallIsOn(), "Floor") << end;
    close(sibling);
  }
}

TEST_F(GlobalManagerTest, ClosingABackgroundGameKeepsNewerSaves) {
  const std::string theirs = SaveWithBallOnFloor();
  // The added space keeps the JSON's meaning but makes the text differ from this game's own save,
  // so an overwrite would be noticed.
  WriteSave(theirs + " ");
  WriteAs("Quorra_End");
  LinkerGameGlobalManager::Instance().OnQuit();
  EXPECT_EQ(Save(), theirs + " ");
  EXPECT_EQ(Writer(), "Quorra_End");

  // Newer saves must also stay if this game gets the focus just before it closes.
  Begin();
  Put(Ball(), "Shelf", {3, 1});
  Focus(false);
  WriteSave(theirs + " ");
  WriteAs("Quorra_End");
  Focus(true);
  LinkerGameGlobalManager::Instance().OnQuit();
  EXPECT_EQ(Save(), theirs + " ");

  // The focus isn't lost in this part, so OnQuit alone has to write the ball's new position.
  Begin();
  Put(Ball(), "Shelf", {3, 1});
  LinkerGameGlobalManager::Instance().OnQuit();
  Begin();
  EXPECT_EQ(BallIsOn(), "Shelf");
}

TEST_F(GlobalManagerTest, ClosingDuringAChangeOfPlaceLosesNothing) {
  for (float moment = 0.1f; moment < 4; moment += 0.3f) {
    Begin();
    // The ball changes sides in each round, so a lost save can't be hidden by the result of the
    // round before.
    const bool wasOnFloor = BallIsOn() == "Floor";
    Put(Ball(), wasOnFloor ? "Shelf" : "Floor", wasOnFloor ? Vec2{3, 1} : Vec2{-4, -3});
    VeskLoader::LoadSceneWithId(10200);
    stage.Run(moment);
    LinkerGameGlobalManager::Instance().OnQuit();
    Begin();
    EXPECT_EQ(BallIsOn(), wasOnFloor ? "Shelf" : "Floor") << moment;
  }
}

TEST_F(GlobalManagerTest, AnotherGameCanOpenAPlaceDirectly) {
  for (auto [target, place] : {std::pair{10200, "House2"}, {0, "House1"}, {-7, "House1"}}) {
    Restart();
    SendHere(target);
    Scenes::Load("VeskGlobalStart");
    EXPECT_TRUE(stage.RunUntil([] { return VeskLoader::IsLoading(); }));
    Arrive();
    EXPECT_EQ(Here(), place) << target;
  }
  // A game that is already running opens the place, too.
  Put(Ball(), "Floor", {-4, -3});
  Focus(false);
  SendHere(10200);
  Focus(true);
  ASSERT_TRUE(stage.RunUntil([] { return VeskLoader::IsLoading(); }));
  Arrive();
  EXPECT_EQ(Here(), "House2");
  Go(10100);
  EXPECT_EQ(BallIsOn(), "Floor");
}

TEST_F(GlobalManagerTest, TouchesAreOffWhileAnUpdateIsOffered) {
  Restart();
  Files::Write(Platform::Current().DataFolder() + "remote.json", R"({"LiveVersion_iOS_Ostrel": "9.0", "LiveVersion_Google_Ostrel": "9.0"})");
  SendHere(10200);
  Scenes::Load("VeskGlobalStart");
  ASSERT_TRUE(stage.RunUntil([] { return Here() == "House2" && !VeskLoader::IsLoading(); }));
  stage.Run(0.1f);
  ASSERT_EQ(stage.Device().messages.size(), 1u);
  EXPECT_FALSE(QXCommon::QXInput::Instance().IsInputEnabled());
  stage.Device().Answer(1);
  EXPECT_TRUE(QXCommon::QXInput::Instance().IsInputEnabled());
}

}  // namespace
}  // namespace QX::Vesk::Core

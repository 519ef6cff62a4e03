/*
 * Checks what the title screen does with the back key and with its buttons while windows, scenes
 * and games change. The tests start the real title scene, wait until a flag or scene name shows
 * how far it has come, and then act at a chosen moment. The back key should close one window at a
 * time from the front, and the buttons should be visible only while a title screen is ready.
 */
#include "../../HomeTest.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/legal/QXBasePrivacyPolicyController.h"
#include "common/sound/SoundPlayer.h"
#include "game/core/scenes/GameStart.h"
#include "game/core/scenes/LinkPopOut.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/world/StartSceneBackButtonManager.h"

namespace QX::Vesk::Core {
namespace {

TEST_F(HomeTest, TheBackKeyOnlyAffectsTheFrontmostWindow) {
  const auto back = [this] {
    std::string failure;
    EXPECT_TRUE(stage.RunScript("key Back\nwait 1", &failure)) << failure;
  };
  const auto isAsked = [] { return QXGenericPopupManager::IsShowing(); };
  Restart("Quorra");
  QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode = QXBaseCountryCode::CN;
  QXBasePrivacyPolicyController terms;
  terms.TryToShowPopup();
  Scenes::Load("VeskGlobalStart");
  ASSERT_TRUE(stage.RunUntil([] { return LinkPopOut::IsOn; }, 20));
  stage.Run(4);  // the LinkPopOut could be closed now, but the terms are in front

  back();
  EXPECT_TRUE(LinkPopOut::IsOn);
  EXPECT_FALSE(isAsked());
  std::string failure;
  EXPECT_TRUE(stage.RunScript("tap /QXPrivacyPolicyPopupUI/First/Popup/Agree\nwait 0.5", &failure)) << failure;
  // With the terms gone, the same key now reaches the LinkPopOut. It closes that window and must
  // not ask the question in the same press.
  back();
  EXPECT_FALSE(LinkPopOut::IsOn);
  EXPECT_FALSE(isAsked());
  // No window is left, so the key opens the question, and one more press takes it back.
  back();
  EXPECT_TRUE(isAsked());
  back();
  EXPECT_FALSE(isAsked());
}

// Another game is chosen: once while the title still opens, and once when it is ready.
TEST_F(HomeTest, TheTitlesButtonsDisappearWhenTheGameChanges) {
  const auto grownUps = [] { return Scenes::FindObject("OpenButton"); };
  for (const float moment : {0.3f, 8.0f}) {
    SCOPED_TRACE(moment);
    Restart();
    Scenes::Load("VeskGlobalStart");
    ASSERT_TRUE(stage.RunUntil([] { return Scenes::Active() && Scenes::Active()->Name() == "start"; }, 20));
    stage.Run(moment);
    // At 0.3 the title can't be left yet, at 8 it can, so the change of game is tried in both
    // states.
    EXPECT_EQ(StartSceneBackButtonManager::CanPopOut, moment > 1);
    GameStart::GoTo(Games::Quorra);
    bool wentAway = true;
    for (int i = 0; VeskGameName::GameName() != Games::Quorra && i < 600; ++i) {
      stage.Step();
      // The first six steps are left out to give the buttons time to vanish. The name is checked
      // again because the step may have finished the change, after which visible buttons belong to
      // the new title.
      if (i > 5 && VeskGameName::GameName() != Games::Quorra) wentAway &= !grownUps() || !grownUps()->IsActive();
    }
    EXPECT_TRUE(wentAway);
    stage.Run(0.5f);
    EXPECT_FALSE(StartSceneBackButtonManager::CanPopOut);  // Quorra's title screen is still opening
    ASSERT_TRUE(stage.RunUntil([] { return StartSceneBackButtonManager::CanPopOut; }, 30));
    EXPECT_TRUE(grownUps() && grownUps()->IsActive());
    // The old title must not leave its entry behind beside that of the new one.
    EXPECT_LE(QXCommon::SoundPlayer::onTuneAlone.Count(), 1);
  }
}

TEST_F(HomeTest, TheTitlesButtonsAppearAfterTheLoadingScreen) {
  const auto grownUps = [] { return Scenes::FindObject("OpenButton"); };
  Restart();
  Scenes::Load("VeskGlobalStart");
  ASSERT_TRUE(stage.RunUntil([] { return StartSceneBackButtonManager::CanPopOut; }, 30));
  Go(House1);
  VeskLoader::LoadStartScene();
  while (VeskLoader::IsLoading()) {
    // The buttons may be absent or merely inactive; both count as hidden.
    EXPECT_FALSE(grownUps() && grownUps()->IsActive());
    stage.Step();
  }
  stage.Run(0.5f);
  EXPECT_TRUE(grownUps() && grownUps()->IsActive());
}

}  // namespace
}  // namespace QX::Vesk::Core

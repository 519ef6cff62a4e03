#include "../../HomeTest.h"
#include "QXBase/QXBase.h"
#include "QXBase/legal/QXBasePrivacyPolicyController.h"
#include "game/core/scenes/LinkPopOut.h"
#include "game/core/scenes/QuitGameConfirmWindow.h"

namespace QX::Vesk::Core {
namespace {

TEST_F(HomeTest, TheBackKeyClosesWhatLiesOnTopOfTheTitleAndNothingBehindIt) {
  const auto back = [this] {
    std::string failure;
    EXPECT_TRUE(stage.RunScript("key Back\nwait 1", &failure)) << failure;
  };
  const auto isAsked = [] { return QuitGameConfirmWindow::Instance()->IsOnScreen(); };
  Restart("Quorra");
  QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode = QXBaseCountryCode::CN;
  QXBasePrivacyPolicyController terms;
  terms.TryToShowPopup();
  Scenes::Load("VeskGlobalStart");
  ASSERT_TRUE(stage.RunUntil([] { return LinkPopOut::IsOn; }, 20));
  stage.Run(4);  // only now it can be closed

  back();
  EXPECT_TRUE(LinkPopOut::IsOn);
  EXPECT_FALSE(isAsked());
  std::string failure;
  EXPECT_TRUE(stage.RunScript("tap /QXPrivacyPolicyPopupUI/First/Popup/Agree\nwait 0.5", &failure)) << failure;
  back();
  EXPECT_FALSE(LinkPopOut::IsOn);
  EXPECT_FALSE(isAsked());
  back();
  EXPECT_TRUE(isAsked());
  back();
  EXPECT_FALSE(isAsked());
}

}  // namespace
}  // namespace QX::Vesk::Core

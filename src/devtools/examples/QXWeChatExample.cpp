/*
 * Forwards three click handlers, registered by name, to the shared QXWeChat object.
 * OnModulesLaunched logs the app and template ids from the runtime core data.
 */
#include "devtools/examples/QXWeChatExample.h"

#include "QXBase/maker/MakerSettings.h"
#include "QXWeChat/QXWeChat.h"
#include "common/logging/QXLogger.h"

namespace QX::WeChat {

using Self = QXWeChatExample;

void Self::Describe(Description& d) {
  FrameworkExample::Describe(d);
  d("OnBtnWeChatPopUpClick", &Self::OnBtnWeChatPopUpClick)("OnBtnWeChatAuthLogin", &Self::OnBtnWeChatAuthLogin)("OnBtnTest", &Self::OnBtnTest);
}

void Self::OnModulesLaunched() {
  const auto& record = QXBase::Instance().RuntimeCoreData.weChatInformationData;
  QXLogger::Log("App id: " + record.weChatAppID + ", template id: " + record.weChatTemplateID);
}
void Self::OnBtnWeChatPopUpClick() { QXWeChat::Instance().AnimateInWeChatPopup(); }
// The string passed to the callback is ignored. The log line just shows that the login has called
// back.
void Self::OnBtnWeChatAuthLogin() { QXWeChat::Instance().AuthLoginWeChat([](std::string) { QXLogger::Log("Hello"); }); }
void Self::OnBtnTest() {
  QXWeChat::Instance().ShareImageUrlToFriend(MakerSettings::Get().sharedExamplePicture);
  // This line is logged whether or not the app is installed, as the share call above doesn't
  // depend on it.
  QXLogger::LogError(Info().ShortName(), std::string("Is WeChat Installed: ") + (QXWeChat::Instance().IsWeChatAppInstalled() ? "True" : "False"));
}

}  // namespace QX::WeChat

/*
 * Looks up texts by key in one static map that all callers share. The map is filled on first use
 * by GetDictionary, and both the lookup and the adding of translations go through that function
 * first. Nothing here locks the map.
 */
#include "QXWeChat/QXWeChatMessages.h"

#include "QXBase/QXBaseLanguageManager.h"

namespace QX::WeChat {

void QXWeChatMessages::Initialize() {
  localizedDictionary = {
      {"BindingPageSkipButtonTextKey", "跳过"},
      {"BindingPageMessageTextKey", "绑定微信号后，可以通过微信查看学习报告和最新内容"},
      {"BindingAccountTextKey", "绑定微信"},
      {"UnbindingAccountButtonTextKey", "解绑微信"},
      {"BindingPageAccountBindingButtonTextKey", "绑定微信"},
      {"BindingQRCodePageHeaderTextKey", "绑定微信"},
      {"BindingQRCodePageIntroductionTextKey", "微信扫描二维码，\n关注成功后即可收到学习报告"},
      {"BindingQRCodePageSafeTipMessageTextKey", "为确保账户安全，请家长使用本人微信扫码绑定"},
      {"BindingQRCodeTimeOutMessageTextKey", "二维码已过期，\n您可以刷新二维码重新扫描，或关闭窗口"},
      {"BindingSuccessfulTextKey", "绑定成功"},
      {"BindingFailedTextKey", "绑定失败!"},
      {"UnbindingConfirmMessageTextKey", "确定解绑微信吗?"},
      {"UnbindingSuccessfulTextKey", "解绑成功!"},
      {"UnbindingFailedTextKey", "解绑失败!"},
      {"AccountBindingKnownButtonTextKey", "知道了"},
      {"AccountBindingOKButtonTextKey", "确定"},
      {"AccountBindingCancelButtonTextKey", "取消"},
      {"BindingSuccessfulQRCodeIntroductionTextKey", "关注微信公众号，即可微信查看学习报告，获得更多会员福利"},
      {"BindingSuccessfulQRCodeScanFlowTextKey", "扫描关注或保存二维码 > 打开微信 > 扫一扫 > 扫码保存的二维码"},
      {"BindingSuccessfulSaveQRCodeOpenAppButtonTextKey", "保存二维码并启动微信"},
      {"AccountAlreadyBindTextKey", "您的微信已绑定其他账号，\n请先解绑后重试。"},
  };
}

const std::map<std::string, std::string>& QXWeChatMessages::GetDictionary() {
  // Initialize leaves the map filled, so this runs it only once.
  if (localizedDictionary.empty()) Initialize();
  return localizedDictionary;
}

std::string QXWeChatMessages::GetLocalizedMessage(const std::string& targetMessage) {
  const auto found = GetDictionary().find(targetMessage);
  // Comparing with this map's end is valid because GetDictionary returns the same map.
  return found == localizedDictionary.end() ? targetMessage : found->second;
}

void QXWeChatMessages::AddLocalizedMessageToDictionary(const std::string& referenceString) {
  std::string text = QXBaseLanguageManager::Instance().GetModuleLocalizedText("QXWeChat", referenceString);
  // Translations may hold a backslash followed by the letter n; each such pair becomes one real
  // line break. Every pass shortens the text, so the loop ends.
  for (size_t at; (at = text.find("\\n")) != std::string::npos;) text.replace(at, 2, "\n");
  // Must run before the key is added. Otherwise the map would no longer be empty, and the built-in
  // texts would never be loaded by GetDictionary.
  GetDictionary();
  localizedDictionary.emplace(referenceString, text);
}

}  // namespace QX::WeChat

#include "QXBase/QXBaseLanguageTextSnippet.h"

#include "QXBase/QXBaseLanguageManager.h"
#include "engine/ui/Elements.h"

namespace QX::Base {

void QXBaseLanguageTextSnippet::Describe(Description& d) {
  Component::Describe(d);
  d("isCustomLocalization", isCustomLocalization)("autoLocalize", autoLocalize);
}

void QXBaseLanguageTextSnippet::Start() {
  text = Get<Label>();
  if (!autoLocalize) return;
  auto& manager = QXBaseLanguageManager::Instance();
  manager.OnModuleLanguageLoaded.AddOnce(this, &QXBaseLanguageTextSnippet::OnModuleLanguageLoaded);
  if (manager.IsModuleLanguageLoaded(GetModuleKey())) Localize();
}

void QXBaseLanguageTextSnippet::OnModuleLanguageLoaded(const std::string& moduleKey) {
  if (moduleKey == GetModuleKey()) Localize();
}

void QXBaseLanguageTextSnippet::Localize() {
  if (text) text->text = QXBaseLanguageManager::Instance().GetModuleLocalizedText(GetModuleKey(), text->text, isCustomLocalization);
}

void QXBaseLanguageTextSnippet::OnDestroy() { QXBaseLanguageManager::Instance().OnModuleLanguageLoaded.RemoveAll(this); }

}  // namespace QX::Base

/*
 * Replaces a label's text with its translation once the texts of its module are loaded. Start
 * either translates at once or leaves it to the manager's event, which is raised for every module
 * and therefore filtered by key. Subclasses supply the key through GetModuleKey.
 */
#include "QXBase/QXBaseLanguageTextSnippet.h"

#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/popups/UIClickableText.h"
#include "engine/ui/Elements.h"

namespace QX::Base {

void QXBaseLanguageTextSnippet::Describe(Description& d) {
  Component::Describe(d);
  d("isCustomLocalization", isCustomLocalization)("autoLocalize", autoLocalize);
}

void QXBaseLanguageTextSnippet::Start() {
  text = Get<Label>();
  // The label is already stored at this point, so Localize can still be called by hand when
  // autoLocalize is off.
  if (!autoLocalize) return;
  auto& manager = QXBaseLanguageManager::Instance();
  manager.OnModuleLanguageLoaded.AddOnce(this, &QXBaseLanguageTextSnippet::OnModuleLanguageLoaded);
  // Covers a module that was loaded before this component started, for which the event has already
  // been raised.
  if (manager.IsModuleLanguageLoaded(GetModuleKey())) Localize();
}

void QXBaseLanguageTextSnippet::OnModuleLanguageLoaded(const std::string& moduleKey) {
  if (moduleKey == GetModuleKey()) Localize();
}

void QXBaseLanguageTextSnippet::Localize() {
  const auto translated = [this](const std::string& key) {
    return QXBaseLanguageManager::Instance().GetModuleLocalizedText(GetModuleKey(), key, isCustomLocalization);
  };
  // The label's text is the key of its translation. UIClickableText adds markup to `text`, but Text() returns the key.
  if (auto* withLinks = Get<UIClickableText>()) withLinks->SetText(translated(withLinks->Text()));
  else if (text) text->text = translated(text->text);
}

void QXBaseLanguageTextSnippet::OnDestroy() { QXBaseLanguageManager::Instance().OnModuleLanguageLoaded.RemoveAll(this); }

}  // namespace QX::Base

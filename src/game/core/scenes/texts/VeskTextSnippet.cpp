/*
 * Replaces a component's text with its translation once the module with the translations is
 * loaded. Start subscribes to the manager's event and also asks whether the module is there
 * already, so both orders of loading work. Either way leads to Localize, which gets the key from
 * GetText and hands the result to DoLocalize; a subclass supplies both.
 */
#include "game/core/scenes/texts/VeskTextSnippet.h"

#include "QXBase/QXBaseLanguageManager.h"
#include "engine/data/LetterCase.h"
#include "engine/ui/Elements.h"
#include "game/core/scenes/VeskLocalizationHelper.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(VeskTextSnippetBase::TextCase) {
  static const EnumInfo info("TextCase", {{"NoChange", 0}, {"UpperCase", 1}, {"LowerCase", 2}});
  return info;
}

void VeskTextSnippetBase::Describe(Description& d) {
  Component::Describe(d);
  d("_customizeModuleKey", _customizeModuleKey)("isCustomLocalization", isCustomLocalization)("_textCase", _textCase);
  d("_moduleKey", _moduleKey);
}

void VeskTextSnippetBase::Start() {
  auto& manager = QXBaseLanguageManager::Instance();
  manager.OnModuleLanguageLoaded.AddOnce(this, &VeskTextSnippetBase::OnModuleLanguageLoaded);
  if (manager.IsModuleLanguageLoaded(GetModuleKey())) Localize();
}

void VeskTextSnippetBase::OnDestroy() { QXBaseLanguageManager::Instance().OnModuleLanguageLoaded.RemoveAll(this); }

void VeskTextSnippetBase::OnModuleLanguageLoaded(const std::string& moduleKey) {
  if (moduleKey == GetModuleKey()) Localize();
}

void VeskTextSnippetBase::Localize() {
  const std::string text = VeskLocalizationHelper::GetLocalizedMessage(GetModuleKey(), GetText(), isCustomLocalization);
  // Changes the case of the translation, not of the key, which must stay as written to be found.
  DoLocalize(_textCase == TextCase::UpperCase ? UpperCase(text) : _textCase == TextCase::LowerCase ? LowerCase(text) : text);
}

void VeskTextSnippet::Start() {
  // Must come before the base Start, which may call Localize at once and then needs the label.
  _text = Get<Label>();
  VeskTextSnippetBase::Start();
}
std::string VeskTextSnippet::GetText() { return _text ? _text->text : ""; }
void VeskTextSnippet::DoLocalize(const std::string& localized) {
  if (_text) _text->text = localized;
}

}  // namespace QX::Vesk::Core

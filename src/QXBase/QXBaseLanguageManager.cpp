/*
 * Settles the framework's language in the constructor and then loads each module's texts on
 * request. LoadModuleLanguage starts a read, HandleOnRead receives the result, and a failed read
 * is repeated once in English. The tables end up in `modules`, where GetModuleLocalizedText looks
 * up texts. A module counts as loaded as soon as it has an entry there, even one with empty
 * tables.
 */
#include "QXBase/QXBaseLanguageManager.h"

#include <algorithm>

#include "QXBase/Single.h"
#include "QXBase/data/QXBaseData.h"
#include "QXBase/utilities/QXBaseActionCleaner.h"
#include "common/logging/QXLogger.h"

namespace QX::Base {

using Manager = QXBaseLanguageManager;

Manager& Manager::Instance() { return Single<Manager>::Get(); }

Manager::QXBaseLanguageManager() {
  LogMessage("Initializing");
  language = QXBaseLanguageChecker::GetLanguage();
  const auto build = QXBaseData().GetRuntimeCoreData().buildInformationData;
  // The device's language is used only if the build lists it by its enumerator name, such as
  // "EnglishGB". Otherwise the build's default applies, or English if the default can't be parsed.
  if (std::ranges::find(build.supportedLanguages, NameOf(language)) == build.supportedLanguages.end()) {
    LogMessage(NameOf(language) + " is not supported, switching to Default Language");
    language = ParseEnum<QXBaseLanguage>(build.defaultLanguage, true).value_or(QXBaseLanguage::English);
  }
  LogMessage("Language is set to " + NameOf(language));
}

bool Manager::IsCurrentLanguageEnglish() const {
  return language == QXBaseLanguage::English || language == QXBaseLanguage::EnglishAU || language == QXBaseLanguage::EnglishGB;
}
bool Manager::IsCurrentLanguageChinese() const {
  return language == QXBaseLanguage::ChineseSimplified || language == QXBaseLanguage::ChineseTraditional;
}

void Manager::LoadModuleLanguage(const std::string& moduleKey, std::function<void()> onComplete) {
  LogMessage("Loading language files for module with key " + moduleKey);
  // A loaded module isn't read again: the callback runs within this call, and
  // OnModuleLanguageLoaded isn't raised.
  if (IsModuleLanguageLoaded(moduleKey)) {
    if (onComplete) onComplete();
    return;
  }
  // Stored before the read starts, so that HandleOnRead finds it however soon the read ends. While
  // a read is under way, a further call only replaces the callback.
  languageLoadCallbackLookup[moduleKey] = std::move(onComplete);
  if (!languageFileReader.IsReadingLanguageFile(moduleKey)) StartReading(moduleKey, language);
}

void Manager::StartReading(const std::string& moduleKey, QXBaseLanguage from) {
  languageFileReader.ReadLanguageFile(moduleKey, from, [this](auto& key, auto read, auto tables) { HandleOnRead(key, read, std::move(tables)); });
}

void Manager::HandleOnRead(const std::string& moduleKey, QXBaseLanguage from, std::optional<QXBaseLanguageFileReader::Tables> tables) {
  // Lacks its first letter because the two messages below begin with "No l" and "L".
  const std::string what = "anguage files loaded for module with key " + moduleKey + " for " + NameOf(from);
  // The test for English ends the retries. If English fails too, empty tables are stored and every
  // text of the module is returned untranslated.
  if (!tables && from != QXBaseLanguage::English) {
    LogMessage("No l" + what);
    return StartReading(moduleKey, QXBaseLanguage::English);
  }
  LogMessage("L" + what);
  // Must precede the callback and the event, whose receivers may ask for texts at once. `from`
  // records the language that was really read, so after a fallback from French to English,
  // IsModuleLanguageSupported returns false.
  modules[moduleKey] = {from, std::move(tables).value_or(QXBaseLanguageFileReader::Tables())};
  if (const auto callback = languageLoadCallbackLookup[moduleKey]) callback();
  QXBaseActionCleaner::CleanAction(OnModuleLanguageLoaded);
  OnModuleLanguageLoaded(moduleKey);
}

bool Manager::IsModuleLanguage(const std::string& moduleKey, QXBaseLanguage isIt) const {
  const auto module = modules.find(moduleKey);
  return module != modules.end() && module->second.language == isIt;
}

std::string Manager::GetModuleLocalizedText(const std::string& moduleKey, const std::string& text, bool isCustom) const {
  if (isGameAllowToOverride) LogMessage("Project force override language");
  const auto module = modules.find(moduleKey);
  if (module == modules.end()) return text;
  const auto& [normal, custom] = module->second.tables;
  // The game's own table is tried first, but a text missing there still falls through to the
  // normal table and finally to the key itself.
  if (auto found = custom.find(text); (isCustom || isGameAllowToOverride) && found != custom.end()) return found->second;
  const auto found = normal.find(text);
  return found != normal.end() ? found->second : text;
}

void Manager::ToggleIsGameAllowToOverrideLocalization(bool canOverride) {
  LogMessage(std::string("game is ") + (canOverride ? "" : "not ") + "allowed to override localization.");
  isGameAllowToOverride = canOverride;
}

void Manager::LogMessage(const std::string& message) { QXLogger::Log("<color=magenta>QXBaseLanguageManager</color>", message); }

}  // namespace QX::Base

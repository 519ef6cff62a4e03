/*
 * Fetches translated texts from the language manager, resolves their escape signs and puts the
 * edition's title in place of "[GameName]". Texts of the module "Vesk" are kept in a dictionary
 * after their first use, while those of the quit dialog are built anew each time. Initialize()
 * requests both modules; one other path reads the catalogue directly and needs no loaded module.
 */
#include "game/core/scenes/VeskLocalizationHelper.h"

#include "QXBase/QXBaseLanguageManager.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "game/core/scenes/VeskGameName.h"

namespace QX::Vesk::Core {
namespace {

constexpr const char* Quit = "QuitGameConfirm";

/// Replaces "\n", "\t" and "\r" by the characters that they stand for. Before any other character, only the backslash is removed.
std::string Unescaped(const std::string& text) {
  std::string plain;
  for (size_t i = 0; i < text.size(); ++i) {
    // A backslash at the very end has no character to act on and stays as it is.
    if (text[i] != '\\' || i + 1 == text.size()) {
      plain += text[i];
      continue;
    }
    // The character is consumed together with its backslash. So two backslashes followed by "n"
    // give one backslash and an "n", not a line break.
    const char sign = text[++i];
    plain += sign == 'n' ? '\n' : sign == 't' ? '\t' : sign == 'r' ? '\r' : sign;
  }
  return plain;
}

}  // namespace

void VeskLocalizationHelper::Initialize() {
  // Sets the flag and tests its old value in one step, so later calls request nothing.
  if (std::exchange(initialized, true)) return;
  auto& manager = QXBaseLanguageManager::Instance();
  manager.LoadModuleLanguage(Quit);
  // OnLocalizationLoaded is raised for this module only, not for the quit texts.
  manager.LoadModuleLanguage("Vesk", [] { OnLocalizationLoaded("Vesk"); });
}

bool VeskLocalizationHelper::IsModuleLanguageLoaded(const std::string& moduleKey) {
  return QXBaseLanguageManager::Instance().IsModuleLanguageLoaded(moduleKey);
}

std::string VeskLocalizationHelper::GetLocalizedMessage(const std::string& moduleKey, const std::string& referenceString,
                                                        bool isCustomLocalization) {
  // Escapes are resolved before the title goes in, so that a backslash in the title would be left
  // alone.
  std::string text = Unescaped(
      QXBaseLanguageManager::Instance().GetModuleLocalizedText(moduleKey, referenceString, isCustomLocalization));
  const std::string gap = "[GameName]", title = VeskGameName::GetTitleText(QXBaseLanguageChecker::GetLanguage());
  // The search goes on behind the inserted title: a gap at 3 and a title of 6 characters continue
  // at 9. This way the loop ends even if the title itself contains the gap.
  for (size_t at = text.find(gap); at != std::string::npos; at = text.find(gap, at + title.size()))
    text.replace(at, gap.size(), title);
  return text;
}

std::string VeskLocalizationHelper::GetLocalizedMessage(const std::string& targetMessage) {
  return GetAndTryAddToDictionary("Vesk", targetMessage);
}

std::string VeskLocalizationHelper::MessageBeforeStart(const std::string& targetMessage) {
  // Bypasses the language manager and the dictionary, so it works before Initialize(). The text
  // comes back as the parser stored it, without the escape and title steps of
  // GetLocalizedMessage().
  const std::string catalogue = QXBaseLanguageFileReader::GetLanguageFilePath("Vesk", QXBaseLanguageChecker::GetLanguage(), false, false);
  QXBaseLanguageFileReader::Table texts;
  QXBaseLanguageFileReader::ParseLanguageText(Files::Read(Resources::Folder() + "texts/" + catalogue).value_or(""), texts);
  const auto found = texts.find(targetMessage);
  // A text that isn't in the catalogue is shown as its own key.
  return found == texts.end() ? targetMessage : found->second;
}

std::string VeskLocalizationHelper::GetAndTryAddToDictionary(const std::string& moduleKey, const std::string& referenceString) {
  const auto known = LocalizedMessagesDictionary.find(referenceString);
  if (known != LocalizedMessagesDictionary.end()) return known->second;
  // The finished text is stored, title included, until ResetStatics(). The key is the reference
  // alone, without the module, so all texts kept here should come from one module.
  return LocalizedMessagesDictionary[referenceString] = GetLocalizedMessage(moduleKey, referenceString, false);
}

std::string VeskLocalizationHelper::LocalizedYes() { return GetLocalizedMessage(Quit, "Yes", false); }
std::string VeskLocalizationHelper::LocalizedNo() { return GetLocalizedMessage(Quit, "No", false); }
std::string VeskLocalizationHelper::QuitGameHeader() {
  return GetLocalizedMessage(Quit, "Are you sure you want to exit the app?", false);
}

void VeskLocalizationHelper::ResetStatics() {
  LocalizedMessagesDictionary.clear();
  OnLocalizationLoaded.Clear();
  // Lets Initialize() request the modules again.
  initialized = false;
}

}  // namespace QX::Vesk::Core

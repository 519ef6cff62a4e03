#pragma once
#include <functional>
#include <map>
#include <string>

#include "QXBase/language/QXBaseLanguageFileReader.h"
#include "engine/objects/Event.h"

namespace QX::Base {

template <class T> class Single;

/// The framework's language, chosen once a run, and the texts of all modules in it. A module without a
/// translation is told in English; a text without one is shown as it is.
class QXBaseLanguageManager {
 public:
  static QXBaseLanguageManager& Instance();
  QXBaseLanguage Language() const { return language; }
  bool IsCurrentLanguageEnglish() const;
  bool IsCurrentLanguageChinese() const;

  Event<std::string> OnModuleLanguageLoaded;  ///< the module's key
  /// Reads the module's texts beside the game. Of several who wait for one module only the last is called.
  void LoadModuleLanguage(const std::string& moduleKey, std::function<void()> onComplete = {});
  bool IsModuleLanguageLoaded(const std::string& moduleKey) const { return modules.contains(moduleKey); }
  bool IsModuleLanguage(const std::string& moduleKey, QXBaseLanguage isIt) const;
  /// Whether the module speaks the current language itself and needs no English.
  bool IsModuleLanguageSupported(const std::string& moduleKey) const { return IsModuleLanguage(moduleKey, language); }

  /// The module's own words; with `isCustom` those of the game come first.
  std::string GetModuleLocalizedText(const std::string& moduleKey, const std::string& text, bool isCustom = false) const;
  /// The game's words then come first everywhere.
  void ToggleIsGameAllowToOverrideLocalization(bool canOverride);

 private:
  friend class Single<QXBaseLanguageManager>;
  struct Module { QXBaseLanguage language; QXBaseLanguageFileReader::Tables tables; };
  QXBaseLanguageManager();
  void StartReading(const std::string& moduleKey, QXBaseLanguage from);
  void HandleOnRead(const std::string& moduleKey, QXBaseLanguage from, std::optional<QXBaseLanguageFileReader::Tables> tables);
  static void LogMessage(const std::string& message);

  QXBaseLanguage language;
  bool isGameAllowToOverride = false;
  std::map<std::string, Module> modules;
  std::map<std::string, std::function<void()>> languageLoadCallbackLookup;
  QXBaseLanguageFileReader languageFileReader;
};

}  // namespace QX::Base

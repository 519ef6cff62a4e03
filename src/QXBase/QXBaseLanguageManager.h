#pragma once
#include <functional>
#include <map>
#include <string>

#include "QXBase/language/QXBaseLanguageFileReader.h"
#include "engine/objects/Event.h"

namespace QX::Base {

template <class T> class Single;

/// Chooses the framework's language once, and holds the texts of all modules. Modules that aren't translated into this language use
/// English.
class QXBaseLanguageManager {
 public:
  static QXBaseLanguageManager& Instance();
  QXBaseLanguage Language() const { return language; }
  bool IsCurrentLanguageEnglish() const;
  bool IsCurrentLanguageChinese() const;

  Event<std::string> OnModuleLanguageLoaded;  ///< raised with the module's key
  /// Reads the module's translations in the background, then calls `onComplete`. If this is called again meanwhile, only the last
  /// callback is called.
  void LoadModuleLanguage(const std::string& moduleKey, std::function<void()> onComplete = {});
  bool IsModuleLanguageLoaded(const std::string& moduleKey) const { return modules.contains(moduleKey); }
  bool IsModuleLanguage(const std::string& moduleKey, QXBaseLanguage isIt) const;
  /// True if the module's texts are loaded in the current language, and not in English instead.
  bool IsModuleLanguageSupported(const std::string& moduleKey) const { return IsModuleLanguage(moduleKey, language); }

  /// Returns the module's translation of `text`, or `text` itself if there is none. With `isCustom`, the game's own translation is
  /// preferred.
  std::string GetModuleLocalizedText(const std::string& moduleKey, const std::string& text, bool isCustom = false) const;
  /// True: the game's own translations are preferred everywhere, even without `isCustom`.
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

#pragma once
#include <functional>
#include <map>
#include <string>

#include "QXBase/QXBaseLanguage.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Translations by module. They lie in assets/texts/MODULE/Language/French.po, those of the game's own making
/// in LanguageCustom beside it; English stands in for what is missing.
class QXBaseLanguageManager {
 public:
  static QXBaseLanguageManager& Instance();

  QXBaseLanguage language;
  Event<std::string> OnModuleLanguageLoaded;  ///< the module's key

  void LoadModuleLanguage(const std::string& moduleKey, std::function<void()> onComplete = {});
  bool IsModuleLanguageLoaded(const std::string& moduleKey) const { return tables.contains(moduleKey); }
  /// The text itself when there is no translation.
  std::string GetModuleLocalizedText(const std::string& moduleKey, const std::string& text, bool isCustom = false) const;
  static void ResetStatics();

 private:
  using Table = std::map<std::string, std::string>;
  struct Tables { Table normal, custom; };
  QXBaseLanguageManager() : language(QXBaseLanguageChecker::GetLanguage()) {}
  std::map<std::string, Tables> tables;
};

}  // namespace QX::Base

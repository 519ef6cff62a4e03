#pragma once
#include <optional>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Enums.h"

namespace QX::Base {

enum class QXBaseLanguage {
  ChineseSimplified = 1, ChineseTraditional, Danish, Dutch, English, EnglishAU, EnglishGB, Finnish, French, German,
  Indonesian, Italian, Japanese, Korean, Norwegian, Polish, Portuguese, Russian, Spanish, Swedish, Thai, Turkish,
};
const EnumInfo& EnumOf(QXBaseLanguage);

/// Finds out which of the game's languages the device uses. All other languages count as English.
class QXBaseLanguageChecker {
 public:
  static QXBaseLanguage GetLanguage();
  static bool Speaks(const std::string& isoCode);

  // The steps of GetLanguage
  static std::string GetSystemLanguageString();  ///< in lower case, such as "norwegian"
  static std::string GetAndroidLanguageString(); ///< the language's ISO code on Android; empty on other systems
  static std::string GetLocaleString();          ///< in lower case, such as "en_gb" or "zh_hant_tw"
  static std::string GetAndroidLocaleString();   ///< as the device writes it, such as "en_GB"
  static bool IsLocaleChineseTraditional();
  static QXBaseLanguage DetermineEnglishType();
  static QXBaseLanguage ParseLanguageString(const std::string& languageString);

 private:
  static void LogMessage(const std::string& message);
};

}  // namespace QX::Base

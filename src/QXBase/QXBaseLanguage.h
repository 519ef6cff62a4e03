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

/// Which of our languages the device speaks; English for all others.
class QXBaseLanguageChecker {
 public:
  static QXBaseLanguage GetLanguage();
  static bool Speaks(const std::string& isoCode);

  // How it is found out. Texts are in small letters where they are compared.
  static std::string GetSystemLanguageString();  ///< "norwegian"
  static std::string GetAndroidLanguageString(); ///< as phones call a language that the system can't name
  static std::string GetLocaleString();          ///< "en_gb", "zh_hant_tw"
  static std::string GetAndroidLocaleString();   ///< the same as the device writes it
  static bool IsLocaleChineseTraditional();
  static QXBaseLanguage DetermineEnglishType();
  static QXBaseLanguage ParseLanguageString(const std::string& languageString);

 private:
  static void LogMessage(const std::string& message);
};

}  // namespace QX::Base

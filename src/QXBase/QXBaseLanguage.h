#pragma once
#include "common/Prelude.h"
#include "engine/objects/Enums.h"

namespace QX::Base {

enum class QXBaseLanguage {
  ChineseSimplified = 1, ChineseTraditional, Danish, Dutch, English, EnglishAU, EnglishGB, Finnish, French, German,
  Indonesian, Italian, Japanese, Korean, Norwegian, Polish, Portuguese, Russian, Spanish, Swedish, Thai, Turkish,
};
const EnumInfo& EnumOf(QXBaseLanguage);

/// The device's language, as one of ours. English for all others.
class QXBaseLanguageChecker {
 public:
  static QXBaseLanguage GetLanguage();
};

}  // namespace QX::Base

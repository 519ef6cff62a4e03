#pragma once
#include "common/NamedEnum.h"

namespace QX::Base {

/// The languages that the framework speaks.
NAMED_ENUM(QXBaseLanguage, ChineseSimplified = 1, ChineseTraditional, Danish, Dutch, English, EnglishAU, EnglishGB,
           Finnish, French, German, Indonesian, Italian, Japanese, Korean, Norwegian, Polish, Portuguese, Russian,
           Spanish, Swedish, Thai, Turkish)

}  // namespace QX::Base

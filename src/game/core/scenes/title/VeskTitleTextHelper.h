#pragma once
#include <string>

#include "QXBase/QXBaseLanguage.h"

namespace QX::Vesk::Core {

/// What the whole family of games is called.
class VeskTitleTextHelper {
 public:
  static std::string GetTitleText(QXBaseLanguage language);
};

}  // namespace QX::Vesk::Core

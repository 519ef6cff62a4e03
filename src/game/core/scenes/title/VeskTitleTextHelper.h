#pragma once
#include <string>

#include "QXBase/QXBaseLanguage.h"

namespace QX::Vesk::Core {

/// Returns the name of the whole family of games.
class VeskTitleTextHelper {
 public:
  static std::string GetTitleText(QXBaseLanguage language);
};

}  // namespace QX::Vesk::Core

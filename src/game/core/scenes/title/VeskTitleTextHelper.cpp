#include "game/core/scenes/title/VeskTitleTextHelper.h"

#include <map>

namespace QX::Vesk::Core {

std::string VeskTitleTextHelper::GetTitleText(QXBaseLanguage language) {
  using L = QXBaseLanguage;
  // The name is a made-up word. Other scripts write it as it sounds.
  static const std::map<L, const char*> written{{L::ChineseSimplified, "维斯克"}, {L::ChineseTraditional, "維斯克"},
      {L::Japanese, "ベスク"}, {L::Korean, "베스크"}, {L::Russian, "Веск"}};
  const auto found = written.find(language);
  return found == written.end() ? "Vesk" : found->second;
}

}  // namespace QX::Vesk::Core

#include "QXBase/QXBaseLanguage.h"

#include <map>
#include <string>

#include "engine/platform/Platform.h"

namespace QX::Base {

const EnumInfo& EnumOf(QXBaseLanguage) {
  static const EnumInfo info("QXBaseLanguage",
      {{"ChineseSimplified", 1}, {"ChineseTraditional", 2}, {"Danish", 3}, {"Dutch", 4}, {"English", 5}, {"EnglishAU", 6},
       {"EnglishGB", 7}, {"Finnish", 8}, {"French", 9}, {"German", 10}, {"Indonesian", 11}, {"Italian", 12},
       {"Japanese", 13}, {"Korean", 14}, {"Norwegian", 15}, {"Polish", 16}, {"Portuguese", 17}, {"Russian", 18},
       {"Spanish", 19}, {"Swedish", 20}, {"Thai", 21}, {"Turkish", 22}});
  return info;
}

QXBaseLanguage QXBaseLanguageChecker::GetLanguage() {
  using L = QXBaseLanguage;
  const std::string full = Platform::Current().Language(), country = Platform::Current().Country();
  const std::string code = full.substr(0, full.find('-'));
  auto in = [&](std::string_view countries) { return country.size() == 2 && countries.find(country) != countries.npos; };
  if (code == "zh") return full.find("Hant") != full.npos || in("TW HK") ? L::ChineseTraditional : L::ChineseSimplified;
  if (code == "en") return in("GB IE IN ZA SG") ? L::EnglishGB : in("AU NZ") ? L::EnglishAU : L::English;
  static const std::map<std::string, L> others{{"da", L::Danish}, {"nl", L::Dutch}, {"fi", L::Finnish}, {"fr", L::French},
      {"de", L::German}, {"id", L::Indonesian}, {"it", L::Italian}, {"ja", L::Japanese}, {"ko", L::Korean},
      {"no", L::Norwegian}, {"nb", L::Norwegian}, {"nn", L::Norwegian}, {"pl", L::Polish}, {"pt", L::Portuguese},
      {"ru", L::Russian}, {"es", L::Spanish}, {"sv", L::Swedish}, {"th", L::Thai}, {"tr", L::Turkish}};
  const auto found = others.find(code);
  return found == others.end() ? L::English : found->second;
}

}  // namespace QX::Base

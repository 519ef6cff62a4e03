/*
 * Works out the game's language from the language and country that the device reports. GetLanguage
 * first turns the ISO code into an English name in lower case. Chinese and English are then split
 * into variants by the locale, and other names are matched with the enumerators. What can't be
 * matched becomes English, so a caller gets a valid language in every case.
 */
#include "QXBase/QXBaseLanguage.h"

#include <algorithm>
#include <map>

#include "common/logging/QXLogger.h"
#include "engine/data/LetterCase.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

using Checker = QXBaseLanguageChecker;

/// Returns the language's English name. Empty if the game isn't translated into that language.
std::string NameOfCode(std::string code) {
  // Without a hyphen, find returns npos, and min keeps the whole code. "zh-Hant" becomes "zh", and
  // "fr" stays "fr".
  code.resize(std::min(code.find('-'), code.size()));  // removes the writing system, such as "-Hans"
  // Apart from "Chinese", which GetLanguage handles itself, each name must also be an enumerator
  // of QXBaseLanguage, or ParseLanguageString falls back to English.
  static const std::map<std::string, std::string> names{{"zh", "Chinese"}, {"en", "English"}, {"da", "Danish"}, {"nl", "Dutch"},
      {"fi", "Finnish"}, {"fr", "French"}, {"de", "German"}, {"id", "Indonesian"}, {"it", "Italian"}, {"ja", "Japanese"},
      {"ko", "Korean"}, {"no", "Norwegian"}, {"nb", "Norwegian"}, {"nn", "Norwegian"}, {"pl", "Polish"}, {"pt", "Portuguese"},
      {"ru", "Russian"}, {"es", "Spanish"}, {"sv", "Swedish"}, {"th", "Thai"}, {"tr", "Turkish"}};
  const auto found = names.find(code);
  return found == names.end() ? "" : found->second;
}

bool Contains(const std::string& text, const char* part) { return text.find(part) != text.npos; }

}  // namespace

const EnumInfo& EnumOf(QXBaseLanguage) {
  // The numbers must match the enum in the header, which counts up from 1. A language inserted in
  // the middle shifts all later numbers in both places.
  static const EnumInfo info("QXBaseLanguage",
      {{"ChineseSimplified", 1}, {"ChineseTraditional", 2}, {"Danish", 3}, {"Dutch", 4}, {"English", 5}, {"EnglishAU", 6},
       {"EnglishGB", 7}, {"Finnish", 8}, {"French", 9}, {"German", 10}, {"Indonesian", 11}, {"Italian", 12},
       {"Japanese", 13}, {"Korean", 14}, {"Norwegian", 15}, {"Polish", 16}, {"Portuguese", 17}, {"Russian", 18},
       {"Spanish", 19}, {"Swedish", 20}, {"Thai", 21}, {"Turkish", 22}});
  return info;
}

QXBaseLanguage Checker::GetLanguage() {
  const std::string language = GetSystemLanguageString();
  // Must come before the parsing: no enumerator is called just "Chinese", so ParseLanguageString
  // would return English.
  if (Contains(language, "chinese"))
    return IsLocaleChineseTraditional() ? QXBaseLanguage::ChineseTraditional : QXBaseLanguage::ChineseSimplified;
  if (Contains(language, "english")) return DetermineEnglishType();
  return ParseLanguageString(language);
}

bool Checker::Speaks(const std::string& isoCode) { return !NameOfCode(isoCode).empty(); }

std::string Checker::GetSystemLanguageString() {
  std::string language = NameOfCode(Platform::Current().Language());
  if (language.empty()) {
    // On Android this gives the raw code of an untranslated language, such as "cs", which
    // ParseLanguageString later turns into English. Elsewhere it is empty, and English is set
    // here.
    language = GetAndroidLanguageString();
    if (language.empty()) language = "English";
    LogMessage("System language unknown. Setting language to: " + language + "\n");
  }
  return LowerCase(language);
}

std::string Checker::GetAndroidLanguageString() {
  if (Platform::Current().System() == OperatingSystem::Android) return Platform::Current().Language();
  LogMessage("Unable to get Android language string.");
  return "";
}

std::string Checker::GetLocaleString() { return LowerCase(GetAndroidLocaleString()); }

std::string Checker::GetAndroidLocaleString() {
  std::string locale = Platform::Current().Language();
  if (locale.empty()) LogMessage("Unable to get Android locale string.");
  std::ranges::replace(locale, '-', '_');
  const std::string country = Platform::Current().Country();
  // "zh-Hant" with the country "TW" becomes "zh_Hant_TW". If the country is unknown, the language
  // stands alone, without a trailing underscore.
  return locale.empty() || country.empty() ? locale : locale + "_" + country;
}

bool Checker::IsLocaleChineseTraditional() {
  const std::string locale = GetLocaleString();
  // Looks for the writing system as well as the country, so "zh_hant" counts as traditional even
  // when no country is known.
  return Contains(locale, "tw") || Contains(locale, "hk") || Contains(locale, "hant");
}

QXBaseLanguage Checker::DetermineEnglishType() {
  const std::string locale = GetLocaleString();
  // Only the end of the locale counts, as the country stands there: "en_in" gives EnglishGB,
  // "en_nz" EnglishAU and "en_us" plain English.
  for (auto* country : {"gb", "ie", "in", "za", "sg"}) if (locale.ends_with(country)) return QXBaseLanguage::EnglishGB;
  for (auto* country : {"au", "nz"}) if (locale.ends_with(country)) return QXBaseLanguage::EnglishAU;
  return QXBaseLanguage::English;
}

QXBaseLanguage Checker::ParseLanguageString(const std::string& languageString) {
  if (const auto language = ParseEnum<QXBaseLanguage>(languageString, true)) return *language;
  LogMessage("Unable to parse language string. Setting language to: English\n");
  return QXBaseLanguage::English;
}

void Checker::LogMessage(const std::string& message) { QXLogger::Log("<color=magenta>QXBaseLanguageChecker</color>", message); }

}  // namespace QX::Base

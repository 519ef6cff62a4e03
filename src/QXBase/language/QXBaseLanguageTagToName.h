#pragma once

/// Language tags as web services use them. Norwegian, Polish and Thai are missing.
struct QXBaseLanguageTagToName {
  static constexpr const char *ChineseSimplified = "zh-CN", *ChineseTraditional = "zh-TW", *Danish = "da", *Dutch = "nl",
                              *English = "en", *EnglishAU = "en-AU", *EnglishGB = "en-GB", *Finnish = "fi", *French = "fr",
                              *German = "de", *Indonesian = "id", *Italian = "it", *Japanese = "ja", *Korean = "ko",
                              *Portuguese = "pt-BR", *Russian = "ru", *Spanish = "es", *Swedish = "sv", *Turkish = "tr";
};

#pragma once
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>

#include "QXBase/QXBaseLanguage.h"
#include "engine/time/Routine.h"

namespace QX::Base {

class QXBaseTask;

/// Reads a module's translations beside the game. They lie in assets/texts as gettext catalogues:
///
///     MODULE/Language/French.po                             without it the module doesn't speak French
///     MODULE/Language/PlatformSpecific/PLATFORM/French.po   what is said otherwise on one platform
///     MODULE/LanguageCustom/...                             the game's own words, in the same two places
///
/// Each text and its translation stand in one line; longer forms, plurals and the header are passed over.
class QXBaseLanguageFileReader {
 public:
  static constexpr const char* LanguageFileDirectory = "Language/";
  static constexpr const char* LanguageFileCustomDirectory = "LanguageCustom/";
  static constexpr const char* LanguageFilePlatformSpecificDirectory = "PlatformSpecific";
  static constexpr const char* LanguageFileExtension = ".po";

  using Table = std::map<std::string, std::string>;
  struct Tables { Table normal, custom; };
  /// Without tables there is no catalogue in that language.
  using OnComplete = std::function<void(const std::string& moduleKey, QXBaseLanguage, std::optional<Tables>)>;

  QXBaseLanguageFileReader();
  ~QXBaseLanguageFileReader();
  void ReadLanguageFile(const std::string& moduleKey, QXBaseLanguage language, OnComplete onComplete);
  bool IsReadingLanguageFile(const std::string& moduleKey) const { return readTasksLookup.contains(moduleKey); }

  static std::string GetLanguageFilePath(const std::string& moduleKey, QXBaseLanguage language, bool isCustom, bool isPlatformSpecific);
  /// Adds what it says to the table; of a text that comes twice the first translation counts.
  static void ParseLanguageText(const std::string& languageText, Table& table);
  /// The platform's words come first.
  static void ParsePlatformAndGlobalLanguageText(const std::string& platformText, const std::string& globalText, Table& table);

 private:
  Routine Read(std::string moduleKey, QXBaseLanguage language, OnComplete onComplete);
  std::map<std::string, std::unique_ptr<QXBaseTask>> readTasksLookup;
};

}  // namespace QX::Base

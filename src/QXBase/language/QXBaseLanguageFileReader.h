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

/// Reads a module's translations while the game goes on. They are gettext catalogues in assets/texts:
///
///     MODULE/Language/French.po                             without this file, the module has no French texts
///     MODULE/Language/PlatformSpecific/PLATFORM/French.po   texts that differ on one platform
///     MODULE/LanguageCustom/...                             texts of the game that can replace the module's
///
/// Each text and each translation must be on a single line. Longer ones, plurals and the header are ignored.
class QXBaseLanguageFileReader {
 public:
  static constexpr const char* LanguageFileDirectory = "Language/";
  static constexpr const char* LanguageFileCustomDirectory = "LanguageCustom/";
  static constexpr const char* LanguageFilePlatformSpecificDirectory = "PlatformSpecific";
  static constexpr const char* LanguageFileExtension = ".po";

  using Table = std::map<std::string, std::string>;
  struct Tables { Table normal, custom; };
  /// Called without tables if the module has no catalogue in that language.
  using OnComplete = std::function<void(const std::string& moduleKey, QXBaseLanguage, std::optional<Tables>)>;

  QXBaseLanguageFileReader();
  ~QXBaseLanguageFileReader();
  void ReadLanguageFile(const std::string& moduleKey, QXBaseLanguage language, OnComplete onComplete);
  bool IsReadingLanguageFile(const std::string& moduleKey) const { return readTasksLookup.contains(moduleKey); }

  static std::string GetLanguageFilePath(const std::string& moduleKey, QXBaseLanguage language, bool isCustom, bool isPlatformSpecific);
  /// Adds the translations of one catalogue to the table. If a text occurs twice, its first translation counts.
  static void ParseLanguageText(const std::string& languageText, Table& table);
  /// Adds the translations of two catalogues to the table. Those for the platform take precedence.
  static void ParsePlatformAndGlobalLanguageText(const std::string& platformText, const std::string& globalText, Table& table);

 private:
  Routine Read(std::string moduleKey, QXBaseLanguage language, OnComplete onComplete);
  std::map<std::string, std::unique_ptr<QXBaseTask>> readTasksLookup;
};

}  // namespace QX::Base

#pragma once
#include <map>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/ClassInfo.h"

namespace QX::Base { enum class QXBaseLanguage; }

namespace QX::Vesk::Core {

enum class Games;

/// Describes an edition: which game of the family it is, its main place, and its title in each language.
class VeskGameNameData : public Described {
  DESCRIBED(VeskGameNameData, Described, "QX.Vesk.Core.VeskGameNameData")
 public:
  VeskGameNameData();
  Games GameName;
  int MainSceneID = 0;
  std::map<QXBaseLanguage, std::string> LocalisedTextDictionary;
};

/// Tells which edition is running.
class VeskGameName {
 public:
  static const VeskGameNameData& Data();
  static Games GameName() { return Data().GameName; }
  static int MainSceneID() { return Data().MainSceneID; }
  /// Returns the edition's title in this language, or else in English.
  static std::string GetTitleText(QXBaseLanguage language);

  static std::string IconOf(Games game);  ///< name of the icon's picture

  static bool HasEdition(Games game);
  /// Makes this edition the running one; upper and lower case don't matter. Returns false and changes nothing if there is no such
  /// edition.
  static bool SelectEdition(std::string_view name);
  static void ResetStatics();
};

/// Reads assets/texts/VeskGameNameData/EDITION.json.
class VeskGameNameDataLoader {
 public:
  static constexpr const char* FILE_PATH = "VeskGameNameData";
  VeskGameNameData Load(const std::string& edition) const;
  /// Logs whatever can't be read. These fields keep their default values.
  VeskGameNameData ConvertStringData(const std::string& jsonInText) const;
};

}  // namespace QX::Vesk::Core

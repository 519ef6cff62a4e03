#pragma once
#include <map>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/ClassInfo.h"

namespace QX::Base { enum class QXBaseLanguage; }

namespace QX::Vesk::Core {

enum class Games;

/// What makes an edition: its pack, where play begins, and what it is called in each language.
class VeskGameNameData : public Described {
  DESCRIBED(VeskGameNameData, Described, "QX.Vesk.Core.VeskGameNameData")
 public:
  VeskGameNameData();
  Games GameName;
  int MainSceneID = 0;
  std::map<QXBaseLanguage, std::string> LocalisedTextDictionary;
};

/// Which game of the family this is.
class VeskGameName {
 public:
  static const VeskGameNameData& Data();
  static Games GameName() { return Data().GameName; }
  static int MainSceneID() { return Data().MainSceneID; }
  /// English where the language has none; empty without that.
  static std::string GetTitleText(QXBaseLanguage language);

  static std::string IconOf(Games game);  ///< a picture's name

  static bool HasEdition(Games game);  ///< whether that game of the family is here
  /// Which edition's data count: "Quorra", in any case of letters. False, and nothing changes, when there is
  /// no such edition. For the program's start and for tests.
  static bool SelectEdition(std::string_view name);
  static void ResetStatics();
};

/// Reads assets/texts/VeskGameNameData/EDITION.json.
class VeskGameNameDataLoader {
 public:
  static constexpr const char* FILE_PATH = "VeskGameNameData";
  VeskGameNameData Load(const std::string& edition) const;
  /// A text that can't be read is logged and leaves the rest as in a new record.
  VeskGameNameData ConvertStringData(const std::string& jsonInText) const;
};

}  // namespace QX::Vesk::Core

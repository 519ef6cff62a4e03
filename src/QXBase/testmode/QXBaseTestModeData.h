#pragma once
#include <string>

#include "common/NamedEnum.h"
#include "common/Prelude.h"

namespace engine { class Description; }

namespace QX::Base {

NAMED_ENUM(QXBaseTestModeTierType, Production, Preview, Staging)
NAMED_ENUM(QXBaseTestModeForcedRegion, None, CN, US, GB, DE)

/// The stored settings of the testers' mode.
class QXBaseTestModeData {
 public:
  bool IsTestModeEnabled() const { return isTestModeEnabled; }
  QXBaseTestModeTierType TestModeTierType() const { return testModeTierType; }
  QXBaseTestModeForcedRegion TestModeForcedRegion() const { return testModeForcedRegion; }
  void Describe(Description& d);

 private:
  friend class QXBaseTestModeDataManager;
  bool isTestModeEnabled = false;
  QXBaseTestModeTierType testModeTierType = QXBaseTestModeTierType::Production;
  QXBaseTestModeForcedRegion testModeForcedRegion = QXBaseTestModeForcedRegion::None;
};

/// Loads and saves the settings of the testers' mode, scrambled so that players don't find them by chance.
class QXBaseTestModeDataManager {
 public:
  static constexpr const char* PrefsStoringKey = "TestModeData";
  /// Loads the settings. `isForcedModeOn` switches the testers' mode on. If the mode stays off, forgets the chosen backend and country.
  explicit QXBaseTestModeDataManager(bool isForcedModeOn);
  const QXBaseTestModeData& Data() const { return data; }
  void SetIsEnabled(bool on);
  void SetTierType(QXBaseTestModeTierType tier);
  void SetForcedRegion(QXBaseTestModeForcedRegion region);

  // XORencrypt scrambles a text with a key, and returns it as Base64. XORdecrypt reverses that.
  static std::string XORencrypt(const std::string& text, const std::string& key);
  static std::string XORdecrypt(const std::string& text, const std::string& key);

 private:
  void LoadData();
  void SaveData() const;
  QXBaseTestModeData data;
};

}  // namespace QX::Base

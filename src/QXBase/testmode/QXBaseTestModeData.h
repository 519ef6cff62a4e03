#pragma once
#include <string>

#include "common/NamedEnum.h"
#include "common/Prelude.h"

namespace engine { class Description; }

namespace QX::Base {

NAMED_ENUM(QXBaseTestModeTierType, Production, Preview, Staging)
NAMED_ENUM(QXBaseTestModeForcedRegion, None, CN, US, GB, DE)

/// What the testers' mode remembers from run to run.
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

/// Keeps it, scrambled, so that nobody comes upon it by chance. Each change is written at once.
class QXBaseTestModeDataManager {
 public:
  static constexpr const char* PrefsStoringKey = "TestModeData";
  /// While the mode is off, backend and region are the players' own.
  explicit QXBaseTestModeDataManager(bool isForcedModeOn);
  const QXBaseTestModeData& Data() const { return data; }
  void SetIsEnabled(bool on);
  void SetTierType(QXBaseTestModeTierType tier);
  void SetForcedRegion(QXBaseTestModeForcedRegion region);

  // A text and a key that isn't empty. The second undoes the first; it gives nothing for a text of another kind.
  static std::string XORencrypt(const std::string& text, const std::string& key);
  static std::string XORdecrypt(const std::string& text, const std::string& key);

 private:
  void LoadData();
  void SaveData() const;
  QXBaseTestModeData data;
};

}  // namespace QX::Base

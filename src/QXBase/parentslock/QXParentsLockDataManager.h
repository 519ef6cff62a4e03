/*
 * Declares the settings that choose a parents' lock and the class that holds them. The backend's
 * section fills QXParentsLockData, and a request for a lock yields a ShowData that carries the
 * choice on to the controller. The status starts as Pending and changes when data arrives.
 */
#pragma once
#include <string>
#include <vector>

#include "QXBase/data/QXBaseCountryCode.h"
#include "QXBase/utilities/ModuleLogger.h"
#include "common/NamedEnum.h"
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace engine { class Description; }

namespace QX::Base {

class QXParentsLockLogger : public ModuleLogger<QXParentsLockLogger> {
 public:
  static constexpr const char* moduleColor = "<color=cobalt>";
};

NAMED_ENUM(QXParentsLockDataStatus, Pending = 1, Received, Corrupted, Failed)

struct QXParentsLockAccessPointConfig {
  std::string accessPoint;
  bool easyModeEnabled = false;  ///< true: locks for `accessPoint` in China have a slider, not an arithmetic question
  void Describe(Description& d);
};
/// The backend's section "parentsLockData".
struct QXParentsLockData {
  std::string cmsDataVersion;
  std::vector<QXParentsLockAccessPointConfig> accessPointConfigs;
  void Describe(Description& d);
};

/// Decides which parents' lock is shown.
class QXParentsLockDataManager {
 public:
  // These names also tell the controller which screen to make, so each must match the name of a
  // screen.
  static constexpr const char *EasyLock = "QXParentsLock_CN_Easy", *HardLock = "QXParentsLock_CN_Hard", *GlobalLock = "QXParentsLock_Global";
  // Stands in for a lock's name in the report; no screen is made for it.
  static constexpr const char* IsKilledType = "IsKilled";
  // GenerateShowData fills this by position, so the order of the members matters.
  struct ShowData {
    bool IsKilled = false;  ///< the parents' locks are switched off, and everybody passes
    std::string ParentLockType, AccessPoint;
  };
  Event<QXParentsLockDataStatus> OnDataStatusChanged;
  QXParentsLockData Data;
  ~QXParentsLockDataManager();
  void Initialize();
  void OnDataReceived(std::string json);
  bool IsEasyModeEnabled(const std::string& accessPoint) const;
  ShowData GenerateShowData(const std::string& accessPoint, bool forceShow) const;
  QXBaseCountryCode CountryCode() const;
  bool IsKilled() const;
  // Refers into Data, so the text can change when new data arrives.
  const std::string& CmsDataVersion() const { return Data.cmsDataVersion; }
  QXParentsLockDataStatus DataStatus() const { return dataStatus; }

 private:
  void SetStatus(QXParentsLockDataStatus to);
  QXParentsLockDataStatus dataStatus = QXParentsLockDataStatus::Pending;
};

}  // namespace QX::Base

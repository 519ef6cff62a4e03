#pragma once
#include <memory>
#include <string>

#include "QXBase/deployment/DeploymentInfo.h"

namespace QX::Deploy {

/// Data about this build, from assets/texts/QXRuntimeSettings.json. If any setting is missing or invalid, placeholders replace all
/// of them.
class BuildChecker {
 public:
  struct BuildData {
    std::string VCSVersion, EngineVersion;
    QX::Deploy::DeploymentInfo DeploymentInfo;
    std::string BundleVersion, BundleIdentifier;
    int BundleVersionCode = 0;
    bool AdvertisementEnabled = false, isOBBEnabled = false;
  };

  static const BuildData& GetData();  ///< reads the file only at the first call
  static std::shared_ptr<const IPlan> GetPlan() { return GetData().DeploymentInfo.Plan; }
  static std::shared_ptr<const IBuildEnvironment> GetBuildEnvironment() { return GetData().DeploymentInfo.Environment; }
};

}  // namespace QX::Deploy

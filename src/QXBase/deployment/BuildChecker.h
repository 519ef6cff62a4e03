#pragma once
#include <memory>
#include <string>

#include "QXBase/deployment/DeploymentInfo.h"

namespace QX::Deploy {

/// What the build's settings say about it. If any of them is missing or wrong, none counts and a made-up record
/// stands in.
class BuildChecker {
 public:
  struct BuildData {
    std::string VCSVersion, EngineVersion;
    QX::Deploy::DeploymentInfo DeploymentInfo;
    std::string BundleVersion, BundleIdentifier;
    int BundleVersionCode = 0;
    bool AdvertisementEnabled = false, isOBBEnabled = false;
  };

  static const BuildData& GetData();  ///< read once a run
  static std::shared_ptr<const IPlan> GetPlan() { return GetData().DeploymentInfo.Plan; }
  static std::shared_ptr<const IBuildEnvironment> GetBuildEnvironment() { return GetData().DeploymentInfo.Environment; }
};

}  // namespace QX::Deploy

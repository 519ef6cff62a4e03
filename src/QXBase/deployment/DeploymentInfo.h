#pragma once
#include <memory>
#include <string>

#include "QXBase/deployment/Platforms.h"

namespace QX::Deploy {

struct DeploymentInfo {
  std::shared_ptr<const IPlatform> Platform;
  std::shared_ptr<const IBuildEnvironment> Environment;
  std::shared_ptr<const IPlan> Plan;

  DeploymentInfo() = default;
  /// Unknown stands for a missing platform or plan.
  DeploymentInfo(std::shared_ptr<const IPlatform> platform, std::shared_ptr<const IPlan> plan,
                 std::shared_ptr<const IBuildEnvironment> environment);
  /// Here a name that no class has leaves its field empty.
  DeploymentInfo(const std::string& platformName, const std::string& planName, std::shared_ptr<const IBuildEnvironment> environment);
  static DeploymentInfo Default();
};

}  // namespace QX::Deploy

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
  /// A null platform or plan is replaced by an object of the class `Unknown`.
  DeploymentInfo(std::shared_ptr<const IPlatform> platform, std::shared_ptr<const IPlan> plan,
                 std::shared_ptr<const IBuildEnvironment> environment);
  /// Finds the platform and the plan by the names of their classes. Leaves them null if there is no such class.
  DeploymentInfo(const std::string& platformName, const std::string& planName, std::shared_ptr<const IBuildEnvironment> environment);
  static DeploymentInfo Default();
};

}  // namespace QX::Deploy

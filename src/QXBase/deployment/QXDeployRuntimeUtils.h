#pragma once
#include <memory>
#include <string>

#include "QXBase/deployment/Platforms.h"

namespace QX::Deploy {

/// Creates objects by the names of their classes. If there is no such class, returns an `Unknown` object.
class QXDeployRuntimeUtils {
 public:
  static std::unique_ptr<IPlatform> GetPlatform(const std::string& name);
  static std::unique_ptr<IPlan> GetPlan(const std::string& name);
  static std::unique_ptr<IBuildEnvironment> GetBuildEnvironment(const std::string& name);
  static std::unique_ptr<IPlan> GetPlanFromDifferentStringFormat(const std::string& name);  ///< ignores upper and lower case
};

}  // namespace QX::Deploy

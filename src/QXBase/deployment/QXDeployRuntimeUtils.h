#pragma once
#include <memory>
#include <string>

#include "QXBase/deployment/Platforms.h"

namespace QX::Deploy {

/// Objects by the name of their class; Unknown for a name that no class has.
class QXDeployRuntimeUtils {
 public:
  static std::unique_ptr<IPlatform> GetPlatform(const std::string& name);
  static std::unique_ptr<IPlan> GetPlan(const std::string& name);
  static std::unique_ptr<IBuildEnvironment> GetBuildEnvironment(const std::string& name);
  static std::unique_ptr<IPlan> GetPlanFromDifferentStringFormat(const std::string& name);  ///< "google" will do
};

}  // namespace QX::Deploy

#pragma once

namespace QX::Base {

/// Names for the analytics event about the modules' states.
struct QXBaseAnalyticsEvents {
  static constexpr const char* ModulesStatus = "QXModulesStatus";
  static constexpr const char* GenericParamTypeModuleStatus = "[ModuleKey]_Status";
  static constexpr const char* ModuleStatusTag = "[ModuleKey]";  ///< is replaced by the module's key
};

}  // namespace QX::Base

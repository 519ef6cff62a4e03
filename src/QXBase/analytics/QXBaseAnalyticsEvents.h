#pragma once

namespace QX::Base {

/// How the event that tells of modules is called.
struct QXBaseAnalyticsEvents {
  static constexpr const char* ModulesStatus = "QXModulesStatus";
  static constexpr const char* GenericParamTypeModuleStatus = "[ModuleKey]_Status";
  static constexpr const char* ModuleStatusTag = "[ModuleKey]";  ///< a module's key takes its place
};

}  // namespace QX::Base

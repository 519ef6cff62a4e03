#pragma once
#include <memory>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Base {

/// Lists the scenes in which modules are initialised automatically. Otherwise they are initialised when the game launches them.
class QXBaseModuleAutoInitializationConfig : public DataAsset {
  DESCRIBED(QXBaseModuleAutoInitializationConfig, DataAsset, "QX.Base.Core.QXBaseModuleAutoInitializationConfig")
 public:
  static constexpr const char* DataPathInResources = "QXBase/QXBaseModuleAutoInitializationConfig";
  const std::vector<std::string>& ScenesForInitializingModules() const { return scenesForInitializingModules; }
  /// Returns the default configuration if the assets contain none.
  static std::shared_ptr<QXBaseModuleAutoInitializationConfig> GetConfig();

 private:
  std::vector<std::string> scenesForInitializingModules{"QXStarter", "OBBloader"};
};

}  // namespace QX::Base

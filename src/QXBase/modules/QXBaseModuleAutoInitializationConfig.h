#pragma once
#include <memory>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Base {

/// In which scenes modules start by themselves; elsewhere they wait until the game launches them.
class QXBaseModuleAutoInitializationConfig : public DataAsset {
  DESCRIBED(QXBaseModuleAutoInitializationConfig, DataAsset, "QX.Base.Core.QXBaseModuleAutoInitializationConfig")
 public:
  static constexpr const char* DataPathInResources = "QXBase/QXBaseModuleAutoInitializationConfig";
  const std::vector<std::string>& ScenesForInitializingModules() const { return scenesForInitializingModules; }
  /// The usual scenes when there is no such file.
  static std::shared_ptr<QXBaseModuleAutoInitializationConfig> GetConfig();

 private:
  std::vector<std::string> scenesForInitializingModules{"QXStarter", "OBBloader"};
};

}  // namespace QX::Base

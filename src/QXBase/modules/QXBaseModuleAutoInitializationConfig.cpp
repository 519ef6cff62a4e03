/*
 * Loads the list of scenes that allow automatic initialisation, or falls back to the defaults in
 * the header.
 */
#include "QXBase/modules/QXBaseModuleAutoInitializationConfig.h"

#include "engine/objects/Description.h"

namespace QX::Base {

void QXBaseModuleAutoInitializationConfig::Describe(Description& d) {
  DataAsset::Describe(d);
  d("scenesForInitializingModules", scenesForInitializingModules);
}

std::shared_ptr<QXBaseModuleAutoInitializationConfig> QXBaseModuleAutoInitializationConfig::GetConfig() {
  std::shared_ptr<QXBaseModuleAutoInitializationConfig> config;
  if (Resources::Exists(DataAsset::Info(), DataPathInResources))
    config = Resources::Load<QXBaseModuleAutoInitializationConfig>(DataPathInResources);
  // Covers both a missing asset and a load that gave null, so callers needn't check.
  return config ? config : std::make_shared<QXBaseModuleAutoInitializationConfig>();
}

}  // namespace QX::Base

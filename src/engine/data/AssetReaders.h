#pragma once
#include "engine/data/Asset.h"

namespace engine {

// The readers of the plain kinds of asset, for Resources.
std::shared_ptr<Asset> ReadDataAsset(const std::string& file);
std::shared_ptr<Asset> ReadTextAsset(const std::string& file);

}  // namespace engine

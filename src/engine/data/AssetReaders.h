#pragma once
#include "engine/data/Asset.h"

namespace engine {

// These functions read simple assets for Resources. They return null if the file is missing or broken.
std::shared_ptr<Asset> ReadDataAsset(const std::string& file);
std::shared_ptr<Asset> ReadTextAsset(const std::string& file);

}  // namespace engine

#pragma once
#include <string>
#include <vector>

namespace engine {

/// Loads every scene and asset once, without running anything, and returns all mistakes, such as unknown classes and fields, wrong
/// values, and missing or broken files. Each message names the file and is also logged.
std::vector<std::string> CheckAssets();

}  // namespace engine

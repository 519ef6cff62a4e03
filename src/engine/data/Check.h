#pragma once
#include <string>
#include <vector>

namespace engine {

/// Loads every scene and asset once, without running anything, and returns all mistakes: unknown classes, fields, references and
/// methods, wrong values, missing and broken files. Each message names the file and is also logged.
std::vector<std::string> CheckAssets();

}  // namespace engine

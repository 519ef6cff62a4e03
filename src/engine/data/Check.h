#pragma once
#include <string>
#include <vector>

namespace engine {

/// Loads every scene, template, data asset, picture, sound and text once, without a window and without running
/// anything, and gives all that is wrong with them: unknown classes, fields, references and methods, wrong
/// values, missing and broken files. Each line names the file and the place in it; the log gets the same lines.
std::vector<std::string> CheckAssets();

}  // namespace engine

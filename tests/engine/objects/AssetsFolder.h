#pragma once
#include <stdlib.h>

#include <filesystem>
#include <string>
#include <string_view>

#include "engine/data/Files.h"

namespace engine {

/// A temporary assets folder. At first, it only contains a list of layers.
class AssetsFolder {
 public:
  AssetsFolder() {
    std::string name = (std::filesystem::temp_directory_path() / "vesk-assets-XXXXXX").string();
    path = std::string(mkdtemp(name.data())) + "/";
    Write("data/layers.json", R"({"objects": ["Default", "Ignore Raycast", "Area"], "sorting": ["Background", "Front"]})");
  }
  ~AssetsFolder() { std::filesystem::remove_all(path); }
  void Write(const std::string& file, std::string_view content) const { Files::Write(path + file, content); }
  std::string path;
};

}  // namespace engine

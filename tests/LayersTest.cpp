/*
 * Keeps the layers of the source code apart by reading the include lines of its .h and .cpp files
 * as plain text. A file's path below src decides which path prefixes its quoted includes may begin
 * with, and a line that fits none of them is reported as a failure of its own, so one run shows
 * them together.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <fstream>

#include "engine/data/Asset.h"

namespace {

namespace fs = std::filesystem;

/// Returns the folders whose files `file` may include. "QX" means all folders of the framework.
std::vector<std::string> Allowed(const std::string& file) {
  const auto in = [&](const char* folder) { return file.starts_with(folder); };
  // The first fitting line wins, so "QXBase/" must be asked before the shorter "QX", which would
  // also fit and allow more.
  if (in("engine/")) return {"engine/"};
  if (in("common/")) return {"engine/", "common/"};
  if (in("QXBase/")) return {"engine/", "common/", "QXBase/"};
  if (in("QX")) return {"engine/", "common/", "QX"};
  if (in("game/core/")) return {"engine/", "common/", "QX", "game/core/"};
  if (in("devtools/")) return {"engine/", "common/", "QX", "game/core/", "devtools/"};
  if (in("game/content/")) {
    // Keeps the path up to the slash after the pack's name: "game/content/shop/Door.h" gives
    // "game/content/shop/", so packs can't include each other.
    const std::string pack = file.substr(0, file.find('/', std::string("game/content/").size()) + 1);
    return {"engine/", "common/", "QX", "game/core/", "game/content/Prelude.h", pack};
  }
  return {""};  // src/app may include everything
}

TEST(LayersTest, FilesOnlyIncludeAllowedFolders) {
  const fs::path source = fs::path(engine::Resources::Folder()) / "../src";
  int files = 0;
  for (auto& entry : fs::recursive_directory_iterator(source)) {
    if (entry.path().extension() != ".h" && entry.path().extension() != ".cpp") continue;
    ++files;
    const std::string file = fs::relative(entry.path(), source).string();
    const auto allowed = Allowed(file);
    std::ifstream text(entry.path());
    const std::string start = "#include \"";
    for (std::string line; std::getline(text, line);)
      if (line.starts_with(start) && std::ranges::none_of(allowed, [&](auto& folder) { return line.substr(start.size()).starts_with(folder); }))
        ADD_FAILURE() << file << " must not have this line: " << line;
  }
  // Without this, a folder without source files would pass unnoticed.
  EXPECT_GT(files, 0);
}

}  // namespace

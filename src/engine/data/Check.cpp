#include "engine/data/Check.h"

#include <algorithm>
#include <cctype>
#include <cstdint>
#include <cstdio>
#include <filesystem>
#include <map>
#include <set>

#include "engine/data/Asset.h"
#include "engine/data/Complaints.h"
#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/drawing/PictureDrawing.h"
#include "engine/objects/SceneBuilder.h"
#include "engine/objects/Scenes.h"
#include "engine/objects/SleepingScene.h"
#include "engine/sound/Sound.h"

namespace engine {
namespace {

/// Returns the sorted names of all files with this ending in the folder and its subfolders, without the ending: "house/wall".
std::vector<std::string> FilesBelow(const std::string& folder, const std::string& ending) {
  std::vector<std::string> names;
  std::error_code error;
  for (std::filesystem::recursive_directory_iterator at(folder, error), end; !error && at != end; at.increment(error)) {
    const std::string name = at->path().lexically_relative(folder).generic_string();
    if (at->is_regular_file() && name.ends_with(ending)) names.push_back(name.substr(0, name.size() - ending.size()));
  }
  std::ranges::sort(names);
  return names;
}

void CheckFiles(const Resources::Loader& loader, std::vector<std::string>& found, Complaints& complaints) {
  const auto collect = [&] { std::ranges::move(complaints.Take(), std::back_inserter(found)); };
  const std::string folder = Resources::Folder() + loader.folder + "/";
  for (auto& name : FilesBelow(folder, loader.ending)) {
    if (loader.ending == ".json") {
      std::string error;
      const auto json = Json::ReadFile(folder + name + ".json", &error);
      if (!json) Log::Error(Resources::ShownName(error));
      // In assets/data, a file without "type" is a table that code reads directly.
      if (!json || (loader.kind == &DataAsset::Info() && !json->Has("type"))) continue;
    }
    collect();
    const size_t before = found.size();
    std::string problem;
    const auto asset = Resources::Load(*loader.kind, name, &problem);
    if (auto* picture = dynamic_cast<Picture*>(asset.get())) picture->Source().Parse();
    if (auto* sound = dynamic_cast<SoundClip*>(asset.get())) sound->Length();
    collect();
    if (!problem.empty() && found.size() == before) Log::Error(problem);
  }
}

/// Returns the checksum that tools/made.py writes. To continue an earlier checksum, pass it as `sum`.
std::uint32_t Crc32(std::string_view text, std::uint32_t sum = 0) {
  sum = ~sum;
  for (const unsigned char c : text) {
    sum ^= c;
    for (int bit = 0; bit < 8; ++bit) sum = sum >> 1 ^ (sum & 1 ? 0xEDB88320u : 0);
  }
  return ~sum;
}

/// Reports generated files that were changed by hand, as such changes would be lost. These files have a line "Made from tools/..."
/// with the checksum of all other lines.
void CheckGenerated(const std::string& folder, const std::string& ending) {
  for (auto& name : FilesBelow(folder, ending)) {
    const std::string text = Files::Read(folder + name + ending).value_or("");
    const auto from = text.find("Made from tools/"), to = text.find('\n', from);
    if (from == text.npos || to == text.npos) continue;
    const std::string remark = text.substr(from, to - from);
    unsigned sum = 0;
    if (std::sscanf(remark.c_str(), "Made from %*s by %*[^:]: %8x", &sum) != 1) continue;
    const auto line = text.rfind('\n', from) + 1;  // start of the line; 0 for the first one, as npos + 1 is 0
    if (sum != Crc32(std::string_view(text).substr(to + 1), Crc32(std::string_view(text).substr(0, line))))
      Log::Error(Resources::ShownName(folder + name + ending) + " is a generated file, but was changed by hand. Change its source instead. " +
                 remark.substr(0, remark.find(':')));
  }
}

void CollectIncluded(const SceneFile& file, std::set<std::string>& names) {
  for (auto& [name, part] : file.included) {
    names.insert(name);
    if (part) CollectIncluded(*part, names);
  }
}

/// Reports files whose names differ only in capitals, as some file systems can't store both.
void CheckFileNames() {
  std::map<std::string, std::string> known;
  for (auto& name : FilesBelow(Resources::Folder(), "")) {
    std::string small = name;
    std::ranges::transform(small, small.begin(), [](unsigned char c) { return std::tolower(c); });
    if (auto [at, isNew] = known.emplace(small, name); !isNew)
      Log::Error("assets/" + name + " and assets/" + at->second + " differ only in capital letters, and some file systems can't store both. Rename one of them");
  }
}

void CheckScenes() {
  const std::string folder = Resources::Folder() + "scenes/";
  std::set<std::string> included;
  const auto names = FilesBelow(folder, ".json");
  const auto isWhole = [](const std::string& name) { return name.starts_with("examples/") || name.find('/') == name.npos; };
  for (auto& name : names) {
    if (name == "order" || !isWhole(name)) continue;
    std::string error;
    const auto file = SceneFile::Read(Resources::Folder(), name, &error);
    if (!file) {
      Log::Error(error);
      continue;
    }
    for (auto& problem : file->problems) Log::Error(problem);
    CollectIncluded(*file, included);
    const SleepingScene scene(*file);  // creating it logs the scene's mistakes
  }
  for (auto& name : names)
    if (!isWhole(name) && !included.contains(name)) Log::Error("assets/scenes/" + name + ".json: no scene includes this file");
  for (auto& name : Scenes::BuildOrder())
    if (!Scenes::Exists(name)) Log::Error("assets/scenes/order.json: there is no scene \"" + name + "\"");
}

}  // namespace

std::vector<std::string> CheckAssets() {
  Resources::Clear();  // makes sure that mistakes are reported again if they were logged before
  Log::Forget();
  Complaints complaints;
  std::vector<std::string> found;
  for (auto& loader : Resources::Loaders()) CheckFiles(loader, found, complaints);
  CheckGenerated(Resources::Folder() + "pictures/", ".svg");
  CheckGenerated(Resources::Folder() + "templates/", ".json");
  CheckFileNames();
  CheckScenes();
  std::ranges::move(complaints.Take(), std::back_inserter(found));
  return found;
}

}  // namespace engine

/*
 * Reads a scene file and everything it includes into a tree of SceneFile, without creating
 * objects. ReadPart reads one file and ReadIncluded walks through its objects, calling ReadPart
 * for each new include. An include that fails leaves a null entry in `included` and a message in
 * the shared list of problems, while the rest is still read. Only a failure of the outermost file
 * makes the whole read fail.
 */
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/objects/SceneBuilder.h"

namespace engine {
namespace {

constexpr int MaxDepth = 8;  // the most levels of files that include others

std::unique_ptr<SceneFile> ReadPart(const std::string& assets, const std::string& name, int depth, std::string* error,
                                    std::vector<std::string>& problems);

/// Reads all files that the objects in this list and their children include.
void ReadIncluded(SceneFile& file, const Json& list, const std::string& assets, int depth, std::vector<std::string>& problems) {
  // An include within "children" goes into the same map as one at the top, as SceneBuilder looks
  // up names per file. It also keeps the same depth, which counts files and not objects.
  for (auto& object : list.Items()) {
    if (const Json* include = object.Find("include")) {
      // A file that is included several times by the same file is read once and shared through
      // this entry.
      auto [at, isNew] = file.included.try_emplace(include->Text());
      // ReadPart isn't called at the depth limit, so this text is reported then. A file that
      // includes itself is read at depths 0 to 8, nine times in all, before that happens.
      std::string error = "the file includes itself, directly or through other files";
      if (isNew && depth < MaxDepth) at->second = ReadPart(assets, include->Text(), depth + 1, &error, problems);
      if (!at->second) problems.push_back(file.shownName + ":" + std::to_string(include->Line()) + ": " + error);
    }
    if (const Json* children = object.Find("children")) ReadIncluded(file, *children, assets, depth, problems);
  }
}

/// Returns the content for an include such as "Map/*": a list that includes all files in that folder. No value if there are none.
std::optional<Json> IncludeFolder(const std::string& folder, const std::string& assets) {
  Json objects = Json::List();
  for (auto& name : Files::List(assets + "scenes/" + folder, ".json")) {
    Json include = Json::Object();
    // `folder` still ends with a slash: for "Map/" and "Tree.json", this gives "Map/Tree".
    // ReadIncluded later reads these entries like ordinary includes, one level deeper.
    include.Set("include", folder + name.substr(0, name.size() - std::string_view(".json").size()));
    objects.Add(std::move(include));
  }
  if (objects.Count() == 0) return {};
  Json json = Json::Object();
  json.Set("objects", std::move(objects));
  return json;
}

// On failure, returns null and sets `error`, which the caller must report. Failures of files
// further down go to `problems` and don't affect the result.
std::unique_ptr<SceneFile> ReadPart(const std::string& assets, const std::string& name, int depth, std::string* error,
                                    std::vector<std::string>& problems) {
  auto file = std::make_unique<SceneFile>();
  const std::string path = "scenes/" + SceneFile::FileName(assets, name) + ".json";
  file->shownName = "assets/" + path;
  // Stays the message if there is no text to parse or if a folder yields no files.
  std::string problem = "is missing";
  std::optional<Json> json;
  if (name.ends_with("/*")) json = IncludeFolder(name.substr(0, name.size() - 1), assets);
  else if (const auto text = Files::Read(assets + path)) json = Json::Parse(*text, &problem);
  if (json && !(*json)["objects"].IsList()) {
    json.reset();
    problem = "has no list \"objects\"";
  }
  if (!json) {
    *error = file->shownName + ": " + problem;
    return nullptr;
  }
  file->json = std::move(*json);
  ReadIncluded(*file, file->json["objects"], assets, depth, problems);
  return file;
}

}  // namespace

// The plain name wins if both files exist. If neither does, it is returned as well, so that the
// error shows the name that was asked for.
std::string SceneFile::FileName(const std::string& assets, const std::string& name) {
  const std::string example = "examples/" + name;
  return !Files::Exists(assets + "scenes/" + name + ".json") && Files::Exists(assets + "scenes/" + example + ".json") ? example : name;
}

// The outermost file gets the problems of all levels; the list in each included file stays empty.
std::unique_ptr<SceneFile> SceneFile::Read(const std::string& assets, const std::string& name, std::string* error) {
  std::vector<std::string> problems;
  auto file = ReadPart(assets, name, 0, error, problems);
  if (file) file->problems = std::move(problems);
  return file;
}

}  // namespace engine

#pragma once
#include <map>
#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/data/Json.h"

namespace engine {

class Component;
class Object;
class Scene;
class SceneObject;
struct ClassInfo;

/// A scene file with all files that it includes, read and parsed. Can be read on any thread.
struct SceneFile {
  std::string shownName;
  Json json;
  std::map<std::string, std::unique_ptr<SceneFile>> included;
  std::vector<std::string> problems;  ///< missing or broken included files

  /// Below assets/scenes, without the ending. Those in "examples" are known by their bare names, too.
  static std::string FileName(const std::string& assets, const std::string& name);
  /// Null when the file itself is missing or broken; `error` tells why.
  static std::unique_ptr<SceneFile> Read(const std::string& assets, const std::string& name, std::string* error);
};

/// Makes objects from JSON as docs/scenes.md describes it: first all objects and components, then their fields,
/// so that references find everybody. Nothing wakes. What is wrong is logged with file, line and object; the
/// rest is still built.
class SceneBuilder {
 public:
  SceneBuilder() = default;
  ~SceneBuilder();
  void Build(const SceneFile& file, Scene* scene);
  /// Without parent and scene it stays detached, as templates do.
  SceneObject* BuildOne(const Json& json, const std::string& source, SceneObject* parent, Scene* scene);

 private:
  /// Fields still to be read.
  struct Fields {
    Component* component;
    const Json* json;
    const std::string* source;
  };
  void BuildList(const Json& list, SceneObject* parent, Scene* scene);
  SceneObject* BuildObject(const Json& json, SceneObject* parent, Scene* scene);
  void Include(const Json& name, SceneObject* parent, Scene* scene);
  void Apply(SceneObject* object, const Json& json);
  bool ApplyBasics(SceneObject* object, const std::string& member, const Json& value);
  void ApplyBelow(SceneObject* object, const Json& changes);
  void ApplyComponents(SceneObject* object, const std::string& className, const Json& value);
  /// A component that a template had, and whose place another of its kind takes: whoever knew the first one shall
  /// know the second.
  void FindHeirs(const std::vector<Component*>& before, const std::vector<Component*>& after);
  void LeadToHeirs(SceneObject* copy);
  void ReadFields();
  void Problem(const Json& at, const SceneObject* object, const std::string& what) const;

  const std::string* source = nullptr;
  const SceneFile* file = nullptr;
  std::vector<Fields> fields;
  std::vector<SceneObject*> removedObjects;
  std::vector<Component*> removedComponents;
  std::unordered_map<Object*, Component*> heirs;
};

}  // namespace engine

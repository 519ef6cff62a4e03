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

/// A parsed scene file with all files that it includes. Can be read on any thread.
struct SceneFile {
  std::string shownName;
  Json json;
  std::map<std::string, std::unique_ptr<SceneFile>> included;
  std::vector<std::string> problems;  ///< messages about missing or broken included files

  /// Returns the path below assets/scenes, without the ending. For a scene in the folder "examples", `name` may be just its file
  /// name.
  static std::string FileName(const std::string& assets, const std::string& name);
  /// Returns null if the file itself is missing or broken. `error` then tells why.
  static std::unique_ptr<SceneFile> Read(const std::string& assets, const std::string& name, std::string* error);
};

/// Creates objects from the JSON of scene files and templates. Fields are only read when all objects and components exist, so that
/// references can find them. Awake isn't called. Mistakes are logged with file, line and object; the rest is still built.
class SceneBuilder {
 public:
  SceneBuilder() = default;
  ~SceneBuilder();
  void Build(const SceneFile& file, Scene* scene);
  /// Without `parent` and `scene`, the object belongs to no scene, like a template.
  SceneObject* BuildOne(const Json& json, const std::string& source, SceneObject* parent, Scene* scene);

 private:
  /// A component whose fields must still be read from `json`.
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
  /// A scene file can remove a template's component and add one of a related class. FindReplacements finds these pairs. If the new
  /// component's class is derived from the other's, InheritFields copies all fields to it. RedirectReferences makes references to the
  /// removed component refer to the new one.
  void FindReplacements(const std::vector<Component*>& before, const std::vector<Component*>& after);
  void InheritFields(const std::vector<Component*>& before);
  void RedirectReferences(SceneObject* copy);
  void ReadFields();
  void Problem(const Json& at, const SceneObject* object, const std::string& what) const;

  const std::string* source = nullptr;
  const SceneFile* file = nullptr;
  std::vector<Fields> fields;
  std::vector<SceneObject*> removedObjects;
  std::vector<Component*> removedComponents;
  std::unordered_map<Object*, Component*> replacements;
};

}  // namespace engine

#pragma once
#include "engine/data/Asset.h"
#include "engine/objects/SceneObject.h"

namespace engine {

/// An object tree from assets/templates that can be copied into a scene. The template itself never runs: its components can be
/// read, but functions such as Awake and Update are never called.
class Template : public Asset {
  NAMED(Template, Asset, "Template")
 public:
  SceneObject& Root() const { return *root; }
  template <class T> T* Get() const { return root->Get<T>(); }
  ~Template() override;

 private:
  friend class TemplateLoader;
  SceneObject* root = nullptr;
};

class TemplateLoader {
 public:
  static std::shared_ptr<Asset> Read(const std::string& file);
};

/// Copies an object or a template with all its children. Fields that `Describe` lists are copied; listeners that code has added are not.
/// References within the tree refer to the copies; all others stay the same. If the copy is active, its Awake calls run before this
/// returns. With a parent, the copy has the original's local position, rotation and scale. Without one, it joins the active scene
/// and has the original's world values.
SceneObject* Copy(const SceneObject& original, SceneObject* parent = nullptr);
SceneObject* Copy(const Template& original, SceneObject* parent = nullptr);
/// Copies an object to a position and rotation in the world.
SceneObject* Copy(const SceneObject& original, Vec3 position, const Quaternion& rotation, SceneObject* parent = nullptr);
/// Copies the object that has this component, and returns the copy of the component.
Component* CopyOwnerOf(const Component& component, SceneObject* parent);
template <class T> T* CopyWithOwner(const T& component, SceneObject* parent = nullptr) {
  return static_cast<T*>(CopyOwnerOf(component, parent));
}
/// Resets a copy to the state of its original: all fields in `Describe`, and the positions and settings of its children. The copy
/// keeps its position, objects that were added to it and references that it has looked up itself. It should be inactive, as its
/// components aren't notified.
void Restore(SceneObject& copy, const SceneObject& original);

}  // namespace engine

#pragma once
#include "engine/data/Asset.h"
#include "engine/objects/SceneObject.h"

namespace engine {

/// An object tree from assets/templates that can be copied into a scene. It never runs itself: its
/// components can be read and asked, but get no frame calls.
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

/// Reads template files for Resources.
class TemplateLoader {
 public:
  static std::shared_ptr<Asset> Read(const std::string& file);
};

/// Copies an object and all below it: a template or a live one. Described fields are copied, listeners
/// added by code are not. References within the copied tree lead to the copy; others stay. The copy's Awake
/// calls run before this returns if it is active. Under a parent it has the original's local placement;
/// without one it joins the active scene where the original is.
SceneObject* Copy(const SceneObject& original, SceneObject* parent = nullptr);
SceneObject* Copy(const Template& original, SceneObject* parent = nullptr);
SceneObject* Copy(const SceneObject& original, Vec3 position, const Quaternion& rotation, SceneObject* parent = nullptr);
/// Copies the object that a component sits on, and gives its twin.
Component* CopyWithTwin(const Component& component, SceneObject* parent);
template <class T> T* CopyOf(const T& component, SceneObject* parent = nullptr) {
  return static_cast<T*>(CopyWithTwin(component, parent));
}
/// Makes a copy, and all of it that its original has too, as new: described values, switches and the placement of
/// what lies below it. Its own placement stays, and so does whatever was added to it or found by it. It should be
/// inactive, as nobody is told.
void Restore(SceneObject& copy, const SceneObject& original);

}  // namespace engine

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

/// Copies an object and all below it: a template or a live one. Described fields are copied, listeners
/// added by code are not. References within the copied tree lead to the copy; others stay. The copy's
/// Awake calls run before this returns if it is active. Without a parent it joins the active scene, at
/// the placement of the original.
SceneObject* Copy(const SceneObject& original, SceneObject* parent = nullptr);
SceneObject* Copy(const Template& original, SceneObject* parent = nullptr);
SceneObject* Copy(const SceneObject& original, Vec3 position, const Quaternion& rotation, SceneObject* parent = nullptr);
/// Copies the object that a component sits on, and gives its twin.
template <class T> T* CopyOf(const T& component, SceneObject* parent = nullptr) {
  SceneObject* copy = Copy(component.Owner(), parent);
  return copy->Get<T>();
}

}  // namespace engine

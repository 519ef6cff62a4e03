#pragma once
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/math/Affine.h"
#include "engine/objects/Object.h"

namespace engine {

class Component;
class Scene;

enum class Inactive { Skip, Include };

/// An object in a scene, with a name, a position, children, and components that give it looks and behaviour. Its parent or scene
/// owns it; all others should refer to it with a `Ref`.
class SceneObject final : public Object {
  DESCRIBED(SceneObject, Object, "SceneObject")
 public:
  /// Creates an active object in the active scene, or as a child of `parent`.
  static SceneObject* Create(std::string name, SceneObject* parent = nullptr);

  const std::string& Name() const { return name; }
  void SetName(std::string to) { name = std::move(to); }
  std::string Path() const;  ///< such as "/House/Door", for logs and scripts
  const std::string& Tag() const { return tag; }
  void SetTag(std::string to) { tag = std::move(to); }
  int Layer() const { return layer; }  ///< the layer's number, see Layers
  void SetLayer(int to, bool below = false);

  // Parent and children. A new child becomes the last one.
  SceneObject* Parent() const { return parent; }
  /// Makes this a child of `to`, or a root object if `to` is null. `keepWorld`: keeps its position, rotation and size in the world.
  /// Otherwise its local values stay the same.
  void SetParent(SceneObject* to, bool keepWorld = true);
  const std::vector<SceneObject*>& Children() const { return children; }
  int ChildCount() const { return static_cast<int>(children.size()); }
  SceneObject* Child(int i) const { return children.at(i); }
  int SiblingIndex() const;
  void SetSiblingIndex(int index);
  bool IsBelow(const SceneObject* other) const;  ///< true for descendants of `other` and for `other` itself
  SceneObject* Find(std::string_view path) const;       ///< finds a descendant by its path, such as "Body/Hand"
  SceneObject* FindBelow(std::string_view name) const;  ///< finds the first descendant with this name
  Scene* InScene() const;
  /// Takes the object's whole tree out of its scene, so that it stays when another scene is loaded.
  void KeepAcrossScenes();
  /// Undoes KeepAcrossScenes: moves the object's whole tree into the active scene.
  void JoinActiveScene();

  bool ActiveSelf() const { return active; }
  bool IsActive() const { return activeInTree; }
  void SetActive(bool on);

  /// True hides this object and everything below it. False shows them, even if a parent is hidden. Without a value, as at first, the
  /// object is hidden if its parent is. Hidden objects aren't drawn, but go on working.
  void SetHidden(std::optional<bool> on);
  bool IsHidden() const;

  // Position, rotation and scale. World values include those of all parents. If a parent's scale is 0, conversion to local values
  // yields 0, never NaN.
  Vec3 Position() const { return World().origin; }
  Vec3 LocalPosition() const { return position; }
  void SetPosition(Vec3 world);
  void SetPosition(Vec2 world) { SetPosition({world, Position().z}); }
  void SetLocalPosition(Vec3 to);
  Quaternion Rotation() const;
  Quaternion LocalRotation() const { return rotation; }
  void SetRotation(const Quaternion& world);
  void SetLocalRotation(const Quaternion& to);
  float Angle() const { return Rotation().Angle(); }  ///< degrees about the z axis, 0 to 360
  float LocalAngle() const { return rotation.Angle(); }
  void SetAngle(float degrees) { SetRotation(Quaternion::Turn(degrees)); }
  void SetLocalAngle(float degrees) { SetLocalRotation(Quaternion::Turn(degrees)); }
  Vec3 LocalScale() const { return scale; }
  void SetLocalScale(Vec3 to);
  Vec3 WorldScale() const;  ///< the product of this object's scale and those of all parents
  void Move(Vec3 by) { SetPosition(Position() + by); }
  Vec3 ToWorld(Vec3 local) const { return World().Point(local); }
  Vec3 ToLocal(Vec3 world) const;
  Vec3 DirectionToWorld(Vec3 local) const { return Rotation() * local; }
  Vec3 Right() const { return DirectionToWorld({1, 0, 0}); }
  Vec3 Up() const { return DirectionToWorld({0, 1, 0}); }
  Vec3 Forward() const { return DirectionToWorld({0, 0, 1}); }
  const Affine& World() const { return worldFresh ? world : UpdateWorld(); }
  /// Rises whenever the object may have moved, turned or changed its size in the world, so that caches notice it.
  unsigned MoveCount() const { World(); return moveCount; }

  // Components. T is their class, a base class or an interface.
  template <class T> T* Add() { return static_cast<T*>(Add(T::Info())); }
  Component* Add(const ClassInfo& info);
  template <class T> T* Get() const {
    for (auto& c : components) if (T* t = As<T>(c)) return t;
    return nullptr;
  }
  template <class T> T* GetOrAdd() { T* t = Get<T>(); return t ? t : Add<T>(); }
  template <class T> std::vector<T*> GetAll() const {
    std::vector<T*> found;
    for (auto& c : components) if (T* t = As<T>(c)) found.push_back(t);
    return found;
  }
  /// Searches this object and all its descendants, depth first.
  template <class T> T* GetBelow(Inactive inactive = Inactive::Skip) const {
    if (inactive == Inactive::Skip && !activeInTree) return nullptr;
    if (T* t = Get<T>()) return t;
    for (auto* c : children) if (T* t = c->GetBelow<T>(inactive)) return t;
    return nullptr;
  }
  template <class T> std::vector<T*> GetAllBelow(Inactive inactive = Inactive::Skip) const {
    std::vector<T*> found;
    Collect(found, inactive);
    return found;
  }
  /// Searches this object, then its parents from the nearest on.
  template <class T> T* GetAbove() const {
    for (auto* o = this; o; o = o->parent) if (T* t = o->Get<T>()) return t;
    return nullptr;
  }
  const std::vector<Component*>& Components() const { return components; }

  ~SceneObject() override;

 private:
  friend class World;
  friend class Component;
  explicit SceneObject(std::string name) : name(std::move(name)) {}
  template <class T> static T* As(Component* c);
  template <class T> void Collect(std::vector<T*>& found, Inactive inactive) const {
    if (inactive == Inactive::Skip && !activeInTree) return;
    for (auto& c : components) if (T* t = As<T>(c)) found.push_back(t);
    for (auto* c : children) c->Collect(found, inactive);
  }
  const Affine& UpdateWorld() const;
  void PlacementChanged();
  void RefreshActive();

  std::string name, tag;
  int layer = 0;
  bool active = true, activeInTree = false;
  std::optional<bool> hidden;
  SceneObject* parent = nullptr;
  Scene* scene = nullptr;  // only set for root objects
  std::vector<SceneObject*> children;
  std::vector<Component*> components;
  Vec3 position, scale{1, 1, 1};
  Quaternion rotation;
  mutable Affine world;
  mutable bool worldFresh = false;
  unsigned moveCount = 0;
};

/// Destroys an object or component. References to it become null immediately. OnDisable and OnDestroy are called at the end of the
/// step.
void Destroy(Object* object);
/// Like Destroy, but calls OnDisable and OnDestroy immediately. The object's own functions may call this, as its memory is freed
/// later.
void DestroyNow(Object* object);

}  // namespace engine

#include "engine/objects/Component.h"  // needed by the function templates above

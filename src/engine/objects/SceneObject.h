#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/math/Affine.h"
#include "engine/objects/Object.h"

namespace engine {

class Component;
class Scene;

enum class Inactive { Skip, Include };

/// A thing in a scene: a name, a place in the tree, a placement in the world and components that give
/// it looks and behaviour. Its scene or parent owns it; others hold a `Ref`.
class SceneObject final : public Object {
  DESCRIBED(SceneObject, Object, "SceneObject")
 public:
  /// Makes an object in the active scene, or below `parent`. A new object is active.
  static SceneObject* Create(std::string name, SceneObject* parent = nullptr);

  const std::string& Name() const { return name; }
  void SetName(std::string to) { name = std::move(to); }
  std::string Path() const;  ///< "/House/Door", for logs and scripts
  const std::string& Tag() const { return tag; }
  void SetTag(std::string to) { tag = std::move(to); }
  int Layer() const { return layer; }  ///< see Layers: which queries and cameras see it
  void SetLayer(int to, bool below = false);

  // The tree. Children keep their order; re-parenting appends.
  SceneObject* Parent() const { return parent; }
  /// Keeping the world placement is usual; otherwise position, turn and scale are taken over as they are.
  void SetParent(SceneObject* to, bool keepWorld = true);
  const std::vector<SceneObject*>& Children() const { return children; }
  int ChildCount() const { return static_cast<int>(children.size()); }
  SceneObject* Child(int i) const { return children.at(i); }
  int SiblingIndex() const;
  void SetSiblingIndex(int index);
  bool IsBelow(const SceneObject* other) const;  ///< or the same
  SceneObject* Find(std::string_view path) const;       ///< below this one: "Body/Hand"
  SceneObject* FindBelow(std::string_view name) const;  ///< at any depth, depth first
  Scene* InScene() const;
  /// Moves the object's root out of its scene, so that it lives on when scenes change.
  void KeepAcrossScenes();
  /// The way back: moves the object's root into the active scene.
  void JoinActiveScene();

  bool ActiveSelf() const { return active; }
  bool IsActive() const { return activeInTree; }
  void SetActive(bool on);

  // Placement. World values go through all parents; a parent of scale 0 gives zeros, never NaN.
  Vec3 Position() const { return World().origin; }
  Vec3 LocalPosition() const { return position; }
  void SetPosition(Vec3 world);
  void SetPosition(Vec2 world) { SetPosition({world, Position().z}); }
  void SetLocalPosition(Vec3 to);
  Quaternion Rotation() const;
  Quaternion LocalRotation() const { return rotation; }
  void SetRotation(const Quaternion& world);
  void SetLocalRotation(const Quaternion& to);
  float Angle() const { return Rotation().Angle(); }  ///< the turn about z in degrees, 0..360
  float LocalAngle() const { return rotation.Angle(); }
  void SetAngle(float degrees) { SetRotation(Quaternion::Turn(degrees)); }
  void SetLocalAngle(float degrees) { SetLocalRotation(Quaternion::Turn(degrees)); }
  Vec3 LocalScale() const { return scale; }
  void SetLocalScale(Vec3 to);
  Vec3 WorldScale() const;  ///< the product of all scales up the tree
  void Move(Vec3 by) { SetPosition(Position() + by); }
  Vec3 ToWorld(Vec3 local) const { return World().Point(local); }
  Vec3 ToLocal(Vec3 world) const;
  Vec3 DirectionToWorld(Vec3 local) const { return Rotation() * local; }
  Vec3 Right() const { return DirectionToWorld({1, 0, 0}); }
  Vec3 Up() const { return DirectionToWorld({0, 1, 0}); }
  Vec3 Forward() const { return DirectionToWorld({0, 0, 1}); }
  const Affine& World() const { return worldFresh ? world : UpdateWorld(); }
  /// Goes up whenever the world placement may have changed; for caches.
  unsigned MoveCount() const { World(); return moveCount; }

  // Components, found by class, base class or interface.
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
  /// On this object or below it, depth first.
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
  /// On this object or the nearest one above it.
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
  SceneObject* parent = nullptr;
  Scene* scene = nullptr;  // of a root
  std::vector<SceneObject*> children;
  std::vector<Component*> components;
  Vec3 position, scale{1, 1, 1};
  Quaternion rotation;
  mutable Affine world;
  mutable bool worldFresh = false;
  unsigned moveCount = 0;
};

/// Requests the end of an object or component. References to it turn empty now; it hears OnDisable and
/// OnDestroy at the end of the frame.
void Destroy(Object* object);
/// The same, with OnDisable and OnDestroy within this call. Safe inside the object's own methods: the
/// memory goes only after the call stack has unwound.
void DestroyNow(Object* object);

}  // namespace engine

#include "engine/objects/Component.h"  // completes Get and its kin

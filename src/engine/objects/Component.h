#pragma once
#include <string>
#include <type_traits>

#include "engine/objects/Description.h"
#include "engine/objects/Object.h"
#include "engine/objects/SceneObject.h"
#include "engine/time/Routine.h"

namespace engine {

/// Gives a scene object a behaviour. The engine calls these functions, in this order:
///
/// - Awake: once, when the component is loaded, copied or added. On an inactive object, this waits until the object is first
///   activated. References from the scene file are already set.
/// - OnEnable and OnDisable: whenever the component becomes active or inactive.
/// - Start: once, before the first update.
/// - FixedUpdate, Update, LateUpdate: in each step while the component is active; FixedUpdate only while game time runs.
/// - OnDestroy: once, if Awake was called. In a tree or scene that is destroyed, all OnDisable calls come first. References to
///   its objects are null by then.
///
/// If one of them throws an exception, it is logged with the object's path, and the game goes on. Overrides must be public.
/// Classes with a lower `static constexpr int updateOrder` are updated first.
class Component : public Object {
  DESCRIBED(Component, Object, "Component")
 public:
  static constexpr int updateOrder = 0;

  SceneObject& Owner() const { return *owner; }
  bool Enabled() const { return enabled; }
  void SetEnabled(bool on);
  /// True if the component is enabled, and its object and all parents are active.
  bool IsActive() const { return running; }

  // Shortcuts to functions of the object
  template <class T> T* Get() const { return owner->Get<T>(); }
  SceneObject* Parent() const { return owner->Parent(); }
  Vec3 Position() const { return owner->Position(); }
  const std::string& Name() const { return owner->Name(); }
  std::string Path() const { return owner->Path(); }

  /// Runs the routine immediately up to its first wait. The routine ends when the object becomes inactive or the component is
  /// destroyed, and never starts on an inactive object. Write routines as functions that take arguments by value, never as lambdas
  /// with captures.
  RoutineHandle StartRoutine(Routine routine);
  void StopRoutines();

  /// Calls the method after `seconds` of game time, but not before the next step. If `repeat` isn't 0, calls it again every
  /// `repeat` seconds. The calls end when the object becomes inactive or the component is destroyed.
  template <class C> void CallLater(void (C::*method)(), float seconds, float repeat = 0) {
    AddCall(OwnMethod(method), seconds, repeat);
  }
  template <class C> void CancelCall(void (C::*method)()) { RemoveCall(OwnMethod(method)); }
  template <class C> bool IsCallPending(void (C::*method)()) const { return HasCall(OwnMethod(method)); }
  void CancelCalls();

  enum Callback : unsigned { HasFixedUpdate = 1, HasUpdate = 2, HasLateUpdate = 4, HasPause = 8, HasFocus = 16, HasQuit = 32 };
  template <class T> static constexpr unsigned Callbacks() {
    return Overrides<decltype(&T::FixedUpdate)>() * HasFixedUpdate | Overrides<decltype(&T::Update)>() * HasUpdate |
           Overrides<decltype(&T::LateUpdate)>() * HasLateUpdate | Overrides<decltype(&T::OnPause)>() * HasPause |
           Overrides<decltype(&T::OnFocus)>() * HasFocus | Overrides<decltype(&T::OnQuit)>() * HasQuit;
  }

  virtual void Awake() {}
  virtual void OnEnable() {}
  virtual void Start() {}
  virtual void FixedUpdate() {}
  virtual void Update() {}
  virtual void LateUpdate() {}
  virtual void OnDisable() {}
  virtual void OnDestroy() {}
  virtual void OnPause(bool /*paused*/) {}
  virtual void OnFocus(bool /*focused*/) {}
  virtual void OnQuit() {}

 private:
  friend class SceneObject;
  friend class World;
  friend struct CallList;
  template <class M> static constexpr bool Overrides() {
    return !std::is_same_v<M, void (Component::*)()> && !std::is_same_v<M, void (Component::*)(bool)>;
  }
  /// Converts the method to a method of Component. Routines.cpp compares the bytes of method pointers, which depend on the class.
  template <class C> static engine::Method OwnMethod(void (C::*method)()) {
    if constexpr (std::is_base_of_v<Component, C>) return MakeMethod(static_cast<void (Component::*)()>(method));
    else return MakeMethod(method);
  }
  void AddCall(const engine::Method& method, float seconds, float repeat);
  void RemoveCall(const engine::Method& method);
  bool HasCall(const engine::Method& method) const;

  SceneObject* owner = nullptr;
  bool enabled = true, running = false, awake = false, started = false;
  unsigned listed = 0;  // the call lists in World.cpp that contain this component, as Callback flags
};

template <class T> T* SceneObject::As(Component* c) {
  if (!c->Exists()) return nullptr;
  if constexpr (requires { typename T::DescribedClass; } && std::is_base_of_v<Component, T>)
    return c->GetClass().IsKindOf(T::Info()) ? static_cast<T*>(c) : nullptr;
  else
    return dynamic_cast<T*>(c);
}

}  // namespace engine

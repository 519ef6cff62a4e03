#pragma once
#include <string>
#include <type_traits>

#include "engine/objects/Description.h"
#include "engine/objects/Object.h"
#include "engine/objects/SceneObject.h"
#include "engine/time/Routine.h"

namespace engine {

/// A piece of behaviour on a scene object. The engine calls its frame calls, in this order:
///
/// - Awake: once, within the call that loads, copies or adds it; on an inactive object, when that is
///   first activated. References from the file are set by then.
/// - OnEnable and OnDisable: whenever it begins or ceases to be active and enabled.
/// - Start: once, before its first update.
/// - FixedUpdate, Update, LateUpdate: every step while active and enabled.
/// - OnDestroy: once, if it was ever awake; in a tree or scene that goes, after every OnDisable. References
///   to what goes are empty by then.
///
/// An exception from one of them is logged with the object's path, and play goes on.
/// Override them as public. A lower `static constexpr int updateOrder` goes first.
class Component : public Object {
  DESCRIBED(Component, Object, "Component")
 public:
  static constexpr int updateOrder = 0;

  SceneObject& Owner() const { return *owner; }
  bool Enabled() const { return enabled; }
  void SetEnabled(bool on);
  /// Enabled, and its object active in the tree.
  bool IsActive() const { return running; }

  // Shorthands for what is asked for most.
  template <class T> T* Get() const { return owner->Get<T>(); }
  SceneObject* Parent() const { return owner->Parent(); }
  Vec3 Position() const { return owner->Position(); }
  const std::string& Name() const { return owner->Name(); }
  std::string Path() const { return owner->Path(); }

  /// Runs the routine at once up to its first wait. It ends with its object's deactivation or
  /// destruction; on an inactive object it never begins. Write routines as functions with arguments by
  /// value, never as lambdas with captures.
  RoutineHandle StartRoutine(Routine routine);
  void StopRoutines();

  /// Calls the method after `seconds` of game time, then every `repeat` seconds if given. The call dies
  /// with this component or its object's deactivation; 0 seconds still waits for the next step.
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
  /// As one of Component itself, so that a method is the same through whichever class it is named.
  template <class C> static engine::Method OwnMethod(void (C::*method)()) {
    if constexpr (std::is_base_of_v<Component, C>) return MakeMethod(static_cast<void (Component::*)()>(method));
    else return MakeMethod(method);
  }
  void AddCall(const engine::Method& method, float seconds, float repeat);
  void RemoveCall(const engine::Method& method);
  bool HasCall(const engine::Method& method) const;

  SceneObject* owner = nullptr;
  bool enabled = true, running = false, awake = false, started = false;
  unsigned listed = 0;  // in which call lists of the World it stands
};

template <class T> T* SceneObject::As(Component* c) {
  if (!c->Exists()) return nullptr;
  if constexpr (requires { typename T::DescribedClass; } && std::is_base_of_v<Component, T>)
    return c->GetClass().IsKindOf(T::Info()) ? static_cast<T*>(c) : nullptr;
  else
    return dynamic_cast<T*>(c);
}

}  // namespace engine

#pragma once
#include <functional>
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "engine/objects/Registry.h"
#include "engine/objects/World.h"

namespace engine {

/// A component that notes each call from the engine as "Name.Call", and then runs the test's `onCall`.
class Diary : public Component {
  NAMED(Diary, Component, "Test.Diary")
 public:
  static inline std::vector<std::string> lines;
  static inline std::function<void(Diary&, const std::string& call)> onCall;
  static std::vector<std::string> Take() { return std::exchange(lines, {}); }
  /// Makes `Diary` ready for a test, and clears its `lines` afterwards.
  struct Session {
    Session() { Registry::Add<Diary>(); Take(); }
    ~Session() { onCall = nullptr; Take(); }
  };

  void Awake() override { Note("Awake"); }
  void OnEnable() override { Note("OnEnable"); }
  void Start() override { Note("Start"); }
  void FixedUpdate() override { Note("FixedUpdate"); }
  void Update() override { Note("Update"); }
  void LateUpdate() override { Note("LateUpdate"); }
  void OnDisable() override { Note("OnDisable"); }
  void OnDestroy() override { Note("OnDestroy"); }
  void OnFocus(bool focused) override { Note(focused ? "Focus" : "Blur"); }

 private:
  void Note(const std::string& call) {
    lines.push_back(Name() + "." + call);
    if (onCall) onCall(*this, call);
  }
};

}  // namespace engine

#pragma once

namespace engine {

class Component;

/// Stores all running routines and delayed calls.
class Routines {
 public:
  static void Update();      ///< continues routines and makes delayed calls, once per step
  static void EndOfFrame();
  static void StopAll(const Component& of);  ///< ends the component's routines and delayed calls
  static void Reset();
};

}  // namespace engine

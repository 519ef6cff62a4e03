#pragma once

namespace engine {

class Component;

/// Keeps the running routines and delayed calls.
class Routines {
 public:
  static void Update();      ///< the routine phase; delayed calls included
  static void EndOfFrame();
  static void StopAll(const Component& of);  ///< its routines and delayed calls
  static void Reset();
};

}  // namespace engine

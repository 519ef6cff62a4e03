#pragma once
#include <gtest/gtest.h>

#include "engine/Engine.h"
#include "engine/objects/SceneObject.h"
#include "engine/time/Loop.h"

namespace engine {

/// Starts the engine with an empty world for each test.
struct PhysicsTest : testing::Test {
  PhysicsTest() {
    StartEngine();
    Loop::Reset();
  }
  ~PhysicsTest() override { Loop::Reset(); }

  template <class C> static C& Make(const char* name, Vec3 at = {}, SceneObject* parent = nullptr) {
    SceneObject* o = SceneObject::Create(name, parent);
    o->SetPosition(at);
    return *o->Add<C>();
  }
  static void Steps(int count) { while (count-- > 0) Loop::Step(); }
};

}  // namespace engine

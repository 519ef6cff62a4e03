#pragma once
#include <gtest/gtest.h>

#include "app/Modules.h"
#include "common/touch/QXRaycastCamera.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Registry.h"
#include "engine/play/Stage.h"
#include "game/core/items/ActionAreaSwap.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableFrontPlan.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Core {

/// A place that doesn't set itself up when the scene starts.
struct BarePlace : LocalSceneManager {
  NAMED(BarePlace, LocalSceneManager, "BarePlace")
 public:
  void Start() override {}
};

/// An empty place without a save. The view is 10 units high. Parameters named `fields` are JSON text, as in a scene file.
struct ItemTest : testing::Test {
  explicit ItemTest(const Stage::Options& options = {}) : stage(options) {
    RegisterGame();
    stage.AddCamera()->Owner().Add<QXRaycastCamera>()->raycastMode = QXRaycastMode::Raycast2DSorted;
    ClassOf<BarePlace>();
    stage.AddJson(R"({"name": "Place", "BarePlace": {"dragPlane": "Plane", "frontPlan": "FrontPlan"},
                      "children": [{"name": "Plane", "QXPlane": {}},
                                   {"name": "FrontPlan", "ItemDraggableFrontPlan": {"frontPlanTransform": "."}}]})");
    place = LocalSceneManager::Find();
    place->frontPlan->Initialize();
  }

  /// Returns the name of a component class. Classes that only exist in tests are registered first.
  template <class T> static std::string ClassOf() {
    if (!Registry::Find(T::Info().name)) Registry::Add<T>();
    return std::string(T::Info().name);
  }
  static std::string Object(const std::string& name, Vec2 at, Vec2 size, const std::string& components) {
    auto pair = [](Vec2 v) { return "[" + std::to_string(v.x) + ", " + std::to_string(v.y) + "]"; };
    return R"({"name": ")" + name + R"(", "at": )" + pair(at) + R"(, "BoxCollider2D": {"size": )" + pair(size) + "}, " +
           components + "}";
  }
  /// Adds an area to the place or to `owner`. The area only works after Open() or the owner's Initialize().
  template <class T = ActionAreaAttach>
  T* Area(const std::string& name, Vec2 at, Vec2 size, const std::string& fields = "", SaveableObject* owner = nullptr) {
    if (!owner) owner = place;
    SceneObject* object = stage.AddJson(Object(name, at, size, "\"" + ClassOf<T>() + "\": {" + fields + "}"));
    object->SetParent(&owner->Owner());
    auto* area = object->Get<T>();
    owner->ownedAreas.push_back(area);
    return area;
  }
  /// Initialises the place and its areas without loading a save.
  void Open() { place->SaveableObject::Initialize(); }

  template <class T = ItemDraggable>
  T* Thing(const std::string& name, Vec2 at, const std::string& fields = "") {
    SceneObject* object = stage.AddJson(Object(name, at, {1, 1}, R"("PictureRenderer": {}, "QXRaycastReceiver": {},
        "SortedRendererController": {"renderers": ["."]}, "QXDrag2D": {"dragAreaController": {"dragOnPlane": true}}, ")" +
        ClassOf<T>() + R"(": {"sortedRendererController": ".")" + (fields.empty() ? "" : ", ") + fields + "}"));
    auto* thing = object->Get<T>();
    thing->Initialize();
    return thing;
  }

  Vec2 At(Vec2 point) const { return stage.ScreenPoint(Vec3(point)); }
  /// Picks up the thing at `from` and holds it at `to` for a second.
  void Hold(Vec2 from, Vec2 to, int finger = 0) {
    stage.Press(At(from), finger);
    stage.MoveTo(At(to), finger);
    stage.Run(1);
  }
  /// Moves what the finger holds, at a child's speed and without a pause.
  void Pass(Vec2 from, Vec2 to, float seconds = 0.5f) {
    const int steps = static_cast<int>(seconds * 60);
    for (int i = 1; i <= steps; ++i) stage.MoveTo(At(from + (to - from) * (static_cast<float>(i) / static_cast<float>(steps))));
  }
  void Drag(Vec2 from, Vec2 to) {
    Hold(from, to);
    stage.Release();
    stage.Run(2);
  }
  static void ExpectAt(const ItemDraggable* item, Vec2 point) {
    EXPECT_NEAR(item->Position().x, point.x, 0.01f) << item->Name();
    EXPECT_NEAR(item->Position().y, point.y, 0.01f) << item->Name();
  }

  Stage stage;
  LocalSceneManager* place = nullptr;
};

}  // namespace QX::Vesk::Core

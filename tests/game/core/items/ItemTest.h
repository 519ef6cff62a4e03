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

/// A place that doesn't set itself up.
struct BarePlace : LocalSceneManager {
  NAMED(BarePlace, LocalSceneManager, "BarePlace")
 public:
  void Start() override {}
};

/// A small place without a save, ten units high: room for areas and things, to be used by fingers or by hand.
/// Rows of text are fields as a scene file has them.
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

  /// Classes made for a test get known with the first one made of them.
  template <class T> static std::string ClassOf() {
    if (!Registry::Find(T::Info().name)) Registry::Add<T>();
    return std::string(T::Info().name);
  }
  static std::string Object(const std::string& name, Vec2 at, Vec2 size, const std::string& components) {
    auto pair = [](Vec2 v) { return "[" + std::to_string(v.x) + ", " + std::to_string(v.y) + "]"; };
    return R"({"name": ")" + name + R"(", "at": )" + pair(at) + R"(, "BoxCollider2D": {"size": )" + pair(size) + "}, " +
           components + "}";
  }
  /// An area of the place, or of a thing. Ready at the next Open or the thing's own Initialize.
  template <class T = ActionAreaAttach>
  T* Area(const std::string& name, Vec2 at, Vec2 size, const std::string& fields = "", SaveableObject* owner = nullptr) {
    if (!owner) owner = place;
    SceneObject* object = stage.AddJson(Object(name, at, size, "\"" + ClassOf<T>() + "\": {" + fields + "}"));
    object->SetParent(&owner->Owner());
    auto* area = object->Get<T>();
    owner->ownedAreas.push_back(area);
    return area;
  }
  /// Everything of the place is set up but no save is read.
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
  /// Held long enough to catch up with the finger, and to be no tap.
  void Hold(Vec2 from, Vec2 to, int finger = 0) {
    stage.Press(At(from), finger);
    stage.MoveTo(At(to), finger);
    stage.Run(1);
  }
  /// What a finger has, at a child's pace and without a rest.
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

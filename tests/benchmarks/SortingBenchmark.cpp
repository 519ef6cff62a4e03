/*
 * Times the work that keeps overlapping things in the right drawing order, and the cost of effects
 * that do nothing. The scenes are built in code on a Stage: plain objects with several sorted
 * parts, or trays that carry other trays. The timed loops then only ask for new sorting values or
 * step the stage, so that building the scene isn't measured.
 */
#include <benchmark/benchmark.h>

#include "app/Modules.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/math/Random.h"
#include "engine/play/Stage.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/SortedRendererCalculator.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

// Makes an object at a random spot whose parts are child objects, each with a picture. The parts
// are ordered by their index, and they must be in the controller's list before Initialize is
// called.
SortedRendererController* AddObject(Stage& stage, int parts) {
  auto* object = stage.Add("Object", {Random::Range(-8.0f, 8.0f), Random::Range(-5.0f, 5.0f)});
  auto* controller = object->Add<SortedRendererController>();
  for (int i = 0; i < parts; ++i) {
    auto* part = stage.Add("Part", {}, object)->Add<PictureRenderer>();
    part->sortingOrder = i;
    controller->renderers.push_back(part);
  }
  controller->Initialize();
  return controller;
}

/// Sorts 500 things with their effects and 20 friends again in every step, far more than in a real game.
void SortAPlace(benchmark::State& state) {
  QX::Vesk::RegisterGame();
  Stage stage;
  auto* camera = stage.AddCamera();
  auto* place = stage.Add("Place")->Add<LocalSceneManager>();
  // The calculator is static and gets nothing but a position, so the place and its camera
  // controller are set up by hand here instead of loading a scene.
  place->cameraController = place->Owner().Add<CameraController>();
  place->cameraController->MainCamera = camera;
  std::vector<SortedRendererController*> objects;
  for (int i = 0; i < 500; ++i) {
    objects.push_back(AddObject(stage, 2));
    // Each of the 500 things gets its own copy of the effects, tied to its own controller. The
    // friends added below get none.
    Copy(*ResourceManager::GetObject("Managers/VisualEffectsManager"), &objects.back()->Owner())
        ->Get<ItemDraggableVisualEffects>()->SetRenderController(objects.back());
  }
  for (int i = 0; i < 20; ++i) objects.push_back(AddObject(stage, 25));
  // An iteration sorts 520 objects. Their own parts number 500 * 2 + 20 * 25 = 1,500, and the
  // effects come on top.
  for (auto _ : state)
    for (auto* object : objects) {
      const auto depth = SortedRendererCalculator::GetSortingCoordinatesInLocation(object->Position().XY());
      object->SetSortingLayerAndRelativeSortingOrder(depth.sortingLayerValue, depth.sortingOrder);
    }
}
BENCHMARK(SortAPlace)->Unit(benchmark::kMicrosecond);

/// Returns a thing that carries `load` things. Each of them carries as many again, down to `levels` levels.
SceneObject* AddTray(Stage& stage, int load, int levels) {
  auto* object = stage.AddJson(R"({"name": "Thing", "BoxCollider2D": {}, "PictureRenderer": {}, "QXRaycastReceiver": {},
      "QXDrag2D": {}, "SortedRendererController": {"renderers": ["."]}, "ItemDraggable": {"sortedRendererController": "."},
      "children": [{"name": "Top", "BoxCollider2D": {}, "ActionAreaAttach": {"itemsSortingMode": "SortingRenderer"}}]})");
  auto* thing = object->Get<ItemDraggable>();
  auto* top = object->GetBelow<ActionAreaAttach>();
  thing->ownedAreas.push_back(top);
  // The area on top joins ownedAreas before Initialize, and things are attached only afterwards.
  thing->Initialize();
  // The recursion ends when levels reaches 0, where a thing stays empty. A load of 6 with 2 levels
  // makes 1 + 6 + 36 = 43 things.
  for (int i = 0; i < load && levels > 0; ++i)
    top->ForceTriggerAction(AddTray(stage, load, levels - 1)->Get<ItemDraggable>());
  return object;
}

/// Measures how a loaded tray comes to the front when it is lifted.
void LiftALoadedTray(benchmark::State& state) {
  QX::Vesk::RegisterGame();
  Stage stage;
  stage.AddCamera();
  auto* tray = AddTray(stage, 6, 2)->Get<ItemDraggable>();
  int order = 0;
  // The order grows by 70 in each iteration, so the tray never gets the value it already has, and
  // a check for unchanged values couldn't skip the work.
  for (auto _ : state) tray->SetSortingLayerValueAndOrder(3, order += 70);
}
BENCHMARK(LiftALoadedTray)->Unit(benchmark::kMicrosecond);

void StepWithIdleEffects(benchmark::State& state) {
  QX::Vesk::RegisterGame();
  Stage stage;
  // These copies get no render controller and nothing starts them, so the steps below measure
  // their idle cost.
  for (int i = 0; i < 500; ++i) Copy(*ResourceManager::GetObject("Managers/VisualEffectsManager"));
  for (auto _ : state) stage.Step();
}
BENCHMARK(StepWithIdleEffects)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace QX::Vesk::Core

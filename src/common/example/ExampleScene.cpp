#include "common/example/ExampleScene.h"

#include "common/drag/QXDrag2D.h"
#include "common/example/ExampleThing.h"
#include "common/sound/SoundPlayer.h"
#include "engine/drawing/Camera.h"

namespace QXCommon {

void ExampleScene::Describe(Description& d) {
  Component::Describe(d);
  d("dragPlane", dragPlane)("sounds", sounds)("ground", ground);
}

void ExampleScene::Start() {
  for (auto* thing : Owner().GetAllBelow<ExampleThing>()) {
    thing->sounds = sounds;
    if (auto* drag = thing->Get<QXDrag2D>()) drag->dragAreaController.fallbackPlane = dragPlane;
  }
  BuildWalls();
}

void ExampleScene::BuildWalls() {
  const Camera* camera = Camera::Main();
  if (!camera) return;
  const Rect view = camera->View();
  // The walls end 3 units above the view, so that a thing that is thrown up disappears for a while.
  const float left = view.Min().x, right = view.Max().x, top = view.Max().y + 3;
  auto* walls = SceneObject::Create("Walls", &Owner())->Add<EdgeCollider2D>();
  walls->points = {{left, ground}, {left, top}, {right, top}, {right, ground}, {left, ground}};
}

}  // namespace QXCommon

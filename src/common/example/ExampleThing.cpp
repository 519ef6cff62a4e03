/*
 * Answers the start and end of a drag with a new sorting order, a change of size and a sound. It
 * also reports its picture's layer and order, so what is drawn in front can be sorted in front for
 * touches too.
 */
#include "common/example/ExampleThing.h"

#include <algorithm>

#include "common/drag/QXDrag.h"
#include "common/sound/SoundPlayer.h"
#include "engine/drawing/Renderer.h"
#include "engine/time/Tween.h"

namespace QXCommon {

void ExampleThing::Describe(Description& d) {
  Component::Describe(d);
  d("pickUpSound", pickUpSound)("dropSound", dropSound)("comesToFront", comesToFront)("sounds", sounds);
}

void ExampleThing::Awake() {
  if (auto* drag = Get<QXDrag>()) {
    drag->OnDragStart.Add(this, &ExampleThing::HandleOnDragStart);
    drag->OnDragEnd.Add(this, &ExampleThing::HandleOnDragEnd);
  }
}

Renderer* ExampleThing::Picture() const { return Owner().GetBelow<Renderer>(Inactive::Include); }
int ExampleThing::GetSortingLayerValue() { return Picture()->sortingLayer.value; }
int ExampleThing::GetOrderInLayer() { return Picture()->sortingOrder; }

void ExampleThing::HandleOnDragStart(QXDrag*) {
  if (comesToFront) {
    int front = 0;
    // The search includes this thing itself. With others at 2 and 5 it gets 6, and 7 when it is
    // picked up again.
    for (auto* other : Parent()->GetAllBelow<ExampleThing>()) front = std::max(front, other->GetOrderInLayer());
    Picture()->sortingOrder = front + 1;
  }
  Swell(1.12f);
  if (sounds) sounds->Play(pickUpSound, &Owner());
}

void ExampleThing::HandleOnDragEnd(QXDrag*) {
  Swell(1);
  if (sounds) sounds->Play(dropSound, &Owner());
}

void ExampleThing::Swell(float to) {
  SceneObject* picture = &Picture()->Owner();
  // A drop may come before the 0.3 seconds of growing are over. Two tweens would then set the same
  // scale.
  tween::Kill(picture);
  tween::Scale(picture, to, 0.3f).SetEase(Ease::OutBack);
}

}  // namespace QXCommon

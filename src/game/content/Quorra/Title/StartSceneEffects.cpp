/*
 * Swings a lamp without end, and moves a friend in front of the door once he is low enough on the
 * screen.
 */
#include "game/content/Quorra/Title/StartSceneEffects.h"

namespace QX::Vesk::Quorra {

void StartSceneRotatingLamp::Describe(Description& d) {
  Component::Describe(d);
  d("targetAngle", targetAngle);
}

void StartSceneRotatingLamp::Start() {
  tween::TurnLocal(&Owner(), targetAngle, duration).SetEase(Ease::Linear).SetLoops(-1, LoopKind::Yoyo);
}

void StartSceneAnimalSortingHelper::Describe(Description& d) {
  Component::Describe(d);
  d("changeReference", changeReference)("updatedOrder", updatedOrder);
}

void StartSceneAnimalSortingHelper::Start() { Get<SortingGroup>()->sortingOrder = -100; }

void StartSceneAnimalSortingHelper::Update() {
  // After the one change, `updated` ends the checks, so moving up again doesn't put him back
  // behind the door.
  if (updated || Position().y >= changeReference->Position().y) return;
  Get<SortingGroup>()->sortingOrder = updatedOrder;
  updated = true;
}

}  // namespace QX::Vesk::Quorra

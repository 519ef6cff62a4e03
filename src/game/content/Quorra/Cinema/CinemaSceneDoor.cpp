#include "game/content/Quorra/Cinema/CinemaSceneDoor.h"

namespace QX::Vesk::Quorra {

void CinemaSceneDoor::Describe(Description& d) {
  SceneDoorBase::Describe(d);
  d("anim", anim);
}

void CinemaSceneDoor::Initialize() {
  SceneDoorBase::Initialize();
  canInteract = true;
}

void CinemaSceneDoor::ToggleDoorVisual(bool on) {
  if (anim) anim->SetBool("open", on);
  StartRoutine(Toggle());
}

Routine CinemaSceneDoor::Toggle() {
  co_await Seconds(1);
  canInteract = true;
}

}  // namespace QX::Vesk::Quorra

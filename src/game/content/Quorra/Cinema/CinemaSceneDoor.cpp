#include "game/content/Quorra/Cinema/CinemaSceneDoor.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float SwingTime = 0.6f;  // seconds that the door needs to open or shut

}  // namespace

void CinemaSceneDoor::Describe(Description& d) {
  SceneDoorBase::Describe(d);
  d("anim", anim);
}

void CinemaSceneDoor::Initialize() {
  SceneDoorBase::Initialize();
  canInteract = true;
}

void CinemaSceneDoor::ToggleDoorVisual(bool on) {
  canInteract = false;
  if (anim) anim->SetBool("open", on);
  StartRoutine(Toggle());
}

Routine CinemaSceneDoor::Toggle() {
  co_await Seconds(SwingTime);
  canInteract = true;
}

}  // namespace QX::Vesk::Quorra

#include "game/content/Quorra/Cinema/CinemaReelSlot.h"

#include "game/content/Quorra/Cinema/CinemaProjector.h"
#include "game/content/Quorra/Shared/FlickeringWheels.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr int FirstFilmReel = 20609, LastFilmReel = 20612;  // blue, red, orange, yellow
constexpr float RunUpTime = 1;

}  // namespace

void CinemaReelSlot::Describe(Description& d) {
  ActionAreaSwap::Describe(d);
  d("maxSpeed", maxSpeed)("projector", projector)("GreyRotatedReel", GreyRotatedReel);
}

void CinemaReelSlot::Initialize() {
  ActionAreaSwap::Initialize();
  smooth = 0;
  if (GreyRotatedReel) targetRotation = GreyRotatedReel->Rotation();
}

void CinemaReelSlot::OnActionTriggered(ItemDraggable* item) {
  ActionAreaSwap::OnActionTriggered(item);
  TweenRotationSpeed(maxSpeed);
  tempRotateReel = item->Owner().Find("Rotate");
  const int id = item->ItemId();
  if (projector && id >= FirstFilmReel && id <= LastFilmReel) projector->ForceSetFilm(id - FirstFilmReel);
}

void CinemaReelSlot::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaSwap::OnActionInterrupted(item);
  if (projector) projector->TurnOffScreen();
  TweenRotationSpeed(0);
}

void CinemaReelSlot::TweenRotationSpeed(float val) {
  TryKillTween();
  tweener = tween::Value([this] { return smooth; }, [this](float speed) { smooth = speed; }, val, RunUpTime);
}

void CinemaReelSlot::TryKillTween() {
  tweener.Kill();
  tweener = {};
}

void CinemaReelSlot::Update() {
  if (tempRotateReel) TurnFlickering({GreyRotatedReel, tempRotateReel}, targetRotation, smooth);
}

void CinemaReelSlot::OnDestroy() {
  TryKillTween();
  ActionAreaSwap::OnDestroy();
}

}  // namespace QX::Vesk::Quorra

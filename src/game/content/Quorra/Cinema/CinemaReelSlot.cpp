/*
 * Connects a reel holder to the projector: inserting a reel with a film starts that film, and
 * removing a reel turns the screen off. The wheels speed up and slow down through `smooth`, which
 * a one-second tween changes and Update reads to turn them.
 */
#include "game/content/Quorra/Cinema/CinemaReelSlot.h"

#include "game/content/Quorra/Cinema/CinemaProjector.h"
#include "game/content/Quorra/Shared/FlickeringWheels.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/areas/FirstHeld.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr int FirstFilmReel = 20609, LastFilmReel = 20612;  // item ids of the reels with films: blue, red, orange, yellow
constexpr float RunUpTime = 1;

bool HasFilm(const ItemDraggable& reel) { return reel.ItemId() >= FirstFilmReel && reel.ItemId() <= LastFilmReel; }

}  // namespace

void CinemaReelSlot::Describe(Description& d) {
  ActionAreaSwap::Describe(d);
  d("maxSpeed", maxSpeed)("projector", projector)("GreyRotatedReel", GreyRotatedReel)("PlayReel", &CinemaReelSlot::PlayReel);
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
  // Item ids follow the film order, so reel 20611 selects film 20611 - 20609 = 2. A reel without a
  // film still spins.
  if (projector && HasFilm(*item)) projector->ForceSetFilm(item->ItemId() - FirstFilmReel);
}

void CinemaReelSlot::PlayReel() {
  if (!projector) return;
  auto* reel = FirstHeld(this);
  // Without a film reel in the slot, each call moves on to the next film.
  if (reel && HasFilm(*reel)) projector->ForceSetFilm(reel->ItemId() - FirstFilmReel);
  else projector->CycleFilms();
}

void CinemaReelSlot::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaSwap::OnActionInterrupted(item);
  if (projector) projector->TurnOffScreen();
  // `tempRotateReel` is kept, so Update goes on turning while the speed runs down.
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
  // The tween's functions use `this`, so it must end before the slot is gone.
  TryKillTween();
  ActionAreaSwap::OnDestroy();
}

}  // namespace QX::Vesk::Quorra

/*
 * Keeps a friend hidden in an area until a tap, a tool or another caller releases him. Once the
 * place is ready, CheckAnimal() looks for him, and if he is there, Update() plays knocking sounds
 * while the view is near. ReleaseAnimal() starts a chain of delayed steps: Jump(), OnJumpOver()
 * and AttachSecretAnimalToScene(). Input is off during it, and `secretAnimal` stays set until the
 * last step. If the place is left midway, OnScenePreparingSave() takes over that last step.
 */
#include "game/core/world/SecretAnimalHolder.h"

#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundPlayer.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskGameSettings.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/FocusOnObjectHelper.h"

namespace QX::Vesk::Core {
namespace {

constexpr const char *Knock = "General_Monster_Knock", *Hiding = "General_Monster_Hiding", *Unlock = "General_Monster_Unlock";
constexpr const char* Found = "AnswerSpring";
constexpr float HintDelay = 2;
constexpr float HeardBesideView = 2;   // the knocking is heard up to this many units beside the view
// After `Eager` seconds of knocking, the pauses between the knocks are `Patient` times as long.
constexpr float Eager = 120, Patient = 5;
constexpr float TurnTime = 0.5f, JumpTime = 0.6f, JumpHeight = 5, GrowTime = 0.3f, ShownSize = 1.3f, ShowTime = 2;

/// A found friend isn't put into areas of these kinds, as he should be easy to see.
AreaKinds Seats() { return {&ActionAreaAttachSlot::Info()}; }

}  // namespace

void SecretAnimalHolder::Describe(Description& d) {
  Component::Describe(d);
  d("holdAnimalArea", holdAnimalArea)("jumpOutPoint", jumpOutPoint)("knockEffect", knockEffect)("releaseButton", releaseButton);
  d("shownWhenFound", shownWhenFound);
}

void SecretAnimalHolder::Initialize() {
  cacheCamera = nullptr;
  auto* place = LocalSceneManager::Find();
  if (!place) return;
  place->OnSceneInitialized.AddOnce(this, &SecretAnimalHolder::OnSceneInitialized);
  place->OnScenePreparingSave.AddOnce(this, &SecretAnimalHolder::OnScenePreparingSave);
}

void SecretAnimalHolder::OnDestroy() {
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.Remove(this, &SecretAnimalHolder::OnScenePreparingSave);
  // If the holder goes away in the middle of a release, the later steps can't be relied on to
  // switch the input on again.
  GiveInputBack();
}

void SecretAnimalHolder::OnSceneInitialized() {
  auto* place = LocalSceneManager::Find();
  place->OnSceneInitialized.Remove(this, &SecretAnimalHolder::OnSceneInitialized);
  // Must come first, as everything below depends on whether a friend was found.
  CheckAnimal();
  ShowFound(!secretAnimal);
  if (secretAnimal) {
    if (!cacheCamera && place->CameraController()) cacheCamera = place->CameraController()->MainCamera;
    CallLater(&SecretAnimalHolder::StartHint, HintDelay);
  }
  if (!releaseButton) return;
  if (secretAnimal) releaseButton->OnTouchAndRelease.AddOnce(this, &SecretAnimalHolder::OnReleaseButton);
  else releaseButton->Owner().SetActive(false);
}

void SecretAnimalHolder::ShowFound(bool found) {
  for (auto& object : shownWhenFound) if (object) object->SetActive(found);
}

// The first hidden friend in the area becomes the secret one; further hidden ones are left as they
// are.
void SecretAnimalHolder::CheckAnimal() {
  secretAnimal = nullptr;
  if (!holdAnimalArea) return;
  for (auto* object : holdAnimalArea->PossessedObjects()) {
    auto* item = dynamic_cast<ItemDraggable*>(object);
    auto* animal = item ? item->AsAnimal() : nullptr;
    if (!animal) continue;
    if (animal->IsHidden && !secretAnimal) {
      animal->ToggleObject(ObjectState::InActive, true);
      secretAnimal = animal;
    } else if (!animal->IsHidden && jumpOutPoint) {
      // The game ended while this friend came out. Puts him outside, as nobody can reach him in the hiding place.
      holdAnimalArea->InterruptAction(animal);
      animal->Owner().SetPosition(jumpOutPoint->Position());
      animal->TryToAttach(Seats(), {}, false);
    }
  }
}

// Knocking

void SecretAnimalHolder::StartHint() {
  showHint = true;
  // With 0 seconds left, the first knock comes as soon as the view is near.
  nextSound = knocksFor = 0;
  if (!knockEffect) return;
  knockEffect->Stop();
  knockEffect->Play();
}

void SecretAnimalHolder::StopHint() {
  // A friend released within the first `HintDelay` seconds would otherwise start knocking after he
  // has come out.
  CancelCall(&SecretAnimalHolder::StartHint);
  showHint = false;
  if (knockEffect) knockEffect->Stop();
}

void SecretAnimalHolder::Update() {
  if (!showHint) return;
  nextSound -= Time::Delta();
  knocksFor += Time::Delta();
  // While the view is elsewhere, `nextSound` keeps falling below 0, so a knock is due at once when
  // the view returns.
  if (nextSound > 0 || !IsNearView()) return;
  PlayHintSound();
  // The pause is 7 to 12 seconds at first, and 35 to 60 once `knocksFor` reaches 120. That time
  // also runs while nobody is near.
  nextSound = Random::Range(7.0f, 12.0f) * (knocksFor < Eager ? 1 : Patient);
}

bool SecretAnimalHolder::IsNearView() const {
  if (!cacheCamera) return false;
  const Rect view = cacheCamera->View();
  const Vec2 away = Position().XY() - view.Center();
  // Measured from the centre of the view: if it is 20 units wide, the knocking is heard less than
  // 10 + 2 = 12 units to either side.
  return std::abs(away.x) < view.width / 2 + HeardBesideView && std::abs(away.y) < view.height / 2 + HeardBesideView;
}

void SecretAnimalHolder::PlayHintSound() {
  auto* sounds = PlaceSounds::Player();
  if (!sounds) return;
  for (auto* name : {Knock, Hiding}) sounds->Stop(name);
  for (auto* name : {Knock, Hiding}) sounds->Play(name, &Owner());
}

// Coming out

const std::string& SecretAnimalHolder::SoundAtTap() const {
  // The caller gets a reference, so both strings are static and outlive the call. The sound is
  // named only while a tap would release somebody.
  static const std::string found = Unlock, nothing;
  return secretAnimal && releaseButton && !isInputOff ? found : nothing;
}

void SecretAnimalHolder::OnReleaseButton() {
  releaseButton->Owner().SetActive(false);
  ReleaseAnimal(0);
}

void SecretAnimalHolder::ReleaseAnimal(float delay) {
  if (!secretAnimal || isInputOff) return;  // nobody is hidden here, or he is already coming out
  secretAnimal->ToggleInputCollider(false);
  StopHint();
  PlaceSounds::Play(Found, Owner());
  ShowFound(true);
  // Set at once, although the input is switched off a step later: it blocks a second release and
  // tells GiveInputBack() that there is something to undo.
  isInputOff = true;
  // SwitchInputOff() follows in the next step, as the current touch is still being handled.
  InvokeHelper::Invoke(this, &SecretAnimalHolder::SwitchInputOff, 0);
  InvokeHelper::Invoke(this, &SecretAnimalHolder::Jump, delay);
}

void SecretAnimalHolder::SwitchInputOff() {
  // If GiveInputBack() has run in the meantime, nothing would switch the input on again, so it is
  // left alone.
  if (isInputOff) VeskGameSettings::ToggleInput(false);
}

// Clears the flag even during loading, so a repeated call does nothing and doesn't switch on input
// that something else has switched off.
void SecretAnimalHolder::GiveInputBack() {
  // During loading, input stays off until the loading screen is gone.
  if (std::exchange(isInputOff, false) && !VeskLoader::IsLoading()) VeskGameSettings::ToggleInput(true);
}

void SecretAnimalHolder::Jump() {
  // The chain ends here if the friend is gone, so the last step won't come to return the input.
  if (!secretAnimal) return GiveInputBack();
  // From here on, a save in the middle of the jump shows him as found, which CheckAnimal() and
  // OnScenePreparingSave() rely on.
  secretAnimal->IsHidden = false;
  NoteMoved(*secretAnimal);  // he counts as moved by the child now, and is never hidden again
  FocusOnObjectHelper::Focus(secretAnimal);
  if (auto* limbs = secretAnimal->AnimalLimpManager()) limbs->SetPose(AnimalPose::Normal);
  if (auto* visual = secretAnimal->AnimalVisual()) visual->SetFace(AnimalFaceType::Happy, 1);
  secretAnimal->PlaySecretAnimalEffect();
  SceneObject* object = &secretAnimal->Owner();
  object->SetParent(nullptr);
  tween::Rotate(object, {}, TurnTime);
  tween::Scale(object, ShownSize, GrowTime);
  const Vec3 landing = LandingPoint();
  LocalSceneManager::Show(landing.XY());
  // The holder may be destroyed during the jump, so the callback checks a Ref instead of using
  // `this`.
  tween::Jump(object, landing, JumpHeight, 1, JumpTime)
      .OnComplete([self = Ref<SecretAnimalHolder>(this)] { if (self) self->OnJumpOver(); });
}

/// Returns where the friend lands. He doesn't stick out of the place on the left or right.
Vec3 SecretAnimalHolder::LandingPoint() const {
  const Vec3 out = (jumpOutPoint ? *jumpOutPoint : Owner()).Position();
  const Bounds place = PlaceEdges::Place();
  // Reads `secretAnimal` without a check if the place has edges, so call this only while there is
  // a friend, as Jump() does.
  if (place.Empty() || !secretAnimal->EffectManager()) return out;
  // He has grown by the time he lands, as GrowTime is shorter than JumpTime. If he is 4 units
  // wide, half is 4 / 2 * 1.3 = 2.6, so in a place from -20 to 20 a landing at 19 moves to 17.4.
  const float half = secretAnimal->EffectManager()->ItemBounds().Size().x / 2 * ShownSize;
  return {Clamp(out.x, place.min.x + half, place.max.x - half), out.y, out.z};
}

void SecretAnimalHolder::OnJumpOver() {
  PlaceSounds::Play(Unlock, Owner());
  InvokeHelper::Invoke(this, &SecretAnimalHolder::AttachSecretAnimalToScene, ShowTime);
}

void SecretAnimalHolder::AttachSecretAnimalToScene() {
  FocusOnObjectHelper::CancelFocus();
  GiveInputBack();
  Animal* animal = secretAnimal;
  // Cleared before he is attached, so the holder counts as empty from now on and a later save
  // leaves him alone.
  secretAnimal = nullptr;
  if (!animal) return;
  animal->ToggleInputCollider(true);
  if (animal->Drag()) animal->Drag()->ForceStopDragging();
  tween::Scale(&animal->Owner(), 1, GrowTime);
  // Jump() moved only his object, so the hiding area has to let go of him before he is attached
  // elsewhere.
  if (holdAnimalArea) holdAnimalArea->InterruptAction(animal);
  animal->TryToAttach(Seats());
}

void SecretAnimalHolder::OnScenePreparingSave() {
  // A save during play leaves the chain running. If the game ends before it is over, CheckAnimal()
  // moves him out at the next start.
  if (!VeskLoader::IsLoading()) return;
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.Remove(this, &SecretAnimalHolder::OnScenePreparingSave);
  if (!secretAnimal || secretAnimal->IsHidden) return;
  // The child left the place while the friend was still coming out. He mustn't be saved in the hiding place.
  Animal* animal = secretAnimal;
  // Steps of the chain that still come find nobody, so they can't attach him a second time.
  secretAnimal = nullptr;
  // Otherwise the jump would go on moving him after he has been put at his new spot.
  tween::Kill(&animal->Owner());
  animal->ToggleInputCollider(true);
  if (holdAnimalArea) holdAnimalArea->InterruptAction(animal);
  animal->TryToAttach(Seats(), (jumpOutPoint ? *jumpOutPoint : Owner()).Position().XY());
}

}  // namespace QX::Vesk::Core

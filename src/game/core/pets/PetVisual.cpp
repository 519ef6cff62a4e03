/*
 * Shows a pet by putting the pictures of its species on its parts and by timing its faces.
 * Initialize and SetAnimalType fetch pictures and offsets from PetVisualManager;
 * SetPetVisualSettings then replaces head and body, so it must come after them. Blinking, chewing
 * and sleeping go through SetFace, which keeps a single pending call in faceInvoke and matches the
 * sleep animation to the face. isSleeping tells whether the pet is meant to sleep, and faceType
 * what it shows now; they differ while a sleeping pet is disturbed.
 */
#include "game/core/pets/PetVisual.h"

#include "engine/math/Random.h"
#include "game/core/pets/PetVisualManager.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/VisualParts.h"

namespace QX::Vesk::Core {
namespace {

constexpr float BlinkTime = 0.2f, ChewTime = 0.1f, DreamDelay = 0.5f, BackToSleepTime = 1.5f;
constexpr int Chews = 5;

}  // namespace

void PetVisual::Describe(Description& d) {
  Component::Describe(d);
  d("petType", petType)("faceType", faceType)("head", head)("extraHead", extraHead)("body", body)("extraBody", extraBody);
  d("face", face)("mudMask", mudMask)("hatAttachPointTransform", hatAttachPointTransform);
  d("glassAttachPointTransform", glassAttachPointTransform)("neckAttachPointTransform", neckAttachPointTransform);
  d("mouthAttachPointTransform", mouthAttachPointTransform)("poopAttachPointTransform", poopAttachPointTransform);
  d("headTransform", headTransform)("sleepParticle", sleepParticle);
}

void PetVisual::Initialize() {
  initialized = true;
  SetBodyParts();
  SetFace(ItemPetFaceType::Normal, 0);
}

void PetVisual::SetAnimalType(ItemPetType type) {
  petType = type;
  SetBodyParts();
}

void PetVisual::SetBodyParts() {
  const PetSVGs* parts = PetVisualManager::GetSVG(petType);
  // Without an entry for the species, the pet keeps its earlier look.
  if (!parts) return;
  overrideHeadHeight = parts->OverrideHeadHeight();
  overrideHeadSleepHeight = parts->OverrideHeadSleepHeight();
  // The parent is set before the height, since neckOffset is measured from it. A change of species
  // can also bring the point back from the head.
  if (neckAttachPointTransform)
    neckAttachPointTransform->SetParent(parts->necklaceAttachToHead && headTransform ? headTransform.Get() : &Owner());
  Show(head, parts->head);
  Show(extraHead, parts->extraHead);
  Show(body, parts->body);
  Show(extraBody, parts->extraBody);
  SetHeight(hatAttachPointTransform, parts->hatOffset);
  SetHeight(glassAttachPointTransform, parts->glassesOffset);
  SetHeight(neckAttachPointTransform, parts->neckOffset);
  SetHeight(mouthAttachPointTransform, parts->mouthOffset);
  if (poopAttachPointTransform) poopAttachPointTransform->SetLocalPosition(parts->poopHoleOffset);
  // Shows the new species' face and moves the head to the heights read above.
  SetFace(faceType, 0);
}

void PetVisual::SetPetVisualSettings(const PetVisualSettings& settings) {
  // Color1 serves as base and pattern colour, so the patterned pictures come from its entry.
  const auto asset = PetVisualManager::GetHatchablePetAsset(petType, settings.Color1, settings.Pattern, settings.Color1);
  if (!asset) return;
  Show(head, asset->HeadPattern);
  Show(body, asset->BodyPattern);
  Show(extraHead, {});
  Show(extraBody, {});
}

void PetVisual::ToggleHatVisual(bool on) {
  if (hatAttachPointTransform) hatAttachPointTransform->SetActive(on);
}

// Face

void PetVisual::SetFace(ItemPetFaceType newFace, float time) {
  faceType = newFace;
  facePasses = time > 0;
  if (const PetSVGs* parts = PetVisualManager::GetSVG(petType)) Show(face, parts->GetFace(newFace));
  // Otherwise, the timer of the previous face could cut this one short.
  InvokeHelper::CancelInvoke(faceInvoke);
  if (time > 0)
    faceInvoke = InvokeExtensions::Invoke(this, [this] { SetFace(ItemPetFaceType::Normal, 0); }, time);
  else
    faceInvoke = InvokeExtensions::Invoke(this, [this] { Blink(); }, Random::Range(2.0f, 4.0f));
  // Must follow the scheduling above, because PlaySleepAnimation cancels faceInvoke to keep the
  // eyes closed. An awake pet's blink also shows Sleeping, but the head stays up as isSleeping is
  // false.
  if (newFace == ItemPetFaceType::Sleeping && isSleeping) PlaySleepAnimation();
  else StopSleepAnimation();
}

void PetVisual::Blink() {
  if (faceType == ItemPetFaceType::Normal) SetFace(ItemPetFaceType::Sleeping, BlinkTime);
}

// Ends a temporary face and restarts the blinking, as the pet's delayed calls were cancelled when it was deactivated.
void PetVisual::OnEnable() {
  // A lasting face other than Normal is kept, such as that of a sleeping pet.
  if (initialized && (facePasses || faceType == ItemPetFaceType::Normal)) SetFace(ItemPetFaceType::Normal, 0);
}

void PetVisual::PlayEatAnimation() {
  StopEatAnimation();
  eatSequence = Sequence::Create();
  // 5 chews with 2 faces of 0.1 s take 1 s. Each SetFace replaces the timer of the one before; the
  // last timer leads back to blinking.
  for (int i = 0; i < Chews; ++i)
    for (const auto each : {ItemPetFaceType::Happy, ItemPetFaceType::Normal})
      eatSequence.AppendCallback([this, each] { SetFace(each, ChewTime); }).AppendInterval(ChewTime);
  eatSequence.SetTarget(this);
}

void PetVisual::StopEatAnimation() { eatSequence.Kill(); }

// Sleep

void PetVisual::ToggleSleep(bool sleep) {
  // Set first, since SetFace and LetItemMud read it to choose the pose and the mud picture.
  isSleeping = sleep;
  InvokeHelper::CancelInvoke(sleepInvoke);
  SetFace(sleep ? ItemPetFaceType::Sleeping : ItemPetFaceType::Normal, 0);
  if (haveMud) LetItemMud();
}

void PetVisual::PlaySleepAnimation() {
  SetHeight(headTransform, overrideHeadSleepHeight.value_or(sleepHeadPos));
  // Delays the dreams by Invoke(), which can be cancelled, unlike the delay of EffectController::Play().
  InvokeHelper::CancelInvoke(dreamInvoke);
  if (canShowParticle) dreamInvoke = InvokeHelper::Invoke(this, &PetVisual::ShowDreams, DreamDelay);
  // The remaining chews would open the eyes again.
  StopEatAnimation();
  InvokeHelper::CancelInvoke(faceInvoke);
  facePasses = false;
}

void PetVisual::StopSleepAnimation() {
  SetHeight(headTransform, overrideHeadHeight.value_or(awakeHeadPos));
  InvokeHelper::CancelInvoke(dreamInvoke);
  if (sleepParticle) sleepParticle->Stop();
  InvokeHelper::CancelInvoke(sleepInvoke);
  if (!isSleeping || sleepInvoked) return;
  // After a face shown for 1 s, the return to Normal cancels this call before its 1.5 s are over.
  // The pet then falls asleep at the blink 2 to 4 s later.
  sleepInvoke = InvokeExtensions::Invoke(this, [this] { SetFace(ItemPetFaceType::Sleeping, 0); }, BackToSleepTime);
  sleepInvoked = true;
}

void PetVisual::ShowDreams() {
  if (sleepParticle && isSleeping && canShowParticle) sleepParticle->Play();
}

void PetVisual::ToggleParticle(bool on) {
  canShowParticle = on;
  if (on) ShowDreams();
  if (sleepParticle && !(on && isSleeping)) sleepParticle->Stop();
}

// Mud

void PetVisual::LetItemMud() {
  if (const PetSVGs* parts = PetVisualManager::GetSVG(petType))
    Show(mudMask, parts->GetBodyPart(isSleeping ? ItemPetBodyPart::SleepMud : ItemPetBodyPart::Mud));
  haveMud = true;
}

void PetVisual::CleanItemMud() {
  Show(mudMask, {});
  haveMud = false;
}

}  // namespace QX::Vesk::Core

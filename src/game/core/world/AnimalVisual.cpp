/*
 * Puts the catalogue's pictures on a friend's renderers and keeps his current look: type, hair,
 * outfit, face and mud. The first Initialize remembers the look he was made with and draws
 * everything. ResetToDefault puts the remembered values back but doesn't redraw body, hair or
 * outfit; another Initialize does. The torso depends on pose, type and outfit, so a change of any
 * of them leads to ShowTorso. A single timer, `faceInvoke`, serves both blinking and the end of a
 * passing face.
 */
#include "game/core/world/AnimalVisual.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/math/Random.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalPartsManager.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/VisualParts.h"

namespace QX::Vesk::Core {
namespace {

constexpr float UsualHatOffset = -0.44f;
constexpr float BlinkTime = 0.2f;
constexpr float SlowColorStep = 0.05f;

}  // namespace

void AnimalVisual::Describe(Description& d) {
  Component::Describe(d);
  d("animalType", animalType)("hairType", hairType)("hairColorType", hairColorType)("costumeType", costumeType);
  d("faceType", faceType)("head", head)("frontHair", frontHair)("backHair", backHair)("leftHand", leftHand);
  d("rightHand", rightHand)("leftLeg", leftLeg)("rightLeg", rightLeg)("body", body)("face", face);
  d("leftFingers", leftFingers)("rightFingers", rightFingers);
  d("leftHandCloth", leftHandCloth)("rightHandCloth", rightHandCloth)("leftLegCloth", leftLegCloth);
  d("rightLegCloth", rightLegCloth)("bodyCloth", bodyCloth)("faceMask", faceMask)("mudMask", mudMask);
  d("limpManager", limpManager)("glassAttachPointTransform", glassAttachPointTransform);
  d("hatAttachPointTransform", hatAttachPointTransform)("crownTransform", crownTransform);
  d("mouthAttachPointTransform", mouthAttachPointTransform);
  d("mud", mud);
}

void AnimalVisual::Initialize() {
  if (limpManager) limpManager->OnPoseChanged.AddOnce(this, &AnimalVisual::ShowTorso);
  // Only the first call stores the look, so a later one can't mistake a changed look for the
  // original.
  if (!asMade) asMade = OwnLook{animalType, hairType, hairColorType, costumeType};
  SetBodyParts();
  SetHairParts();
  SetHairPartsColor(true);
  SetCostumeParts();
  SetFace(AnimalFaceType::Normal, 0);
}

void AnimalVisual::ResetToDefault() {
  if (asMade) {
    animalType = asMade->animal;
    hairType = asMade->hair;
    hairColorType = asMade->hairColor;
    costumeType = costumeBackup = asMade->costume;
  }
  // `isHidden` must be cleared before TrySetFaceMaskColor, which refuses to work while it is set.
  usingFakeCostume = isHidden = false;
  hairFade.Stop();
  CleanItemMud();
  TrySetFaceMaskColor(Clear);
  ToggleMudEffect(false);
}

// Body

void AnimalVisual::SetAnimalType(AnimalType newType) {
  animalType = newType;
  SetBodyParts();
}

void AnimalVisual::SetBodyParts() {
  auto* parts = AnimalPartsManager::GetSVG(animalType);
  // An unlisted type keeps the pictures shown before.
  if (!parts) return;
  Show(head, parts->head);
  ShowTorso();
  for (auto& hand : {leftHand, rightHand}) Show(hand, parts->arm);
  for (auto& fingers : {leftFingers, rightFingers}) Show(fingers, parts->fingers);
  for (auto& leg : {leftLeg, rightLeg}) Show(leg, parts->leg);
  SetHeight(glassAttachPointTransform, parts->glassesOffset);
  SetHeight(hatAttachPointTransform, parts->hatOffset);
  // Never above 0: a hat offset of -0.2 gives -0.24, while -0.6 would give 0.16 and is cut to 0.
  SetHeight(crownTransform, std::min(0.0f, UsualHatOffset - parts->hatOffset));
  SetHeight(mouthAttachPointTransform, parts->mouthOffset);
  if (limpManager) limpManager->SetSize(parts->isChild, parts->bodyScale);
  SetFace(faceType, 0);
}

bool AnimalVisual::IsChild() const {
  auto* parts = AnimalPartsManager::GetSVG(animalType);
  return parts && parts->isChild;
}

// Goes by the name: HumanChild01 is no animal, but Monster01 counts as one.
bool AnimalVisual::IsAnimal() const { return !NameOf(animalType).starts_with("Human"); }

// Without a body renderer, it is enough that there is a face renderer.
bool AnimalVisual::IsVisible() const { return body ? body->IsSeen() : static_cast<bool>(face); }

Vec3 AnimalVisual::HatPosition() const { return (hatAttachPointTransform ? *hatAttachPointTransform : Owner()).Position(); }

// Hair

void AnimalVisual::SetHairType(AnimalHairType type) {
  // A secret friend accepts only `Default`, here and in SetHairColor.
  if (isSecretAnimal && type != AnimalHairType::Default) return;
  hairType = type;
  SetHairParts();
}

void AnimalVisual::SetHairColor(AnimalHairColorType color, bool instant) {
  if (isSecretAnimal && color != AnimalHairColorType::Default) return;
  // A running fade would go on changing the hair after this call.
  hairFade.Stop();
  hairColorType = color;
  SetHairPartsColor(instant);
}

void AnimalVisual::SetHairParts() {
  auto& catalogue = AnimalPartsManager::Instance();
  auto* hair = catalogue.GetHairData(catalogue.ResolveHair(animalType, hairType));
  if (!hair) return;
  // The back hair is required; the front hair may be absent.
  if (!backHair) return Log::Error(NameOf(animalType) + " backHair is null");
  Show(backHair, hair->backHairSVG);
  Show(frontHair, hair->frontHairSVG);
  if (frontHair) SetHeight(&frontHair->Owner(), hair->GetFrontHairHeight(animalType));
  if (auto* parts = catalogue.GetAnimalSVGs(animalType))
    SetHeight(hatAttachPointTransform, parts->hatOffset + hair->GetHatHeight(animalType));
}

Color AnimalVisual::FullHairColor() const {
  const auto& catalogue = AnimalPartsManager::Instance();
  return catalogue.GetHairColorData(catalogue.ResolveHairColor(animalType, hairType, hairColorType));
}

// If not instant, a call covers only 5% of the remaining way to the full colour.
void AnimalVisual::SetHairPartsColor(bool instant) {
  const Color target = FullHairColor();
  for (PictureRenderer* hair : {frontHair.Get(), backHair.Get()})
    if (hair) hair->color = instant ? target : Lerp(hair->color, target, SlowColorStep);
}

void AnimalVisual::GoOnColoringHair() {
  // Each call starts the 20 steps afresh, so repeated calls prolong the fade and don't speed it
  // up.
  hairFade.Stop();
  hairFade = StartRoutine(FadeHair());
}

// Leaves the hair partly dyed: after 20 steps 0.95^20, about 36%, of the difference remains.
Routine AnimalVisual::FadeHair() {
  constexpr int Steps = 20;  // a third of a second
  for (int i = 0; i < Steps; ++i) {
    co_await NextFrame();
    SetHairPartsColor(false);
  }
}

Color AnimalVisual::HairTint() const {
  // `Clear` says that the hair has its full colour or that there is no front hair.
  return frontHair && frontHair->color != FullHairColor() ? frontHair->color : Clear;
}

// Call it after Initialize, which paints the hair in its full colour. `Clear` changes nothing.
void AnimalVisual::SetHairTint(Color tint) {
  for (PictureRenderer* hair : {frontHair.Get(), backHair.Get()})
    if (hair && tint != Clear) hair->color = tint;
}

// Outfit

void AnimalVisual::SetCostumeType(AnimalCostumeType newCostumeType, bool fake) {
  // `costumeBackup` is the friend's own outfit. Trying on several outfits in a row must not change it.
  if (!fake) costumeBackup = newCostumeType;
  else if (!usingFakeCostume) costumeBackup = costumeType;
  // Set only after the test above. Trying on B and then C over A stores A the first time, and the
  // second time the flag protects it.
  usingFakeCostume = fake;
  costumeType = newCostumeType;
  SetCostumeParts();
}

void AnimalVisual::SetCostumeParts() {
  // For an unlisted outfit, its empty pictures replace the clothes shown before.
  static const AnimalCostume bare;
  auto* found = AnimalPartsManager::GetCostume(costumeType);
  const AnimalCostume& costume = found ? *found : bare;
  ShowTorso();
  for (auto& sleeve : {leftHandCloth, rightHandCloth}) Show(sleeve, costume.arm);
  for (auto& leg : {leftLegCloth, rightLegCloth}) Show(leg, costume.leg);
}

void AnimalVisual::ShowTorso() {
  const bool sits = limpManager && limpManager->CurrentPose() == AnimalPose::Sit;
  // Serves friend and outfit alike, as both have `body` and `bodySitting`. Each falls back to
  // `body` by itself, so a sitting body can go with an outfit that has no sitting picture.
  const auto show = [&](const Ref<PictureRenderer>& part, const auto* look) {
    if (!look) return Show(part, {});
    Show(part, sits && !look->bodySitting.name.empty() ? look->bodySitting : look->body);
  };
  show(body, AnimalPartsManager::GetSVG(animalType));
  show(bodyCloth, AnimalPartsManager::GetCostume(costumeType));
}

// Face

void AnimalVisual::SetFace(AnimalFaceType newFaceType, float time) {
  faceType = newFaceType;
  if (auto* parts = AnimalPartsManager::GetSVG(animalType)) Show(face, parts->GetFace(faceType));
  // Otherwise the timer of an earlier face would end this one too soon.
  InvokeHelper::CancelInvoke(faceInvoke);
  // A positive time brings the normal face back afterwards; with 0 the face stays. The callback
  // holds a Ref and tests it, since the friend may be gone by then.
  if (time > 0)
    faceInvoke = InvokeHelper::Invoke([self = Ref<AnimalVisual>(this)] { if (self) self->SetFace(AnimalFaceType::Normal, 0); },
                                      time);
  else
    BlinkSoon();
  // Blinking passes through here too, so listeners hear Sleeping and then Normal at each blink.
  OnFaceTypeChanged(newFaceType);
}

void AnimalVisual::BlinkSoon() {
  // Keeps itself going: Blink closes the eyes for 0.2 seconds, then the return to Normal calls
  // this again.
  faceInvoke = InvokeExtensions::Invoke(this, [this] { Blink(); }, Random::Range(2.0f, 4.0f));
}

// Restarts the blinking after the friend was inactive.
void AnimalVisual::OnEnable() {
  // Before Initialize `asMade` is empty, and no blinking starts.
  if (asMade && faceType == AnimalFaceType::Normal) BlinkSoon();
}

void AnimalVisual::Blink() {
  // Other faces are left alone, so a blink doesn't cut them short.
  if (faceType == AnimalFaceType::Normal) SetFace(AnimalFaceType::Sleeping, BlinkTime);
}

bool AnimalVisual::TrySetFaceMaskColor(Color color) {
  // True is returned only if the colour really changes.
  if (isHidden || !faceMask || faceMask->color == color) return false;
  faceMask->color = color;
  return true;
}

// Mud

void AnimalVisual::LetItemMud() {
  auto* parts = AnimalPartsManager::GetSVG(animalType);
  if (parts) Show(mudMask, parts->GetBodyPart(AnimalPartType::Mud));
  HaveMud = true;
}

void AnimalVisual::CleanItemMud() {
  Show(mudMask, {});
  HaveMud = false;
}

void AnimalVisual::ToggleMudEffect(bool on) {
  if (!mud) return;
  // Switching on while hidden stops the effect instead.
  if (on && !isHidden) mud->Play(0);
  else mud->Stop();
}

}  // namespace QX::Vesk::Core

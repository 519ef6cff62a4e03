/*
 * Dresses a friend by looking up pictures for his type, costume, face and hair and giving them to
 * the renderers. The setters store the type, costume and face before they look anything up. A new
 * animal type goes through SetBodyParts, which also renews the size, face and hair, while the
 * costume is looked up separately. If a lookup finds nothing, the pictures in place stay.
 */
#include "game/content/Quorra/Title/StartSceneAnimalVisual.h"

#include "game/content/Quorra/Title/StartSceneAnimalLimpManager.h"
#include "game/core/world/AnimalPartsManager.h"

namespace QX::Vesk::Quorra {

void StartSceneAnimalVisual::Describe(Description& d) {
  Component::Describe(d);
  d("animalType", animalType)("costumeType", costumeType)("faceType", faceType)("hairType", hairType);
  d("head", head)("hairFront", hairFront)("hairBack", hairBack)("body", body)("face", face)("handLeft", handLeft);
  d("handRight", handRight)("legLeft", legLeft)("legRight", legRight)("clothBody", clothBody);
  d("clothHandLeft", clothHandLeft)("clothHandRight", clothHandRight)("clothLegLeft", clothLegLeft);
  d("clothLegRight", clothLegRight)("limpManager", limpManager);
}

void StartSceneAnimalVisual::Initialize() {
  SetBodyParts();
  SetCostumeParts();
}

void StartSceneAnimalVisual::SetAnimalType(AnimalType type) {
  animalType = type;
  SetBodyParts();
}

void StartSceneAnimalVisual::SetCostumeType(AnimalCostumeType type) {
  costumeType = type;
  SetCostumeParts();
}

// Reads animalType, so the setter must store the new type first.
void StartSceneAnimalVisual::SetBodyParts() {
  const auto* parts = AnimalPartsManager::GetSVG(animalType);
  if (!parts) return;
  head->picture = parts->head;
  body->picture = parts->body;
  // Both arms share one picture, as do both legs.
  handLeft->picture = handRight->picture = parts->arm;
  legLeft->picture = legRight->picture = parts->leg;
  limpManager->SetSize(parts->isChild);
  // Face pictures belong to the animal type, so the current expression has to be fetched again.
  SetFace(faceType);
  // Shows the friend's usual hair first. It stays if the chosen style is unknown.
  if (const auto* usual = AnimalPartsManager::Instance().GetHairData(parts->defaultHairType)) ShowHair(*usual);
  if (hairType != AnimalHairType::Default) SetHair(hairType);
}

void StartSceneAnimalVisual::SetCostumeParts() {
  const auto* costume = AnimalPartsManager::GetCostume(costumeType);
  if (!costume) return;
  clothBody->picture = costume->body;
  clothHandLeft->picture = clothHandRight->picture = costume->arm;
  clothLegLeft->picture = clothLegRight->picture = costume->leg;
}

void StartSceneAnimalVisual::SetFace(AnimalFaceType type) {
  // Stored even if the type has no parts, so that SetBodyParts can use it later.
  faceType = type;
  if (const auto* parts = AnimalPartsManager::GetSVG(animalType)) face->picture = parts->GetFace(type);
}

void StartSceneAnimalVisual::SetHair(AnimalHairType type) {
  const auto& catalogue = AnimalPartsManager::Instance();
  // The style is resolved for the current animal, so set the animal type before the hair.
  if (const auto* hair = catalogue.GetHairData(catalogue.ResolveHair(animalType, type))) ShowHair(*hair);
}

void StartSceneAnimalVisual::ShowHair(const AnimalHairData& hair) {
  if (hairFront) hairFront->picture = hair.frontHairSVG;
  if (hairBack) hairBack->picture = hair.backHairSVG;
  // Every change of hair brings its own default colour. A custom colour must therefore be set
  // after the hair or animal type.
  SetHairPartsColor(hair.defaultColor);
}

void StartSceneAnimalVisual::SetHairPartsColor(AnimalHairColorType color) {
  // Either hair renderer may be missing.
  for (PictureRenderer* hair : {hairFront.Get(), hairBack.Get()})
    if (hair) hair->color = AnimalPartsManager::GetHairColor(color);
}

}  // namespace QX::Vesk::Quorra

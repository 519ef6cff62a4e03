/*
 * Declares the component that holds a friend's picture renderers and the choices that decide what
 * they show. The fields give the starting look, Initialize applies it, and the setters change it
 * later.
 */
#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/AnimalCostumeType.h"
#include "game/core/world/AnimalFaceType.h"
#include "game/core/world/AnimalHairColorType.h"
#include "game/core/world/AnimalHairType.h"
#include "game/core/world/AnimalType.h"

namespace QX::Vesk::Core { struct AnimalHairData; }

namespace QX::Vesk::Quorra {

class StartSceneAnimalLimpManager;

/// The pictures of a friend on the title screen, from AnimalPartsManager.
class StartSceneAnimalVisual : public Component, public IInitializeable {
  DESCRIBED(StartSceneAnimalVisual, Component, "QX.Vesk.Quorra.StartSceneAnimalVisual")
 public:
  // Only the two hair renderers may be null. The others are used unchecked.
  Ref<PictureRenderer> head, hairFront, hairBack, body, face, handLeft, handRight, legLeft, legRight;
  Ref<PictureRenderer> clothBody, clothHandLeft, clothHandRight, clothLegLeft, clothLegRight;
  // Receives the child or normal size whenever the body parts change.
  Ref<StartSceneAnimalLimpManager> limpManager;

  void Initialize() override;
  // Also resets the hair and its colour to what the new type and hairType give.
  void SetAnimalType(AnimalType type);
  AnimalType GetAnimalType() const { return animalType; }
  void SetCostumeType(AnimalCostumeType type);
  AnimalCostumeType GetCostumeType() const { return costumeType; }
  void SetFace(AnimalFaceType type);
  void SetHair(AnimalHairType type);  ///< does nothing if the style isn't in the catalogue
  void SetHairPartsColor(AnimalHairColorType color);

 private:
  void SetBodyParts();
  void SetCostumeParts();
  void ShowHair(const AnimalHairData& hair);

  AnimalType animalType = AnimalType::Brollo;
  AnimalCostumeType costumeType{};
  AnimalFaceType faceType = AnimalFaceType::Normal;
  // Default means the usual hair of the animal type.
  AnimalHairType hairType = AnimalHairType::Default;
};

}  // namespace QX::Vesk::Quorra

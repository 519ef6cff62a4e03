#pragma once
#include <optional>

#include "engine/objects/Event.h"
#include "game/core/world/AnimalParts.h"
#include "game/core/world/InvokeHelper.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

class AnimalLimpManager;
class EffectController;

/// Shows a friend: his body, hair and outfit, and a face that blinks. The pictures come from AnimalPartsManager.
class AnimalVisual : public Component {
  DESCRIBED(AnimalVisual, Component, "QX.Vesk.Core.AnimalVisual")
 public:
  Event<AnimalFaceType> OnFaceTypeChanged;

  void Initialize();  ///< shows all parts anew, with the normal face

  void SetAnimalType(AnimalType newType);  ///< changes the body and face, but not the hair and outfit
  AnimalType GetAnimalType() const { return animalType; }
  // Friends with `isSecretAnimal` keep their own hair: for them, SetHairType and SetHairColor only accept `Default`.
  void SetHairType(AnimalHairType hairType);
  AnimalHairType GetHairType() const { return hairType; }
  /// If `instant` is false, the hair only gets a 20th closer to the colour. A spray calls this in each step.
  void SetHairColor(AnimalHairColorType color, bool instant);
  void GoOnColoringHair();  ///< continues the slow change of colour for a third of a second
  AnimalHairColorType GetHairColor() const { return hairColorType; }
  /// Returns the colour of partly dyed hair, or `Clear` if the hair has its full colour.
  Color HairTint() const;
  void SetHairTint(Color tint);
  /// If `fake` is true, the outfit is only tried on: GetAnimalCostumeType still returns the friend's own.
  void SetCostumeType(AnimalCostumeType newCostumeType, bool fake);
  AnimalCostumeType GetAnimalCostumeType() const { return usingFakeCostume ? costumeBackup : costumeType; }

  /// Shows a face for `time` seconds, then the normal one. With 0, the face stays. A normal face blinks now and then.
  void SetFace(AnimalFaceType newFaceType, float time);
  AnimalFaceType GetAnimalFaceType() const { return faceType; }
  void Blink();
  void OnEnable() override;

  void LetItemMud();
  void CleanItemMud();
  bool HaveMud = false;
  void ToggleMudEffect(bool on);
  /// Colours the cream on the face. The colour `Clear` removes it. Returns false if nothing changed.
  bool TrySetFaceMaskColor(Color color);
  void ResetToDefault();  ///< restores the template's look, so that the friend can be reused

  void SetIsHidden(bool hidden) { isHidden = hidden; }
  void SetIsSecretAnimal(bool secret) { isSecretAnimal = secret; }
  bool IsChild() const;
  bool IsAnimal() const;  ///< false for humans
  bool IsVisible() const;
  Vec3 HatPosition() const;
  SceneObject* Eyes() const { return glassAttachPointTransform; }  ///< the point between the eyes, where glasses sit

  void SetBodyParts();
  void SetHairParts();
  void SetHairPartsColor(bool instant);
  Color FullHairColor() const;
  void SetCostumeParts();

 private:
  void BlinkSoon();
  Routine FadeHair();
  void ShowTorso();  ///< shows the body and its clothes, with other pictures while the friend sits
  AnimalType animalType = AnimalType::Brollo;
  AnimalHairType hairType = AnimalHairType::Default;
  AnimalHairColorType hairColorType = AnimalHairColorType::Default;
  AnimalCostumeType costumeType = AnimalCostumeType::None;
  AnimalFaceType faceType = AnimalFaceType::Normal;
  Ref<PictureRenderer> head, frontHair, backHair, leftHand, rightHand, leftLeg, rightLeg, body, face;
  Ref<PictureRenderer> leftFingers, rightFingers;  ///< drawn in front of what the hands hold
  Ref<PictureRenderer> leftHandCloth, rightHandCloth, leftLegCloth, rightLegCloth, bodyCloth;
  Ref<PictureRenderer> faceMask, mudMask;
  Ref<AnimalLimpManager> limpManager;
  Ref<SceneObject> glassAttachPointTransform, hatAttachPointTransform, crownTransform, mouthAttachPointTransform;
  Ref<EffectController> mud;
  InvokeHelper::Handle faceInvoke;
  RoutineHandle hairFade;
  bool usingFakeCostume = false;
  AnimalCostumeType costumeBackup = AnimalCostumeType::None;
  bool isHidden = false, isSecretAnimal = false;
  struct OwnLook {
    AnimalType animal;
    AnimalHairType hair;
    AnimalHairColorType hairColor;
    AnimalCostumeType costume;
  };
  std::optional<OwnLook> asMade;
};

}  // namespace QX::Vesk::Core

#pragma once
#include <optional>

#include "engine/objects/Event.h"
#include "game/core/world/AnimalParts.h"
#include "game/core/world/InvokeHelper.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

class AnimalLimpManager;
class EffectController;

/// What a character looks like: body, hair, outfit, and a face that blinks. The pictures come from the parts
/// catalogue.
class AnimalVisual : public Component {
  DESCRIBED(AnimalVisual, Component, "QX.Vesk.Core.AnimalVisual")
 public:
  Event<AnimalFaceType> OnFaceTypeChanged;

  void Initialize();  ///< the whole look anew, awake

  void SetAnimalType(AnimalType newType);  ///< hair and outfit stay
  AnimalType GetAnimalType() const { return animalType; }
  // Secret characters keep their own hair and take only `Default`.
  void SetHairType(AnimalHairType hairType);
  AnimalHairType GetHairType() const { return hairType; }
  /// Not `instant`: a 20th of the way, for a spray that is held over it.
  void SetHairColor(AnimalHairColorType color, bool instant);
  void GoOnColoringHair();  ///< for a moment, by itself
  AnimalHairColorType GetHairColor() const { return hairColorType; }
  /// Where the hair stands on its slow way to its colour; clear when it has arrived, or will by itself.
  Color HairTint() const;
  void SetHairTint(Color tint);
  /// `fake`: tried on; its own outfit is still what it had.
  void SetCostumeType(AnimalCostumeType newCostumeType, bool fake);
  AnimalCostumeType GetAnimalCostumeType() const { return usingFakeCostume ? costumeBackup : costumeType; }  ///< its own

  /// For so many seconds, after which it looks normal again; 0: until the next change. A normal face blinks.
  void SetFace(AnimalFaceType newFaceType, float time);
  AnimalFaceType GetAnimalFaceType() const { return faceType; }
  void Blink();
  void OnEnable() override;

  void LetItemMud();
  void CleanItemMud();
  bool HaveMud = false;
  void ToggleMudEffect(bool on);
  /// False when nothing changed.
  bool TrySetFaceMaskColor(Color color);
  void ResetToDefault();  ///< as its template has it, for the pool

  void SetIsHidden(bool hidden) { isHidden = hidden; }
  void SetIsSecretAnimal(bool secret) { isSecretAnimal = secret; }
  bool IsChild() const;
  bool IsAnimal() const;  ///< and not human
  bool IsVisible() const;
  Vec3 HatPosition() const;
  SceneObject* Eyes() const { return glassAttachPointTransform; }  ///< the middle of the face

  void SetBodyParts();
  void SetHairParts();
  void SetHairPartsColor(bool instant);
  Color FullHairColor() const;
  void SetCostumeParts();

 private:
  void BlinkSoon();
  Routine FadeHair();
  void ShowTorso();  ///< with a lap when it sits
  AnimalType animalType = AnimalType::Brollo;
  AnimalHairType hairType = AnimalHairType::Default;
  AnimalHairColorType hairColorType = AnimalHairColorType::Default;
  AnimalCostumeType costumeType = AnimalCostumeType::None;
  AnimalFaceType faceType = AnimalFaceType::Normal;
  Ref<PictureRenderer> head, frontHair, backHair, leftHand, rightHand, leftLeg, rightLeg, body, face;
  Ref<PictureRenderer> leftFingers, rightFingers;  ///< over what the hands hold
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

#pragma once
#include <optional>

#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "common/Prelude.h"
#include "game/core/pets/ItemPetType.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Core {

struct PetVisualSettings;

/// How a pet looks: its species, face, mud, and where things are worn. It blinks, chews, and lays its head down to
/// sleep. The template pets/Look has all that belongs to it.
class PetVisual : public Component {
  DESCRIBED(PetVisual, Component, "QX.Vesk.Quorra.PetVisual")
 public:
  static constexpr float awakeHeadPos = 1.0f, sleepHeadPos = 0.2f;  ///< the head's height, if the species has no own

  Ref<PictureRenderer> head, extraHead, body, extraBody, face, mudMask;
  Ref<SceneObject> hatAttachPointTransform, glassAttachPointTransform, neckAttachPointTransform, mouthAttachPointTransform,
      poopAttachPointTransform;
  Ref<SceneObject> headTransform;
  Ref<EffectController> sleepParticle;

  void Initialize();
  void SetAnimalType(ItemPetType type);
  ItemPetType GetPetType() const { return petType; }
  ItemPetFaceType GetPetFaceType() const { return faceType; }
  /// For `time` seconds, then Normal again. With 0 it stays; a Normal face blinks now and then.
  void SetFace(ItemPetFaceType newFace, float time);
  void Blink();

  void ToggleSleep(bool sleep);
  bool IsSleeping() const { return isSleeping; }
  void ToggleParticle(bool on);  ///< whether its dreams may be seen

  void PlayEatAnimation();       ///< for a second
  void StopEatAnimation();
  void ToggleHatVisual(bool on);
  /// Nothing changes for a species that doesn't come out of eggs.
  void SetPetVisualSettings(const PetVisualSettings& settings);

  void LetItemMud();
  void CleanItemMud();
  bool HaveMud() const { return haveMud; }

  void OnEnable() override;

 private:
  void SetBodyParts();
  void PlaySleepAnimation();
  void StopSleepAnimation();
  void ShowDreams();

  ItemPetType petType = ItemPetType::Cat01;
  ItemPetFaceType faceType{};
  InvokeHelper::Handle faceInvoke, sleepInvoke, dreamInvoke;
  bool sleepInvoked = false;  // a pet goes back to its sleeping face by itself once; later its blink does that
  bool facePasses = false;    // its end is pending
  bool initialized = false, isSleeping = false, haveMud = false, canShowParticle = true;
  Sequence eatSequence;
  std::optional<float> overrideHeadHeight, overrideHeadSleepHeight;
};

}  // namespace QX::Vesk::Core

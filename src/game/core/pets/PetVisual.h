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

/// Shows a pet: its species, face, mud, and the points where it wears things. The pet blinks, chews, and lowers its head to sleep.
/// The template pets/Look has all objects that are needed.
class PetVisual : public Component {
  DESCRIBED(PetVisual, Component, "QX.Vesk.Quorra.PetVisual")
 public:
  /// The head's usual heights above the feet, in units. Some species have others.
  static constexpr float awakeHeadPos = 1.0f, sleepHeadPos = 0.2f;

  Ref<PictureRenderer> head, extraHead, body, extraBody, face, mudMask;
  Ref<SceneObject> hatAttachPointTransform, glassAttachPointTransform, neckAttachPointTransform, mouthAttachPointTransform,
      poopAttachPointTransform;
  Ref<SceneObject> headTransform;
  Ref<EffectController> sleepParticle;

  void Initialize();
  void SetAnimalType(ItemPetType type);
  ItemPetType GetPetType() const { return petType; }
  ItemPetFaceType GetPetFaceType() const { return faceType; }
  /// Shows a face for `time` seconds, then the normal one. With 0, the new face stays. A normal face blinks now and then.
  void SetFace(ItemPetFaceType newFace, float time);
  void Blink();

  void ToggleSleep(bool sleep);
  bool IsSleeping() const { return isSleeping; }
  void ToggleParticle(bool on);  ///< allows or forbids the effect that shows the dreams of a sleeping pet

  void PlayEatAnimation();       ///< the pet chews for a second
  void StopEatAnimation();
  void ToggleHatVisual(bool on);
  /// Shows these colours and this pattern if the species hatches from eggs or can be dyed.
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
  // True once a sleeping pet was disturbed. Only the first time, `sleepInvoke` may send it back to sleep. Otherwise, it falls asleep
  // at its next blink.
  bool sleepInvoked = false;
  bool facePasses = false;    // true while a face is shown for a limited time
  bool initialized = false, isSleeping = false, haveMud = false, canShowParticle = true;
  Sequence eatSequence;
  std::optional<float> overrideHeadHeight, overrideHeadSleepHeight;
};

}  // namespace QX::Vesk::Core

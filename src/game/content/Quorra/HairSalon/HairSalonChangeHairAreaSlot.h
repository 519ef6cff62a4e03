#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core { class Animal; }
namespace QX::Vesk::Core { class SimpleParticlePlayer; }

namespace QX::Vesk::Quorra {

/// The hair salon's big chair with a machine above it. A button chooses a hair style. A tap on the machine gives that style to the
/// friend in the chair.
class HairSalonChangeHairAreaSlot : public ActionAreaAttachSlot {
  DESCRIBED(HairSalonChangeHairAreaSlot, ActionAreaAttachSlot, "QX.Vesk.Quorra.HairSalonChangeHairAreaSlot")
 public:
  void OnTapButton();
  void OnTapchangeHairModule();

  void SetPreviewHair(int hairId);       ///< `hairId` is an AnimalHairType; ignored if the catalogue doesn't have it
  void TryChangeHair(Animal* animal);    ///< gives the friend the chosen hair style, but keeps the colour
  Animal* GetTargetAnimal() const;       ///< returns the friend in the chair, or null
  void KillAllTweens();
  int CurrentHairStyle() const { return currentHairStyle; }
  bool IsBusy() const { return machineIsBusy; }

  void Initialize() override;
  void OnDestroy() override;

 private:
  Routine HeadPieceSequence();
  Routine FailedSequence();
  Routine ButtonSequence();
  void SetWorking(bool works);           ///< while the machine works, fingers can't reach the friend in the chair

  std::shared_ptr<Picture> ButtonNormal, ButtonPressed;
  Ref<PictureRenderer> ButtonSvg;
  float sucessAnimLength = 3.5f;         ///< seconds from the machine's start until the hair changes
  Ref<SceneObject> headMachineRoot;      ///< the part of the machine that moves down over the friend's head
  Ref<SceneObject> chairRoot;
  Ref<PictureRenderer> currentStyleDisplayFront, currentStyleDisplayBack;
  Ref<SimpleParticlePlayer> SteamParticles, LightParticles, FailParticles;
  Ref<Collider2D> blockingCollider, originalCollider;

  int currentHairStyle = 0, hairTypeAmount = 0;
  bool machineIsBusy = false, initialized = false;
  std::vector<Tween> chairTweens;
};

}  // namespace QX::Vesk::Quorra

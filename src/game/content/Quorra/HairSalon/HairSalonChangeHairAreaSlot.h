#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core { class Animal; }
namespace QX::Vesk::Core { class SimpleParticlePlayer; }

namespace QX::Vesk::Quorra {


/// The salon's big chair, with the machine over it. The button chooses a hair style, which the display shows; a tap on
/// the machine puts it on whoever sits in the chair. Over an empty chair it only rattles.
class HairSalonChangeHairAreaSlot : public ActionAreaAttachSlot {
  DESCRIBED(HairSalonChangeHairAreaSlot, ActionAreaAttachSlot, "QX.Vesk.Quorra.HairSalonChangeHairAreaSlot")
 public:
  void OnTapButton();
  void OnTapchangeHairModule();

  void SetPreviewHair(int hairId);       ///< an AnimalHairType; what the catalogue lacks changes nothing
  void TryChangeHair(Animal* animal);    ///< who never chose a hair colour keeps the one that is seen
  Animal* GetTargetAnimal() const;       ///< who sits in the chair, if anybody
  void KillAllTweens();
  int CurrentHairStyle() const { return currentHairStyle; }
  bool IsBusy() const { return machineIsBusy; }

  void Initialize() override;
  void OnDestroy() override;

 private:
  Routine HeadPieceSequence();
  Routine FailedSequence();
  Routine ButtonSequence();
  void SetWorking(bool works);           ///< meanwhile nobody is taken out of the chair

  std::shared_ptr<Picture> ButtonNormal, ButtonPressed;
  Ref<PictureRenderer> ButtonSvg;
  float sucessAnimLength = 3.5f;         ///< seconds under the machine
  Ref<SceneObject> headMachineRoot;      ///< comes down over the head
  Ref<SceneObject> chairRoot;
  Ref<PictureRenderer> currentStyleDisplayFront, currentStyleDisplayBack;
  Ref<SimpleParticlePlayer> SteamParticles, LightParticles, FailParticles;
  Ref<Collider2D> blockingCollider, originalCollider;

  int currentHairStyle = 0, hairTypeAmount = 0;
  bool machineIsBusy = false, initialized = false;
  std::vector<Tween> chairTweens;
};

}  // namespace QX::Vesk::Quorra

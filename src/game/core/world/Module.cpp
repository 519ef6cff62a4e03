/*
 * Makes the component classes of this folder known to the engine's registry, in groups by subject,
 * and hooks three clean-up functions to the reset of the main loop. The lists are kept by hand: a
 * class is registered here only if it is named in one of them and its header is included above.
 */
#include "game/core/world/Module.h"

#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalBreathing.h"
#include "game/core/world/AnimalCategoryButton.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockAreaWithCategory.h"
#include "game/core/world/AnimalDockButton.h"
#include "game/core/world/AnimalDockable.h"
#include "game/core/world/AnimalDragInputCollider.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalLimpMovement.h"
#include "game/core/world/AnimalPartsManager.h"
#include "game/core/world/AnimalTouchShape.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/AnimationActions.h"
#include "game/core/world/AnimationEventRecevier.h"
#include "game/core/world/AutoFitScreen.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/CameraDragBlocker.h"
#include "game/core/world/CameraFloorLevel.h"
#include "game/core/world/CameraFloorLevelContainer.h"
#include "game/core/world/CameraSaveData.h"
#include "game/core/world/DayNightController.h"
#include "game/core/world/DayNightMoonAnimation.h"
#include "game/core/world/DayNightSunAnimation.h"
#include "game/core/world/DayNightSwitch.h"
#include "game/core/world/DockData.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/FocusOnObjectHelper.h"
#include "game/core/world/InstrumentMusicPlayer.h"
#include "game/core/world/OpenUrl.h"
#include "game/core/world/OstrelSVGAnimator.h"
#include "game/core/world/PullHandle.h"
#include "game/core/world/QXTapChecker.h"
#include "game/core/world/ReEnableLights.h"
#include "game/core/world/RemoteSettingsTest.h"
#include "game/core/world/RepeatingBackdrop.h"
#include "game/core/world/ResourceManager.h"
#include "game/core/world/SceneSoundPlayer.h"
#include "game/core/world/ScrollImages.h"
#include "game/core/world/SecretAnimalHolder.h"
#include "game/core/world/SecretAnimalSign.h"
#include "game/core/world/StartSceneBackButtonManager.h"
#include "game/core/world/UITransformAnimator.h"
#include "game/core/world/Veil.h"
#include "game/core/world/VeskLight.h"
#include "game/core/world/VeskLightingController.h"
#include "game/core/world/VeskMusicPlayer.h"
#include "game/core/world/VeskTimer.h"

namespace QX::Vesk::Core {

void RegisterWorld() {
  // EffectController belongs with EffectData, which it expects on the root of its effect's
  // template.
  Registry::Add<OstrelSVGAnimator, EffectData, EffectController, AnimationEventRecevier, AnimationActions, OpenUrl,
                RemoteSettingsTest>();
  Registry::Add<AnimalPartsManager, Animal, AnimalVisual, AnimalLimpManager, AnimalLimpMovement, AnimalBreathing,
                AnimalDragInputCollider, AnimalTouchShape>();
  // The interface ICameraBlocker isn't listed, as it is no component itself; the components that
  // implement it are what gets registered.
  Registry::Add<CameraController, CameraFloorLevel, CameraFloorLevelContainer, CameraDragBlocker, PullHandle, CameraSaveData>();
  // AnimalDockArea and AnimalDockDoor have no header of their own in the list above; their
  // declarations come in with the other headers.
  Registry::Add<AnimalDock, AnimalDockArea, AnimalDockAreaWithCategory, AnimalDockButton, AnimalDockDoor, AnimalDockable, DockData>();
  Registry::Add<AnimalCategoryButton, CategoryButtonVisual>();
  Registry::Add<AutoFitScreen, AutoFitScreenForIPhoneX, KeepInScreen, QXTapChecker, RepeatingBackdrop>();
  // InstrumentMusicPlayer is copied from a template at first use. InvokeHelper is absent from
  // these lists: code adds it directly to a new object.
  Registry::Add<VeskMusicPlayer, InstrumentMusicPlayer, SceneSoundPlayer>();
  Registry::Add<DayNightController, DayNightSwitch, DayNightSunAnimation, DayNightMoonAnimation>();
  Registry::Add<VeskLight, VeskLightingController, ReEnableLights, Veil, Glow, LampGlow, Lamplight>();
  // FocusOnObjectHelper keeps a static reference too but needs no hook below, because its
  // OnDestroy clears it.
  Registry::Add<SecretAnimalHolder, SecretAnimalSign, FocusOnObjectHelper>();
  Registry::Add<VeskTimer, UITransformAnimator, ScrollImages, OstrelNewYearMenu, StartSceneBackButtonManager>();
  // Passes the function's address without calling it, so nothing is reset during registration.
  // Statics belong to no object and would otherwise keep their values when the loop is reset.
  Loop::HookReset(&Animal::ResetStatics);
  Loop::HookReset(&CameraController::ResetStatics);
  // ResourceManager isn't in the lists above; its header is included for this hook.
  Loop::HookReset(&ResourceManager::ClearLoadedAssets);
}

}  // namespace QX::Vesk::Core

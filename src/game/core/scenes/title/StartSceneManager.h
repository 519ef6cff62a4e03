#pragma once
#include <memory>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "game/core/scenes/title/IVeskCPHelper.h"

namespace QXCommon {
class QXRaycastReceiver;
struct QXRaycastHit;
}  // namespace QXCommon

namespace QX::Vesk::Core {

class RemoteSettingsChangeSceneDecoration;
class StartSceneGlobalAnimator;
class StartSceneLogoLocalizator;
class StartScenePlayButton;
class StartSceneSoundHelper;

/// The title screen. It starts the framework, plays the opening once, and leads into the game when the play button is touched.
class StartSceneManager : public Component {
  DESCRIBED(StartSceneManager, Component, "QX.Vesk.Core.StartSceneManager")
 public:
  enum class CPHelperType { CP2 = 0, CP2andCP3 = 1 };

  CPHelperType cpHelperType = CPHelperType::CP2;
  Ref<StartScenePlayButton> playButton;
  Ref<StartSceneSoundHelper> soundHelper;
  Ref<StartSceneLogoLocalizator> logoLocalizator;
  Ref<StartSceneGlobalAnimator> globalAnimator;
  Ref<QXRaycastReceiver> globalReceiver;             ///< covers the screen; a touch skips the opening animation
  Ref<RemoteSettingsChangeSceneDecoration> seasonManager;  ///< may be null

  virtual void PreInitialize();
  virtual void LoadMainScene();
  void PlayStartAnimation();

  void Awake() override { PreInitialize(); }
  void Update() override;
  void OnDestroy() override;
  static void ResetStatics();

 private:
  void Initialize();
  void OnFrameworkReady();
  void OnTestModeToggled(bool enabled);
  void StartGame();
  void ShowStartScreenImmediately();
  void AnimateInControls();
  void AnimateInOverlay();
  void ShowFirstWeChatPopUp();
  void ShowMainUI();
  void HideControls();
  void HandleOnTripBegins();
  void HandleOnTouchGlobalReceiver(const QXRaycastHit& hit);
  void HandleOnPlayButtonTouched();

  std::unique_ptr<IVeskCPHelper> cpHelper;
  static inline bool isFirstRun = true;
};
const EnumInfo& EnumOf(StartSceneManager::CPHelperType);

}  // namespace QX::Vesk::Core

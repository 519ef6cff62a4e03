/*
 * Takes the player from the start of the scene to the play button and on to the main scene. Awake
 * prepares the controls and requests the framework; the opening waits for OnFrameworkReady.
 * StartGame then plays the opening on the first run, or else shows its final state. Both ways
 * reach AnimateInOverlay, which brings in the panels and sets CanPopOut, and with it lets Update
 * open windows for grown-ups. HideControls takes all this back before the scene is left.
 */
#include "game/core/scenes/title/StartSceneManager.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/QXBaseLegalAgreementManager.h"
#include "QXBase/QXBaseTestMode.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXMyCenter/QXMyCenter.h"
#include "QXUpdater/QXUpdater.h"
#include "QXWeChat/QXWeChat.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/data/Log.h"
#include "engine/objects/Scenes.h"
#include "engine/ui/MessageWindow.h"
#include "game/core/scenes/LinkPopOut.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/MainUI.h"
#include "game/core/scenes/RemoteSettingsChangeSceneDecoration.h"
#include "game/core/scenes/VeskGameSettings.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/VeskQXFrameworkInitializer.h"
#include "game/core/scenes/VeskRemoteConfig.h"
#include "game/core/scenes/title/CPDeluxeHelper.h"
#include "game/core/scenes/title/SaveNotice.h"
#include "game/core/scenes/title/StartSceneCrosspromotionHelper.h"
#include "game/core/scenes/title/StartSceneGlobalAnimator.h"
#include "game/core/scenes/title/StartSceneLogoLocalizator.h"
#include "game/core/scenes/title/StartScenePlayButton.h"
#include "game/core/scenes/title/StartSceneSoundHelper.h"
#include "game/core/world/QualityHelper.h"
#include "game/core/world/StartSceneBackButtonManager.h"

namespace QX::Vesk::Core {
namespace {

// While one of these is open, the touch handlers ignore touches, and Update holds back further
// windows.
bool IsSomethingInFront() {
  return QXParentsLockManager::IsActiveAndVisible() || QXBase::IsOnScreen() || QXBaseLegalAgreementManager::Instance().IsAsking() ||
         QXGenericPopupManager::IsShowing() || MessageWindow::IsOpen();
}
/// True if a window for grown-ups may open now.
bool IsFree() { return StartSceneBackButtonManager::CanPopOut && !IsSomethingInFront(); }

}  // namespace

const EnumInfo& EnumOf(StartSceneManager::CPHelperType) {
  static const EnumInfo info("CPHelperType", {{"CP2", 0}, {"CP2andCP3", 1}});
  return info;
}

void StartSceneManager::Describe(Description& d) {
  Component::Describe(d);
  d("cpHelperType", cpHelperType)("playButton", playButton)("soundHelper", soundHelper)("logoLocalizator", logoLocalizator);
  d("globalAnimator", globalAnimator)("globalReceiver", globalReceiver)("seasonManager", seasonManager);
}

void StartSceneManager::PreInitialize() {
  // The helper must exist before LoadFramework is called, because OnFrameworkReady uses it.
  if (cpHelperType == CPHelperType::CP2andCP3) cpHelper = std::make_unique<CPDeluxeHelper>();
  else cpHelper = std::make_unique<StartSceneCrosspromotionHelper>();
  Initialize();
  // The scene may be gone by the time the framework is ready; the reference is then null, and the
  // callback does nothing.
  Ref<StartSceneManager> self(this);
  LinkerGameGlobalManager::Instance().FrameworkInitializer().LoadFramework([self] { if (self) self->OnFrameworkReady(); });
}

void StartSceneManager::Initialize() {
  playButton->Initialize();
  playButton->OnButtonTouched.AddOnce(this, &StartSceneManager::HandleOnPlayButtonTouched);
  soundHelper->Initialize();
  logoLocalizator->Initialize();
  globalAnimator->Initialize();
  LinkerGameGlobalManager::UpdateSeasonState();
  LinkerGameGlobalManager::UpdateBelvaneAtlantisAndDesertState();
  if (seasonManager) seasonManager->Initialize();
  VeskLoader::OnLoadingAnimationInStart.AddOnce(this, &StartSceneManager::HandleOnTripBegins);
}

void StartSceneManager::OnFrameworkReady() {
  LinkerGameGlobalManager::Instance().CheckUpdate();
  // Must come before StartGame, which may show the panel right away. CPDeluxeHelper only remembers
  // actions before its Setup, and Setup itself hides the panel.
  cpHelper->Setup();
  VeskGameSettings::Setup();
  QXBaseTestMode::Instance().OnTestModeToggled.AddOnce(this, &StartSceneManager::OnTestModeToggled);
  StartGame();
  VeskRemoteConfig::CreateSingleton();
  QXBaseLanguageManager::Instance().LoadModuleLanguage("PopOut");
}

void StartSceneManager::OnTestModeToggled(bool enabled) {
  if (enabled) VeskGameSettings::OfferTesting();
}

void StartSceneManager::StartGame() {
  Scenes::SetActive(VeskLoader::sceneStart);
  // The flag is static, so it outlives the scene: coming back to the title screen doesn't repeat
  // the opening.
  if (isFirstRun) {
    isFirstRun = false;
    QualityHelper::SelectQuality();
    PlayStartAnimation();
  } else {
    // Loading resumes only after the final state is shown and AnimateInOverlay is waiting for
    // OnLoaderCompleted, so that the event can't be missed.
    const bool wasLoading = VeskLoader::IsLoading();
    ShowStartScreenImmediately();
    if (wasLoading) VeskLoader::Resume();
  }
  InstantiateMusicPlayer();
}

void StartSceneManager::PlayStartAnimation() {
  auto& settings = VeskPlayerPrefsHelper::Instance();
  // The very first time, the opening can't be skipped.
  if (settings.firstRunEver) settings.SaveFirstRunEver(false);
  else globalReceiver->OnTouch.AddOnce(this, &StartSceneManager::HandleOnTouchGlobalReceiver);
  // Subscribed before the animation starts, so that its end is noticed however short the delays
  // are.
  globalAnimator->OnAnimationComplete.AddOnce(this, &StartSceneManager::AnimateInControls);
  globalAnimator->StartAnimation();
}

void StartSceneManager::ShowStartScreenImmediately() {
  // The button is enabled even behind a loading screen; HandleOnPlayButtonTouched ignores touches
  // until loading is over.
  playButton->EnableButton();
  globalAnimator->ShowFinalAnimationImmediately();
  // The buttons would cover the loading screen, so they wait until it has disappeared.
  if (VeskLoader::IsLoading()) VeskLoader::OnLoaderCompleted.AddOnce(this, &StartSceneManager::AnimateInOverlay);
  else AnimateInOverlay();
}

// Runs when the opening ends by itself. After a skip, the callbacks in HandleOnTouchGlobalReceiver
// do the same work.
void StartSceneManager::AnimateInControls() {
  playButton->EnableButton();
  AnimateInOverlay();
}

void StartSceneManager::AnimateInOverlay() {
  // Stops listening, or the end of a later loading would bring the panels in again.
  VeskLoader::OnLoaderCompleted.RemoveAll(this);
  // The player may already be on the way to another scene, where the panels would be in the way.
  if (VeskLoader::IsLeaving()) return;
  cpHelper->ChangeAction(CrosspromotionAction::AnimateIn);
  QXMyCenter::ShowMyCenter();
  ShowFirstWeChatPopUp();
  ShowMainUI();
}

void StartSceneManager::ShowFirstWeChatPopUp() {
  // Reads and clears the flag in one step, so coming back to this screen doesn't show the popup
  // again.
  if (std::exchange(LinkerGameGlobalManager::IsFirstWeChatPopUp, false)) QXWeChat::Instance().AnimateInWeChatPopup();
}

void StartSceneManager::ShowMainUI() {
  SaveNotice::ShowIfNeeded();
  LinkPopOut::TryToPopOut();
  MainUI::Instance().Show();
  // Set last, once the notice and the buttons have been asked to show; from here on, IsFree can be
  // true.
  StartSceneBackButtonManager::CanPopOut = true;
}

/// Opens windows for grown-ups, one at a time: the question for consent, the offer of an update, and the maker's poster. In a
/// place, they would interrupt the child.
void StartSceneManager::Update() {
  // IsFree is asked again for each window, so one that has just opened can hold back the next in
  // the same frame.
  QXBaseLegalAgreementManager::Instance().HoldPrivacyPopup(!IsFree());
  auto* updater = QXUpdater::Instance();
  if (updater && updater->IsAlertPending() && IsFree()) updater->ShowAlert();
  QXWeChat::Instance().HoldWeChatPopup(!IsFree());
}

void StartSceneManager::HandleOnTouchGlobalReceiver(const QXRaycastHit&) {
  // Such a touch belongs to the window in front. The listener stays, so a later touch can still
  // skip.
  if (IsSomethingInFront()) return;
  Ref<StartSceneManager> self(this);
  const bool skips = globalAnimator->TrySkipAnimation([self] { if (self) self->AnimateInOverlay(); },
                                                      [self] { if (self) self->playButton->EnableButton(); });
  // If nothing was skipped, both listeners must stay: AnimateInControls is then still needed to
  // enable the button when the opening ends.
  if (!skips) return;
  globalReceiver->OnTouch.Remove(this, &StartSceneManager::HandleOnTouchGlobalReceiver);
  globalAnimator->OnAnimationComplete.Remove(this, &StartSceneManager::AnimateInControls);
}

void StartSceneManager::HandleOnPlayButtonTouched() {
  if (IsSomethingInFront() || VeskLoader::IsLoading()) return;
  StartSceneSoundHelper::Play(StartSceneGlobalValues::SoundPlayButton);
  // Disables the button before it shrinks, so a second touch during these 0.6 seconds can't start
  // another departure.
  HideControls();
  Ref<StartSceneManager> self(this);
  globalAnimator->AnimateOutPlayButton([self] { if (self) self->LoadMainScene(); }, 0.6f);
}

void StartSceneManager::HideControls() {
  // Update would do this only in the next frame; until then, the question for consent could still
  // open.
  QXBaseLegalAgreementManager::Instance().HoldPrivacyPopup(true);
  MainUI::Instance().Hide();
  LinkPopOut::Dismiss();
  QXWeChat::Instance().AnimateOutWeChatPopup();
  QXMyCenter::HideMyCenter();
  cpHelper->ChangeAction(CrosspromotionAction::AnimatedOut);
  playButton->DisableButton();
  StartSceneBackButtonManager::CanPopOut = false;
}

/// Called when another scene is requested. Hides all buttons and panels, as they would cover the loading screen.
void StartSceneManager::HandleOnTripBegins() {
  HideControls();
  // HideControls has only begun to slide the panel out. This hides it at once, and the same goes
  // for the call below.
  cpHelper->ChangeAction(CrosspromotionAction::Hide);
  QXMyCenter::HideMyCenterInstantly();
}

void StartSceneManager::LoadMainScene() { VeskLoader::LoadSceneWithId(LinkerGameGlobalManager::MainSceneId()); }

void StartSceneManager::OnDestroy() {
  // These events belong to the loader and outlive the scene, so a listener left behind would point
  // to a destroyed object.
  VeskLoader::OnLoadingAnimationInStart.RemoveAll(this);
  VeskLoader::OnLoaderCompleted.RemoveAll(this);
  // Null if the component is destroyed before PreInitialize has run.
  if (cpHelper) cpHelper->ChangeAction(CrosspromotionAction::Hide);
  QXWeChat::Instance().AnimateOutWeChatPopup();
  QXMyCenter::HideMyCenterInstantly();
}

// Returns the statics to their values at launch, so that the next title screen plays the opening
// again.
void StartSceneManager::ResetStatics() {
  isFirstRun = true;
  StartSceneBackButtonManager::CanPopOut = false;
}

}  // namespace QX::Vesk::Core

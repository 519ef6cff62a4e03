/*
 * Runs the start of the program: it initialises the modules, plays the intro, loads the next scene
 * and finally fades out and unloads its own scene. Start leads to HandleOnAllModulesInitialized,
 * then to HandleOnPlayerComplete and LoadNextScene, which sets `state` to Idle. Release may be
 * called earlier, because its routine waits for Idle before it fades out.
 */
#include "QXBase/QXStarter.h"

#include <algorithm>

#include "QXBase/QXBase.h"
#include "QXBase/QXDeepLinker.h"
#include "QXBase/starter/QXStarterFader.h"
#include "QXBase/starter/QXStarterLogHelper.h"
#include "QXBase/starter/QXStarterPlayer.h"
#include "QXBase/starter/QXStarterProxy.h"
#include "engine/data/CrashLog.h"
#include "engine/objects/Scenes.h"
#include "engine/time/Loop.h"

namespace QX::Base {
namespace {

constexpr const char* SceneName = "QXStarter";

std::string NextSceneOfBuild() {
  const auto& order = Scenes::BuildOrder();
  const auto at = std::ranges::find(order, SceneName);
  // Empty if this scene isn't in the build order or is the last one; the second test keeps `at +
  // 1` from being read past the end.
  return at == order.end() || at + 1 == order.end() ? "" : *(at + 1);
}

}  // namespace

void QXStarter::Describe(Description& d) {
  Component::Describe(d);
  d("eventSystem", eventSystem)("audioListener", audioListener)("player", player)("backgroundFader", backgroundFader);
}

void QXStarter::Start() {
  // A second starter does nothing, and the first stays in charge.
  if (instance) return;
  QXStarterLogHelper::Log("Initializing.");
  instance = this;
  if (eventSystem) eventSystem->KeepAcrossScenes();
  QXBase::TryAutoInitializeModules();  // does nothing if the modules have been initialised before
  OnStarterLoaded();
  state = QXStarterState::Busy;
  // Added before Initialize, so that a completion raised in there is heard too.
  player->OnComplete.Add(this, &QXStarter::HandleOnPlayerComplete);
  player->Initialize();
  auto& proxy = *QXStarterProxy::Instance();
  // The modules may be ready by now, and waiting for an event that has already been raised would
  // never end.
  if (proxy.IsAllModulesInitialized()) HandleOnAllModulesInitialized();
  else proxy.OnAllModulesInitialized.Add(this, &QXStarter::HandleOnAllModulesInitialized);
}

bool QXStarter::IsStarterVideoPlaying() const { return player && player->IsStarterVideoPlaying(); }

void QXStarter::HandleOnAllModulesInitialized() {
  QXStarterProxy::Instance()->OnAllModulesInitialized.Remove(this, &QXStarter::HandleOnAllModulesInitialized);
  if (QXDeepLinker::HasAccessPointData()) {
    QXStarterLogHelper::Log("Skipping intro video due to deep links.");
    // Goes on as if the video had ended, without playing it.
    return HandleOnPlayerComplete();
  }
  QXStarterLogHelper::Log("Playing intro video.");
  player->Play();
}

void QXStarter::HandleOnPlayerComplete() {
  // Removed at once, so that a later event from the player can't load the next scene a second
  // time.
  player->OnComplete.Remove(this, &QXStarter::HandleOnPlayerComplete);
  if (audioListener) audioListener->SetActive(false);
  OnIntroComplete();
  StartRoutine(LoadNextScene());
}

Routine QXStarter::LoadNextScene() {
  QXStarterLogHelper::Log("Loading the next scene.");
  const auto load = Scenes::LoadSoon(NextSceneOfBuild(), true);
  while (!load->done) co_await NextFrame();
  if (load->failed) Loop::Quit(engine::CrashLog::ExitCode);  // otherwise the film's last picture would stay forever
  state = QXStarterState::Idle;
  QXStarterLogHelper::Log("Loading completed. Waiting to be released.");
}

void QXStarter::Release() {
  // The flag is set at the first call, so repeated calls start just one fade.
  if (isReleasePending) return QXStarterLogHelper::Log("Release is already pending.");
  QXStarterLogHelper::Log("Trying to release.");
  isReleasePending = true;
  StartRoutine(ReleaseWhenIdle());
}

Routine QXStarter::ReleaseWhenIdle() {
  while (state != QXStarterState::Idle) co_await NextFrame();
  QXStarterLogHelper::Log("Releasing.");
  state = QXStarterState::Releasing;
  // The starter may be destroyed before the fade ends; the callback then finds `self` empty and
  // does nothing.
  const Ref<QXStarter> self(this);
  backgroundFader->FadeOut(1.6f, [self] { if (self) self->HandleOnBackgroundFadeOutComplete(); });
  OnReleaseStart();
}

void QXStarter::HandleOnBackgroundFadeOutComplete() {
  QXStarterLogHelper::Log("Background fade out complete.");
  Scenes::Unload(SceneName);
  QXStarterLogHelper::Log("Release complete.");
  OnReleaseComplete();
  // Each subscriber hears of one release and must subscribe again for another.
  OnReleaseComplete.Clear();
}

void QXStarter::OnDestroy() {
  if (QXStarterProxy::Instance()) QXStarterProxy::Instance()->OnAllModulesInitialized.RemoveAll(this);
  // A second starter that returned early from Start must not clear the first one's entry when it
  // is destroyed.
  if (instance == this) instance = nullptr;
}

void QXStarter::ResetStatics() {
  instance = nullptr;
  OnStarterLoaded.Clear();
  OnReleaseComplete.Clear();
}

}  // namespace QX::Base

/*
 * Decides whether the title shows a pop-up that leads to another game, builds it from a template
 * and runs it until it is destroyed. TryToPopOut() checks the limits in Preferences and in the
 * remote settings, then makes the copy and calls Show(). From there a tap, the back key or
 * Dismiss() leads to Vanish(), whose tween destroys the object. The static flags belong to the run
 * and not to one pop-up, so ResetStatics() has to clear them.
 */
#include "game/core/scenes/LinkPopOut.h"

#include "QXBase/QXParentsLockManager.h"
#include "engine/data/Log.h"
#include "engine/data/Preferences.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Template.h"
#include "engine/ui/UIRect.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"
#include "game/core/scenes/RemoteSettingsHelper.h"
#include "game/core/scenes/VeskApplicationLinkerHelper.h"
#include "game/core/scenes/VeskRemoteConfig.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

// The game that the pop-up leads to. Its address, its shop link and the test that keeps the pop-up
// out of that game itself depend on this value.
constexpr Games Collection = Games::Ostrel;

}  // namespace

void LinkPopOut::Describe(Description& d) {
  Component::Describe(d);
  d("_image", _image)("_playButton", _playButton)("OnTap", &LinkPopOut::OnTap)("Close", &LinkPopOut::Close);
}

void LinkPopOut::TryToPopOut() {
  const bool hasLinked = Preferences::Has(HasLinkedToAllveskOncePref);
  const bool remoteOn = VeskRemoteConfig::ShouldShowLinkToAllveskPopOut();
  // Read before the checks below, so a changed remote limit restarts the count even if nothing is
  // shown this time.
  const int count = GetExpectedShowTimes();
  const auto text = [](bool v) { return std::string(v ? "True" : "False"); };
  Log::Info("expectedShowTimes = " + std::to_string(count) + "; shouldShowLinkToAllveskPopOut = " + text(remoteOn) +
            "；ShouldPlayFirstTime = " + text(ShouldPlayFirstTime()) + " ");
  if (LinkerGameGlobalManager::GameName() == Collection) return;  // this pop-up would advertise the running game
  if (count < 1 || !remoteOn || hasLinked || _instance || HasShowedOnceCurrentSession) return;
  // IsFirstTimePlay() leaves a mark when it is asked, so it comes last: it runs only if the checks
  // above have passed and the first session is ruled out.
  if (!ShouldPlayFirstTime() && IsFirstTimePlay()) return;
  const auto resource = ResourceManager::GetObject(ResourceLocation);
  if (!resource) return;
  _instance = Copy(*resource)->Get<LinkPopOut>();
  if (!_instance) return Log::Error("assets/templates/" + std::string(ResourceLocation) + ".json has no LinkPopOut");
  _instance->Show();
  // Counted only after a successful Show(), so a missing template costs nothing. With a limit of
  // 3, the stored values are 2, 1 and 0, and then `count < 1` stops it.
  Preferences::Set(ExpectedShowTimesKey, count - 1);
}

int LinkPopOut::GetExpectedShowTimes() {
  const int remote = VeskRemoteConfig::GetExpectedPopOutShowTimes();
  if (Preferences::Has(CachedExpectedShowTimesKey) && Preferences::GetInt(CachedExpectedShowTimesKey) == remote)
    return Preferences::GetInt(ExpectedShowTimesKey, remote);
  // When the remote settings have a new limit, counting starts again.
  Preferences::Set(CachedExpectedShowTimesKey, remote);
  // Without a stored count, GetInt() falls back to the remote limit until the next pop-up stores a
  // new one.
  Preferences::Delete(ExpectedShowTimesKey);
  return remote;
}

bool LinkPopOut::IsFirstTimePlay() {
  // Only the presence of the key counts, not its value 0, so a second call returns false.
  const bool first = !Preferences::Has(IsFirstSessionKey);
  Preferences::Set(IsFirstSessionKey, 0);
  return first;
}

bool LinkPopOut::ShouldPlayFirstTime() { return VeskRemoteConfig::ShouldFirstSessionShowPopOut(); }

void LinkPopOut::Show() {
  HasShowedOnceCurrentSession = IsOn = true;
  BackKey::Push(this);
  const auto* rect = _image->Get<UIRect>();
  // Must be read before Fit(), which overwrites these values on a portrait screen. Only
  // anchorMin.y is kept, so the template needs the same y in both anchors.
  usual = {rect->anchorMin.y, rect->anchoredPosition.y, Get<Canvas>()->leastShare};
  Fit();
  _image->SetLocalScale({});
  _playButton->SetLocalScale({});
  _tweenCache.Add({tween::Scale(_image, 1, 0.5f).SetEase(Ease::OutBack)});
  InvokeExtensions::Invoke(this, [this] {
    _canInteract = true;
    _tweenCache.Add({tween::Scale(_playButton, 1, 0.3f).SetEase(Ease::OutBack)});
  }, 3);
}

/// Positions the picture. On a portrait screen, it is below the game's name and above the friends.
void LinkPopOut::Fit() {
  // Update() calls this again and again, so the picture follows when the screen is turned. A
  // square screen counts as not portrait.
  const Spot spot = Screen::Height() > Screen::Width() ? Spot{0.3f, 143, 0} : usual;
  auto* rect = _image->Get<UIRect>();
  rect->anchorMin.y = rect->anchorMax.y = spot.anchor;
  rect->anchoredPosition.y = spot.y;
  Get<Canvas>()->leastShare = spot.leastShare;
}

void LinkPopOut::OnTap() {
  if (!_canInteract) return;
  const std::string address = VeskApplicationLinkerHelper::GetAppURL(Collection);
  if (QXApplicationLinkerManager::HasApplicationInstalled(address)) {
    // Only a successful opening ends the pop-up for good. The way through the shop doesn't set the
    // mark.
    if (QXApplicationLinkerManager::TryOpenApplication(address, 0)) Preferences::Set(HasLinkedToAllveskOncePref, 1);
  } else {
    // The callback captures nothing of this object, because Close() already starts its removal
    // while the question may still be open.
    QXParentsLockManager::Show([](bool passed) {
      std::string link;
      if (passed && RemoteSettingsHelper::TryGetAppStoreLink(Collection, LinkerGameGlobalManager::TargetPlatform, link))
        QXApplicationLinkerManager::TryOpenAppstore(link);
    });
  }
  Close();
}

void LinkPopOut::Close() {
  if (_canInteract) Vanish();
}

void LinkPopOut::Dismiss() {
  if (_instance && IsOn) _instance->Vanish();
}

void LinkPopOut::Vanish() {
  // IsOn is cleared before the tween starts, so Dismiss() can't start a second one during the half
  // second.
  _canInteract = IsOn = false;
  _tweenCache.Add({tween::Scale(_image, 0, 0.5f).SetEase(Ease::InBack).OnComplete([this] { Destroy(&Owner()); })});
}

/// Uses up the back key even while the picture can't be closed yet. Otherwise, the title would ask whether to quit the game.
bool LinkPopOut::OnBack() {
  Close();
  return true;
}

void LinkPopOut::OnDestroy() {
  // The tweens hold `this`, so they must not outlive the object.
  _tweenCache.KillAll(false);
  // IsOn is shared, so it stays as it is if another pop-up has taken over _instance.
  if (_instance.Get() == this || !_instance) IsOn = false;
}

void LinkPopOut::ResetStatics() {
  IsOn = HasShowedOnceCurrentSession = false;
  _instance = nullptr;
}

}  // namespace QX::Vesk::Core

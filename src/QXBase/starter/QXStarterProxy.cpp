/*
 * Passes events of the current starter on to this proxy's own events, so that listeners needn't
 * care whether the starter is loaded yet. Initialize attaches to a present starter at once or
 * waits for OnStarterLoaded. The start of the release ends the forwarding.
 */
#include "QXBase/starter/QXStarterProxy.h"

#include "QXBase/QXStarter.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"

namespace QX::Base {

using Self = QXStarterProxy;

void Self::Initialize() {
  instance = this;
  QXBaseEventAggregator::GetEvent<OnAllModulesInitializedEvent>().Subscribe(this, &Self::HandleOnAllModulesInitialized);
  if (QXStarter::IsPresent()) HandleOnStarterLoaded();
  else QXStarter::OnStarterLoaded.Add(this, &Self::HandleOnStarterLoaded);
}

Self::~QXStarterProxy() {
  if (instance != this) return;
  instance = nullptr;
  QXBaseEventAggregator::GetEvent<OnAllModulesInitializedEvent>().Unsubscribe(this, &Self::HandleOnAllModulesInitialized);
  QXStarter::OnStarterLoaded.RemoveAll(this);
}

bool Self::IsShowingIntro() const { return QXStarter::IsPresent() && QXStarter::Instance()->IsStarterVideoPlaying(); }

void Self::HandleOnAllModulesInitialized() {
  QXBaseEventAggregator::GetEvent<OnAllModulesInitializedEvent>().Unsubscribe(this, &Self::HandleOnAllModulesInitialized);
  // The flag is set before the event, so a listener that asks IsAllModulesInitialized already gets
  // true.
  isAllModulesInitialized = true;
  OnAllModulesInitialized();
}

void Self::HandleOnStarterLoaded() {
  // Nothing was added if Initialize called this directly. Then there is nothing to remove.
  QXStarter::OnStarterLoaded.Remove(this, &Self::HandleOnStarterLoaded);
  QXStarter::Instance()->OnReleaseStart.Add(this, &Self::HandleOnReleaseStart);
  QXStarter::Instance()->OnIntroComplete.Add(this, &Self::HandleOnIntroComplete);
}

void Self::HandleOnReleaseStart() {
  // Both handlers are detached before the event goes out, so a repeated release start isn't
  // forwarded again.
  QXStarter::Instance()->OnReleaseStart.Remove(this, &Self::HandleOnReleaseStart);
  QXStarter::Instance()->OnIntroComplete.Remove(this, &Self::HandleOnIntroComplete);
  OnReleaseStart();
}

}  // namespace QX::Base

#include "QXBase/QXStarter.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "engine/objects/Scenes.h"
#include "engine/time/Tween.h"

namespace QX::Base {
namespace {

void LogLine(const char* message) { Log::Info(std::string("QXStarter: ") + message); }

std::string NextSceneOfBuild() {
  const auto& order = Scenes::BuildOrder();
  const auto at = std::ranges::find(order, "QXStarter");
  return at == order.end() || at + 1 == order.end() ? "" : *(at + 1);
}

}  // namespace

void QXStarter::Describe(Description& d) {
  Component::Describe(d);
  d("background", background)("introSeconds", introSeconds);
}

void QXStarter::Start() {
  if (instance) return;
  LogLine("Initializing.");
  instance = this;
  StartRoutine(ShowIntroAndLoadNext());
}

Routine QXStarter::ShowIntroAndLoadNext() {
  state = State::Busy;
  co_await Seconds(introSeconds);
  LogLine("Loading the next scene.");
  const auto load = Scenes::LoadSoon(NextSceneOfBuild(), true);
  while (!load->done) co_await NextFrame();
  state = State::Idle;
  LogLine("Loading completed. Waiting to be released.");
}

void QXStarter::Release() {
  if (isReleasePending) return LogLine("Release is already pending.");
  LogLine("Trying to release.");
  isReleasePending = true;
  StartRoutine(ReleaseWhenIdle());
}

Routine QXStarter::ReleaseWhenIdle() {
  while (state != State::Idle) co_await NextFrame();
  LogLine("Releasing.");
  state = State::Releasing;
  Ref<QXStarter> self(this);
  tween::Value([] { return 1.0f; },
               [self](float alpha) { for (auto& r : self->background) if (r) r->color.a = alpha; }, 0, 1.6f)
      .SetTarget(this)
      .OnComplete([self] { if (self) self->OnBackgroundGone(); });
}

void QXStarter::OnBackgroundGone() {
  Scenes::Unload("QXStarter");
  LogLine("Release complete.");
  OnReleaseComplete();
  OnReleaseComplete.Clear();
}

void QXStarter::OnDestroy() {
  if (instance == this) instance = nullptr;
}

void QXStarter::ResetStatics() {
  instance = nullptr;
  OnReleaseComplete.Clear();
}

}  // namespace QX::Base

/*
 * Creates the developers' console on demand and passes its opening and closing on to registered
 * listeners. Toggle(true) calls Load if there is no console yet, and the other calls do nothing or
 * return false without one. The console and the listeners share one Listeners object.
 */
#include "QXBase/QXConsole.h"

#include <algorithm>
#include <vector>

#include "QXBase/Single.h"
#include "QXBase/console/ConsoleWindow.h"
#include "QXBase/console/LogHistory.h"
#include "engine/data/Log.h"
#include "engine/objects/Template.h"

namespace QX::Base {
namespace {

class Listeners {
 public:
  // Not owned, so a listener must unregister before it is destroyed.
  std::vector<IQXConsoleListener*> all;
  Ref<ConsoleWindow> console;
  void HandleOnVisibilityChanged(bool isVisible) {
    // Walks a copy, because a listener may register or unregister others meanwhile. With A, B and
    // C registered, C is called first; if it removes A, the check against `all` skips A.
    const auto now = all;
    for (auto l = now.rbegin(); l != now.rend(); ++l)
      if (std::ranges::find(all, *l) != all.end()) (*l)->HandleOnConsoleToggled(isVisible);
  }
};
Listeners& TheListeners() { return Single<Listeners>::Get(); }
ConsoleWindow* Console() { return Single<Listeners>::Exists() ? TheListeners().console.Get() : nullptr; }

}  // namespace

void QXConsole::Load() {
  LogHistory::Listen();
  const auto original = Resources::Load<Template>("QXConsole");
  auto* copy = original ? Copy(*original) : nullptr;
  auto* console = copy ? copy->Get<ConsoleWindow>() : nullptr;
  if (!console) return Log::Error("The developers' console can't be shown");
  copy->KeepAcrossScenes();
  // Stored before OnStartup runs, so that code called there can already use the console through
  // this class.
  TheListeners().console = console;
  if (OnStartup) OnStartup();
  console->OnVisibilityChanged.Add(&TheListeners(), &Listeners::HandleOnVisibilityChanged);
}

void QXConsole::Toggle(bool isVisible) {
  if (!Console() && isVisible) Load();
  auto* console = Console();
  if (!console) return;
  if (!isVisible) console->SetVisible(false);
  // The button stays hidden while the window itself is open.
  console->ShowButton(isVisible && !console->IsVisible());
}

void QXConsole::ToggleSize() { if (Console()) Console()->ToggleSize(); }
bool QXConsole::IsVisible() { return Console() && Console()->IsVisible(); }
bool QXConsole::IsVisibleAndMaximized() { return IsVisible() && Console()->IsMaximized(); }

void QXConsole::RegisterListener(IQXConsoleListener* listener) {
  auto& all = TheListeners().all;
  if (std::ranges::find(all, listener) == all.end()) all.push_back(listener);
}
void QXConsole::UnregisterListener(IQXConsoleListener* listener) { std::erase(TheListeners().all, listener); }

}  // namespace QX::Base

#include "QXBase/QXConsole.h"

#include <algorithm>
#include <vector>

namespace QX::Base {
namespace {
std::vector<IQXConsoleListener*> listeners;
bool isVisible = false;
}  // namespace

void QXConsole::RegisterListener(IQXConsoleListener* listener) {
  if (std::ranges::find(listeners, listener) == listeners.end()) listeners.push_back(listener);
}
void QXConsole::UnregisterListener(IQXConsoleListener* listener) { std::erase(listeners, listener); }

/// Switching it on only offers it: whoever wants it opens it.
void QXConsole::Toggle(bool on) {
  const bool visible = isVisible && on;
  if (visible == isVisible) return;
  isVisible = visible;
  const auto now = listeners;
  for (auto l = now.rbegin(); l != now.rend(); ++l) (*l)->HandleOnConsoleToggled(visible);
}
bool QXConsole::IsVisible() { return isVisible; }

void QXConsole::ResetStatics() {
  listeners.clear();
  isVisible = false;
}

}  // namespace QX::Base

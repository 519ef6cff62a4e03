#include "engine/ui/BackKey.h"

#include <algorithm>
#include <exception>
#include <vector>

#include "engine/data/Log.h"
#include "engine/objects/SceneObject.h"
#include "engine/platform/Input.h"
#include "engine/ui/UIRect.h"

namespace engine {
namespace {
std::vector<BackKey::Handler*>& Handlers() {
  static std::vector<BackKey::Handler*> handlers;  // in the order in which they were added
  return handlers;
}

/// Returns the position of the handler's canvas among all active ones, from back to front, or -1 if it has none. The canvas may be
/// above or below the handler in the object tree.
int StackHeightOf(BackKey::Handler* handler) {
  const auto* component = dynamic_cast<Component*>(handler);
  if (!component) return -1;
  const auto& canvases = Canvas::All();
  for (int at = int(canvases.size()) - 1; at >= 0; --at)
    if (component->Owner().IsBelow(&canvases[at]->Owner()) || canvases[at]->Owner().IsBelow(&component->Owner())) return at;
  return -1;
}
}  // namespace

BackKey::Handler::~Handler() { Remove(this); }

void BackKey::Push(Handler* handler) {
  Remove(handler);
  Handlers().push_back(handler);
}

void BackKey::Remove(Handler* handler) { std::erase(Handlers(), handler); }
void BackKey::Clear() { Handlers().clear(); }

void BackKey::Update() {
  if (!Input::WasPressed(Key::Back)) return;
  std::vector<std::pair<int, Handler*>> now;  // a copy: handlers that are added meanwhile must not react to the same press
  for (auto* handler : Handlers()) now.emplace_back(StackHeightOf(handler), handler);
  std::ranges::reverse(now);
  std::ranges::stable_sort(now, std::ranges::greater(), &std::pair<int, Handler*>::first);
  for (auto& [height, handler] : now) {
    if (std::ranges::find(Handlers(), handler) == Handlers().end()) continue;
    try {
      if (handler->OnBack()) return;
    } catch (const std::exception& e) {
      Log::Error(std::string("a function that handles the Back key has failed: ") + e.what());
      return;
    }
  }
}

}  // namespace engine

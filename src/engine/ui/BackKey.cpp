#include <algorithm>
#include <exception>

#include "engine/data/Log.h"
#include "engine/platform/Input.h"

namespace engine {
namespace {
std::vector<BackKey::Handler*>& Handlers() {
  static std::vector<BackKey::Handler*> handlers;  // the topmost last
  return handlers;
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
  const auto now = Handlers();  // one that opens meanwhile must not take the same press
  for (auto at = now.rbegin(); at != now.rend(); ++at) {
    if (std::ranges::find(Handlers(), *at) == Handlers().end()) continue;
    try {
      if ((*at)->OnBack()) return;
    } catch (const std::exception& e) {
      Log::Error(std::string("back key: ") + e.what());
      return;
    }
  }
}

}  // namespace engine

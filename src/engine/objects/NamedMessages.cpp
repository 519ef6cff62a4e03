/*
 * Passes a text to the first component that has the named method, even on an inactive object.
 */
#include "engine/objects/NamedMessages.h"

#include "engine/data/Log.h"
#include "engine/objects/Scenes.h"
#include "engine/objects/WiredEvent.h"

namespace engine {

bool SendMessage(std::string_view object, std::string_view method, const std::string& text) {
  auto* target = Scenes::FindObject(object, Inactive::Include);
  for (auto* component : target ? std::vector(target->Components()) : std::vector<Component*>()) {
    const Method found = FindMethod(*component, method);
    // The search ends here even if the call fails, as with an int parameter, which can't take a
    // text.
    if (found.call) return found.call(found, component, Argument::From(text));
  }
  Log::Warning("the device has called a method that no object has: " + std::string(object) + "." + std::string(method));
  return false;
}

}  // namespace engine

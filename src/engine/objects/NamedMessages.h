#pragma once
#include <string>
#include <string_view>

namespace engine {

/// Calls a method by name, for plug-ins of the device. `object` is the name or path of an object with a component that has the
/// method. If there is none, logs a warning and returns false. Call it only on the main thread.
bool SendMessage(std::string_view object, std::string_view method, const std::string& text = {});

}  // namespace engine

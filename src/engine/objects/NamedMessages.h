#pragma once
#include <string>
#include <string_view>

namespace engine {

/// How a device's plug-ins speak to the game: by the names of an object and of one of its methods. False, with a log
/// line, when nobody there listens. Main thread only.
bool SendMessage(std::string_view object, std::string_view method, const std::string& text = {});

}  // namespace engine

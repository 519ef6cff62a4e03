#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Lets events that are wired in a scene open web pages. Refuses addresses that don't begin with http:// or https://.
class OpenUrl : public Component {
  DESCRIBED(OpenUrl, Component, "OpenUrl")
 public:
  void OpenURL(std::string url);
};

}  // namespace QX::Vesk::Core

#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Opens web pages for events wired in a scene. Other kinds of address are refused.
class OpenUrl : public Component {
  DESCRIBED(OpenUrl, Component, "OpenUrl")
 public:
  void OpenURL(std::string url);
};

}  // namespace QX::Vesk::Core

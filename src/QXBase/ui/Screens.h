#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"
#include "engine/platform/Input.h"

namespace engine { class Canvas; class Image; class Texture; }

namespace QX::Base {

/// Copies a template into the game, to live through changes of the scene until somebody destroys it. Null, with the
/// reason in the log, when it is missing.
SceneObject* MakeScreen(const std::string& templateName);
template <class T> T* MakeScreen(const std::string& templateName) {
  auto* made = MakeScreen(templateName);
  return made ? made->GetBelow<T>(Inactive::Include) : nullptr;
}

/// Screens come in two shapes: "Hub_Landscape" for screens that are wider than high at this moment, else "Hub_Portrait".
std::string ForOrientation(const std::string& name);

/// Grown-ups' screens work with one finger. Begin when one opens, End when it closes; they nest.
class OneFingerOnly {
 public:
  void Begin() { if (!holds) multiTouchStateWhenOpened = Input::MultiTouch(), holds = true; Input::SetMultiTouch(false); }
  void End() { if (holds) Input::SetMultiTouch(multiTouchStateWhenOpened), holds = false; }
  bool Holds() const { return holds; }

 private:
  bool multiTouchStateWhenOpened = true, holds = false;
};

}  // namespace QX::Base

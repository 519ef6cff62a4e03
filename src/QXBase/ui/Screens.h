#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"
#include "engine/platform/Input.h"

namespace engine { class Canvas; class Image; class Texture; }

namespace QX::Base {

/// Copies a template into the game. The copy stays when the scene changes. Returns null if the template is missing.
SceneObject* MakeScreen(const std::string& templateName);
template <class T> T* MakeScreen(const std::string& templateName) {
  auto* made = MakeScreen(templateName);
  return made ? made->GetBelow<T>(Inactive::Include) : nullptr;
}

/// Adds "_Landscape" to the name if the screen is wider than high at the moment, otherwise "_Portrait".
std::string ForOrientation(const std::string& name);

/// Turns multi-touch off while a screen for grown-ups is open. Call Begin when the screen opens and End when it closes.
class OneFingerOnly {
 public:
  void Begin() { if (!holds) multiTouchStateWhenOpened = Input::MultiTouch(), holds = true; Input::SetMultiTouch(false); }
  void End() { if (holds) Input::SetMultiTouch(multiTouchStateWhenOpened), holds = false; }
  bool Holds() const { return holds; }

 private:
  bool multiTouchStateWhenOpened = true, holds = false;
};

}  // namespace QX::Base

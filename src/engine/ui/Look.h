#pragma once
#include <string>

#include "engine/ui/Controls.h"

namespace engine {

/// Creates elements in the standard look of the user interface: large, round, in colours of the palette. New elements fill their
/// parent until you change their UIRect.
class Look {
 public:
  static constexpr float Corner = 24, TextSize = 32;
  static Color Of(const char* paletteName);

  static UIRect* Piece(SceneObject* parent, std::string name);
  static Image* Box(SceneObject* parent, std::string name, const Color& color, float corner = Corner);
  static Label* Text(SceneObject* parent, std::string name, std::string text, const Color& color);
  /// Creates a bar with round ends, for ticks and arrows. `at` is relative to the middle of the parent.
  static Image* Bar(SceneObject* parent, std::string name, const Color& color, Vec2 at, Vec2 size, float degrees);
  /// Creates a thick coloured plate with a darker lower edge, behind all other children. Returns its front.
  static Image* Plate(SceneObject* owner, const Color& color);
  /// Gives the control a plate as its picture.
  static void AddStandardLook(Control& control, const Color& color);
  /// True if the object has any visible element, such as a text, or an Image below it.
  static bool HasOwnLook(const SceneObject& o);
};

/// Sets the margins between an element and its parent.
void Inset(UIRect* rect, float left, float bottom, float right, float top);

}  // namespace engine

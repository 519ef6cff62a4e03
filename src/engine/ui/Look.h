#pragma once
#include <string>

#include "engine/ui/Controls.h"

namespace engine {

/// The engine's usual looks: large, round, in colours of the palette. Controls without a picture of their own
/// dress in them, and screens made in code use the same pieces. All pieces fill their parent until told otherwise.
class Look {
 public:
  static constexpr float Corner = 24, TextSize = 32;
  static Color Of(const char* paletteName);

  static UIRect* Piece(SceneObject* parent, std::string name);
  static Image* Box(SceneObject* parent, std::string name, const Color& color, float corner = Corner);
  static Label* Text(SceneObject* parent, std::string name, std::string text, const Color& color);
  /// A round bar at a place in the middle of its parent, for ticks and arrows.
  static Image* Bar(SceneObject* parent, std::string name, const Color& color, Vec2 at, Vec2 size, float degrees);
  /// A thick coloured plate with a darker edge below. Gives its face, which lies under all other children.
  static Image* Plate(SceneObject* owner, const Color& color);
  /// A plate for a control, which tints it.
  static void Dress(Control& control, const Color& color);
  /// Whether an object already has something to show itself with. A text alone doesn't count.
  static bool IsDressed(const SceneObject& o);
};

/// Leaves a margin on each side between a piece and what it fills.
void Inset(UIRect* rect, float left, float bottom, float right, float top);

}  // namespace engine

#pragma once
#include <string>
#include <vector>

#include "engine/math/Vec.h"
#include "engine/objects/Enums.h"

namespace engine {

enum class TouchPhase { Began, Moved, Stationary, Ended, Canceled };
const EnumInfo& EnumOf(TouchPhase);

/// One finger in one step. A mouse with its left or right button pressed is a finger, too.
struct Touch {
  int finger = 0;
  TouchPhase phase = TouchPhase::Began;
  Vec2 position;  ///< in pixels from the screen's lower left corner
  Vec2 delta;     ///< movement since the last step
  double time = 0;
  int tapCount = 1;
};

/// The Escape key counts as Back.
enum class Key { Back, Enter, Space, Tab, Backspace, Delete, Left, Right, Up, Down, Home, End, Shift, Control, Alt,
  RightAlt, F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
  A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
  Num0, Num1, Num2, Num3, Num4, Num5, Num6, Num7, Num8, Num9, Count };
const EnumInfo& EnumOf(Key);

/// Fingers, keys and mouse in the current step. A finger that goes down and up within one step is Began now and Ended in the next.
class Input {
 public:
  static const std::vector<Touch>& Touches();
  static bool IsDown(Key key);
  static bool WasPressed(Key key);
  static bool WasReleased(Key key);
  static Vec2 MousePosition();
  static bool IsMouseDown(int button = 0);
  static bool WasMousePressed(int button = 0);
  static bool WasMouseReleased(int button = 0);
  static float Wheel();
  static const std::string& TypedText();  ///< text typed since the last step, for input fields

  /// If this is off, new fingers are ignored while another one is down. Screens for grown-ups switch it off while they are open.
  static void SetMultiTouch(bool on);
  static bool MultiTouch();

  // Called by the platform and by play scripts. The game sees the changes in the next step.
  static void Finger(int finger, TouchPhase phase, Vec2 position);
  static void CancelFingers();  ///< ends all touches, as the device won't report their ends
  static void SetKey(Key key, bool down);
  static void Mouse(Vec2 position);
  static void MouseButton(int button, bool down);
  static void Scroll(float by);
  static void Type(std::string_view text);
  static void BeginStep();
  static void Reset();
};

}  // namespace engine

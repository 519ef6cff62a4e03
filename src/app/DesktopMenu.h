#pragma once
#include <string>

/// Manages the entries of the four games in the user's desktop menu.
class DesktopMenu {
 public:
  /// Adds the four games with their icons, or removes them if all are there and start the game from this folder. Returns the
  /// program's exit code.
  static int Toggle();
  /// Returns the text of the .desktop file for `edition`, with the game's name in all its languages. Empty if there is no such
  /// edition.
  static std::string Entry(const std::string& edition);
};

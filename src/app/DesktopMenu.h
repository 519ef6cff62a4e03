#pragma once
#include <string>

/// The entries of the four games in the user's desktop menu.
class DesktopMenu {
 public:
  /// Puts them there with their icons, or takes them out when they are there already. The program's exit code.
  static int Toggle();
  /// What starts `edition`, with its name in all languages that it has one in; empty when there is no such game.
  static std::string Entry(const std::string& edition);
};

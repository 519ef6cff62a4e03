#pragma once
#include <optional>
#include <string>

#include "engine/math/Vec.h"

/// The command line.
struct Options {
  bool check = false, defaults = false, menu = false, help = false;
  std::string script;              ///< a play script to follow
  bool window = false;             ///< show a script's play in a window
  std::string output = "pictures"; ///< for what scripts write
  std::string data;                ///< a folder for saved games; empty: the usual one, or a fresh one for scripts
  std::string scene;               ///< empty: the first of the build
  std::string backend;             ///< a developer's own server, asked in place of the real ones
  std::string edition = "ostrel";
  engine::Vec2 size;               ///< pixels; zero: what suits the screen
  bool fullScreen = false, developer = false, silent = false, log = false;

  /// Empty, with the reason in `error`, when something isn't understood.
  static std::optional<Options> Parse(int count, char** arguments, std::string& error);
  static const char* Help();
};

#pragma once
#include <optional>
#include <string>

#include "engine/math/Vec.h"

/// The options of the command line.
struct Options {
  bool check = false, defaults = false, menu = false, help = false;
  std::string script;              ///< name or file of a play script to run
  bool window = false;             ///< shows a window while a script plays
  std::string output = "pictures";  ///< folder for files that scripts write
  std::string data;                ///< folder for saved games; empty: the usual one, or a new one for scripts
  std::string scene;               ///< the first scene; empty: the usual one
  std::string backend;             ///< address of a test server that replaces the real ones
  std::string edition = "ostrel";
  engine::Vec2 size;               ///< size of the window or the pictures, in pixels; zero: a suitable one
  bool fullScreen = false, developer = false, silent = false, log = false;

  /// Reads the command line. If it contains a mistake, returns nothing and sets `error`.
  static std::optional<Options> Parse(int count, char** arguments, std::string& error);
  static const char* Help();
};

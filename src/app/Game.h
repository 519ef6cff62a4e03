#pragma once
#include <memory>

#include "app/Options.h"
#include "engine/play/Script.h"

/// Runs the game as the command line asks. The destructor closes everything that was opened.
class Game {
 public:
  explicit Game(Options options) : options(std::move(options)) {}
  ~Game();
  int Run();  ///< returns the program's exit code
  /// For developers: generates assets from the scenes, such as the save data for a new game. Returns the exit code.
  static int WriteAuthoredFiles();
  /// For developers: checks all assets, things and places, and prints the mistakes. Returns the exit code.
  static int Check();

 private:
  bool OpenWindow(std::string& reason);
  void OpenWithoutWindow();
  bool ReadScript();
  void Prepare();  ///< called whenever a game begins
  int PlayScript();
  void UseFreshFolder();

  Options options;
  std::unique_ptr<engine::Script> script;
  std::string freshFolder;
  std::string verdict;  ///< tells how the script ended; printed last
};

#pragma once
#include <memory>

#include "app/Options.h"
#include "engine/play/Script.h"

/// One run of the program: opens what the options ask for, plays, and closes everything again.
class Game {
 public:
  explicit Game(Options options) : options(std::move(options)) {}
  ~Game();
  int Run();  ///< the program's exit code
  /// For authors: writes the default save data of all editions into the assets.
  static int WriteDefaults();
  /// For authors: tells every mistake in the assets, in the things and in the places.
  static int Check();

 private:
  bool OpenWindow(std::string& reason);
  void OpenWithoutWindow();
  bool ReadScript();
  void Prepare();  ///< each game that begins
  int PlayScript();
  void UseFreshFolder();

  Options options;
  std::unique_ptr<engine::Script> script;
  std::string freshFolder;
  std::string verdict;  ///< on the script, told last
};

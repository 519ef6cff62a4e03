#pragma once
#include "QXBase/QXConsole.h"
#include "common/Prelude.h"

namespace QX::Base { enum class QXGameSettingsProxySetting; }

namespace QX::Vesk::Core {

/// Switches sounds, music and touches on and off for the whole game. Sounds and music that grown-ups have switched off stay off.
class VeskGameSettings {
 public:
  static void Setup();  ///< later calls do nothing
  static bool QXBaseLaunched();

  static void ToggleSound(bool on);
  static void ToggleMusic(bool on);
  static void ToggleInput(bool on);
  static void UpdateSound();
  static void UpdateMusic();
  static void OnSettingsDataChangedWithType(QXGameSettingsProxySetting type, bool enable);
  static void UpdateTestMode(bool enabled);
  static void ResetGame();
  /// Shows the testers' menu, if the game comes with one.
  static void OfferTesting();
  static inline bool (*TestersMenu)() = nullptr;  ///< shows the menu and returns true on success; null without testers' tools

  static inline bool IsTestMode = false;
  static inline bool IsSoundEnabled = true, IsMusicEnabled = true;
  static inline bool EnableAnimalCategoryButton = false;
  static void ResetStatics();
};

/// Switches the game's touches off while the developers' console is open.
class VeskConsoleListener : public IQXConsoleListener {
 public:
  void HandleOnConsoleToggled(bool isVisible) override { VeskGameSettings::ToggleInput(!isVisible); }
};

}  // namespace QX::Vesk::Core

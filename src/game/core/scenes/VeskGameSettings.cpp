/*
 * Combines the stored settings for sound and music with the game's own wishes to mute them, and
 * follows changes of the settings and of test mode. Setup() connects the events and fetches the
 * present state once; later changes arrive through the handlers. The shared flags hold the last
 * known state.
 */
#include "game/core/scenes/VeskGameSettings.h"

#include <memory>

#include "QXBase/QXBaseTestMode.h"
#include "QXBase/QXGameSettingsProxyManager.h"
#include "common/sound/SoundPlayer.h"
#include "common/touch/QXInput.h"
#include "engine/data/Log.h"

namespace QX::Vesk::Core {
namespace {
// Also serves as the mark that Setup() has run. It owns the listener, while the console is given
// only a plain pointer.
std::unique_ptr<VeskConsoleListener> consoleListener;  // null until Setup()
}

bool VeskGameSettings::QXBaseLaunched() { return consoleListener != nullptr; }

void VeskGameSettings::Setup() {
  if (consoleListener) return;
  consoleListener = std::make_unique<VeskConsoleListener>();
  QXGameSettingsProxyManager::Instance().OnSettingChanged.Add(&VeskGameSettings::OnSettingsDataChangedWithType);
  UpdateSound();
  UpdateMusic();
  QXBaseTestMode::Instance().OnTestModeToggled.Add(&VeskGameSettings::UpdateTestMode);
  // Takes over the present state, as the handler added above is called only when test mode is
  // toggled.
  UpdateTestMode(QXBaseTestMode::Instance().IsEnabled());
  QXConsole::RegisterListener(consoleListener.get());
}

// Asking for sound can't override the setting: with `on` true and IsSoundEnabled false, the sounds
// are still muted.
void VeskGameSettings::ToggleSound(bool on) { SoundPlayer::ToggleSoundsMute(!on || !IsSoundEnabled); }
void VeskGameSettings::ToggleMusic(bool on) { SoundPlayer::ToggleMusicMute(!on || !IsMusicEnabled); }
void VeskGameSettings::ToggleInput(bool on) { on ? QXInput::Instance().EnableInput() : QXInput::Instance().DisableInput(); }

void VeskGameSettings::UpdateSound() {
  IsSoundEnabled = QXGameSettingsProxyManager::Instance().GetSettingState(QXGameSettingsProxySetting::SFX);
  SoundPlayer::ToggleSoundsMute(!IsSoundEnabled);
}
void VeskGameSettings::UpdateMusic() {
  IsMusicEnabled = QXGameSettingsProxyManager::Instance().GetSettingState(QXGameSettingsProxySetting::Music);
  SoundPlayer::ToggleMusicMute(!IsMusicEnabled);
}

void VeskGameSettings::OnSettingsDataChangedWithType(QXGameSettingsProxySetting type, bool) {
  // Any setting other than Music refreshes the sounds. The new value is read from the manager
  // again, so the second argument isn't needed.
  type == QXGameSettingsProxySetting::Music ? UpdateMusic() : UpdateSound();
}

void VeskGameSettings::UpdateTestMode(bool enabled) {
  IsTestMode = enabled;
  if (enabled) OfferTesting();
}

void VeskGameSettings::OfferTesting() {
  if (TestersMenu && TestersMenu()) Log::Info("Enabled QA testmode.");
}

void VeskGameSettings::ResetGame() { Log::Info("<==> reset game"); }

void VeskGameSettings::ResetStatics() {
  consoleListener.reset();
  IsTestMode = EnableAnimalCategoryButton = false;
  IsSoundEnabled = IsMusicEnabled = true;
}

}  // namespace QX::Vesk::Core

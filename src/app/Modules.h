#pragma once

namespace QX::Vesk {

/// Registers all classes of the game except the engine's. Does nothing if called again.
void RegisterGame();

}  // namespace QX::Vesk

/// Starts the engine and registers all classes of the game.
void RegisterModules();

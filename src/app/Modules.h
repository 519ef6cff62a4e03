#pragma once

namespace QX::Vesk {

/// Lists the classes of everything above the engine, in their fixed order. Later calls do nothing.
void RegisterGame();

}  // namespace QX::Vesk

/// Starts the engine and lists the classes of every part of the game.
void RegisterModules();

#pragma once

/// Starts the engine and lists the classes of every part of the game, in their fixed order.
void RegisterModules();

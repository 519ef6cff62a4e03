#pragma once

namespace QX::GameSettings {

/// Registers the module's classes with the engine.
void RegisterClasses();

}  // namespace QX::GameSettings

#pragma once

namespace QX::Analytics {

/// Registers the module's classes with the engine.
void RegisterClasses();

}  // namespace QX::Analytics

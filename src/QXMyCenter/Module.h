#pragma once

namespace QX::MyCenter {

/// Registers the module's classes with the engine.
void RegisterClasses();

}  // namespace QX::MyCenter

#pragma once

namespace QX::GameSettings {

/// Lists the module's classes.
void RegisterClasses();

}  // namespace QX::GameSettings

#pragma once

namespace QX::Analytics {

/// Lists the module's classes.
void RegisterClasses();

}  // namespace QX::Analytics

#pragma once

namespace QX::MyCenter {

/// Lists the module's classes.
void RegisterClasses();

}  // namespace QX::MyCenter

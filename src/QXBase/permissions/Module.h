#pragma once

namespace QX::Base {

/// Lists the module's classes.
void RegisterPermissionClasses();

}  // namespace QX::Base

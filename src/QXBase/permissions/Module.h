#pragma once

namespace QX::Base {

void RegisterPermissionClasses();

}  // namespace QX::Base

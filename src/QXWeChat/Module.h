#pragma once

namespace QX::WeChat {

/// Lists the module's classes.
void RegisterClasses();

}  // namespace QX::WeChat

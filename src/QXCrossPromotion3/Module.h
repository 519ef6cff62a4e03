#pragma once

namespace QXCommon {

/// Lists the module's classes.
void RegisterClasses();

}  // namespace QXCommon

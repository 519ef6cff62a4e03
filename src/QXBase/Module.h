#pragma once

namespace QX::Base {

/// Registers the framework's classes with the engine. Call it once, after RegisterCommon.
void RegisterFramework();

}  // namespace QX::Base

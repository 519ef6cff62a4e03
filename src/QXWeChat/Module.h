#pragma once

namespace QX::WeChat {

/// Registers the module's classes with the engine.
void RegisterClasses();

}  // namespace QX::WeChat

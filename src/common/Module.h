#pragma once

namespace QXCommon {

/// Lists the classes of the common library and hooks it into the loop. Once a program, after the engine.
void RegisterCommon();

}  // namespace QXCommon

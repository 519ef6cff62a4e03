#pragma once

namespace QXCommon {

/// Registers the classes of `src/common/`, and functions that the engine's reset calls. Call it once, at the program's start.
void RegisterCommon();

}  // namespace QXCommon

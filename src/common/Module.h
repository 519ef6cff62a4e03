#pragma once

namespace QXCommon {

/// Registers the classes of `src/common/`, and what the engine's reset must clear. Call it once, at the program's start.
void RegisterCommon();

}  // namespace QXCommon

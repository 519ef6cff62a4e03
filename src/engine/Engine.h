#pragma once

namespace engine {

/// Registers all classes of the engine and connects its modules to the loop. Only the first call does something.
void StartEngine();

}  // namespace engine

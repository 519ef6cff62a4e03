#pragma once

namespace engine {

/// Lists all classes of the engine and hooks its modules into the loop. Once a program.
void StartEngine();

}  // namespace engine

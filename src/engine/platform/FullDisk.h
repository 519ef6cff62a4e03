#pragma once

namespace engine {

/// Prevents crashes on a full disk. Graphics drivers and the film library write files through mapped memory, and the system ends a
/// program whose file finds no room. Turns such files off.
void BeReadyForFullDisk();

}  // namespace engine

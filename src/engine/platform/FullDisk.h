#pragma once

namespace engine {

/// Prevents crashes on a full disk: keeps graphics drivers and the film library from writing files through mapped memory. The
/// system ends a program if such a file finds no room.
void BeReadyForFullDisk();

}  // namespace engine

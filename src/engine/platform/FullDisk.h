#pragma once

namespace engine {

/// Graphics drivers and the film library keep files that they write by way of memory. Where such a file finds no room, the
/// system ends the program. On a full disk they have to do without.
void BeReadyForFullDisk();

}  // namespace engine

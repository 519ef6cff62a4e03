#include "engine/platform/FullDisk.h"

#include <fcntl.h>
#include <stdlib.h>
#include <unistd.h>

#include <cerrno>
#include <string>

namespace engine {
namespace {

bool HasRoom(const std::string& folder) {
  constexpr off_t Enough = 1 << 20;  // bytes that must be free in the folder
  std::string name = folder + "/vesk-room-XXXXXX";
  const int file = mkostemp(name.data(), O_CLOEXEC);
  if (file < 0) return errno != ENOSPC && errno != EDQUOT;  // if the folder is read-only, no room is needed
  unlink(name.c_str());
  const bool has = posix_fallocate(file, 0, Enough) == 0;
  close(file);
  return has;
}

}  // namespace

void BeReadyForFullDisk() {
  // Turns off Mesa's cache of shaders, a file that grows while the game runs. The few shaders are compiled quickly.
  for (auto* name : {"MESA_SHADER_CACHE_DISABLE", "MESA_GLSL_CACHE_DISABLE"}) setenv(name, "true", 0);
  // If one of these folders is full, keeps the film library from writing generated code to files.
  for (auto* name : {"XDG_RUNTIME_DIR", "HOME", "TMPDIR"})
    if (const char* folder = getenv(name); folder && !HasRoom(folder)) setenv("ORC_CODE", "backup", 0);
  if (!HasRoom("/tmp")) setenv("ORC_CODE", "backup", 0);
}

}  // namespace engine

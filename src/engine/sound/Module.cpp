#include "engine/Modules.h"
#include "engine/objects/Registry.h"
#include "engine/sound/Sound.h"
#include "engine/time/Loop.h"

namespace engine {

void StartSound() {
  Registry::Add<SoundClip, SoundSource>();
}

}  // namespace engine

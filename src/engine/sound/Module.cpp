#include <cstdlib>

#include "engine/Modules.h"
#include "engine/objects/Registry.h"
#include "engine/sound/Sound.h"
#include "engine/time/Loop.h"

namespace engine {

void StartSound() {
  Registry::Add<SoundClip, SoundSource>();
  for (const char* ending : {".ogg", ".flac", ".wav"})
    Resources::AddLoader({&SoundClip::Info(), "sounds", ending, &SoundClip::Read, &SoundClip::Silence});
  Loop::Hook(Loop::Phase::After, &SoundEngine::Update);
  Loop::HookReset(&SoundEngine::Reset);
  // Points OpenAL to our settings, with which sounds start sooner after a tap. The environment must be changed before there are
  // other threads.
  setenv("ALSOFT_CONF", (Resources::Folder() + "sounds/device.conf").c_str(), 0);
}

}  // namespace engine

#include <benchmark/benchmark.h>

#include "common/sound/SoundPlayer.h"
#include "engine/Engine.h"
#include "engine/math/Random.h"
#include "engine/time/Loop.h"

namespace QXCommon {
namespace {

/// Measures a second of the game in which one SoundPlayer starts 200 sounds. Each is half a second long.
void TwoHundredSoundsInASecond(benchmark::State& state) {
  StartEngine();
  Loop::Reset();
  Random::Seed(1);
  SoundEngine::SetSilent(true);
  auto clip = std::make_shared<SoundClip>();
  clip->samples.resize(24000);
  // `info` has no name, as only the asset loader gives names to sounds. Play("") finds it.
  auto info = std::make_shared<SoundInfo>();
  info->audioClips = {clip};

  SceneObject* object = SceneObject::Create("Player");
  object->SetActive(false);
  auto* player = object->Add<SoundPlayer>();
  auto* list = SceneObject::Create("List", object)->Add<SoundList>();
  list->sounds = {info};
  player->soundLists = {list};
  object->SetActive(true);
  for (auto _ : state)
    for (int step = 0, started = 0; step < 60; ++step) {
      for (; started < 200 * (step + 1) / 60; ++started) player->Play("", object);
      Loop::Step();
    }
  if (player->Play("") < 200) state.SkipWithError("no sound was played");
  Loop::Reset();
}
BENCHMARK(TwoHundredSoundsInASecond)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace QXCommon

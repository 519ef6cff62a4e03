#include "devtools/RandomPlay.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "devtools/PlaceInspector.h"
#include "devtools/QATest.h"
#include "engine/math/Random.h"
#include "engine/objects/Scenes.h"
#include "engine/play/Script.h"
#include "engine/play/ScriptWords.h"
#include "engine/time/Time.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"

namespace QX::Vesk::Core {
namespace {

constexpr int StepsASecond = 60, RestSeconds = 7, LostSeconds = 3;  // the salon's machine keeps its customer for 6.4
constexpr size_t MostFaultsTold = 20;

std::string ReadOptions(ScriptWords& words, RandomPlay::Options& options) {
  options.folder = Script::OutputFolder();
  options.seed = int(words.Option("seed", 1));
  options.fingers = int(words.Option("fingers", 1));
  options.speed = words.Option("speed", options.speed);
  options.seconds = words.NextNumber("how many seconds");
  return options.fingers < 1 || options.speed <= 0 ? "at least one finger must move" : "";
}

}  // namespace

RandomPlay::RandomPlay(const Options& options)
    : options(options), stepsLeft(int(std::lround(options.seconds * StepsASecond))), stepsOfRest(RestSeconds * StepsASecond) {
  if (!options.folder.empty()) QATest::folder = options.folder + "/";
  Random::Seed(std::uint64_t(options.seed));
  home = Scenes::Active() ? Scenes::Active()->Name() : "";
}

RandomPlay::~RandomPlay() {
  if (player) Destroy(&player->Owner());
}

void RandomPlay::KeepPlaying() {
  if (!player) {
    auto* object = SceneObject::Create("RandomPlayer");
    object->KeepAcrossScenes();
    player = object->Add<QATest>();
    player->SetMultiTouch(options.fingers);
    player->SetDragSpeed(options.speed);
    player->SetInvolveTaps(true);
    player->SetInvolveDock(true);
  }
  if (player->IsRunning() || VeskLoader::IsLoading()) return;
  player->StartTest();  // a save has stopped it, or a door led to another place
  if (player->IsRunning()) stepsLost = 0;
  else ReturnHome();
}

void RandomPlay::ReturnHome() {
  ++stepsLost;
  if (stepsLost == LostSeconds * StepsASecond) Scenes::Load(home);
  if (stepsLost > 2 * LostSeconds * StepsASecond) throw std::runtime_error(home + " is no place in which one can play");
}

bool RandomPlay::Step() {
  if (stepsLeft-- > 0) return KeepPlaying(), false;
  if (player) {
    player->StopTest();
    Destroy(&player->Owner());
    player = nullptr;
  }
  if (VeskLoader::IsLoading()) return false;
  if (!LocalSceneManager::Find()) return ReturnHome(), false;
  if (stepsOfRest-- > 0) return false;
  const auto found = PlaceInspector::Faults();
  faults = errors.Take();
  faults.insert(faults.end(), found.begin(), found.end());
  return true;
}

void RandomPlay::AddToScripts() {
  Script::AddCommand("random", [](ScriptWords& words) -> ScriptDeed {
    Options options;
    if (const std::string problem = ReadOptions(words, options); !problem.empty()) throw std::runtime_error(problem);
    return [options, play = std::shared_ptr<RandomPlay>()]() mutable {
      if (!play) play = std::make_shared<RandomPlay>(options);
      if (!play->Step()) return false;
      const auto& faults = play->Faults();
      if (faults.empty()) return true;
      std::string told = std::to_string(faults.size()) + " faults after random play:";
      for (size_t i = 0; i < std::min(faults.size(), MostFaultsTold); ++i) told += "\n  " + faults[i];
      throw std::runtime_error(told);
    };
  });
}

}  // namespace QX::Vesk::Core

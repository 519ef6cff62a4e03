/*
 * Plays at random for a set number of steps, then lets the open place come to rest and collects
 * the faults. Step() drives both phases: KeepPlaying() holds a QATest running and lets
 * TapFurniture() add touches of its own through QXInput, while ReturnHome() brings play back from
 * scenes that are no place. The script command repeats Step() until it returns true, and throws if
 * there are faults.
 */
#include "devtools/RandomPlay.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "devtools/PlaceInspector.h"
#include "devtools/QATest.h"
#include "devtools/RandomRounds.h"
#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/objects/Scenes.h"
#include "engine/physics/Collider2D.h"
#include "engine/play/Script.h"
#include "engine/play/ScriptWords.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"

namespace QX::Vesk::Core {
namespace {

// The place is checked RestSeconds after the last touch, as a claw machine needs 7 seconds for a prize. If the test comes to the
// map or a similar scene, it goes back after LostSeconds.
constexpr int StepsASecond = 60, RestSeconds = 8, LostSeconds = 3;
// TapFurniture() counts in stepsToTap: a tap begins at count 40, 80, 120 and so on, and is lifted
// at 45, 85, 125.
constexpr int StepsBetweenTaps = 40, StepsOfATap = 5, TapFinger = -99;

std::string ReadOptions(ScriptWords& words, RandomPlay::Options& options) {
  options.folder = Script::OutputFolder();
  options.seed = int(words.Option("seed", 1));
  options.fingers = int(words.Option("fingers", 1));
  options.speed = words.Option("speed", options.speed);
  options.seconds = words.NextNumber("the duration in seconds");
  return options.fingers < 1 || options.speed <= 0 ? "the numbers after \"fingers\" and \"speed\" must be greater than 0" : "";
}

}  // namespace

RandomPlay::RandomPlay(const Options& options)
    : options(options), stepsLeft(int(std::lround(options.seconds * StepsASecond))), stepsOfRest(RestSeconds * StepsASecond) {
  if (!options.folder.empty()) QATest::folder = options.folder + "/";
  Random::Seed(std::uint64_t(options.seed));
  home = Scenes::Active() ? Scenes::Active()->Name() : "";
}

RandomPlay::~RandomPlay() {
  LiftTap();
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
  // Steps spent loading end the tap, but don't count towards stepsLost.
  if (VeskLoader::IsLoading()) return LiftTap();
  if (player->IsRunning()) return TapFurniture();
  player->StartTest();  // needed again after each save and change of place, which stop the test
  // The test may still not run after StartTest(). That counts as a lost step, and only a
  // successful start resets the count.
  if (player->IsRunning()) stepsLost = 0;
  else ReturnHome();
}

void RandomPlay::TapFurniture() {
  // Lifting comes before the checks below, so that a tap also ends while input is disabled.
  if (++stepsToTap % StepsBetweenTaps == StepsOfATap) LiftTap();
  if (stepsToTap % StepsBetweenTaps != 0 || !QXInput::Instance().IsInputEnabled()) return;
  const auto* place = LocalSceneManager::Find();
  const Camera* camera = QATest::PlaceCamera();
  if (!place || !camera) return;
  auto furniture = place->Component::Owner().GetAllBelow<QXRaycastReceiver>();
  // Keeps active receivers with an active collider. Whatever sits in an ItemDraggable is left to
  // QATest.
  std::erase_if(furniture, [](auto* receiver) {
    const auto* shape = receiver->template Get<Collider2D>();
    return !receiver->IsActive() || !shape || !shape->IsActive() || receiver->Owner().template GetAbove<ItemDraggable>();
  });
  if (furniture.empty()) return;
  const auto* chosen = furniture[size_t(Random::Range(0, int(furniture.size())))];
  const Vec2 at = camera->WorldToScreen(chosen->Get<Collider2D>()->WorldBounds().Center()).XY();
  Log::Info("Touch " + chosen->Path());
  // `tap` must own the touch until LiftTap(), as QXInput is handed a bare pointer.
  tap = std::make_shared<QXTouch>(TapFinger, TouchPhase::Began, at, Vec2{}, Time::Delta(), false, true);
  QXInput::Instance().HandleFakeTouch(tap.get());
}

void RandomPlay::LiftTap() {
  // Emptying `tap` first makes repeated calls harmless, while `lifted` keeps the touch alive until
  // its end has been handled. If QXInput no longer lists the touch, nothing is sent.
  const auto lifted = std::exchange(tap, nullptr);
  if (!lifted || !std::ranges::count(QXInput::Touches(), lifted.get())) return;
  lifted->touchPhase = TouchPhase::Ended;
  QXInput::Instance().HandleFakeTouch(lifted.get());
}

// Loads the first scene at the 180th lost step and gives up at the 361st. The test for equality
// keeps it from loading the scene again in each step between.
void RandomPlay::ReturnHome() {
  ++stepsLost;
  if (stepsLost == LostSeconds * StepsASecond) Scenes::Load(home);
  if (stepsLost > 2 * LostSeconds * StepsASecond) throw std::runtime_error(home + " is no place, so the random player can't play there");
}

bool RandomPlay::Step() {
  if (stepsLeft-- > 0) return KeepPlaying(), false;
  LiftTap();
  if (player) {
    player->StopTest();
    Destroy(&player->Owner());
    player = nullptr;
  }
  if (VeskLoader::IsLoading()) return false;
  if (!LocalSceneManager::Find()) return ReturnHome(), false;
  // Rest is only counted in steps with an open place and no loading.
  if (stepsOfRest-- > 0) return false;
  // Inspects before taking the errors, so that errors logged during the inspection are included.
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
      // Created at the first call and not when the command is read, as the constructor seeds
      // Random and takes the scene open at that moment as home.
      if (!play) play = std::make_shared<RandomPlay>(options);
      if (!play->Step()) return false;
      if (!play->Faults().empty()) throw std::runtime_error(RandomRounds::Told(play->Faults()));
      return true;
    };
  });
}

}  // namespace QX::Vesk::Core

/*
 * Sets up the engine on a fake device with a temporary folder, silent sound and a fixed random
 * seed, and puts the shared settings back at the end. Time passes only through the steps: each one
 * moves the device's clock and then runs the loop once. The finger calls hand a touch to the input
 * and run steps themselves, and `fingers` keeps where each pressed finger is, so that it can be
 * lifted there.
 */
#include "engine/play/Stage.h"

#include <stdlib.h>

#include <cmath>
#include <filesystem>
#include <stdexcept>
#include <utility>

#include "engine/Engine.h"
#include "engine/data/Asset.h"
#include "engine/data/Describe.h"
#include "engine/data/Log.h"
#include "engine/data/Preferences.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/drawing/OffscreenContext.h"
#include "engine/math/Random.h"
#include "engine/platform/FakePlatform.h"
#include "engine/platform/Input.h"
#include "engine/play/Script.h"
#include "engine/sound/Sound.h"
#include "engine/time/Clock.h"
#include "engine/time/Loop.h"
#include "engine/time/Time.h"

namespace engine {
namespace {

bool taken = false;

std::string MakeTemporaryFolder() {
  // mkdtemp replaces the six X in place to make a unique name, so it needs the writable buffer of
  // `name`.
  std::string name = (std::filesystem::temp_directory_path() / "vesk-stage-XXXXXX").string();
  if (!mkdtemp(name.data())) throw std::runtime_error("can't make the folder " + name);
  return name;
}

// Rounds to the nearest step, as the division may end just below a whole number. If a step were
// 1/60 s, 0.3 s would give 18 steps.
int StepsIn(float seconds) { return static_cast<int>(std::lround(seconds / Time::Step)); }

}  // namespace

Stage::Stage() : Stage(Options()) {}

Stage::Stage(const Options& options) {
  // Checks and claims the stage in one go, before anything is changed, so a second stage fails
  // without disturbing the first.
  if (std::exchange(taken, true)) throw std::logic_error("there can be only one Stage at a time");
  StartEngine();
  Loop::Reset();
  folder = MakeTemporaryFolder();
  auto device = std::make_unique<FakePlatform>();
  device->screen = options.screen;
  device->folder = folder;
  Platform::Use(std::move(device));
  Preferences::Unload();
  if (!options.assets.empty()) {
    // Remembered only if it is replaced; Close() takes an empty text to mean that there is nothing
    // to restore.
    projectAssets = Resources::Folder();
    Resources::SetFolder(options.assets);
  }
  SoundEngine::SetSilent(true);
  Clock::UseStepTime(true);
  Random::Seed(1);
  // Drops the complaints from starting up, so that the first TakeLog() of a test returns only what
  // came later.
  TakeLog();
  Log::SetQuiet(true);
  if (options.drawing && (!OffscreenContext::Open() || !DrawEngine::Start())) {
    // The destructor doesn't run if the constructor throws, so the cleaning up must be called
    // here.
    Close();
    throw std::runtime_error("this machine can't draw off-screen");
  }
}

Stage::~Stage() { Close(); }

void Stage::Close() {
  Loop::Reset();
  if (DrawEngine::Running()) DrawEngine::Stop();
  Log::SetQuiet(false);
  Clock::UseStepTime(false);
  if (!projectAssets.empty()) Resources::SetFolder(projectAssets);
  Preferences::Unload();
  Platform::Use(nullptr);
  // With an error code, remove_all reports a failure without throwing. An exception from here
  // would end the program when the destructor calls Close().
  std::error_code ignored;
  std::filesystem::remove_all(folder, ignored);
  taken = false;
}

FakePlatform& Stage::Device() const { return static_cast<FakePlatform&>(Platform::Current()); }

SceneObject* Stage::Add(std::string name, Vec3 position, SceneObject* parent) {
  SceneObject* object = SceneObject::Create(std::move(name), parent);
  object->SetLocalPosition(position);
  return object;
}

Camera* Stage::AddCamera(float size) {
  SceneObject* object = Add("Camera", {0, 0, -10});
  object->SetTag("MainCamera");
  Camera* camera = object->Add<Camera>();
  camera->size = size;
  return camera;
}

SceneObject* Stage::AddJson(std::string_view json) {
  std::string error;
  const auto parsed = Json::Parse(json, &error);
  if (!parsed) throw std::invalid_argument(error);
  return MakeObject(*parsed, nullptr, "stage");
}

void Stage::Step(int steps) {
  for (int i = 0; i < steps; ++i) {
    Device().seconds += Time::Step;
    Loop::Step();
  }
}

void Stage::Run(float seconds) { Step(StepsIn(seconds)); }

bool Stage::RunUntil(const std::function<bool()>& condition, float limit) {
  // The condition is tested before each step and once more after the last: a limit of two steps
  // gives up to three tests. If it is true at the start, no step runs.
  for (int left = StepsIn(limit); !condition(); --left) {
    if (left <= 0) return false;
    Step();
  }
  return true;
}

void Stage::Press(Vec2 screen, int finger) {
  fingers[finger] = screen;
  Input::Finger(finger, TouchPhase::Began, screen);
  Step();
}

void Stage::MoveTo(Vec2 screen, int finger) {
  // at() throws std::out_of_range if the finger isn't down, so Press() must come first.
  fingers.at(finger) = screen;
  Input::Finger(finger, TouchPhase::Moved, screen);
  Step();
}

void Stage::Release(int finger) {
  Input::Finger(finger, TouchPhase::Ended, fingers.at(finger));
  fingers.erase(finger);
  Step();
}

void Stage::Tap(Vec2 screen) {
  Press(screen);
  Step(2);
  Release();
}

void Stage::Drag(Vec2 from, Vec2 to, float seconds, int finger) {
  Press(from, finger);
  // At least one step, so that the finger reaches `to` even if `seconds` is 0, and the division
  // below has no zero. With 4 steps from 0 to 100, the finger visits 25, 50, 75 and 100.
  const int steps = std::max(1, StepsIn(seconds));
  for (int i = 1; i <= steps; ++i) MoveTo(Lerp(from, to, float(i) / steps), finger);
  Step(3);
  Release(finger);
}

Vec2 Stage::ScreenPoint(Vec3 world) const {
  const Camera* camera = Camera::Main();
  if (!camera) throw std::logic_error("the stage has no main camera. Create one with AddCamera");
  return camera->WorldToScreen(world).XY();
}

std::vector<std::string> Stage::TakeLog() { return complaints.Take(); }

bool Stage::RunScript(std::string_view text, std::string* failure) {
  std::string problem;
  auto script = Script::Parse(text, "script", &problem);
  if (script) {
    while (script->Step()) Step();
    problem = script->Failure();
  }
  // Also written on success, when it becomes empty. If the text couldn't be parsed, it holds the
  // message from Parse().
  if (failure) *failure = problem;
  return problem.empty();
}

}  // namespace engine

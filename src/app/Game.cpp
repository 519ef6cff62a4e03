/*
 * Carries one run of the program from the parsed options to the exit code, either as a game in a
 * window or as a play script. Run checks the options, chooses a platform, starts drawing and
 * sound, begins the game and then hands control to the main loop or to PlayScript. The options are
 * shared state that changes on the way: a script can replace the edition, and a fresh folder
 * replaces the data folder. The destructor undoes the setup in a fixed order, also after an early
 * return or an exception. Check and WriteAuthoredFiles are separate paths that need no Game
 * object.
 */
#include "app/Game.h"

#include <stdlib.h>
#include <sys/stat.h>

#include <cstdio>
#include <ctime>
#include <filesystem>
#include <random>
#include <stdexcept>

#include "QXBase/QXBaseLanguage.h"
#include "QXBase/backend/QXBaseDataFetcherUrl.h"
#include "devtools/GameCheck.h"
#include "devtools/QATest.h"
#include "devtools/QATestUIController.h"
#include "devtools/SavedNames.h"
#include "devtools/UnmetThings.h"
#include "engine/data/Asset.h"
#include "engine/data/Check.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/data/Preferences.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/drawing/OffscreenContext.h"
#include "engine/math/Random.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/DesktopPlatform.h"
#include "engine/platform/HeadlessPlatform.h"
#include "engine/platform/Workers.h"
#include "engine/sound/Sound.h"
#include "engine/time/Clock.h"
#include "engine/time/Loop.h"
#include "engine/time/Time.h"
#include "game/core/scenes/AuthoredFiles.h"
#include "game/core/scenes/GameStart.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLocalizationHelper.h"
#include "game/core/scenes/ids/Games.h"

using namespace engine;
using namespace QX::Vesk::Core;

namespace {
// Reads the options as they are at the moment of the call. So the script and the data folder must
// be settled before a platform is made, as they decide whether input is ignored and where games
// are saved.
DeviceChoices DeviceFor(const Options& o) {
  return {.edition = o.edition, .developer = o.developer, .size = o.size, .folder = o.data, .ignoreInput = !o.script.empty(),
          .fullScreen = o.fullScreen};
}

/// Describes this build for the log: its commit, if the project's folder has Git data, and when and where it was built.
std::string BuildInfo() {
  const std::string folder = std::filesystem::weakly_canonical(Resources::ProjectFolder() + "..").string();
  const std::string commits = Files::Read(folder + "/.git/logs/HEAD").value_or("");
  // Drops the final line break before searching, so that rfind finds the end of the line before
  // the last one. With an empty log or a single line, rfind returns npos, and adding 1 gives 0, so
  // the whole text is taken.
  const std::string last = commits.substr(commits.substr(0, commits.size() - 1).rfind('\n') + 1);
  struct stat program {};
  stat("/proc/self/exe", &program);
  char day[16];
  std::strftime(day, sizeof day, "%F", std::localtime(&program.st_mtime));
  // A line begins with the previous commit and the new one, which have 40 digits each.
  return (last.size() > 80 ? "commit " + last.substr(41, 9) + ", " : "") + "built on " + day + " in " + folder;
}

/// Shows only warnings and errors in the terminal. The log file still has all messages.
void ShowComplaintsOnly() {
  Log::SetQuiet(true);
  Log::AddListener([](Log::Level level, std::string_view line) {
    if (level != Log::Level::Info) std::fprintf(stderr, "%.*s\n", int(line.size()), line.data());
  });
}
}  // namespace

// A run without a script counts as a tour, even if it later falls back to the script named "tour"
// because there is no display. The script is read before the edition is checked, since it may name
// an edition itself.
int Game::Run() {
  if (!options.script.empty() && !ReadScript()) return 1;
  if (!VeskGameName::SelectEdition(options.edition)) {
    std::fprintf(stderr, "There is no edition %s. Choose ostrel, quorra, belvane or lurra.\n", options.edition.c_str());
    return 1;
  }
  if (!options.scene.empty() && !Scenes::Exists(options.scene)) {
    std::fprintf(stderr, "There is no scene %s.\n", options.scene.c_str());
    return 1;
  }
  const bool tour = options.script.empty();
  if (tour && DesktopPlatform::CallRunning(DeviceFor(options))) return 0;
  // A normal game is quiet unless --developer is given, and a script is quiet unless --log is
  // given.
  if (tour ? !options.developer : !options.log) ShowComplaintsOnly();
  Script::alsoPrints = !options.log;
  std::string reason;
  // Must come before any platform is made, as DeviceFor passes the data folder on.
  if (!tour) UseFreshFolder();
  if ((tour || options.window) && !OpenWindow(reason)) {
    const std::string text = reason == DesktopPlatform::NoOpenGL ? reason : "No window can be opened: " + reason;
    Log::Info(text);
    // Only a normal start without a display goes on. A missing OpenGL ends the program, and so
    // does a script with --window whose window can't be opened.
    if (!tour || reason != DesktopPlatform::NoDisplay) {
      DesktopPlatform::Complain(VeskLocalizationHelper::MessageBeforeStart(text), text);
      return 1;
    }
    std::printf("There is no display here, so the game plays a short tour by itself and takes pictures.\n");
    std::fflush(stdout);
    // Set before OpenWithoutWindow, so that the new platform ignores input as it does for other
    // scripts.
    options.script = "tour";
    Log::SetFile("");  // the log of the user's games doesn't contain the tour
    UseFreshFolder();
    if (!ReadScript()) return 1;
  }
  if (Platform::Current().IsHeadless()) OpenWithoutWindow();
  Script::SetOutputFolder(options.output);
  QATest::folder = options.output + "/";
  SoundEngine::SetSilent(options.silent || Platform::Current().IsHeadless());
  SoundEngine::Start();
  if (!script) Random::Seed(std::random_device()());  // scripts use a fixed seed, so that they always play the same
  // Begin needs this callback in place, so that the test server and the testers' menu are ready
  // for the first game too.
  GameStart::onBegin = [this] { Prepare(); };
  std::string first = options.scene;
  // A scene from the command line wins over the one in the script, which is then not taken.
  if (first.empty() && script) first = script->TakeFirstScene();
  if (!GameStart::Begin(options.edition, first)) throw std::runtime_error("its first scene can't be opened");
  const int code = script ? PlayScript() : Loop::Run();
  Log::Info("The game ends.");  // without this line, the game has crashed or was killed
  // Both conditions hold only after the fallback for a missing display. Someone who asked for a
  // script doesn't get this line.
  if (tour && script && code == 0) std::printf("The pictures are in %s\n", std::filesystem::absolute(options.output).c_str());
  return code;
}

int Game::WriteAuthoredFiles() {
  const auto mistakes = AuthoredFiles::Write();
  for (auto& mistake : mistakes) std::fprintf(stderr, "%s\n", mistake.c_str());
  return mistakes.empty() ? 0 : 1;
}

// Generates the authored files first, so that the jobs check the current ones. Each job sets up
// its own headless platform before it looks at anything, and returns its mistakes as lines of
// text.
int Game::Check() {
  auto mistakes = AuthoredFiles::Write();
  const auto prepare = [](const std::string& folder, Vec2 size = {}) {
    Platform::Use(std::make_unique<HeadlessPlatform>(DeviceChoices{.size = size, .folder = folder}));
    Log::SetQuiet(true);
    Clock::UseStepTime(true);
  };
  std::vector<Workers::Job> jobs{{"the assets", [=](auto& folder) { return prepare(folder), CheckAssets(); }},
                                 {"the things", [=](auto& folder) { return prepare(folder), GameCheck::Things(); }},
                                 {"the catalogues", [=](auto& folder) { return prepare(folder), UnmetThings(); }}};
  for (int place : GameCheck::BuiltPlaces())
    jobs.push_back({std::to_string(place), [=](auto& folder) {
      std::vector<std::string> found;
      for (Vec2 size : GameCheck::Screens) {
        // The check changes the place, and the game saves that. So each screen size needs a new folder.
        const std::string fresh = folder + "/" + std::to_string(int(size.x));
        std::filesystem::create_directories(fresh);
        prepare(fresh, size);
        std::ranges::move(GameCheck::Place(place), std::back_inserter(found));
      }
      return found;
    }});
  std::ranges::move(Workers::Run(jobs), std::back_inserter(mistakes));
  // Starts only after all the jobs above have returned. It adds no mistakes of its own, as its
  // list is always empty.
  std::ranges::move(Workers::Run({{"the names in saves", [=](auto& folder) { return prepare(folder), SavedNames::Complete(), std::vector<std::string>(); }}}),
                    std::back_inserter(mistakes));
  for (auto& mistake : mistakes) std::printf("%s\n", mistake.c_str());
  if (mistakes.empty()) std::printf("There are no mistakes in the assets.\n");
  else std::printf("%zu mistakes in the assets\n", mistakes.size());
  return mistakes.empty() ? 0 : 1;
}

// The order matters. The callback holds a pointer to this object, so it goes first. Sound and
// drawing stop and the preferences are flushed while the platform still exists, and the folder is
// deleted only after that.
Game::~Game() {
  GameStart::onBegin = nullptr;
  Loop::Reset();
  SoundEngine::Stop();
  if (DrawEngine::Running()) DrawEngine::Stop();
  Preferences::Flush();
  Platform::Use(nullptr);
  std::error_code ignored;
  // Only a folder made by UseFreshFolder is deleted, not one given with --data. The error code
  // keeps remove_all from throwing inside the destructor over a file it can't delete.
  if (!freshFolder.empty()) std::filesystem::remove_all(freshFolder, ignored);
  if (!verdict.empty()) std::fprintf(stderr, "%s\n", verdict.c_str());
}

// On failure `reason` is set and no desktop platform stays in use, so that Run can report the
// problem or go on without a window.
bool Game::OpenWindow(std::string& reason) {
  auto desktop = std::make_unique<DesktopPlatform>(DeviceFor(options));
  Log::Info("The game begins: version " + desktop->AppVersion() + ", " + BuildInfo() + ", " + desktop->SystemVersion());
  if (!desktop->Open(VeskGameName::GetTitleText(QX::Base::QXBaseLanguageChecker::GetLanguage()), reason)) return false;
  desktop->onGameChosen = [](const std::string& edition) {
    if (const auto game = ParseEnum<Games>(edition, true); game && VeskGameName::HasEdition(*game)) GameStart::GoTo(*game);
  };
  // The drawing engine starts after the platform is in use. If it can't start, the platform is
  // taken away again below.
  Platform::Use(std::move(desktop));
  if (DrawEngine::Start()) return true;
  reason = DesktopPlatform::NoOpenGL;
  Platform::Use(nullptr);
  return false;
}

void Game::OpenWithoutWindow() {
  Platform::Use(std::make_unique<HeadlessPlatform>(DeviceFor(options)));
  // Without OpenGL, scripts still run, but can't take pictures.
  if (OffscreenContext::Open()) DrawEngine::Start();
}

bool Game::ReadScript() {
  // If there is no file `options.script`, takes the script of this name in assets/scripts.
  if (const auto own = Resources::Folder() + "scripts/" + options.script + ".txt"; !Files::Exists(options.script) && Files::Exists(own))
    options.script = own;
  // From here `options.script` may be the longer path in the assets, so messages name the file
  // that was really read. For example, "tour" becomes scripts/tour.txt in the assets folder,
  // unless a file called "tour" exists in the current folder.
  const auto text = Files::Read(options.script);
  std::string error = options.script + ": there is no such script, or its file can't be read";
  if (text) script = Script::Parse(*text, options.script, &error);
  if (!script) std::fprintf(stderr, "%s\n", error.c_str());
  else if (!script->Edition().empty()) options.edition = script->Edition();
  return script != nullptr;
}

void Game::Prepare() {
  if (!options.backend.empty()) QX::Base::QXBaseDataFetcherSettings::UseServer(options.backend);
  if (options.developer) QATestUIController::Instance();
}

int Game::PlayScript() {
  Clock::UseStepTime(true);
  Random::Seed(1);
  Platform& platform = Platform::Current();
  // Each frame runs exactly one step, so that a script plays the same with and without a window.
  while (script->Step()) {
    // Taken before the step, so the time spent on events, the step and drawing counts towards the
    // frame. WaitUntil then waits only for the rest.
    const double next = platform.Seconds() + Time::Step;
    platform.PollEvents();
    Loop::Step();
    if (platform.IsHeadless()) continue;  // pictures are drawn only when the script asks for one
    if (DrawEngine::DrawFrame()) platform.Present();
    platform.WaitUntil(next);
  }
  verdict = script->Failure().empty() ? options.script + ": played to its end" : script->Failure();
  // Quit comes before Run, so that Run has the script's exit code to return instead of playing on.
  // The verdict is kept until the destructor prints it.
  Loop::Quit(script->ExitCode());
  return Loop::Run();
}

void Game::UseFreshFolder() {
  if (!options.data.empty()) return;
  // Uses an empty folder, so that a script neither depends on the player's saved games nor changes them.
  std::string name = (std::filesystem::temp_directory_path() / "vesk-script-XXXXXX").string();
  // mkdtemp replaces the six X in `name` itself, so afterwards `name` is the path of the new
  // folder.
  if (!mkdtemp(name.data())) throw std::runtime_error("can't make the folder " + name);
  options.data = freshFolder = name;
}

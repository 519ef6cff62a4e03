/*
 * Plays a script of text lines as if a user were at the device. `Parse` reads all lines first and
 * turns them into a queue of deeds, so a misspelled command is reported before anything is played.
 * `Step` then works through the queue from the front. Objects and positions are looked up only
 * when their deed runs, as they may not exist earlier. An exception in either phase ends the
 * script, and `Fail` puts the file and line before its text.
 */
#include "engine/play/Script.h"

#include <cmath>
#include <cstdio>
#include <deque>
#include <functional>
#include <map>
#include <stdexcept>

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/math/Random.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/Input.h"
#include "engine/play/ObjectState.h"
#include "engine/play/ScriptCondition.h"
#include "engine/play/ScriptPlace.h"
#include "engine/sound/Sound.h"
#include "engine/time/Loop.h"
#include "engine/time/Time.h"

namespace engine {
namespace {

std::string outputFolder = ".";

// The map is created at the first call, so commands can be added even while global variables are
// still being initialized.
std::map<std::string, ScriptDeed (*)(ScriptWords&), std::less<>>& AddedCommands() {
  static std::map<std::string, ScriptDeed (*)(ScriptWords&), std::less<>> commands;
  return commands;
}

// Rounds to the nearest step. Cutting off the fraction would lose a step when a division gives
// 14.9999 instead of 15.
int StepsIn(float seconds) { return static_cast<int>(std::lround(seconds / Time::Step)); }

// Called when a deed runs, so a folder set after parsing still counts. The folder is created if
// necessary.
std::string OutputFile(const std::string& name, const char* ending) {
  if (!Files::MakeFolder(outputFolder)) throw std::runtime_error("can't make the folder " + outputFolder);
  return outputFolder + "/" + name + ending;
}

/// Reads a file name from the script's line. Throws if the file would be outside the output folder.
std::string NextFileName(ScriptWords& words) {
  const std::string name = words.Next("a name for the file");
  if (name.find('/') != name.npos || name.starts_with('.'))
    throw std::runtime_error("\"" + name + "\" is no file name. It must not contain a slash or begin with a dot");
  return name;
}

}  // namespace

/// Turns each line of a play script into one or more deeds. A deed is called before each step until it returns true.
class ScriptPlayer : public Script {
 public:
  explicit ScriptPlayer(std::string fileName) : file(std::move(fileName)) {}

  /// Returns false at the first line that can't be read. `Failure` then names the line.
  bool Read(std::string_view text) {
    // `line` advances only after a line was read, so `Fail` names the one that threw.
    for (size_t at = 0; at < text.size(); ++line) {
      const size_t end = std::min(text.find('\n', at), text.size());
      try {
        ReadLine(text.substr(at, end - at));
      } catch (const std::exception& e) {
        Fail(e.what());
        return false;
      }
      at = end + 1;
    }
    return true;
  }

  // Runs deeds until one returns false, which means that it needs another step. Deeds that finish
  // at once therefore share a step: an `expect` and the `screenshot` after it see the same state.
  // Returns false when the script is over, whether it succeeded or failed.
  bool Step() override {
    while (!deeds.empty() && failure.empty()) {
      // `Fail` and `AddPress` use this number, so it must be set before the deed runs.
      line = deeds.front().line;
      if (Loop::Quitting()) {
        Fail("the game ended before the script did");
        break;
      }
      try {
        if (!deeds.front().run()) return true;
      } catch (const std::exception& e) {
        Fail(e.what());
        break;
      }
      if (!deeds.empty()) deeds.pop_front();
    }
    // Reached after a failure too, so a recording begun by `hear` ends with the script in both
    // cases.
    SoundEngine::EndRecording();
    return false;
  }
  // Removes the deed that would load the scene, as the caller takes over that task. Must be called
  // before the first `Step`, while this deed is still at the front. A second call returns an empty
  // name and removes nothing.
  std::string TakeFirstScene() override {
    if (!firstScene.empty()) deeds.pop_front();
    return std::exchange(firstScene, {});
  }
  const std::string& Edition() const override { return edition; }
  const std::string& Failure() const override { return failure; }
  // A failure overrides the code given to `quit`.
  int ExitCode() const override { return failure.empty() ? exitCode : 1; }

 private:
  // Gives, for example, "door.txt:12: the condition isn't true", followed by `covered` if a press
  // went astray.
  void Fail(const std::string& why) { failure = file + ":" + std::to_string(line) + ": " + why + covered; }

  struct Deed { int line; ScriptDeed run; };

  // Stores the current line with the deed. All deeds of one command, such as the press, waits and
  // release of `tap`, thus report the same line.
  void Until(ScriptDeed run) { deeds.push_back({line, std::move(run)}); }
  void Do(std::function<void()> run) {
    Until([run = std::move(run)] { run(); return true; });
  }
  // `Wait(1)` returns false at its first call and true at the second, so exactly one step passes
  // in between. With 0, the next deed follows at once.
  void Wait(int steps) {
    Until([steps]() mutable { return steps-- <= 0; });
  }

  void ReadLine(std::string_view text) {
    if (const auto start = text.find_first_not_of(" \t\r"); start == text.npos || text[start] == '#') return;
    ScriptWords words(text);
    const std::string command = words.Next("a command");
    static const std::map<std::string, void (ScriptPlayer::*)(ScriptWords&), std::less<>> commands{
        {"press", &ScriptPlayer::Press}, {"move", &ScriptPlayer::Move}, {"release", &ScriptPlayer::Release},
        {"tap", &ScriptPlayer::Tap}, {"drag", &ScriptPlayer::Drag}, {"key", &ScriptPlayer::PressKey},
        {"type", &ScriptPlayer::Type}, {"scroll", &ScriptPlayer::Scroll}, {"wait", &ScriptPlayer::ReadWait},
        {"expect", &ScriptPlayer::Expect}, {"edition", &ScriptPlayer::ReadEdition}, {"load", &ScriptPlayer::Load}, {"screenshot", &ScriptPlayer::Screenshot},
        {"state", &ScriptPlayer::State}, {"log", &ScriptPlayer::LogLine}, {"seed", &ScriptPlayer::Seed},
        {"quit", &ScriptPlayer::Quit}, {"hear", &ScriptPlayer::Hear}};
    const auto found = commands.find(command);
    const auto added = AddedCommands().find(command);
    // A built-in command wins over an added one of the same name.
    if (found != commands.end()) (this->*found->second)(words);
    else if (added != AddedCommands().end()) Until(added->second(words));
    else throw std::runtime_error("there is no command \"" + command + "\"");
    words.End();
  }

  // Finger commands. After each one, a step passes in which the game sees it.

  void Put(int finger, TouchPhase phase, Vec2 position) {
    // Remembers the position, because `move` and `release` don't say where the finger is.
    fingers[finger] = position;
    Input::Finger(finger, phase, position);
  }
  Vec2 Finger(int finger) const {
    const auto at = fingers.find(finger);
    if (at == fingers.end()) throw std::runtime_error("finger " + std::to_string(finger) + " isn't pressed");
    return at->second;
  }
  void AddPress(int finger, const ScriptPlace& place) {
    Do([=, this] {
      Vec2 at = place.OnScreen();
      if (const auto cover = place.CoveredBy(at); !cover.empty()) covered = " (possible cause: in line " + std::to_string(line) + ": " + cover + ")";
      Put(finger, TouchPhase::Began, at);
    });
    Wait(1);
  }
  /// Moves a finger to a place in even steps. If the place is an object that moves meanwhile, the finger doesn't follow.
  void AddMove(int finger, const ScriptPlace& place, int steps) {
    // Both ends are determined at the first call, when the finger is already down. With 2 steps,
    // the finger goes halfway at the first call and arrives at the second. The third call returns
    // true, so the game has a step to see the last position.
    Until([=, this, from = Vec2{}, to = Vec2{}, done = 0]() mutable {
      if (done == 0) {
        from = Finger(finger);
        to = place.OnScreen();
      }
      if (done == steps) return true;
      Put(finger, TouchPhase::Moved, Lerp(from, to, float(++done) / steps));
      return false;
    });
  }
  void AddRelease(int finger) {
    Do([=, this] {
      // Throws if the finger isn't pressed, before anything is sent to the game.
      Input::Finger(finger, TouchPhase::Ended, Finger(finger));
      fingers.erase(finger);
    });
    Wait(1);
  }

  void Press(ScriptWords& words) {
    const int finger = int(words.Option("finger", 0));
    AddPress(finger, ScriptPlace::Parse(words.Next("a spot, such as an object or world:1.5,2")));
  }
  void Move(ScriptWords& words) {
    // Without "in", the time is 0. At least one step is needed, or `AddMove` would finish without
    // moving the finger.
    const int finger = int(words.Option("finger", 0)), steps = std::max(1, StepsIn(words.Option("in", 0)));
    AddMove(finger, ScriptPlace::Parse(words.Next("a spot, such as an object or world:1.5,2")), steps);
  }
  void Release(ScriptWords& words) { AddRelease(int(words.Option("finger", 0))); }
  void Tap(ScriptWords& words) {
    const int finger = int(words.Option("finger", 0));
    AddPress(finger, ScriptPlace::Parse(words.Next("a spot, such as an object or world:1.5,2")));
    // Together with the wait in `AddPress`, the finger stays down for 3 steps.
    Wait(2);
    AddRelease(finger);
  }
  void Drag(ScriptWords& words) {
    const int finger = int(words.Option("finger", 0)), steps = std::max(1, StepsIn(words.Option("in", 0.3f)));
    AddPress(finger, ScriptPlace::Parse(words.Next("the spot where the finger begins")));
    if (!words.Take("to")) throw std::runtime_error("\"to\" is missing between the two spots");
    AddMove(finger, ScriptPlace::Parse(words.Next("the spot where the finger goes")), steps);
    Wait(3);  // the finger rests before it is lifted, or the game would throw the dragged thing
    AddRelease(finger);
  }

  void PressKey(ScriptWords& words) {
    const std::string name = words.Next("the name of a key");
    const auto key = ParseEnum<Key>(name, true);
    if (!key || *key == Key::Count) throw std::runtime_error("there is no key \"" + name + "\"");
    // With neither word, the key is pressed and released one step later. "down" leaves it pressed
    // until a later line with "up".
    const bool down = words.Take("down"), up = !down && words.Take("up");
    if (!up) Do([=] { Input::SetKey(*key, true); }), Wait(1);
    if (!down) Do([=] { Input::SetKey(*key, false); }), Wait(1);
  }
  void Type(ScriptWords& words) {
    Do([text = words.Next("a text")] { Input::Type(text); });
    Wait(1);
  }
  void Scroll(ScriptWords& words) {
    Do([by = words.NextNumber("how far to turn the wheel, such as -1")] { Input::Scroll(by); });
    Wait(1);
  }

  // Waiting and checking

  void ReadWait(ScriptWords& words) {
    if (!words.Take("until")) {
      const float amount = words.NextNumber("a number of seconds or steps");
      Wait(words.Take("steps") ? int(amount) : StepsIn(amount));
      return;
    }
    const int limit = StepsIn(words.Option("limit", 10));
    // `waited` lives in the deed and counts the failed checks. With a limit of 3 steps, the
    // condition is checked 4 times, the last time after 3 steps have passed. An empty text from
    // the condition means that it is true; otherwise the text ends up in the failure message.
    Until([condition = ParseCondition(words), limit, waited = 0]() mutable {
      std::string is;
      try { is = condition(); }
      catch (const std::exception& e) { is = e.what(); }  // the object may still appear, so this is no failure yet
      if (is.empty()) return true;
      if (waited++ < limit) return false;
      throw std::runtime_error("the condition didn't become true in time: " + is);
    });
  }
  // Checks just once. Unlike in `wait until`, an exception from the condition, such as for an
  // absent object, is a failure right away.
  void Expect(ScriptWords& words) {
    Do([condition = ParseCondition(words)] {
      const std::string is = condition();
      if (!is.empty()) throw std::runtime_error("the condition isn't true: " + is);
    });
  }

  // Other commands

  void ReadEdition(ScriptWords& words) {
    // `edition` itself adds no deed, so a `load` right after it can still provide the first scene.
    if (!deeds.empty() || !edition.empty()) throw std::runtime_error("\"edition\" must be the first command of the script");
    edition = words.Next("the name of an edition");
  }
  void Load(ScriptWords& words) {
    const std::string name = words.Next("the name of a scene");
    // Only a scene loaded before all other deeds can be the first one. The deed is added
    // nevertheless, and does the loading if nobody calls `TakeFirstScene`. An unknown name isn't
    // remembered, so it fails when the deed runs.
    if (deeds.empty() && Scenes::Exists(name)) firstScene = name;
    Do([name] {
      if (!Scenes::Load(name)) throw std::runtime_error("can't load the scene " + name);
    });
    Wait(1);
  }
  void Screenshot(ScriptWords& words) {
    // The name is checked while the script is being read, but the picture is taken when the deed
    // runs.
    Do([name = NextFileName(words)] {
      if (!DrawEngine::Running()) throw std::runtime_error("can't take a picture, as the game isn't drawn. Drawing needs OpenGL");
      const std::string file = OutputFile(name, ".png");
      if (!SavePng(Screen::Capture(), file)) throw std::runtime_error("can't write " + file);
    });
  }
  void State(ScriptWords& words) {
    const std::string path = words.Next("an object");
    Do([path, name = NextFileName(words)] {
      const std::string file = OutputFile(name, ".json");
      if (!Files::Write(file, StateOf(FindForScript(path)).Write() + "\n")) throw std::runtime_error("can't write " + file);
    });
  }
  void LogLine(ScriptWords& words) {
    Do([text = words.Rest()] { Tell(text); });
  }
  void Hear(ScriptWords& words) {
    // The file name comes first in the line, then the optional "without" and its text.
    const std::string name = NextFileName(words), without = words.Take("without") ? words.Next("the beginning of the sounds' names") : "";
    Do([=] { SoundEngine::Record(OutputFile(name, ".wav"), without); });
  }
  void Seed(ScriptWords& words) {
    Do([seed = words.NextNumber("a whole number")] { Random::Seed(static_cast<std::uint64_t>(seed)); });
  }
  // Lines after `quit` are still read, so a mistake in them makes `Parse` fail. Their deeds are
  // dropped only when this one runs.
  void Quit(ScriptWords& words) {
    const int code = words.Empty() ? 0 : int(words.NextNumber("an exit code"));
    Do([=, this] {
      exitCode = code;
      deeds.resize(1);  // removes all but the first entry, which is this running function
    });
  }

  // While `firstScene` isn't empty, the first deed in the queue is the one that loads it.
  std::string file, failure, firstScene, edition;
  // Describes the last press that hit another object than the script meant. Failure messages include it as a possible cause.
  std::string covered;
  // `line` is the line being read during `Read`, and the line of the running deed during `Step`.
  int line = 1, exitCode = 0;
  std::deque<Deed> deeds;
  // The last position of each finger that is down. `release` removes the entry.
  std::map<int, Vec2> fingers;
};

// Returns null if a line can't be read, with the reason in `error` unless that is null.
std::unique_ptr<Script> Script::Parse(std::string_view text, std::string fileName, std::string* error) {
  auto script = std::make_unique<ScriptPlayer>(std::move(fileName));
  if (script->Read(text)) return script;
  if (error) *error = script->Failure();
  return nullptr;
}

// Must be called before `Parse`, which looks up the names. `read` is called once for each line
// with this command, and the deed it returns is then called before each step until it returns
// true. Adding a name again replaces the earlier function.
void Script::AddCommand(std::string name, ScriptDeed (*read)(ScriptWords& words)) {
  AddedCommands()[std::move(name)] = read;
}

void Script::Tell(const std::string& line) {
  if (alsoPrints) std::fprintf(stderr, "%s\n", line.c_str());
  Log::Info(line);
}

const std::string& Script::OutputFolder() { return outputFolder; }
void Script::SetOutputFolder(std::string folder) { outputFolder = std::move(folder); }

}  // namespace engine

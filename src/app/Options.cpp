/*
 * Turns the command line into an Options value, or into an error message. Two tables map each word
 * to the field it sets, so a new option needs an entry in one of them and a line in the help text.
 * Values are checked after the whole line has been read, so the order of the options doesn't
 * matter.
 */
#include "app/Options.h"

#include <algorithm>
#include <cstdio>
#include <map>

namespace {

bool ReadSize(const std::string& text, engine::Vec2& size) {
  int width = 0, height = 0, end = 0;
  // %n stores how many characters were read and isn't counted in the result. "1280x720" gives 2
  // and 8, which is its length, while "1280x720p" also gives 8 but has 9 characters and is
  // refused. At most five characters are read per number, so neither can overflow an int.
  if (std::sscanf(text.c_str(), "%5dx%5d%n", &width, &height, &end) != 2 || end != int(text.size())) return false;
  size = {float(width), float(height)};
  return width >= 16 && height >= 16 && width <= 16384 && height <= 16384;
}

/// Allows only small letters and digits, as folders are named after editions.
bool IsEditionName(const std::string& name) {
  return !name.empty() && std::ranges::all_of(name, [](char c) { return (c >= 'a' && c <= 'z') || (c >= '0' && c <= '9'); });
}

}  // namespace

std::optional<Options> Options::Parse(int count, char** arguments, std::string& error) {
  Options o;
  const std::map<std::string, bool*> switches{{"check", &o.check}, {"defaults", &o.defaults}, {"--menu", &o.menu}, {"--help", &o.help}, {"-h", &o.help},
      {"--window", &o.window}, {"--developer", &o.developer}, {"--full-screen", &o.fullScreen}, {"--silent", &o.silent}, {"--log", &o.log}};
  std::string size;
  const std::map<std::string, std::string*> texts{{"--script", &o.script}, {"--out", &o.output}, {"--data", &o.data},
      {"--scene", &o.scene}, {"--backend", &o.backend}, {"--edition", &o.edition}, {"--size", &size}};
  // Starts at 1, as the first argument is the program's name. If an option is repeated, its last
  // value counts.
  for (int i = 1; i < count; ++i) {
    const std::string word = arguments[i];
    if (auto found = switches.find(word); found != switches.end()) {
      *found->second = true;
    } else if (auto text = texts.find(word); text != texts.end()) {
      // Takes the next word as the value whatever it looks like, even if it begins with "--".
      if (++i == count) return error = word + " needs a value after it", std::nullopt;
      *text->second = arguments[i];
    } else {
      return error = "unknown option: " + word, std::nullopt;
    }
  }
  if (!size.empty() && !ReadSize(size, o.size)) return error = "a size must look like 1280x720, with 16 to 16384 pixels per side, not like " + size, std::nullopt;
  // Checks only the spelling, so "Ostrel" fails because of its capital letter. Whether the edition
  // exists is decided later, in Game::Run.
  if (!IsEditionName(o.edition)) return error = "an edition's name has only small letters and digits", std::nullopt;
  return o;
}

const char* Options::Help() {
  return R"(vesk                    starts the game
vesk check              looks for mistakes in all assets and places, and lists them
vesk defaults           generates the files that are made from the scenes, such as the first save (docs/places.md)
vesk --script NAME      runs a play script from assets/scripts, or any file, without a window (docs/play-scripts.md)

  --menu                adds the four games to the desktop's menu, or removes them if they are there
  --window              shows the game in a window while a script plays
  --out FOLDER          writes the pictures and other files of scripts to this folder
  --size 1280x720       sets the size of the window or the pictures, in pixels
  --full-screen         fills the screen. The key F11 switches this on and off
  --scene NAME          begins in this scene
  --edition NAME        chooses the game: ostrel, quorra, belvane or lurra
  --data FOLDER         keeps the saved games in this folder
  --backend URL         uses this server in place of the real one, for tests with tools/backend
  --developer           shows the testers' menu, and prints all log messages
  --silent              plays no sound
  --log                 prints all log messages while a script plays, not only warnings and errors
)";
}

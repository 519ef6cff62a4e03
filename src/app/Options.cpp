#include "app/Options.h"

#include <algorithm>
#include <cstdio>
#include <map>

namespace {

bool ReadSize(const std::string& text, engine::Vec2& size) {
  int width = 0, height = 0, end = 0;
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
  for (int i = 1; i < count; ++i) {
    const std::string word = arguments[i];
    if (auto found = switches.find(word); found != switches.end()) {
      *found->second = true;
    } else if (auto text = texts.find(word); text != texts.end()) {
      if (++i == count) return error = word + " needs something behind it", std::nullopt;
      *text->second = arguments[i];
    } else {
      return error = "not understood: " + word, std::nullopt;
    }
  }
  if (!size.empty() && !ReadSize(size, o.size)) return error = "a size looks like 1280x720, not " + size, std::nullopt;
  if (!IsEditionName(o.edition)) return error = "an edition's name has only small letters and digits", std::nullopt;
  return o;
}

const char* Options::Help() {
  return R"(vesk                    plays the game
vesk check              looks for mistakes in the assets, the things and the places
vesk defaults           makes the places' first save and their ways back from the scenes (docs/places.md)
vesk --script NAME      plays a script of assets/scripts, or any file, without a window (docs/play-scripts.md)

  --menu                puts the four games into the desktop's menu, or takes them out again
  --window              shows the script's play in a window
  --out FOLDER          where scripts put pictures and states
  --size 1280x720       of the window or the pictures, in pixels
  --full-screen         fills the screen; F11 changes it
  --scene NAME          begins in this scene
  --edition NAME        which game of the family: ostrel, quorra, belvane or lurra
  --data FOLDER         keeps saved games there
  --backend URL         asks this server for the framework's settings (tools/backend)
  --developer           switches on what is only for developers
  --silent              without sound
  --log                 shows all that a script's game notes, not only its complaints
)";
}

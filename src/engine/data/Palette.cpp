/*
 * Finds colors by name in a palette that is read from a JSON file at the first look-up, and again
 * after Unload(). Texts that start with "#" are parsed directly.
 */
#include "engine/data/Palette.h"

#include <map>
#include <optional>

#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"

namespace engine {
namespace {

using Colors = std::map<std::string, Color, std::less<>>;
std::optional<Colors> colors;

void Collect(const Json& json) {
  for (auto& [name, value] : json.Members()) {
    Color color;
    // A value that isn't a color is searched as a group. If a name occurs in several groups, the
    // first one counts.
    if (Color::Parse(value.Text(), color)) colors->emplace(name, color);
    else Collect(value);
  }
}

void Read() {
  // Comes first, so a missing or broken file leaves an empty palette and isn't read again for each
  // look-up.
  colors.emplace();
  const std::string file = Resources::Folder() + "data/palette.json";
  if (!Files::Exists(file)) return;
  std::string error;
  if (auto json = Json::ReadFile(file, &error)) Collect(*json);
  else Log::Error(Resources::ShownName(error));
}

}  // namespace

bool Palette::Find(std::string_view text, Color& color) {
  if (text.starts_with('#')) return Color::Parse(text, color);
  if (!colors) Read();
  const auto at = colors->find(text);
  if (at != colors->end()) color = at->second;
  return at != colors->end();
}

void Palette::Unload() { colors.reset(); }

}  // namespace engine

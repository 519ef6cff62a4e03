/*
 * Keeps the list of newer furniture up to date. Note compares three sources for each built place:
 * the older list in AreaNumbers, the pieces now in the scene file, and the pieces already in
 * LaterPieces.json. It then writes the last of these anew as text, with the new pieces added.
 */
#include "devtools/LaterPieces.h"

#include <algorithm>
#include <utility>

#include "devtools/GameCheck.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/objects/SceneBuilder.h"
#include "engine/objects/SleepingScene.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/save/AreaNumbers.h"

namespace QX::Vesk::Core {
namespace {

std::string FileOfLaterPieces() { return Resources::Folder() + "data/" + LaterPieces::location + ".json"; }

LaterPieces::Pieces PiecesOf(const std::string& place) {
  LaterPieces::Pieces pieces;
  const auto file = SceneFile::Read(Resources::Folder(), place, nullptr);
  if (!file) return pieces;
  const SleepingScene scene(*file);
  for (auto* piece : scene.FindAll<SaveableObjectStatic>()) {
    piece->RefreshStaticID(false);
    const std::string path = piece->Path(), below = "/" + place + "/";
    // In the place "House", the path "/House/Kitchen/Chair" becomes "Kitchen/Chair". A piece
    // outside the place's root object is kept with an empty path.
    pieces[piece->UniqueDataID()] = path.starts_with(below) ? path.substr(below.size()) : "";
  }
  return pieces;
}

}  // namespace

LaterPieces::Pieces LaterPieces::In(const std::string& place) {
  Pieces pieces;
  // If the file can't be read, the result is empty, and Note starts a new list.
  if (const auto known = Json::ReadFile(FileOfLaterPieces()))
    for (auto& [id, name] : (*known)[place].Members()) pieces[id] = name.Text();
  return pieces;
}

void LaterPieces::Note() {
  const auto numbers = AreaNumbers::Load();
  if (!numbers) return;
  std::string text;
  for (const int id : GameCheck::BuiltPlaces()) {
    const std::string place = ItemTypeHelper::GetSceneName(id);
    const auto& first = numbers->places[place];
    const Pieces now = PiecesOf(place);
    Pieces later = In(place);
    const auto isThere = [&](auto& piece) { return now.contains(piece.first); };
    // If the scene can't be read, `now` is empty, so nothing is added and the listed pieces stay
    // as they are. Inserting doesn't replace an id that is already listed, so its noted path
    // stays, too.
    if (std::ranges::all_of(first, isThere) && std::ranges::all_of(later, isThere))
      for (auto& piece : now) if (!first.contains(piece.first)) later.insert(piece);
    if (later.empty()) continue;
    text += (text.empty() ? "" : ",\n") + ("  " + Json(place).Write(-1)) + ": {";
    // The map is sorted by id, so the same pieces always give the same text.
    for (bool isFirst = true; auto& [piece, name] : later)
      text += std::string(std::exchange(isFirst, false) ? "\n    " : ",\n    ") + Json(piece).Write(-1) + ": " + Json(name).Write(-1);
    text += "}";
  }
  text = "// Furniture that is newer than AreaNumbers.json, with its ids in saves. \"vesk check\" adds new furniture to this list. docs/saves.md\n"
         "// explains when to delete a line.\n{\n" + text + "\n}\n";
  // Leaves the file untouched if nothing has changed.
  if (Files::Read(FileOfLaterPieces()) != text) Files::Write(FileOfLaterPieces(), text);
}

}  // namespace QX::Vesk::Core

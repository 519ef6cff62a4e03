/*
 * Keeps the name of the running edition and, once asked for, the data read from its JSON file.
 * Selecting another edition only drops the old data; the next access loads the new file. Titles,
 * the game and the main place are all read through this one cached object, so they belong to the
 * same edition.
 */
#include "game/core/scenes/VeskGameName.h"

#include <optional>

#include "QXBase/QXBaseLanguage.h"
#include "engine/data/Asset.h"
#include "engine/data/Describe.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/objects/Description.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {
namespace {
// Empty until the first Data() call and after each change of `edition`. Both must change together,
// or the old edition's data would stay in use.
std::optional<VeskGameNameData> data;
std::string edition = "Ostrel";
}  // namespace

VeskGameNameData::VeskGameNameData() : GameName(Games::Shared) {}

void VeskGameNameData::Describe(Description& d) {
  d("GameName", GameName)("MainSceneID", MainSceneID)("LocalisedTextDictionary", LocalisedTextDictionary);
}

const VeskGameNameData& VeskGameName::Data() {
  if (!data) data = VeskGameNameDataLoader().Load(edition);
  // The reference is valid only until SelectEdition() or ResetStatics() drops the data.
  return *data;
}

std::string VeskGameName::GetTitleText(QXBaseLanguage language) {
  const auto& titles = Data().LocalisedTextDictionary;
  // A missing title and an empty one are treated alike: both lead on to English, and then to an
  // empty text.
  for (auto l : {language, QXBaseLanguage::English})
    if (auto found = titles.find(l); found != titles.end() && !found->second.empty()) return found->second;
  return "";
}

std::string VeskGameName::IconOf(Games game) { return "ui/AppIcon" + (game == Games::Ostrel ? "" : NameOf(game)); }

bool VeskGameName::HasEdition(Games game) {
  return Resources::Exists(TextAsset::Info(), std::string(VeskGameNameDataLoader::FILE_PATH) + "/" + NameOf(game));
}

bool VeskGameName::SelectEdition(std::string_view name) {
  const auto game = ParseEnum<Games>(name, true);
  if (!game || !HasEdition(*game)) return false;
  // The name is taken from the enum, not from the caller, so that its spelling matches the file
  // that HasEdition() found.
  edition = NameOf(*game);
  data.reset();
  return true;
}

void VeskGameName::ResetStatics() {
  edition = "Ostrel";
  data.reset();
}

VeskGameNameData VeskGameNameDataLoader::Load(const std::string& edition) const {
  const auto text = Resources::Load<TextAsset>(std::string(FILE_PATH) + "/" + edition);
  // Without a file, the edition counts as Games::Shared with main place 0.
  return text ? ConvertStringData(text->text) : VeskGameNameData();
}

VeskGameNameData VeskGameNameDataLoader::ConvertStringData(const std::string& jsonInText) const {
  VeskGameNameData read;
  const auto complain = [](const std::string& what) {
    Log::Error("QX.Vesk.Core.VeskGameNameDataLoader: failed to convert the data file. exception is " + what);
  };
  std::string error;
  // Broken JSON leaves all defaults. In readable JSON, each problem is logged with its line.
  if (const auto json = Json::Parse(jsonInText, &error))
    FromJson(read, *json, [&](int line, const std::string& what) { complain("line " + std::to_string(line) + ": " + what); });
  else complain(error);
  return read;
}

}  // namespace QX::Vesk::Core

/*
 * Brings the text of a save up to the current layout before it is read as JSON. TryParseSaveData()
 * fills the static parser list on first use, and ParseToTargetVersion() then finds the version in
 * the text and runs the parsers from that index to the end, each on the result of the one before.
 * All steps work on plain text, so they depend on how the file is spelt.
 */
#include "game/core/scenes/save/SaveDataParseManager.h"

#include <charconv>

#include "engine/data/Log.h"
#include "engine/data/Numbers.h"
#include "engine/time/Time.h"

namespace QX::Vesk::Core {
using engine::Log;
using engine::Time;

std::string SaveDataParserV1::ImplementNameSpaces(std::string source) {
  // Old and new names of classes. The misspelt names are right, as old saves contain them.
  static constexpr const char* renames[][2] = {
      {"ItemSaveData", "QX.Vesk.Core.ItemSaveData"},
      {"DrinkableSaveData", "QX.Vesk.Core.DrinkableSaveData"},
      {"OstrelHouse1Sofa+OstrelHouse1SofaSaveData", "QX.Vesk.Ostrel.OstrelHouse1SofaSaveData"},
      {"AnimalSaveData", "QX.Vesk.Core.AnimalSaveData"},
      {"AnimalGlassesSaveData", "QX.Vesk.Core.AnimalGlassesSaveData"},
      {"ConsumeableSaveData", "QX.Vesk.Core.ConsumeableSaveData"},
      {"OstrelHouse1PlateSaveData", "QX.Vesk.Ostrel.OstrelHouse1PlateSaveData"},
      {"OstrelHouse1ForkSaveData", "QX.Vesk.Ostrel.OstrelHouse1ForkSaveData"},
      {"RadioSaveData", "QX.Vesk.Ostrel.RadioSaveData"},
      {"BookSavaData", "QX.Vesk.Core.BookSaveData"},
      {"WearableSaveData", "QX.Vesk.Core.WearableSaveData"},
      {"OstrelHouse1WashingMachine+OstrelHouse1WashingMachineData", "QX.Vesk.Ostrel.OstrelHouse1WashingMachineData"},
      {"AnimalHatSaveData", "QX.Vesk.Core.AnimalHatSaveData"},
      {"CameraSaveData", "QX.Vesk.Core.CameraSaveData"},
      {"ToyBallSaveData", "QX.Vesk.Ostrel.ToyBallSaveData"},
      {"ToothbrushSaveData", "QX.Vesk.Ostrel.ToothbrushSaveData"},
      {"DockData", "QX.Vesk.Core.DockData"},
  };
  Log::Info("Start implementing namespaced at " + engine::Numbers::Write(Time::Real()));
  // The search is literal: a type tag with other spacing around the colon isn't found, and its
  // name stays as it is.
  const std::string tag = "\"$type\": \"";
  std::string text;
  size_t from = 0;
  for (size_t at; (at = source.find(tag, from)) != source.npos;) {
    at += tag.size();
    text.append(source, from, at - from);
    // Without a closing quote, the name reaches to the end of the text, and the loop ends after
    // it.
    const size_t end = std::min(source.find('"', at), source.size());
    std::string name = source.substr(at, end - at);
    // Compares whole names, so a name that already has its namespace passes unchanged, and a
    // second run changes nothing.
    for (auto& [old, now] : renames)
      if (name == old) {
        name = now;
        break;
      }
    text += name;
    // Stops at the closing quote, which is copied with the next stretch of text.
    from = end;
  }
  text.append(source, from);
  Log::Info("Finished implementing namespaced at " + engine::Numbers::Write(Time::Real()));
  return text;
}

std::vector<std::unique_ptr<SaveDataParser>> SaveDataParseManager::parsers;

void SaveDataParseManager::SetUpParsers() {
  parsers.clear();
  parsers.push_back(std::make_unique<SaveDataParserV1>());
}

std::string SaveDataParseManager::TryParseSaveData(std::string source) {
  if (parsers.empty()) SetUpParsers();
  return ParseToTargetVersion(std::move(source));
}

std::string SaveDataParseManager::ParseToTargetVersion(std::string source) {
  // With one parser, version 0 runs parsers[0], while version 2 starts past the end and returns
  // the text unchanged. The cast is valid because GetDataVersion() never returns a negative
  // number.
  for (size_t version = static_cast<size_t>(GetDataVersion(source)); version < parsers.size(); ++version)
    source = parsers[version]->Parse(source);
  return source;
}

// Reads the number after the first occurrence of the tag: `"dataVersionNo": 2` gives 2. A missing
// tag means an old save and gives 0 silently. A negative, overflowing or missing number is logged
// and also gives 0, so all parsers run.
int SaveDataParseManager::GetDataVersion(const std::string& source) {
  const size_t tag = source.find(versionDataTag);
  if (tag == source.npos) return 0;
  const size_t at = source.find_first_not_of("\": \t\r\n", tag + std::string_view(versionDataTag).size());
  int version = 0;
  if (at != source.npos && std::from_chars(source.data() + at, source.data() + source.size(), version).ec == std::errc() &&
      version >= 0)
    return version;
  Log::Error("Problem reading savedata version : there is no number after " + std::string(versionDataTag));
  return 0;
}

}  // namespace QX::Vesk::Core

/*
 * Compares what the assets offer with what occurs in the scenes of the built places. First, Met
 * collects field values, things and their looks from these scenes. Then UnmetThings checks four
 * sources against it: the catalogues, the looks of the things that were met, the template files
 * and the instrument sounds. What is absent from both Met and `Exceptions` becomes a line of the
 * report. Hair colours and dishes are a special case: they follow from friends and food that were
 * met, and are added to Met along the way.
 */
#include "devtools/UnmetThings.h"

#include <algorithm>
#include <filesystem>
#include <map>
#include <set>

#include "devtools/GameCheck.h"
#include "engine/data/Asset.h"
#include "engine/data/Describe.h"
#include "engine/objects/SceneBuilder.h"
#include "engine/objects/Scenes.h"
#include "engine/objects/SleepingScene.h"
#include "game/core/items/ItemBase.h"
#include "game/core/items/ItemFactory.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

namespace QX::Vesk::Core {
namespace {

using Names = std::set<std::string>;

/// A list in an asset, such as all hats. The member `key` identifies each element; null: the index does. Things store this key or
/// index in `field`.
struct Catalogue {
  const char *asset, *list, *key, *field;
};
constexpr Catalogue Catalogues[]{
    {"Managers/PetVisualManager", "petSVGs", "petType", "petType"},
    {"Managers/PetVisualManager", "petNecklaces", nullptr, "necklaceType"},
    {"Managers/PlucheToyManager", "plucheSVGs", "plucheType", "plucheType"},
    {"Managers/BookManager", "listBookItemData", "bookType", "bookType"},
    {"Managers/FlowerManager", "listFlowerItemData", "flowerType", "flowerType"},
    {"Managers/WildAnimalManager", "listWildAnimalData", "type", "wildAnimalType"},
    {"Managers/BalloonManager", "listBalloonItemData", "balloonType", "balloonType"},
    {"Managers/ToyBallManager", "toyBallSVGs", "toyBallType", "toyBallType"},
    {"Managers/FoodManager", "foodItemData", "foodType", "foodType"},
    {"Managers/AnimalVisualManagement/AnimalPartManager", "animalSVGs", "animalType", "animalType"},
    {"Managers/AnimalVisualManagement/AnimalPartManager", "costumes", "costumeType", "costumeType"},
    {"Managers/AnimalVisualManagement/AnimalPartManager", "animalGlassesList/visuals", nullptr, "glassType"},
    {"Managers/AnimalVisualManagement/AnimalPartManager", "animalHatList/visuals", nullptr, "hatType"},
    {"Managers/AnimalVisualManagement/AnimalPartManager", "hairColors/hairColors", "type", "color"},
};

/// Assets that needn't occur in any place, with the reason.
const std::map<std::string, const char*> Exceptions{
    {"GameItems/Quorra/PetStore/PetPoop", "pets make it"},
    {"GameItems/Shared/ItemBlot", "spilt food leaves it"},
    {"GameItems/Shared/ItemFlower", "every flower has a template of its own"},
    {"color PigOchre", "for the hair of pigs, and ours are bald"},
    {"BGM_Instrument_Piano", "no friend can hold one: fingers play it key by key"},
    {"BGM_Instrument_ElectricPiano", "the same"},
    {"BGM_Instrument_OrganNormal", "the same"},
    {"BGM_Instrument_OrganUnderwater", "the same"},
    {"BGM_Instrument_RedDrum", "it stands on the ground and is beaten by hand"},
};

/// Everything that occurs in the scenes of the places.
struct Met {
  std::map<std::string, Names> fields;                   ///< the values of each field, by its name
  std::map<std::string, std::pair<int, Names>> looks;    ///< for each template: how many looks it has, and which of them occur
  Names items;                                           ///< the templates of all things

  void Add(const std::string& scene);
  void AddItem(const std::string& name, const Json& said);
  bool Has(const std::string& field, const std::string& value) const {
    const auto found = fields.find(field);
    return found != fields.end() && found->second.contains(value);
  }
};

// Makes numbers and text comparable: an index stored as 3 matches the name "3" that UnmetThings
// makes by counting.
std::string AsText(const Json& value) { return value.IsNumber() ? std::to_string(value.Int()) : value.Text(); }

void Met::Add(const std::string& scene) {
  // A scene that doesn't exist adds nothing, so a place needn't have both scenes that UnmetThings
  // asks for.
  const auto file = Scenes::Exists(scene) ? SceneFile::Read(Resources::Folder(), scene, nullptr) : nullptr;
  if (!file) return;
  const SleepingScene asleep(*file);
  for (auto* component : asleep.FindAll<Component>()) {
    const Json said = ToJson(*component);
    // Values are filed by field name alone, whatever component holds them. Empty text is left out,
    // so it never counts as met.
    for (auto& [field, value] : said.Members())
      if (const std::string text = AsText(value); !text.empty()) fields[field].insert(text);
    if (auto* item = dynamic_cast<ItemBase*>(component)) AddItem(ItemFactory::ItemPath(item->ItemId()), said);
  }
}

void Met::AddItem(const std::string& name, const Json& said) {
  items.insert(name);
  // Without `svgIndex` the thing has no looks to compare, but still counts as met.
  const Json* index = said.Find("svgIndex");
  if (!index) return;
  // Things of one template share this entry: the longest list sets the number of looks, and each
  // thing adds the one it shows. Lists of 3 and 5 pictures mean 5 looks.
  auto& [count, shown] = looks[name];
  for (auto& [field, list] : said.Members())
    if (field == "svgList" || field.ends_with("SvgList")) count = std::max(count, list.Count());
  shown.insert(AsText(*index));
}

// For "animalHatList/visuals", takes `animalHatList` and then calls itself for `visuals` inside
// it.
const Json& ListIn(const Json& asset, std::string_view path) {
  const size_t slash = path.find('/');
  return slash == path.npos ? asset[path] : ListIn(asset[path.substr(0, slash)], path.substr(slash + 1));
}

/// Adds the hair colours of all friends who are in any place.
void AddHair(Met& met, const Json& friends) {
  for (auto& one : friends["animalSVGs"].Items())
    if (met.Has("animalType", one["animalType"].Text())) met.fields["color"].insert(one["defaultHairColor"].Text());
}

/// Adds all dishes that can be made from food that is in any place.
void AddDishes(Met& met, const Json& food) {
  // Repeats until a round adds nothing, since a dish can be an ingredient of another. Say A and B
  // are met, and C + A = D is listed before A + B = C: round one adds C, round two D, and round
  // three ends the loop.
  for (size_t known = 0; known != met.fields["foodType"].size();) {
    known = met.fields["foodType"].size();
    for (auto& pair : food["foodCombinationData"].Items())
      if (met.Has("foodType", pair["foodType1"].Text()) && met.Has("foodType", pair["foodType2"].Text()))
        met.fields["foodType"].insert(pair["resultType"].Text());
  }
}

}  // namespace

std::vector<std::string> UnmetThings() {
  Met met;
  for (int place : GameCheck::BuiltPlaces())
    for (const char* part : {"", "Items"}) met.Add(ItemTypeHelper::GetSceneName(place) + part);

  std::vector<std::string> unmet;
  // An exception has to be spelled exactly as the name reported here, such as "color PigOchre"
  // with the field in front.
  const auto report = [&](const std::string& name) {
    if (!Exceptions.contains(name))
      unmet.push_back("no place contains " + name +
                      ". Add it to a place's list of things, or write the reason why it is missing into UnmetThings.cpp");
  };
  for (auto& catalogue : Catalogues) {
    const Json asset = Json::ReadFile(Resources::Folder() + "data/" + catalogue.asset + ".json").value_or(Json());
    // These additions have to come before the entries are checked, or mixed dishes and hair
    // colours would be reported. Several catalogues share an asset, but repeating the additions
    // changes nothing, as Met holds sets.
    if (asset.Has("foodCombinationData")) AddDishes(met, asset);
    if (asset.Has("hairColors")) AddHair(met, asset);
    int number = 0;
    for (auto& entry : ListIn(asset, catalogue.list).Items()) {
      const std::string name = catalogue.key ? entry[catalogue.key].Text() : std::to_string(number++);
      if (!met.Has(catalogue.field, name)) report(std::string(catalogue.field) + " " + name);
    }
  }
  // Looks count from 0: with 3 looks of which 0 and 2 occur, look 1 is reported.
  for (auto& [item, looks] : met.looks)
    for (int look = 0; look < looks.first; ++look)
      if (!looks.second.contains(std::to_string(look))) report(item + " " + std::to_string(look));

  namespace fs = std::filesystem;
  const fs::path templates = Resources::Folder() + "templates/";
  for (auto& entry : fs::recursive_directory_iterator(templates / "GameItems")) {
    // Turns the file's path into the form of `items`: relative to the templates, without
    // extension, and with forward slashes on any system.
    const std::string name = entry.path().lexically_relative(templates).replace_extension().generic_string();
    if (entry.is_regular_file() && !met.items.contains(name)) report(name);
  }
  const std::string loop = "BGM_Instrument_";
  for (auto& entry : fs::directory_iterator(Resources::Folder() + "data/sounds"))
    if (const std::string name = entry.path().stem().string(); name.starts_with(loop) && !met.Has("instrumentType", name.substr(loop.size()))) report(name);
  // Directory iterators have no fixed order, so sorting keeps the report the same between runs.
  std::ranges::sort(unmet);
  return unmet;
}

}  // namespace QX::Vesk::Core

/*
 * Looks for mistakes in the game's data and returns them as sentences. An empty list means that
 * none were found. GameCheck::Things goes through templates and data files without opening a
 * place. GameCheck::Place first reads the scene file of one place, then opens the place, steps the
 * loop until everything rests, and inspects the live objects. The helpers add to a list of
 * mistakes, and a Complaints object contributes the messages that came up meanwhile. The helpers
 * that call LocalSceneManager::Find() don't check its result, so they may run only after Open has
 * succeeded.
 */
#include "devtools/GameCheck.h"

#include <filesystem>
#include <map>
#include <set>

#include "common/sound/SoundPlayer.h"
#include "devtools/BelongingsCheck.h"
#include "devtools/MealCheck.h"
#include "devtools/PlaceInspector.h"
#include "devtools/PutBackCheck.h"
#include "devtools/SavesCheck.h"
#include "engine/data/Asset.h"
#include "engine/data/Complaints.h"
#include "engine/data/Describe.h"
#include "engine/data/LetterCase.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/Particles.h"
#include "engine/objects/Registry.h"
#include "engine/objects/SceneBuilder.h"
#include "engine/objects/Scenes.h"
#include "engine/objects/SleepingScene.h"
#include "engine/objects/Template.h"
#include "engine/time/Loop.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemFactory.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/portals/ScenePortal.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/props/SoundKey.h"
#include "game/core/scenes/props/TapAnimations.h"
#include "game/core/scenes/props/TapAnswer.h"
#include "game/core/scenes/save/SaveData.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

// In steps of 1/60 second: longest time for loading a place, and time until everything in it rests.
constexpr int LongestLoad = 1200, UntilAllRests = 240;

using Mistakes = std::vector<std::string>;

void Append(Mistakes& to, Mistakes more) { to.insert(to.end(), more.begin(), more.end()); }

/// Reports an area's lists of accepted things if their filter is switched off, so that they have no effect. Also reports unknown
/// classes in the lists.
void CheckFilter(const std::string& where, ActionArea& area, Mistakes& mistakes) {
  // In this form the fields can be looked up by name, so one table can cover lists of different
  // types.
  const Json fields = ToJson(area);
  const auto lists = [&](const char* field) {
    const Json* list = fields.Find(field);
    // A list is in use if it has entries, and a field written as a single text if it isn't "None".
    // A missing field counts as unused.
    return list && (list->IsList() ? list->Count() > 0 : list->Text() != "None");
  };
  // Each row names a field, whether its filter is switched on, and the word that
  // acceptedItemFilterType needs for it. Several fields can depend on the same filter.
  const std::tuple<const char*, bool, const char*> filters[] = {
      {"acceptedItemSizes", area.IsFilteredBySize(), "Size"},
      {"acceptedItemTypes", area.IsFilteredByItemType(), "ItemType"},
      {"acceptedFoodItemTypes", area.IsFilteredByItemType(), "ItemType"},
      {"acceptedItems", area.IsFilteredByItemId(), "ItemId"},
      {"excludeItems", area.IsFilteredByItemId(), "ItemId"}};
  for (auto& [field, counts, filter] : filters)
    if (!counts && lists(field)) mistakes.push_back(where + ": " + area.Path() + " has " + field + ", which has no effect, as acceptedItemFilterType lacks " + filter);
  // Class names are checked whether or not the filter is on, as a misspelt one would match
  // nothing.
  if (const Json* names = fields.Find("acceptedItemTypes"))
    for (auto& name : names->Items())
      if (!Registry::Find(name.Text())) mistakes.push_back(where + ": " + area.Path() + " accepts the unknown class " + name.Text());
}

void CheckRecord(ItemDraggable& item, const std::string& where, Mistakes& mistakes) {
  const auto& record = item.GetSaveData()->GetClass();
  // Compares addresses, so a different class that is registered under the same name is reported
  // too. The item must have been initialized, as its save data is used without a check.
  if (Registry::Find(record.name) != &record)
    mistakes.push_back(where + ": the record class " + std::string(record.name) +
                       " isn't registered, so saves with such a record can't be read. Register the class in a Module.cpp");
}

void CheckThing(const std::string& name, Mistakes& mistakes) {
  const std::string where = "assets/templates/" + name + ".json";
  const auto original = Resources::Load<Template>(name);
  auto* item = original ? original->Get<ItemDraggable>() : nullptr;
  // Nothing below works without the item, so this is the only mistake reported for such a file.
  if (!item) {
    mistakes.push_back(where + " is no thing: the file is damaged, or its root object has no component derived from ItemDraggable");
    return;
  }
  // Catches an id that was copied along with a template. ItemPath gives one path for an id, so of
  // two templates with the same id at least one doesn't match.
  if (ItemFactory::ItemPath(item->ItemId()) != name)
    mistakes.push_back(where + ": its id " + std::to_string(item->ItemId()) + " belongs to " + ItemFactory::ItemPath(item->ItemId()));
  for (auto* area : original->Root().GetAllBelow<ActionArea>(Inactive::Include)) CheckFilter(where, *area, mistakes);
  for (auto& left : LeftOutOfLists(original->Root())) mistakes.push_back(where + ": " + left);
  // The checks of records and areas need an initialized item, so they work on a copy, and the
  // loaded template isn't initialized itself.
  auto* made = CopyWithOwner(*item);
  made->Initialize();
  CheckRecord(*made, where, mistakes);
  for (auto& lost : AreasLostToSaves(*made)) mistakes.push_back(where + ": " + lost);
  // Removes the copy at once. Things goes through all templates without stepping the loop in
  // between.
  DestroyNow(&made->Component::Owner());
}

/// Reports mistakes in scene files, such as doors that lead nowhere, duplicate ids and unknown areas.
void CheckScene(const std::string& name, Mistakes& mistakes) {
  const std::string where = "assets/scenes/" + name + ".json";
  const auto file = SceneFile::Read(Resources::Folder(), name, nullptr);
  // A file that can't be read adds no mistake here.
  if (!file) return;
  const SleepingScene scene(*file);
  for (auto* area : scene.FindAll<ActionArea>()) CheckFilter(where, *area, mistakes);
  for (auto* root : scene.Roots()) Append(mistakes, LeftOutOfLists(*root));
  for (auto* door : scene.FindAll<ScenePortal>())
    if (ItemTypeHelper::GetSceneType(door->TargetSceneID()) == nullptr || ItemTypeHelper::GetSceneName(door->TargetSceneID()).empty())
      mistakes.push_back(where + ": " + door->Path() + " leads to " + std::to_string(door->TargetSceneID()) + ", which is no place");
  std::map<std::string, std::string> owners;
  for (auto* object : scene.FindAll<SaveableObjectStatic>()) {
    // The place isn't open here, so the id is refreshed before it is read.
    object->RefreshStaticID(false);
    // The map keeps the first object with an id. If three objects share one, the second and the
    // third are each reported against the first.
    const auto [at, isNew] = owners.emplace(object->UniqueDataID(), object->Path());
    if (!isNew) mistakes.push_back(where + ": " + object->Path() + " has the same id, " + at->first + ", as " + at->second);
  }
  // The things of a place can be in a second scene, such as "HouseItems" for "House". Having none
  // is allowed.
  const auto items = Scenes::Exists(name + "Items") ? SceneFile::Read(Resources::Folder(), name + "Items", nullptr) : nullptr;
  if (!items) return;
  const SleepingScene groups(*items);
  for (auto* group : groups.Roots()) {
    // Each root object there must have the name of an area in the place, and that area needs an
    // ActionAreaAttach.
    auto* area = scene.Find(group->Name());
    if (!area || !area->Get<ActionAreaAttach>())
      mistakes.push_back("assets/scenes/" + name + "Items.json: " + name + " has no area " + group->Name());
  }
}

/// Reports friends who live in two places of an edition, as saves identify friends only by their type.
void CheckFriendsHaveOneHome(Mistakes& mistakes) {
  // The key contains the game's name, so a friend may appear in several editions but only once in
  // each. Two of the same type within one file are reported as well.
  std::map<std::pair<std::string, AnimalType>, std::string> homes;
  for (int place : GameCheck::BuiltPlaces()) {
    const std::string name = ItemTypeHelper::GetSceneName(place) + "Items";
    const auto items = Scenes::Exists(name) ? SceneFile::Read(Resources::Folder(), name, nullptr) : nullptr;
    if (!items) continue;
    const SleepingScene scene(*items);
    for (auto* look : scene.FindAll<AnimalVisual>()) {
      const auto [at, isNew] = homes.emplace(std::pair(ItemTypeHelper::GetGameName(place), look->GetAnimalType()), name);
      if (!isNew)
        mistakes.push_back("assets/scenes/" + name + ".json: " + NameOf(look->GetAnimalType()) + " already lives in " + at->second +
                           ", and a game can contain each friend only once");
    }
  }
}

// The default player is looked up anew at each call, so it belongs to the place that is open then.
// Without a player nothing is found, and empty entries in its lists are skipped.
std::shared_ptr<SoundInfo> SoundNamed(const std::string& name, const SoundPlayer* player = PlaceSounds::Player()) {
  if (player)
    for (auto& list : player->soundLists)
      if (auto info = list ? list->GetSoundInfo(name) : nullptr) return info;
  return nullptr;
}

/// Reports objects that answer a tap with a looped sound, as it would never end.
template <class T> void CheckTapSounds(std::string T::* sound, Mistakes& mistakes) {
  // The pointer to a member lets one function serve classes whose fields have different names.
  // Sounds that aren't found are left to CheckSoundNames.
  for (auto* piece : LocalSceneManager::Find()->Component::Owner().GetAllBelow<T>())
    if (const auto info = SoundNamed(piece->*sound); info && info->looping)
      mistakes.push_back(piece->Path() + " answers a tap with the sound " + piece->*sound + ", which is looped and never ends");
}

/// Reports objects that answer a tap with an endless effect, as nothing stops it.
template <class T> void CheckTapEffects(Mistakes& mistakes) {
  for (auto* piece : LocalSceneManager::Find()->Component::Owner().GetAllBelow<T>())
    if (piece->effect && std::ranges::any_of(piece->effect->Effect().particles, [](auto& particles) { return particles && particles->loop; }))
      mistakes.push_back(piece->Path() + " answers a tap with the effect of " + piece->effect->Path() + ", which is looped and never ends");
}

/// Collects the names of sounds from fields such as "openSound" and "soundName". Texts with a slash are paths, not names.
void CollectSoundNames(const Json& fields, bool isSound, std::vector<std::string>& names) {
  if (isSound && !fields.Text().empty() && fields.Text().find('/') == std::string::npos) names.push_back(fields.Text());
  // Entries of a list inherit the answer from the list's own name, so both texts in "openSounds":
  // ["a", "b"] are collected.
  for (auto& item : fields.Items()) CollectSoundNames(item, isSound, names);
  // Members are judged by their own names, in any letter case, whatever the name of the object
  // around them. "touchSoundName" counts, but a "title" inside "sound" doesn't.
  for (auto& [name, value] : fields.Members()) CollectSoundNames(value, LowerCase(name).find("sound") != name.npos, names);
}

/// Reports components that name a sound which doesn't exist. In the game they would just be silent.
void CheckSoundNames(Mistakes& mistakes) {
  for (auto* component : LocalSceneManager::Find()->Component::Owner().GetAllBelow<Component>(Inactive::Include)) {
    // These hold the sounds that the others refer to, so their own fields aren't references to
    // check.
    if (dynamic_cast<SoundPlayer*>(component) || dynamic_cast<SoundList*>(component)) continue;
    std::vector<std::string> names;
    CollectSoundNames(ToJson(*component), false, names);
    for (auto& name : names)
      if (!SoundNamed(name) && !SoundNamed(name, ItemSoundManager::Instance()->soundPlayer))
        mistakes.push_back(component->Path() + ": " + std::string(component->GetClass().name) + " names a sound that none of the place's sound lists contains: " + name);
  }
}

Mistakes TightAreas() {
  auto& view = *LocalSceneManager::Instance()->CameraController();
  const Vec2 atFirst = view.Position().XY();
  // Step returns true when the check is over. Until then the game has to advance between its
  // steps, or nothing in the place would react.
  PutBackCheck check(/*isHasty*/ true);
  while (!check.Step()) Loop::Step();
  view.SetCameraPosition(atFirst);  // otherwise the place would open with another view next time
  return check.Faults();
}

bool Open(int place) {
  Loop::Reset();
  // The edition is selected before loading, as the place belongs to one game.
  VeskGameName::SelectEdition(ItemTypeHelper::GetGameName(place));
  VeskLoader::LoadSceneWithId(place);
  for (int step = 0; VeskLoader::IsLoading(); ++step) {
    // Gives up after 1200 steps, which is 20 seconds of game time, so that a place that never
    // finishes loading can't block the checks.
    if (step == LongestLoad) return false;
    Loop::Step();
  }
  // Another 240 steps, or 4 seconds, let things settle, as the inspections look at where
  // everything lies.
  for (int step = 0; step < UntilAllRests; ++step) Loop::Step();
  // Becomes false if loading ended without a LocalSceneManager, so true promises that Find() isn't
  // null.
  return LocalSceneManager::Find();
}

}  // namespace

std::vector<int> GameCheck::BuiltPlaces() {
  std::vector<int> places;
  // The value of Games{} doesn't matter, as it only selects the overload of EnumOf.
  for (auto& pack : EnumOf(Games{}).members)
    if (const auto* scenes = ItemTypeHelper::GetSceneType(pack.value))
      for (auto& scene : scenes->members)
        if (QXApplicationLinkerManager::HasPlace(pack.value + scene.value)) places.push_back(pack.value + scene.value);
  return places;
}

std::set<std::string> GameCheck::ThingNames() {
  // Names are relative to this folder and have no extension, so "GameItems/Toys/Ball.json" becomes
  // "GameItems/Toys/Ball", the form that Resources::Load and ItemPath use. generic_string writes
  // forward slashes on every platform, and the set sorts the names, so the order doesn't depend on
  // the file system.
  const std::filesystem::path folder = Resources::Folder() + "templates/";
  std::set<std::string> names;
  for (auto& entry : std::filesystem::recursive_directory_iterator(folder / "GameItems"))
    if (entry.path().extension() == ".json") names.insert(entry.path().lexically_relative(folder).replace_extension().generic_string());
  return names;
}

std::vector<std::string> GameCheck::Things() {
  Loop::Reset();
  // The templates are copied into an empty scene, where no place can interfere with them.
  Scenes::Load("Empty");
  // Has to exist before the first template is loaded, so that messages about damaged files are
  // collected.
  Complaints complaints;
  Mistakes mistakes;
  for (auto& name : ThingNames()) CheckThing(name, mistakes);
  Append(mistakes, complaints.Take());
  CheckFriendsHaveOneHome(mistakes);
  Append(mistakes, PlacesLostToSaves());
  Append(mistakes, ThingsLostToSaves());
  Append(mistakes, RecordsLostToSaves());
  Append(mistakes, LooksLostToSaves());
  Loop::Reset();
  return mistakes;
}

std::vector<std::string> GameCheck::Place(int id) {
  const std::string name = ItemTypeHelper::GetSceneName(id);
  Mistakes mistakes;
  // Created before the file is read and the place is opened, as both can cause messages.
  Complaints complaints;
  CheckScene(name, mistakes);
  if (!Open(id)) {
    mistakes.push_back("the place can't be opened");
  } else if (auto dead = PiecesOnNoFloor(LocalSceneManager::Find()->Component::Owner()); !dead.empty()) {
    complaints.Take();  // drops all messages, as most only follow from these mistakes
    Append(mistakes, std::move(dead));
  } else {
    for (auto* door : LocalSceneManager::Find()->Component::Owner().GetAllBelow<ScenePortal>())
      if (door->TryGetTargetSceneAreaID().empty()) mistakes.push_back("the target place has no door for friends who leave by " + door->Path());
    Append(mistakes, PlaceInspector::LostThings());
    Append(mistakes, PlaceInspector::CoveredThings());
    if (Screen::Width() > Screen::Height()) {  // portrait screens are too narrow for wide furniture
      Append(mistakes, PlaceInspector::HiddenFurniture());
      Append(mistakes, PlaceInspector::CoveredSun());
    }
    Append(mistakes, PlaceInspector::CoveredArrivals());
    Append(mistakes, FaultySeats());
    // These results are the same on all screens.
    if (Vec2(float(Screen::Width()), float(Screen::Height())) == Screens[0]) {
      Append(mistakes, PiecesLostToSaves(*LocalSceneManager::Find()));
      CheckSoundNames(mistakes);
      CheckTapSounds(&TapAnswer::sound, mistakes);
      CheckTapSounds(&VeskTapPlayAnimation::touchSoundName, mistakes);
      CheckTapSounds(&VeskTapPlayEngineAnimation::touchSoundName, mistakes);
      CheckTapEffects<VeskTapPlayAnimation>(mistakes);
      CheckTapEffects<VeskTapPlayEngineAnimation>(mistakes);
      CheckTapEffects<SoundKey>(mistakes);
      // Comes last among the inspections, as it runs the game on and moves the view, while the
      // others look at the place as it opened.
      Append(mistakes, TightAreas());
    }
  }
  // Taken at the end, so that messages caused by the inspections themselves are included.
  Append(mistakes, complaints.Take());
  for (auto& mistake : mistakes) mistake = name + ": " + mistake;
  return mistakes;
}

}  // namespace QX::Vesk::Core

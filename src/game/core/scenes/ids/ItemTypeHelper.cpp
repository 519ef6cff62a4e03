/*
 * Looks up names and lists of things for numeric ids in one static table of packs. The pack part
 * of an id selects the table entry, the place part selects a scene name or a list of things, and
 * the last two digits select a thing in that list. The name lookups build on the type lookups,
 * while `GetItemIDByGame` goes the other way, from the table back to ids.
 */
#include "game/core/scenes/ids/ItemTypeHelper.h"

#include <stdexcept>

#include "game/core/scenes/ids/ItemNames.h"
#include "game/core/scenes/ids/SceneNames.h"

namespace QX::Vesk::Core {
namespace {

// `scene` leaves out the pack's number, so 100 occurs in several packs.
struct Place { int scene; const EnumInfo& items; };
struct Pack {
  Games game;
  const EnumInfo& scenes;
  std::vector<Place> places;
};

// Builds the table on the first call and keeps it, so pointers to its entries stay usable. A scene
// can lack an entry in `places`: `Dummy` has a name but no list of things.
const std::vector<Pack>& Packs() {
  static const std::vector<Pack> packs = {
      {Games::Shared, EnumOf(SharedType{}), {}},
      {Games::Ostrel, EnumOf(OstrelScenes{}),
       {{100, EnumOf(House1Items{})}, {200, EnumOf(House2Items{})}, {300, EnumOf(RestaurantItems{})},
        {400, EnumOf(SupermarketItems{})}, {500, EnumOf(PostofficeItems{})}, {600, EnumOf(ParkItems{})},
        {700, EnumOf(Ostrel1Items{})}, {800, EnumOf(PoliceStationItems{})}, {900, EnumOf(SchoolItems{})},
        {1000, EnumOf(ChineseNewYearItems{})}}},
      {Games::Quorra, EnumOf(QuorraScenes{}),
       {{100, EnumOf(QuorraShoppingQuorraItems{})}, {200, EnumOf(QuorraClothesStoreItems{})},
        {400, EnumOf(QuorraHairSalonItems{})}, {300, EnumOf(QuorraToyStoreItems{})}, {500, EnumOf(QuorraPetStoreItems{})},
        {600, EnumOf(QuorraCinemaItems{})}, {700, EnumOf(QuorraArcadeItems{})}, {800, EnumOf(QuorraPlayGroundItems{})}}},
      {Games::Belvane, EnumOf(BelvaneScenes{}),
       {{100, EnumOf(BelvaneShipItems{})}, {200, EnumOf(BelvaneSpaItems{})}, {300, EnumOf(BelvaneSwimmingPoolItems{})},
        {400, EnumOf(BelvaneForestItems{})}, {500, EnumOf(BelvaneBeachItems{})}, {600, EnumOf(BelvaneDeepSeaItems{})},
        {700, EnumOf(BelvaneMountainItems{})}, {800, EnumOf(BelvaneDesertItems{})}, {900, EnumOf(BelvaneAtlantisItems{})}}},
      {Games::Lurra, EnumOf(LurraScenes{}),
       {{100, EnumOf(LurraAmusementParkItems{})}, {400, EnumOf(LurraEnchantedCafeItems{})},
        {500, EnumOf(LurraFairytaleRideItems{})}, {300, EnumOf(LurraFirstAidCenterItems{})},
        {200, EnumOf(LurraPetResortItems{})}}},
  };
  return packs;
}

const Pack* PackOf(int id) {
  for (auto& pack : Packs()) if (pack.game == ItemTypeHelper::GetGame(id)) return &pack;
  return nullptr;
}

std::string NameIn(const EnumInfo& names, int value) { return names.Has(value) ? names.NameOf(value) : ""; }

}  // namespace

std::string ItemTypeHelper::GetGameName(int id) { return NameOf(GetGame(id)); }

const EnumInfo* ItemTypeHelper::GetSceneType(int id) {
  const Pack* pack = PackOf(id);
  return pack ? &pack->scenes : nullptr;
}

const EnumInfo* ItemTypeHelper::GetItemType(int id) {
  // For 10107, `PackOf` compares the packs with 10000, and the loop then looks for the place 100.
  if (const Pack* pack = PackOf(id))
    for (auto& place : pack->places) if (place.scene == GetSceneId(id)) return &place.items;
  return nullptr;
}

std::string ItemTypeHelper::GetSceneName(int id) {
  const EnumInfo* scenes = GetSceneType(id);
  if (!scenes) throw std::invalid_argument("there is no pack for the id " + std::to_string(id));
  return NameIn(*scenes, GetSceneId(id));
}

std::string ItemTypeHelper::GetItemName(int id) {
  const EnumInfo* items = GetItemType(id);
  // An unknown pack also ends here with an empty text, where `GetSceneName` would throw.
  return items ? NameIn(*items, GetItemId(id)) : "";
}

std::vector<int> ItemTypeHelper::GetItemIDByGame(Games game) {
  std::vector<int> ids;
  // Adds the three parts up again: 10000 + 100 + 7 gives 10107. The order is that of the table, so
  // Quorra's place 400 comes before 300.
  if (const Pack* pack = PackOf(static_cast<int>(game)))
    for (auto& place : pack->places)
      for (auto& item : place.items.members) ids.push_back(static_cast<int>(game) + place.scene + item.value);
  return ids;
}

}  // namespace QX::Vesk::Core

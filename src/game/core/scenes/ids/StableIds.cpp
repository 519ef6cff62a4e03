#include "game/core/scenes/ids/StableIds.h"

#include <algorithm>
#include <cstdint>
#include <cstdio>
#include <set>

#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/objects/Description.h"
#include "game/core/items/ItemFactory.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/scenes/save/SaveWriter.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

std::string StableId(const std::string& place, int itemId, const std::string& which) {
  std::uint64_t hash = 14695981039346656037u;
  for (unsigned char c : place + "/" + std::to_string(itemId) + "/" + which) hash = (hash ^ c) * 1099511628211u;
  std::string id = std::to_string(static_cast<int>(VeskGameName::GameName()));
  for (int i = 0; i < 8; ++i, hash /= 36) id += "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789"[hash % 36];
  return id;
}

/// Returns the number in the thing's tag, such as 15 for "Number 15". 0 if there is none.
int OwnNumber(const ItemBase& item) {
  int number = 0;
  std::sscanf(item.Owner().Tag().c_str(), "Number %d", &number);
  return number;
}

/// Finds the thing's look in its record, such as "Apple" or "3": the first field whose name ends with "Type", or else the first
/// text or integer. Ignores fields that all things have.
std::string LookOf(ItemBase& item) {
  static const Json plain = *Json::Parse(SaveWriter().Write(*std::make_unique<ItemSaveData>()));
  const Json record = *Json::Parse(SaveWriter().Write(*item.GetSaveData()));
  std::string first;
  for (auto& [name, value] : record.Members()) {
    if (name.starts_with('$') || plain.Has(name) || !(value.IsText() || value.GetKind() == Json::Kind::Int)) continue;
    const std::string look = value.IsText() ? value.Text() : std::to_string(value.Int());
    if (name.ends_with("Type")) return look;
    if (first.empty()) first = look;
  }
  return first;
}

std::vector<std::string> KnownLooks(const std::string& place, int itemId) {
  const auto numbers = LookNumbers::Load();
  const auto here = numbers ? numbers->places.find(place) : decltype(numbers->places.end())();
  if (!numbers || here == numbers->places.end()) return {};
  const std::string path = ItemFactory::ItemPath(itemId);
  const auto known = here->second.find(path.substr(path.find('/') + 1));
  return known == here->second.end() ? std::vector<std::string>() : known->second;
}

/// Numbers the things of one kind in a place, to make ids for them.
struct Numbers {
  std::vector<std::string> looks;
  std::set<int> taken;
  std::map<std::string, int> others;  // by look: the last number in names such as "Apple 2", for things without a free position in `looks`
  int count = 0;

  std::string Next(const std::string& look) {
    // A thing's number is the first free position of its look in `looks`. An empty text there fits any look. A thing that no longer
    // has a look, because its template was replaced, fits any text but "none".
    for (const bool exactly : {true, false})
      for (int number = 1; number <= std::ssize(looks); ++number) {
        const std::string& known = looks[static_cast<size_t>(number - 1)];
        const bool fits = exactly ? known == look : known.empty() || (look.empty() && known != "none");
        if (fits && taken.insert(number).second) return std::to_string(number);
      }
    if (!look.empty()) return look + " " + std::to_string(++others[look]);
    do ++count; while (taken.contains(count) || count <= std::ssize(looks));
    return std::to_string(count);
  }
};

}  // namespace

void LookNumbers::Describe(Description& d) {
  DataAsset::Describe(d);
  d("places", places);
}

std::shared_ptr<LookNumbers> LookNumbers::Load() {
  std::string isMissing;
  return std::dynamic_pointer_cast<LookNumbers>(Resources::Load(Info(), location, &isMissing));
}

void GiveStableIds(const LocalSceneManager& manager, const std::string& place) {
  std::map<int, Numbers> kinds;
  for (auto& item : manager.ActiveItems()) {
    const auto [at, isNew] = kinds.try_emplace(item->ItemId());
    if (isNew) at->second.looks = KnownLooks(place, item->ItemId());
    if (const int own = OwnNumber(*item); own && !at->second.taken.insert(own).second)
      Log::Error(item->Path() + ": another thing of this kind also has the tag Number " + std::to_string(own));
  }
  for (auto& item : manager.ActiveItems()) {
    const int own = OwnNumber(*item);
    const std::string which = own ? std::to_string(own) : kinds[item->ItemId()].Next(LookOf(*item));
    item->OwnSaveData()->UniqueId = StableId(place, item->ItemId(), which);
  }
}

}  // namespace QX::Vesk::Core

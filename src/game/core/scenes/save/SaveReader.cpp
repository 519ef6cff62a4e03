/*
 * Turns parsed JSON into described objects. An object's Describe() drives the work: it asks for
 * its fields in turn, Begin() moves `value` to the member, and Value(), List(), Record() and the
 * like convert it. Outside records and dictionary entries, Fail() only reports an error. Inside
 * them it throws, and the nearest Entry() or Record() that can make up for the loss restores the
 * state saved by Here(). Members that no field asked for stay with the object that owns them, if
 * that is a StoredObject.
 */
#include "game/core/scenes/save/SaveReader.h"

#include <climits>
#include <cmath>

#include "engine/objects/Registry.h"
#include "game/core/scenes/save/NewerNames.h"
#include "game/core/scenes/save/StoredObject.h"
#include "game/core/scenes/save/UnreadSaveData.h"

namespace QX::Vesk::Core {
namespace {

/// Limit for objects within each other: more than a child can pile up, but too few to overflow the stack.
constexpr int MaxDepth = 300;

}  // namespace

// Indexes the ids before anything is read, so that a "$ref" may come before its object. The reader
// keeps pointers into `root`, which must outlive it.
SaveReader::SaveReader(const Json& root) : file(std::make_shared<File>()), root(&root) { FindIds(root); }
SaveReader::SaveReader(SaveReader& outside) : file(outside.file), outside(&outside) {}
SaveReader::~SaveReader() = default;

std::shared_ptr<Described> SaveReader::Read(const ClassInfo& type) {
  try {
    return ReadObject(*root, type);
  } catch (const Unreadable& e) {
    Report(e.what);
    return nullptr;
  }
}

void SaveReader::ReadInto(Described& object) {
  try {
    Fill(object, *root);
  } catch (const Unreadable& e) {
    Report(e.what);
  }
}

// --- Errors

std::string SaveReader::Where() const {
  // The reader of dictionary keys starts with the path of the outer reader, to which Entry() has
  // already added the key.
  std::string where = outside ? outside->Where() : "";
  for (auto& step : path) where += (where.empty() ? "" : ".") + std::string(step);
  return where;
}

void SaveReader::Report(const std::string& what) {
  // Further problems are dropped, but Fail() sets `damaged` regardless of this limit.
  if (file->problems.size() < 50) file->problems.push_back(what);
}

void SaveReader::Abort(const std::string& what) const { throw Unreadable{Where() + ": " + what}; }

void SaveReader::Fail(const std::string& what) {
  if (boundaries) Abort(what);
  file->damaged = true;
  Report(Where() + ": " + what);
}

SaveReader::Place SaveReader::Here() const {
  return {value, frame, outer.size(), path.size(), owned, owner, boundaries, entries, depth};
}

void SaveReader::BackTo(const Place& place) {
  value = place.value;
  frame = place.frame;
  // `outer` and `path` are only cut back to their old lengths, so a Place is valid only while the
  // steps below those lengths are unchanged.
  outer.resize(place.outer);
  path.resize(place.path);
  owned = place.owned;
  owner = place.owner;
  boundaries = place.boundaries;
  entries = place.entries;
  depth = place.depth;
}

/// Stores `json`, which this edition can't read, in the owner's `unknownMembers`, at the same path as in the file.
void SaveReader::Keep(const std::string& name, Json json) {
  if (!owner) return;
  auto all = owner->unknownMembers ? std::const_pointer_cast<Json>(owner->unknownMembers) : std::make_shared<Json>();
  owner->unknownMembers = all;
  Json* at = all.get();
  // Skips the steps that lead to the owner. With `owned` 1 and the path "a.b.c", the name "d" is
  // stored at "b.c.d" in `unknownMembers`.
  for (size_t i = owned; i < path.size(); ++i) {
    Json* next = at->Find(path[i]);
    at = next ? next : &at->Set(std::string(path[i]), {});
  }
  at->Set(name, std::move(json));
}

// --- Fields

void SaveReader::BeginStruct() {
  outer.push_back(frame);
  // If the value isn't an object, `frame.json` stays null, and Begin() then returns false for the
  // struct's fields. The old frame is pushed in any case, as EndStruct() pops one.
  frame = {};
  if (value->IsObject()) frame.json = value;
  else Fail(std::string("expected an object, found ") + KindName(*value));
}

void SaveReader::EndStruct() {
  if (frame.json)
    frame.EachUnusedMember([&](const Json::Member& member) {
      if (!member.first.starts_with('$')) Keep(member.first, Copy(member.second));
    });
  frame = outer.back();
  outer.pop_back();
}

bool SaveReader::Begin(const char* name) {
  if (!frame.json) return false;
  const Json* member = frame.Member(name);
  // Nothing has been added to `path` yet, so End() may be called only after Begin() has returned
  // true.
  if (!member) return false;
  value = member;
  path.push_back(name);
  return true;
}

void SaveReader::Value(bool& v) {
  if (value->GetKind() == Json::Kind::Bool) v = value->Bool();
  else Fail(std::string("expected true or false, found ") + KindName(*value));
}
void SaveReader::Value(int& v) {
  // Starts with the old value, so that `v` is unchanged if Value(n) reports an error and returns.
  long long n = v;
  Value(n);
  if (n < INT_MIN || n > INT_MAX) Fail("the number is too large");
  else v = static_cast<int>(n);
}
void SaveReader::Value(long long& v) {
  if (value->IsNumber() && static_cast<double>(value->Long()) == value->Number()) v = value->Long();
  else Fail(std::string("expected a whole number, found ") + KindName(*value));
}
void SaveReader::Value(float& v) {
  double n = v;
  Value(n);
  // Tests the number after narrowing: 1e39 is finite as a double, but not as a float.
  if (std::isfinite(static_cast<float>(n))) v = static_cast<float>(n);
  else Fail("the number is too large");
}
void SaveReader::Value(double& v) {
  if (value->IsNumber()) v = value->Number();
  else Fail(std::string("expected a number, found ") + KindName(*value));
}
void SaveReader::Value(std::string& v) {
  if (value->IsText()) v = value->Text();
  else if (value->IsNull()) v.clear();
  else Fail(std::string("expected a text, found ") + KindName(*value));
}

void SaveReader::Floats(const char* names, std::initializer_list<float*> values) {
  BeginStruct();
  for (float* v : values) {
    const char name[] = {*names++, 0};
    if (!Begin(name)) continue;
    // Begin() has stored a view of `name`, which exists only in this pass of the loop. This one
    // points into `names` instead.
    path.back() = std::string_view(names - 1, 1);
    Value(*v);
    End();
  }
  EndStruct();
}

void SaveReader::Enum(int& v, const EnumInfo& info) {
  if (auto member = info.ValueOf(value->Text())) return void(v = *member);
  // Values without a name in the enum are written as numbers.
  const std::string& text = value->Text();
  // No int needs more than 11 characters, as in "-2147483648". Empty text becomes "?", which isn't
  // JSON, so it never counts as a number.
  const Json number = text.size() < 12 ? Json::Parse(text.empty() ? "?" : text).value_or(Json()) : Json();
  // A number is accepted even if the enum has no such value. An unknown name is kept only for a
  // field directly in the owner, where `path` is one step longer than `owned`, and only if the
  // owner can do without that field.
  if (number.GetKind() == Json::Kind::Int) v = number.Int();
  else if (value->GetKind() == Json::Kind::Int) v = value->Int();
  else if (!text.empty() && owner && path.size() == owned + 1 && owner->CanDoWithout(path.back())) v = NewerNames::Keep(text);
  else Fail(std::string(info.name) + " has no value \"" + text + "\"");
}

void SaveReader::List(ListSlot slot) {
  // Drops the old items first, so null gives an empty list.
  slot.resize(slot.list, 0);
  if (value->IsNull()) return;
  if (!value->IsList()) return Fail(std::string("expected a list, found ") + KindName(*value));
  const Json& json = *value;
  slot.resize(slot.list, json.Count());
  for (int i = 0; i < json.Count(); ++i) {
    value = &json.Items()[i];
    slot.visit(slot.list, i, *this);
  }
}

void SaveReader::Dictionary(DictionarySlot slot) {
  slot.clear(slot.dictionary);
  if (value->IsNull()) return;
  const Json& json = *value;
  // Dictionaries without text keys are lists of "Key" and "Value" pairs, but an empty object also
  // counts as an empty dictionary.
  const bool fits = slot.textKeys ? json.IsObject() : json.IsList() || (json.IsObject() && !json.Count());
  if (!fits) return Fail(std::string(slot.textKeys ? "expected an object, found " : "expected a list, found ") + KindName(json));
  for (auto& [name, item] : json.Members()) Entry(slot, name, item);
  for (auto& pair : json.Items()) Entry(slot, pair["Key"], pair["Value"]);
}

void SaveReader::Entry(const DictionarySlot& slot, const Json& key, const Json& item) {
  if (!keys) keys.reset(new SaveReader(*this));
  const Place place = Here();
  // `path` holds only views, so `name` must live until BackTo() has removed its step.
  const std::string name = slot.textKeys ? key.Text() : key.GetKind() == Json::Kind::Int ? std::to_string(key.Long()) : "?";
  path.push_back(name);
  ++boundaries;
  ++entries;
  Place start;
  start.value = &key;
  // Makes Fail() throw for a bad key, too, so that the handler below drops only this entry.
  start.boundaries = 1;
  start.depth = depth;
  keys->BackTo(start);
  value = &item;
  try {
    slot.insert(slot.dictionary, *keys, *this);
    BackTo(place);
  } catch (const Unreadable& e) {
    BackTo(place);
    if (entries) throw;  // the entry is inside another dictionary's entry, which is then unreadable as a whole
    Report(e.what);
    if (slot.textKeys) Keep(name, Copy(item));  // the key may be an enum member that only newer editions know
    else file->damaged = true;
  }
}

// --- Objects

void SaveReader::FindIds(const Json& json) {
  // If an id occurs twice, emplace() keeps the first object.
  if (json.IsObject())
    if (const Json* id = json.Find("$id")) file->ids.emplace(id->Text(), &json);
  for (auto& [_, member] : json.Members()) FindIds(member);
  for (auto& item : json.Items()) FindIds(item);
}

/// Returns a copy in which each "$ref" is replaced by its object, as the ids change when the file is written.
Json SaveReader::Copy(const Json& json, int level) {
  if (file->ids.empty()) return json;
  // References can form a cycle or multiply the data, so both the depth and the total number of
  // copied values are limited. What lies beyond is replaced by an empty value.
  if (level > MaxDepth || ++file->copied > 1000000) return {};
  if (const Json* ref = json.Find("$ref")) {
    const auto at = file->ids.find(ref->Text());
    return at == file->ids.end() ? Json() : Copy(*at->second, level + 1);
  }
  Json copy = json;
  copy.Remove("$id");
  for (auto& [_, member] : copy.Members()) member = Copy(member, level + 1);
  for (auto& item : copy.Items()) item = Copy(item, level + 1);
  return copy;
}

std::shared_ptr<Described> SaveReader::ReadObject(const Json& json, const ClassInfo& declared) {
  if (!json.IsObject()) Abort(std::string("expected an object, found ") + KindName(json));
  if (file->ids.empty()) return Make(json, declared);

  const Json* full = &json;
  if (const Json* ref = json.Find("$ref")) {
    const auto at = file->ids.find(ref->Text());
    if (at == file->ids.end()) Abort("\"$ref\" names an object that doesn't exist: " + ref->Text());
    full = at->second;
  } else if (!json.Has("$id")) {
    return Make(json, declared);
  }
  // A "$ref" and the object itself lead to the same `full`, so whichever is read first creates the
  // object, and later ones share it. A null entry means that the object is still being read.
  const auto [at, first] = file->made.try_emplace(full);
  if (!first) {
    if (!at->second) Abort("the object contains itself");
    return at->second;
  }
  try {
    auto object = Make(*full, declared);
    return file->made[full] = object;
  } catch (...) {
    // Without this, the null entry would remain, and the next reference would wrongly be reported
    // as an object that contains itself.
    file->made.erase(full);
    throw;
  }
}

std::shared_ptr<Described> SaveReader::Make(const Json& json, const ClassInfo& declared) {
  const ClassInfo* info = &declared;
  if (const Json* type = json.Find("$type")) {
    info = Registry::Find(type->Text());
    if (!info || info->name != type->Text()) Abort("this edition has no class \"" + type->Text() + "\"");
  }
  if (!info->create || !info->IsKindOf(declared))
    Abort(std::string(info->name) + " isn't a class that can be used as " + std::string(declared.name));
  // The outermost object has depth 0, so 300 levels are accepted and the next one is refused.
  if (depth >= MaxDepth) Abort("too many objects are nested in each other");

  std::shared_ptr<Described> object(info->create());
  if (auto* stored = dynamic_cast<StoredObject*>(object.get())) stored->PrepareForReading();
  Fill(*object, json);
  return object;
}

void SaveReader::Fill(Described& object, const Json& json) {
  // The place is restored only on success. After an exception, the handler in Entry() or Record()
  // does it.
  const Place place = Here();
  ++depth;
  owner = dynamic_cast<StoredObject*>(&object);
  owned = path.size();
  entries = 0;
  value = &json;
  BeginStruct();
  object.Describe(*this);
  EndStruct();
  BackTo(place);
}

void SaveReader::Record(RecordSlot slot) {
  if (value->IsNull()) return void(slot.set(slot.pointer, nullptr));
  // Only a field declared as exactly SaveData can take an UnreadSaveData in place of its record.
  // Errors in other fields are passed on to whatever contains them.
  const bool canFailAlone = slot.declared == &SaveData::Info();
  const Place place = Here();
  boundaries += canFailAlone;
  try {
    // A shared object was created for the first field that used it, so its class may not fit this
    // one.
    if (!slot.set(slot.pointer, ReadObject(*value, *slot.declared))) Abort("the object is used in two fields that need different classes");
    boundaries = place.boundaries;
  } catch (const Unreadable& e) {
    // Also resets `value` to the record, which the code below copies.
    BackTo(place);
    if (!canFailAlone) throw;
    Report(e.what);
    if (!value->IsObject()) return void(slot.set(slot.pointer, nullptr));
    auto unread = std::make_shared<UnreadSaveData>();
    auto json = std::make_shared<Json>(Copy(*value));
    // Copies the ids out of the JSON, so that the record can still be found and assigned to its
    // place.
    unread->UniqueId = (*json)["UniqueId"].Text();
    unread->LocationId = (*json)["LocationId"].Int();
    unread->DefaultLocationId = (*json)["DefaultLocationId"].Int();
    unread->json = std::move(json);
    slot.set(slot.pointer, unread);
  }
}

}  // namespace QX::Vesk::Core

/*
 * Turns an object and what it holds into one line of JSON in a single pass. The Describe() of each
 * object calls back into the writer, which appends to `out` and keeps a stack of open brackets in
 * `levels`, so that commas and unread members land at the right depth. Objects that occur again
 * are noticed on the way, and their ids are added at the end. Nothing resets this state, so each
 * Write() needs a new writer.
 */
#include "game/core/scenes/save/SaveWriter.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <stdexcept>

#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "game/core/scenes/save/NewerNames.h"
#include "game/core/scenes/save/StoredObject.h"
#include "game/core/scenes/save/UnreadSaveData.h"

namespace QX::Vesk::Core {

std::string SaveWriter::Write(Described& object) {
  written[&object] = {0};
  Members(object, object.GetClass());
  if (lastId == 0) return std::move(out);

  // Only now is it known which objects occur more than once. Their ids are inserted behind their opening brackets.
  std::vector<Written> shared;
  // An id of 0 means that the object occurred once. The map has no order, but the copying below
  // runs from front to back, so the positions must be sorted.
  for (auto& [_, w] : written) if (w.id) shared.push_back(w);
  std::ranges::sort(shared, {}, &Written::at);
  std::string text;
  text.reserve(out.size() + shared.size() * 16);
  size_t from = 0;
  for (auto& w : shared) {
    text.append(out, from, w.at + 1 - from);
    // {"a":1.0} becomes {"$id":"1","a":1.0}, but an empty object gets no comma: {"$id":"1"}.
    text += "\"$id\":\"" + std::to_string(w.id) + (out[w.at + 1] == '}' ? "\"" : "\",");
    from = w.at + 1;
  }
  text.append(out, from);
  return text;
}

void SaveWriter::Refuse() const { throw std::logic_error(std::string("a save can't contain a field of this type: ") + field); }

// --- Punctuation

void SaveWriter::BeforeValue() {
  // In a dictionary entry, the key raises `seen` from 0 to 1. The value then finds 1 and puts the
  // separator before itself. Values inside a key or value lie deeper than `depth` and don't count.
  if (pair && pair->depth == levels.size() && pair->seen++ == 1) out += pair->between;
}

void SaveWriter::Comma() {
  if (!levels.back().empty) out += ',';
  levels.back().empty = false;
}

void SaveWriter::Open(char bracket) {
  // Must come before the new level is added, as the bracket counts as a value of the surrounding
  // level.
  Put({&bracket, 1});
  levels.push_back({});
  levels.back().unknown = std::exchange(unknown, nullptr);
}

void SaveWriter::Close(char bracket) {
  levels.pop_back();
  // Not Put(), which would count the bracket as another value of a dictionary entry.
  out += bracket;
}

bool SaveWriter::Begin(const char* name) {
  Comma();
  out += '"';
  out += name;
  out += "\":";
  field = name;
  Level& level = levels.back();
  if (level.unknown) {
    level.names.push_back(name);
    unknown = level.unknown->Find(name);
  }
  return true;
}

// Only Open() takes over `unknown`. After a plain value, it would be left for the next object.
void SaveWriter::End() { unknown = nullptr; }

void SaveWriter::EndStruct() {
  UnknownMembers();
  Close('}');
}

void SaveWriter::UnknownMembers() {
  if (!levels.back().unknown) return;
  for (auto& [name, json] : levels.back().unknown->Members()) {
    if (std::ranges::count(levels.back().names, name)) continue;
    Comma();
    out += Json(name).Write(-1) + ":" + json.Write(-1);
  }
}

// --- Values

template <class T> void SaveWriter::Number(T v) {
  BeforeValue();
  if (!std::isfinite(v)) {  // JSON has no infinity or NaN, so the whole file would be unreadable
    Log::Warning(std::string("save: ") + field + " is infinite or NaN, so 0 is saved instead");
    v = 0;
  }
  char digits[40];
  // Gives the shortest digits that read back as the same T: 0.1f becomes 0.1, but converted to
  // double it would become 0.10000000149011612. Below, 2 gets its ".0", while 1e+20 stays as it
  // is.
  const std::string_view text(digits, std::to_chars(digits, digits + sizeof digits, v).ptr - digits);
  out += text;
  if (text.find_first_of(".e") == text.npos) out += ".0";
}

void SaveWriter::Value(std::string& v) {
  BeforeValue();
  const bool plain = std::ranges::all_of(v, [](unsigned char c) { return c >= 0x20 && c < 0x7f && c != '"' && c != '\\'; });
  if (!plain) return void(out += Json(v).Write(-1));
  out += '"';
  out += v;
  out += '"';
}

void SaveWriter::Floats(const char* names, std::initializer_list<float> values) {
  Open('{');
  for (float v : values) {
    Comma();
    out += '"';
    out += *names++;
    out += "\":";
    Number(v);
  }
  Close('}');
}

void SaveWriter::Enum(int& v, const EnumInfo& info) {
  std::string name = NewerNames::Find(v).value_or(info.NameOf(v));
  Value(name);
}

bool SaveWriter::HasValue(bool has) {
  if (!has) Put("null");
  return has;
}

// --- Objects

void SaveWriter::Members(Described& object, const ClassInfo& declared) {
  auto* stored = dynamic_cast<StoredObject*>(&object);
  // Must be set before Open(), which moves it into the level of this object.
  unknown = stored ? stored->unknownMembers.get() : nullptr;
  Open('{');
  if (&object.GetClass() != &declared) {
    Comma();
    out += "\"$type\":\"";
    out += object.GetClass().name;
    out += '"';
  }
  object.Describe(*this);
  EndStruct();
}

void SaveWriter::Record(RecordSlot slot) {
  const auto object = slot.get(slot.pointer);
  if (!object) return Put("null");
  if (auto* unread = dynamic_cast<UnreadSaveData*>(object.get())) return Put(unread->json->Write(-1));
  BeforeValue();
  // Without `pair`, BeforeValue() does nothing when it is called again for this object's opening bracket.
  Pair* const outer = std::exchange(pair, nullptr);
  // The entry exists before the members are written, so an object that contains itself ends in a
  // "$ref" instead of an endless recursion. `at` isn't used after Members(), which may add entries
  // and so make it invalid.
  auto [at, first] = written.try_emplace(object.get(), Written{out.size()});
  if (first) {
    Members(*object, *slot.declared);
  } else {
    if (!at->second.id) at->second.id = ++lastId;
    out += "{\"$ref\":\"" + std::to_string(at->second.id) + "\"}";
  }
  pair = outer;
}

void SaveWriter::List(ListSlot slot) {
  Open('[');
  for (int i = 0, n = slot.count(slot.list); i < n; ++i) {
    Comma();
    slot.visit(slot.list, i, *this);
  }
  Close(']');
}

void SaveWriter::Dictionary(DictionarySlot slot) {
  // Entries that SaveReader couldn't read are written last.
  const Json* const rest = std::exchange(unknown, nullptr);
  const int count = slot.count(slot.dictionary);
  // With string keys, the result looks like {"a":1}, with others like [{"Key":1,"Value":2}]. An
  // empty dictionary is {} in both cases.
  const bool asObject = slot.textKeys || !count;
  Open(asObject ? '{' : '[');
  Pair entry{levels.size(), asObject ? ":" : ",\"Value\":"};
  Pair* const outer = std::exchange(pair, &entry);
  for (int i = 0; i < count; ++i) {
    Comma();
    if (!asObject) out += "{\"Key\":";
    entry.seen = 0;
    slot.visit(slot.dictionary, i, *this, *this);
    if (!asObject) out += '}';
  }
  pair = outer;
  if (rest && slot.textKeys)
    for (auto& [name, json] : rest->Members()) {
      Comma();
      out += Json(name).Write(-1) + ":" + json.Write(-1);
    }
  Close(asObject ? '}' : ']');
}

}  // namespace QX::Vesk::Core

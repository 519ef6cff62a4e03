/*
 * Turns described objects into a JSON tree. Begin adds a member to `object` and aims `slot` at it,
 * and the method for the field's type then stores its JSON there. BeginStruct makes the slot's
 * JSON the new `object` and saves the enclosing one in `outer` until EndStruct. Null references
 * and records write nothing, so their member keeps the null that Begin gave it.
 */
#include "engine/data/FieldWriter.h"

#include <cmath>

#include "engine/data/Asset.h"
#include "engine/data/Describe.h"
#include "engine/objects/Layers.h"
#include "engine/objects/WiredEvent.h"

namespace engine {
namespace {

// JSON has no notation for infinity or NaN, so these become null.
Json NumberOrNull(double exact, const Json& number) { return std::isfinite(exact) ? number : Json(); }

Json ArgumentToJson(const Argument& a) {
  switch (a.kind) {
    case Argument::Kind::Bool: return a.boolean;
    case Argument::Kind::Number: return a.number;
    case Argument::Kind::Text: return a.text;
    case Argument::Kind::Object: {
      // The object around the path tells a reference from a plain text argument. FieldReader looks
      // for the same member "object".
      Json json;
      json.Set("object", ReferencePath(a.object));
      return json;
    }
    default: return {};
  }
}

}  // namespace

Json FieldWriter::Write(Described& described) {
  Json json;
  slot = &json;
  BeginStruct();
  described.Describe(*this);
  EndStruct();
  return json;
}

bool FieldWriter::Begin(const char* name) {
  slot = &object->Set(name, {});
  return true;
}

void FieldWriter::BeginStruct() {
  *slot = Json::Object();
  outer.push_back(object);
  object = slot;
}

void FieldWriter::Value(float& v) { *slot = NumberOrNull(v, v); }
void FieldWriter::Value(double& v) { *slot = NumberOrNull(v, v); }
void FieldWriter::Numbers(std::initializer_list<float> numbers) {
  *slot = Json::List();
  for (float n : numbers) slot->Add(NumberOrNull(n, n));
}
void FieldWriter::Value(Vec2& v) { Numbers({v.x, v.y}); }
void FieldWriter::Value(Vec3& v) { Numbers({v.x, v.y, v.z}); }
void FieldWriter::Value(Quaternion& v) {
  // With x and y at 0 the rotation is about the z axis alone, so one angle describes it
  // completely.
  if (v.x == 0 && v.y == 0) return void(*slot = NumberOrNull(v.Angle(), v.Angle()));
  const Vec3 degrees = v.ToEuler();
  Numbers({degrees.x, degrees.y, degrees.z});
}

void FieldWriter::Value(LayerMask& v) {
  if (v == LayerMask{}) return void(*slot = "Everything");
  *slot = Json::List();
  // The first layer without a name ends the loop.
  for (int layer = 0; !Layers::NameOf(layer).empty(); ++layer) if (v.Has(layer)) slot->Add(Layers::NameOf(layer));
}

void FieldWriter::Reference(ReferenceSlot ref) {
  if (auto* to = ref.get(ref.ref)) *slot = ReferencePath(to);
}

void FieldWriter::AssetReference(AssetSlot ref) {
  if (auto asset = ref.get(ref.pointer)) *slot = asset->Name();
}

void FieldWriter::Record(RecordSlot ref) {
  auto record = ref.get(ref.pointer);
  if (!record) return;
  BeginStruct();
  // "type" is needed only where the declared class wouldn't tell which class to create.
  if (&record->GetClass() != ref.declared) object->Set("type", std::string(record->GetClass().name));
  record->Describe(*this);
  EndStruct();
}

void FieldWriter::List(ListSlot list) {
  // `json` keeps hold of the list, because visiting an element that is a struct or a list moves
  // `slot` away.
  Json& json = *slot = Json::List();
  json.Items().resize(list.count(list.list));
  for (size_t i = 0; i < json.Items().size(); ++i) {
    slot = &json.Items()[i];
    list.visit(list.list, static_cast<int>(i), *this);
  }
}

void FieldWriter::Dictionary(DictionarySlot dictionary) {
  Json& json = *slot = dictionary.textKeys ? Json::Object() : Json::List();
  for (int i = 0, n = dictionary.count(dictionary.dictionary); i < n; ++i) {
    // First writes key and value to variables, as a JSON value can't be added without its key.
    Json key, item;
    // Key and item are visited in one call, so the key needs a writer with its own slot.
    FieldWriter keys;
    keys.slot = &key;
    slot = &item;
    dictionary.visit(dictionary.dictionary, i, keys, *this);
    if (dictionary.textKeys) {
      json.Members().emplace_back(key.Text(), std::move(item));
    } else {
      Json& pair = json.Add(Json::List());
      pair.Add(std::move(key));
      pair.Add(std::move(item));
    }
  }
}

void FieldWriter::Wired(WiredCalls& wired) {
  *slot = Json::List();
  for (auto& call : wired.calls) {
    Json& json = slot->Add(Json::Object());
    json.Set("on", ReferencePath(call.target));
    json.Set("call", call.method);
    // Left out if the call has no constant, so that reading it back gives none either.
    if (call.constant.kind != Argument::Kind::None) json.Set("with", ArgumentToJson(call.constant));
  }
}

}  // namespace engine

/*
 * Declares the visitor that stores described fields in a JSON tree. Write and WriteValue each
 * build a local tree and aim `slot` at it. `slot` is stale once they return, so each use has to
 * start with one of the two.
 */
#pragma once
#include <vector>

#include "engine/data/Json.h"
#include "engine/objects/Description.h"

namespace engine {

/// Writes described fields as JSON, in the form that FieldReader reads.
class FieldWriter : public Description {
 public:
  Json Write(Described& object);
  // Takes a copy, as the Value overloads need a reference that isn't const.
  template <class T> Json WriteValue(T value) {
    Json json;
    slot = &json;
    Visit(value);
    return json;
  }

  bool Begin(const char* name) override;
  void End() override {}
  void Value(bool& v) override { *slot = v; }
  void Value(int& v) override { *slot = v; }
  void Value(long long& v) override { *slot = v; }
  void Value(float& v) override;
  void Value(double& v) override;
  void Value(std::string& v) override { *slot = v; }
  void Value(Vec2& v) override;
  void Value(Vec3& v) override;
  void Value(Quaternion& v) override;
  void Value(Color& v) override { *slot = v.ToText(); }
  void Value(LayerMask& v) override;
  void Enum(int& v, const EnumInfo& info) override { *slot = info.NameOf(v); }
  void Reference(ReferenceSlot slot) override;
  void AssetReference(AssetSlot slot) override;
  void Record(RecordSlot slot) override;
  void List(ListSlot slot) override;
  void Dictionary(DictionarySlot slot) override;
  void Wired(WiredCalls& calls) override;
  void BeginStruct() override;
  // The outermost struct restores the `object` from before it, which is null for a new writer.
  void EndStruct() override { object = outer.back(); outer.pop_back(); }
  // The caller knows whether there is a value; FieldReader ignores this argument and asks the
  // JSON.
  bool HasValue(bool has) override { return has; }

 private:
  void Numbers(std::initializer_list<float> numbers);
  Json* slot = nullptr;    // receives the next value
  Json* object = nullptr;  // the JSON of the struct that is being written
  std::vector<Json*> outer;
};

}  // namespace engine

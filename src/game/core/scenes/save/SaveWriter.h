#pragma once
#include <string>
#include <unordered_map>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Description.h"

namespace engine { class Json; }

namespace QX::Vesk::Core {

/// Writes objects as the text that all editions read: 2 as a float is 2.0, enums are names, an object of
/// another class than the field's own carries "$type", and one met twice is written once, with an "$id" that
/// each further "$ref" names. A dictionary whose keys are no texts is a list of {"Key", "Value"}.
class SaveWriter : public Description {
 public:
  /// In one line. Throws for a field that no save can hold.
  std::string Write(Described& object);

  bool Begin(const char* name) override;
  void End() override;
  void Value(bool& v) override { Put(v ? "true" : "false"); }
  void Value(int& v) override { Put(std::to_string(v)); }
  void Value(long long& v) override { Put(std::to_string(v)); }
  void Value(float& v) override { Number(v); }
  void Value(double& v) override { Number(v); }
  void Value(std::string& v) override;
  void Value(Vec2& v) override { Floats("xy", {v.x, v.y}); }
  void Value(Vec3& v) override { Floats("xyz", {v.x, v.y, v.z}); }
  void Value(Quaternion& v) override { Floats("xyzw", {v.x, v.y, v.z, v.w}); }
  void Value(Color& v) override { Floats("rgba", {v.r, v.g, v.b, v.a}); }
  void Value(LayerMask&) override { Refuse(); }
  void Enum(int& v, const EnumInfo& info) override;
  void Reference(ReferenceSlot) override { Refuse(); }
  void AssetReference(AssetSlot) override { Refuse(); }
  void Record(RecordSlot slot) override;
  void List(ListSlot slot) override;
  void Dictionary(DictionarySlot slot) override;
  void Wired(WiredCalls&) override { Refuse(); }
  void BeginStruct() override { Open('{'); }
  void EndStruct() override;
  bool HasValue(bool has) override;

 private:
  /// An object or list being written.
  struct Level {
    bool empty = true;
    std::vector<std::string_view> names;  // of the members, where unknown ones will follow
    const Json* unknown = nullptr;        // what of this object an earlier reader didn't know
  };
  /// An entry of a dictionary: the key is the first value at its depth, the value the second.
  struct Pair {
    size_t depth;
    const char* between;
    int seen = 0;
  };
  struct Written { size_t at; int id = 0; };

  void BeforeValue();
  void Put(std::string_view text) { BeforeValue(); out += text; }
  template <class T> void Number(T v);
  void Floats(const char* names, std::initializer_list<float> values);
  void Open(char bracket);
  void Close(char bracket);
  void Comma();
  void Members(Described& object, const ClassInfo& declared);
  void UnknownMembers();
  [[noreturn]] void Refuse() const;

  std::string out;
  std::vector<Level> levels;
  const Json* unknown = nullptr;  // of the value that comes next
  Pair* pair = nullptr;
  std::unordered_map<const Described*, Written> written;
  int lastId = 0;
  const char* field = "";
};

}  // namespace QX::Vesk::Core

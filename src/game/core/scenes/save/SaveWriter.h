#pragma once
#include <string>
#include <unordered_map>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Description.h"

namespace engine { class Json; }

namespace QX::Vesk::Core {

/// Writes objects as JSON, in the format that all editions read:
/// - Floats have a decimal point, such as 2.0, and enums are names.
/// - An object has a "$type" if its class isn't the one that the field declares.
/// - An object that occurs several times is written once, with an "$id". A "$ref" with that id stands for it elsewhere.
/// - A dictionary whose keys aren't strings is a list of {"Key", "Value"}.
class SaveWriter : public Description {
 public:
  /// Returns the text in one line. Throws if the object has a field that can't be saved, such as a reference to an asset.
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
  /// An object or list that is being written.
  struct Level {
    bool empty = true;
    std::vector<std::string_view> names;  // members written so far; only filled if `unknown` is set
    const Json* unknown = nullptr;        // members that SaveReader couldn't read; null if there are none
  };
  /// A dictionary entry that is being written. `between` is the text between key and value. `seen` counts these two.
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
  const Json* unknown = nullptr;  // members that SaveReader couldn't read in the next value
  Pair* pair = nullptr;
  std::unordered_map<const Described*, Written> written;
  int lastId = 0;
  const char* field = "";
};

}  // namespace QX::Vesk::Core

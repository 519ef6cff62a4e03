#pragma once
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/ReadFrame.h"
#include "engine/objects/Description.h"

namespace QX::Vesk::Core {

class StoredObject;

/// Reads what SaveWriter has written. Errors cost as little as possible: an unreadable record becomes an UnreadSaveData, a
/// dictionary entry with an unknown name is kept as JSON, and any other field keeps its default.
class SaveReader : public Description {
 public:
  explicit SaveReader(const Json& root);
  ~SaveReader() override;
  /// Returns null if the JSON isn't an object of this type.
  std::shared_ptr<Described> Read(const ClassInfo& type);
  /// Fills an existing object. Fields that are missing in the JSON keep their values.
  void ReadInto(Described& object);

  const std::vector<std::string>& Problems() const { return file->problems; }
  /// True if the file itself is damaged. Unreadable records and named dictionary entries don't count.
  bool Damaged() const { return file->damaged; }

  bool Begin(const char* name) override;
  void End() override { path.pop_back(); }
  void Value(bool& v) override;
  void Value(int& v) override;
  void Value(long long& v) override;
  void Value(float& v) override;
  void Value(double& v) override;
  void Value(std::string& v) override;
  void Value(Vec2& v) override { Floats("xy", {&v.x, &v.y}); }
  void Value(Vec3& v) override { Floats("xyz", {&v.x, &v.y, &v.z}); }
  void Value(Quaternion& v) override { Floats("xyzw", {&v.x, &v.y, &v.z, &v.w}); }
  void Value(Color& v) override { Floats("rgba", {&v.r, &v.g, &v.b, &v.a}); }
  void Value(LayerMask&) override { Fail("fields of this type can't be saved"); }
  void Enum(int& v, const EnumInfo& info) override;
  void Reference(ReferenceSlot) override { Fail("fields of this type can't be saved"); }
  void AssetReference(AssetSlot) override { Fail("fields of this type can't be saved"); }
  void Record(RecordSlot slot) override;
  void List(ListSlot slot) override;
  void Dictionary(DictionarySlot slot) override;
  void Wired(WiredCalls&) override { Fail("fields of this type can't be saved"); }
  void BeginStruct() override;
  void EndStruct() override;
  bool HasValue(bool) override { return !value->IsNull(); }

 private:
  struct Unreadable { std::string what; };
  /// The reader's state, which is restored after an error.
  struct Place {
    const Json* value = nullptr;
    ReadFrame frame;
    size_t outer = 0, path = 0, owned = 0;
    StoredObject* owner = nullptr;
    int boundaries = 0, entries = 0, depth = 0;
  };
  /// Data that all readers of one file share.
  struct File {
    std::map<std::string_view, const Json*> ids;
    std::map<const Json*, std::shared_ptr<Described>> made;  // objects with an "$id"; null while being read
    std::vector<std::string> problems;
    int copied = 0;
    bool damaged = false;
  };

  SaveReader(SaveReader& outside);
  Place Here() const;
  void BackTo(const Place& place);
  /// Called if a field can't be read. In a record or dictionary entry, throws, so that the whole record or entry counts as
  /// unreadable. Elsewhere, reports the error, and the field keeps its default.
  void Fail(const std::string& what);
  [[noreturn]] void Abort(const std::string& what) const;
  void Report(const std::string& what);
  std::string Where() const;

  void Floats(const char* names, std::initializer_list<float*> values);
  std::shared_ptr<Described> ReadObject(const Json& json, const ClassInfo& declared);
  std::shared_ptr<Described> Make(const Json& json, const ClassInfo& declared);
  void Fill(Described& object, const Json& json);
  void Entry(const DictionarySlot& slot, const Json& key, const Json& item);
  void Keep(const std::string& name, Json json);
  void FindIds(const Json& json);
  Json Copy(const Json& json, int level = 0);

  std::shared_ptr<File> file;
  const Json* root = nullptr;
  const Json* value = nullptr;
  ReadFrame frame;
  std::vector<ReadFrame> outer;
  std::vector<std::string_view> path;  // names and keys that lead to the value
  StoredObject* owner = nullptr;       // object whose `unknownMembers` store what can't be read
  size_t owned = 0;                    // length of the part of `path` that leads to `owner`
  int boundaries = 0;                  // number of records and dictionary entries that contain the value; see Fail()
  int entries = 0;                     // number of dictionary entries between `owner` and the value
  int depth = 0;
  const SaveReader* outside = nullptr;
  std::unique_ptr<SaveReader> keys;    // reads the keys of dictionaries
};

}  // namespace QX::Vesk::Core

#pragma once
#include <vector>

#include "engine/data/Describe.h"
#include "engine/data/ReadFrame.h"
#include "engine/objects/Description.h"

namespace engine {

/// Fills described fields from JSON. Each mistake is passed to `complain` with its line; everything else is still read. One reader
/// can fill many objects.
class FieldReader : public Description {
 public:
  /// References in the JSON are paths that start at `from`. If it is null, all scenes are searched.
  FieldReader(const Complain& complain, SceneObject* from = nullptr) : complain(complain), from(from) {}
  void SetFrom(SceneObject* object) { from = object; }
  void Read(Described& object, const Json& json);
  template <class T> void ReadValue(T& v, const Json& json) {
    value = &json;
    Visit(v);
  }

  bool Begin(const char* name) override;
  void End() override { path.pop_back(); }
  void Value(bool& v) override;
  void Value(int& v) override;
  void Value(long long& v) override;
  void Value(float& v) override;
  void Value(double& v) override;
  void Value(std::string& v) override;
  void Value(Vec2& v) override;
  void Value(Vec3& v) override;
  void Value(Quaternion& v) override;
  void Value(Color& v) override;
  void Value(LayerMask& v) override;
  void Enum(int& v, const EnumInfo& info) override;
  void Reference(ReferenceSlot slot) override;
  void AssetReference(AssetSlot slot) override;
  void Record(RecordSlot slot) override;
  void List(ListSlot slot) override;
  void Dictionary(DictionarySlot slot) override;
  void Wired(WiredCalls& calls) override;
  void BeginStruct() override;
  void EndStruct() override;
  bool HasValue(bool) override { return !value->IsNull(); }

 private:
  void Problem(const std::string& what) const { Problem(*value, what); }
  void Problem(const Json& at, const std::string& what) const;
  bool Expect(bool ok, const char* kind) const;
  bool Numbers(float* out, int least, int most) const;
  void ReportUnused() const;
  void ReadCall(const Json& json, WiredCalls& calls);

  const Complain& complain;
  SceneObject* from;
  const ClassInfo* reading = nullptr;
  const Json* value = nullptr;
  ReadFrame frame;  // the struct that is being read; `outer` holds those around it
  std::vector<ReadFrame> outer;
  std::vector<const char*> path;
};

}  // namespace engine

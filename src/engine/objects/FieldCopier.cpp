/*
 * Copies fields by running Describe twice: on the source with a Recorder, which writes the values
 * to a Tape, then on the target with a FieldPaster, which reads them back. Both runs must visit
 * the same fields in the same order, so the names are recorded, too, and compared. Plain values
 * travel as bytes, while texts and shared pointers wait in lists beside them. References pass
 * through `twin`, and records are cloned by a nested Copy with its own tape.
 */
#include "engine/objects/FieldCopier.h"

#include <cstring>
#include <stdexcept>

#include "engine/objects/Description.h"
#include "engine/objects/Layers.h"
#include "engine/objects/WiredEvent.h"

namespace engine {
namespace {

/// The field values of an object, in the order in which its class describes them.
class Tape {
 public:
  // Values follow each other without padding and may lie unaligned, so Put and Take use memcpy
  // instead of a cast.
  template <class T> void Put(const T& v) {
    static_assert(std::is_trivially_copyable_v<T>);
    const auto at = plain.size();
    plain.resize(at + sizeof v);
    std::memcpy(&plain[at], &v, sizeof v);
  }
  template <class T> T Take() {
    T v;
    if (read + sizeof v > plain.size()) throw std::logic_error("the function Describe must list the same fields for all values");
    std::memcpy(&v, &plain[read], sizeof v);
    read += sizeof v;
    return v;
  }
  bool IsAtEnd() const { return read == plain.size(); }
  std::vector<std::string> texts;              // not stored as bytes: `plain` only has their indices
  std::vector<std::shared_ptr<void>> shared;   // assets and records; `plain` contains their indices

 private:
  std::vector<unsigned char> plain;
  size_t read = 0;
};

class Recorder : public Description {
 public:
  explicit Recorder(Tape& tape) : tape(tape) {}
  // Records only the pointer, so the name must stay valid until the paster has compared it.
  bool Begin(const char* name) override { return tape.Put(name), true; }
  void Value(bool& v) override { tape.Put(v); }
  void Value(int& v) override { tape.Put(v); }
  void Value(long long& v) override { tape.Put(v); }
  void Value(float& v) override { tape.Put(v); }
  void Value(double& v) override { tape.Put(v); }
  void Value(std::string& v) override {
    tape.Put(tape.texts.size());
    tape.texts.push_back(v);
  }
  void Value(Vec2& v) override { tape.Put(v); }
  void Value(Vec3& v) override { tape.Put(v); }
  void Value(Quaternion& v) override { tape.Put(v); }
  void Value(Color& v) override { tape.Put(v); }
  void Value(LayerMask& v) override { tape.Put(v); }
  void Enum(int& v, const EnumInfo&) override { tape.Put(v); }
  void Reference(ReferenceSlot slot) override { tape.Put(slot.get(slot.ref)); }
  void AssetReference(AssetSlot slot) override { Share(slot.get(slot.pointer)); }
  void Record(RecordSlot slot) override { Share(slot.get(slot.pointer)); }
  void List(ListSlot slot) override {
    const int count = slot.count(slot.list);
    tape.Put(count);
    for (int i = 0; i < count; ++i) slot.visit(slot.list, i, *this);
  }
  void Dictionary(DictionarySlot slot) override {
    const int count = slot.count(slot.dictionary);
    tape.Put(count);
    for (int i = 0; i < count; ++i) slot.visit(slot.dictionary, i, *this, *this);
  }
  // Records only the address. The paster copies the calls from the source itself, which must still
  // exist by then.
  void Wired(WiredCalls& calls) override { tape.Put(&calls); }
  bool HasValue(bool has) override { return tape.Put(has), has; }

 private:
  template <class T> void Share(std::shared_ptr<T> p) {
    tape.Put(p.get());
    tape.Put(tape.shared.size());
    tape.shared.push_back(std::move(p));
  }
  Tape& tape;
};

/// Finds out whether a list contains references. An empty list counts as one without references.
class ReferenceFinder : public Recorder {
 public:
  using Recorder::Recorder;
  bool found = false;
  void Reference(ReferenceSlot) override { found = true; }
  static bool Holds(const Description::ListSlot& slot) {
    if (!slot.count(slot.list)) return false;
    Tape tape;
    ReferenceFinder finder(tape);
    slot.visit(slot.list, 0, finder);
    return finder.found;
  }
};

}  // namespace

class FieldPaster : public Description {
 public:
  /// With `toDerived`, the fields at the end that aren't on the tape keep their values.
  FieldPaster(Tape& tape, FieldCopier& copier, bool toDerived) : tape(tape), copier(copier), toDerived(toDerived) {}
  bool Begin(const char* name) override {
    // If a base class has 3 fields, the tape is at its end when a derived class begins its 4th.
    // Returning false here comes before a Take that would throw.
    if (toDerived && tape.IsAtEnd()) return false;
    const char* recorded = tape.Take<const char*>();
    if (recorded != name && std::strcmp(recorded, name) != 0)
      throw std::logic_error("the function Describe must list the same fields for all values, but differs at \"" + std::string(name) + "\"");
    return true;
  }
  void Value(bool& v) override { Take(v); }
  void Value(int& v) override { Take(v); }
  void Value(long long& v) override { Take(v); }
  void Value(float& v) override { Take(v); }
  void Value(double& v) override { Take(v); }
  void Value(std::string& v) override { v = tape.texts.at(tape.Take<size_t>()); }
  void Value(Vec2& v) override { Take(v); }
  void Value(Vec3& v) override { Take(v); }
  void Value(Quaternion& v) override { Take(v); }
  void Value(Color& v) override { Take(v); }
  void Value(LayerMask& v) override { Take(v); }
  void Enum(int& v, const EnumInfo&) override { Take(v); }
  void Reference(ReferenceSlot slot) override {
    auto* to = tape.Take<Object*>();
    // Take has already moved past the pointer, so the tape stays in step although the field is
    // left alone.
    if (!to && copier.skipsNullReferences) return;
    slot.set(slot.ref, to ? copier.twin(to) : nullptr);
  }
  void AssetReference(AssetSlot slot) override { slot.set(slot.pointer, Shared<Asset>()); }
  void Record(RecordSlot slot) override { slot.set(slot.pointer, copier.CopyOf(Shared<Described>())); }
  void List(ListSlot slot) override {
    const int count = tape.Take<int>();
    // An empty recorded list is treated like a null reference: a target list with 2 references
    // stays as it is, while one with 2 numbers is resized to 0. No elements follow on the tape, so
    // returning early keeps it in step.
    if (!count && copier.skipsNullReferences && ReferenceFinder::Holds(slot)) return;
    slot.resize(slot.list, count);
    for (int i = 0; i < count; ++i) slot.visit(slot.list, i, *this);
  }
  void Dictionary(DictionarySlot slot) override {
    slot.clear(slot.dictionary);
    for (int left = tape.Take<int>(); left > 0; --left) slot.insert(slot.dictionary, *this, *this);
  }
  void Wired(WiredCalls& wired) override {
    // Unlike references, the calls are replaced even if `skipsNullReferences` is set and the
    // source has none.
    wired.calls = tape.Take<WiredCalls*>()->calls;
    for (auto& call : wired.calls) {
      if (call.target) call.target = copier.twin(call.target);
      if (call.constant.object) call.constant.object = copier.twin(call.constant.object);
    }
  }
  // Answers with the recorded state instead of the target's own, so that the target reads exactly
  // what the recorder wrote.
  bool HasValue(bool) override { return tape.Take<bool>(); }

 private:
  template <class T> void Take(T& v) { v = tape.Take<T>(); }
  template <class T> std::shared_ptr<T> Shared() {
    T* p = tape.Take<T*>();
    // The entry in `tape.shared` has lost its type, so the aliasing constructor combines its
    // ownership with the typed pointer. A null pointer comes back as null.
    return std::shared_ptr<T>(tape.shared.at(tape.Take<size_t>()), p);
  }
  Tape& tape;
  FieldCopier& copier;
  bool toDerived;
};

void FieldCopier::Copy(Described& from, Described& to) {
  Tape tape;
  Recorder recorder(tape);
  from.Describe(recorder);
  FieldPaster paster(tape, *this, &from.GetClass() != &to.GetClass());
  to.Describe(paster);
}

std::shared_ptr<Described> FieldCopier::CopyOf(const std::shared_ptr<Described>& record) {
  if (!record) return nullptr;
  if (auto known = records.find(record.get()); known != records.end()) return known->second;
  // Without `create`, no new record can be made, so source and target share this one.
  if (!record->GetClass().create) return record;
  std::shared_ptr<Described> copy(record->GetClass().create());
  // This must come before Copy: a record that leads back to itself then finds this copy instead of
  // recursing without end.
  records.emplace(record.get(), copy);
  Copy(*record, *copy);
  return copy;
}

}  // namespace engine

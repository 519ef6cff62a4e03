#include "devtools/RecordNames.h"

#include <memory>

#include "engine/objects/Registry.h"
#include "game/core/scenes/save/SaveData.h"
#include "game/core/scenes/save/SaveWriter.h"

namespace QX::Vesk::Core {
namespace {

/// Saves an empty record, and notes the names of fields and enum members on the way.
class NameCollector : public SaveWriter {
 public:
  std::set<std::string> fields;
  RecordNames enums;

  bool Begin(const char* name) override { return fields.insert(name), SaveWriter::Begin(name); }
  void Enum(int& v, const EnumInfo& info) override {
    for (auto& member : info.members) enums[std::string(info.name)].emplace(member.name);
    SaveWriter::Enum(v, info);
  }
  // Empty lists and missing objects are filled, so that their fields are noted, too.
  bool HasValue(bool) override { return true; }
  void List(ListSlot slot) override {
    slot.resize(slot.list, 1);
    SaveWriter::List(slot);
  }
  void Record(RecordSlot slot) override {
    if (!slot.get(slot.pointer) && slot.declared->create) slot.set(slot.pointer, std::shared_ptr<Described>(slot.declared->create()));
    SaveWriter::Record(slot);
  }
};

}  // namespace

RecordNames FindRecordNames() {
  RecordNames names;
  for (auto* type : Registry::All()) {
    if (!type->IsKindOf(SaveData::Info()) || !type->create) continue;
    NameCollector own, inherited;
    own.Write(*std::unique_ptr<Described>(type->create()));
    if (type != &SaveData::Info() && type->parent->create) inherited.Write(*std::unique_ptr<Described>(type->parent->create()));
    for (auto& field : inherited.fields) own.fields.erase(field);
    names[std::string(type->name)] = std::move(own.fields);
    names.merge(own.enums);
  }
  return names;
}

}  // namespace QX::Vesk::Core

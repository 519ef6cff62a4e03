#pragma once
#include <functional>
#include <memory>
#include <unordered_map>

#include "engine/objects/Object.h"

namespace engine {

/// Copies the described fields of one object to another of the same class. Records are copied with it, assets
/// are shared, and each reference is first shown to `twin`, which may lead it elsewhere.
class FieldCopier {
 public:
  using Twin = std::function<Object*(Object*)>;
  /// `keepsFound`: references that the original leaves open stay as they are, since the other object may have
  /// looked for them itself.
  explicit FieldCopier(Twin twin, bool keepsFound = false) : twin(std::move(twin)), keepsFound(keepsFound) {}
  void Copy(Described& from, Described& to);

 private:
  friend class FieldPaster;
  std::shared_ptr<Described> CopyOf(const std::shared_ptr<Described>& record);
  Twin twin;
  bool keepsFound;
  std::unordered_map<Described*, std::shared_ptr<Described>> records;  // one copy each, however often it is held
};

}  // namespace engine

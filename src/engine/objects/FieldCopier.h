#pragma once
#include <functional>
#include <memory>
#include <unordered_map>

#include "engine/objects/Object.h"

namespace engine {

/// Copies the described fields of one object to another of the same class. Records are copied, too, but assets are shared. For each
/// reference, `twin` returns the object to which the copy should refer.
class FieldCopier {
 public:
  using Twin = std::function<Object*(Object*)>;
  /// `keepsFound`: references that are null in the original keep their values in the copy, which may have looked them up itself.
  explicit FieldCopier(Twin twin, bool keepsFound = false) : twin(std::move(twin)), keepsFound(keepsFound) {}
  void Copy(Described& from, Described& to);

 private:
  friend class FieldPaster;
  std::shared_ptr<Described> CopyOf(const std::shared_ptr<Described>& record);
  Twin twin;
  bool keepsFound;
  // The copies of records by their originals, so that each record is copied only once.
  std::unordered_map<Described*, std::shared_ptr<Described>> records;
};

}  // namespace engine

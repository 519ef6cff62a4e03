#pragma once
#include <functional>
#include <memory>
#include <unordered_map>

#include "engine/objects/Object.h"

namespace engine {

/// Copies the described fields of one object to another of the same class or of a derived one. Records are copied, too, but assets
/// are shared. For each reference, `twin` returns the object to which the copy should refer.
class FieldCopier {
 public:
  using Twin = std::function<Object*(Object*)>;
  /// If `skipsNullReferences` is true, Copy doesn't replace a reference by null. References that `to` has looked up itself thus stay.
  explicit FieldCopier(Twin twin, bool skipsNullReferences = false) : twin(std::move(twin)), skipsNullReferences(skipsNullReferences) {}
  void Copy(Described& from, Described& to);

 private:
  friend class FieldPaster;
  std::shared_ptr<Described> CopyOf(const std::shared_ptr<Described>& record);
  Twin twin;
  bool skipsNullReferences;
  // Maps original records to their copies, so that each is copied only once.
  std::unordered_map<Described*, std::shared_ptr<Described>> records;
};

}  // namespace engine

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
  explicit FieldCopier(Twin twin) : twin(std::move(twin)) {}
  void Copy(Described& from, Described& to);

 private:
  friend class FieldPaster;
  std::shared_ptr<Described> CopyOf(const std::shared_ptr<Described>& record);
  Twin twin;
  std::unordered_map<Described*, std::shared_ptr<Described>> records;  // one copy each, however often it is held
};

}  // namespace engine

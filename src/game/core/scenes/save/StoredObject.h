#pragma once
#include <memory>
#include <string_view>

#include "common/Prelude.h"
#include "engine/objects/Description.h"

namespace engine { class Json; }

namespace QX::Vesk::Core {

/// An object of the save file. A newer edition may have written members that this one doesn't know:
/// they stay with the object and are written back.
class StoredObject : public Described {
 public:
  std::shared_ptr<const Json> unknownMembers;

  /// Before the file's values go into a new object: what the file leaves out must be neutral.
  virtual void PrepareForReading() {}
  /// Whether it is still itself when only newer editions know what stands in that field. The name is kept; see NewerNames.
  virtual bool CanDoWithout(std::string_view /*field*/) const { return false; }
};

}  // namespace QX::Vesk::Core

#pragma once
#include <memory>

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
};

}  // namespace QX::Vesk::Core

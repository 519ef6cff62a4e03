#pragma once
#include <memory>
#include <string_view>

#include "common/Prelude.h"
#include "engine/objects/Description.h"

namespace engine { class Json; }

namespace QX::Vesk::Core {

/// Base class for objects in the save file. `unknownMembers` keeps what this edition can't read, such as members from newer
/// editions. It is written back.
class StoredObject : public Described {
 public:
  std::shared_ptr<const Json> unknownMembers;

  /// Called before this object is filled from a file. Sets neutral values for fields that the file may lack.
  virtual void PrepareForReading() {}
  /// Called for a value of the enum `field` that only newer editions know. True if the object can be used without this value.
  /// The value is still written back to the file.
  virtual bool CanDoWithout(std::string_view /*field*/) const { return false; }
};

}  // namespace QX::Vesk::Core

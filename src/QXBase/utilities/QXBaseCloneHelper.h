#pragma once
#include "common/Prelude.h"
#include "engine/data/Describe.h"

namespace QX::Base {

class QXBaseCloneHelper {
 public:
  /// Returns a deep copy of the fields that the object's class lists in `Describe`.
  template <class T> static T CloneByXmlSerialization(T& object) {
    T copy;
    FromJson(copy, ToJson(object), [](int, const std::string&) {});
    return copy;
  }
};

}  // namespace QX::Base

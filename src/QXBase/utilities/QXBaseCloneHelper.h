#pragma once
#include "common/Prelude.h"
#include "engine/data/Describe.h"

namespace QX::Base {

class QXBaseCloneHelper {
 public:
  /// A new object with the same described fields, and copies of all that they hold.
  template <class T> static T CloneByXmlSerialization(T& object) {
    T copy;
    FromJson(copy, ToJson(object), [](int, const std::string&) {});
    return copy;
  }
};

}  // namespace QX::Base

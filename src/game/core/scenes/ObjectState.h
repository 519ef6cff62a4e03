#pragma once
#include "common/Prelude.h"
#include "engine/objects/Enums.h"

namespace QX::Vesk::Core {

/// What an object of a place, or one of its areas, is up to.
enum class ObjectState {
  Active = 0,            ///< takes what is dropped on it
  InActive = 1,          ///< stays in sight, but takes nothing
  InActiveAndHiding = 2, ///< isn't drawn either
};
const EnumInfo& EnumOf(ObjectState);

}  // namespace QX::Vesk::Core

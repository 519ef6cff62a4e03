#pragma once
#include "common/Prelude.h"
#include "engine/objects/Enums.h"

namespace QX::Vesk::Core {

/// The shop that this build comes from.
enum class PlatformType { IOS = 0, GOOGLE = 1, AMAZON = 2, HUAWEI = 3, Oppo = 4 };
const EnumInfo& EnumOf(PlatformType);

}  // namespace QX::Vesk::Core

#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// Books and other things to read. Saves contain these names.
NAMED_ENUM(BookItemTypes, Books01 = 1, Books02, Books03, Books04, Magazine01, Magazine02, Magazine03, Newspaper01,
           Books05, Books06, Magazine04, Magazine05, Menu)

}  // namespace QX::Vesk::Core

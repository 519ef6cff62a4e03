#pragma once
#include <map>
#include <set>
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Names that saves contain because of the code. The keys are the classes of records and the enums in these records. The values are
/// the fields of each class, without those of its parent class, and the members of each enum.
using RecordNames = std::map<std::string, std::set<std::string>>;

RecordNames FindRecordNames();

}  // namespace QX::Vesk::Core

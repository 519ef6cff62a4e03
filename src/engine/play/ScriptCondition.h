#pragma once
#include <functional>
#include <string>

#include "engine/play/ScriptWords.h"

namespace engine {

/// A condition that a play script checks or waits for. The function returns an empty text if the condition holds. Otherwise the
/// text describes the actual state.
using ScriptCondition = std::function<std::string()>;

/// Reads a condition from the rest of the line. Throws if it can't be understood.
ScriptCondition ParseCondition(ScriptWords& words);

}  // namespace engine

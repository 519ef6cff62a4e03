#pragma once
#include <functional>
#include <string>

#include "engine/play/ScriptWords.h"

namespace engine {

/// What a script expects or waits for. It holds when it gives an empty text; otherwise the text says how
/// things really are.
using ScriptCondition = std::function<std::string()>;

/// Takes the rest of the line; throws when it can't be one.
ScriptCondition ParseCondition(ScriptWords& words);

}  // namespace engine

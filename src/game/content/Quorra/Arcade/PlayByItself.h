#pragma once
#include <string>

#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// What a game that goes on says by itself, as its clock does, or a turn that nobody took: whoever has gone on to something else hears
/// it softly, if at all.
int PlayByItself(const std::string& sound, SceneObject& at);

}  // namespace QX::Vesk::Quorra

#pragma once
#include <string>

#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// What a game says to a turn that nobody took, a note or a mole: whoever has gone on to something else hears it softly, if at all.
int PlayMissedTurn(const std::string& sound, SceneObject& at);

}  // namespace QX::Vesk::Quorra

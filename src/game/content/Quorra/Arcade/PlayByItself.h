#pragma once
#include <string>

#include "game/content/Prelude.h"

namespace engine { class SceneObject; }

namespace QX::Vesk::Quorra {

/// Plays a sound that no finger has caused, such as a clock's ticking. It is soft if `at` is out of view. Returns the sound's id,
/// or -1 if nothing plays.
int PlayByItself(const std::string& sound, SceneObject& at);

}  // namespace QX::Vesk::Quorra

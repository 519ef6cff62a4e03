#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

class ActionAreaAnimalMouth;

/// The mouth of the friend who lies asleep there, if her lips are near. Her areas are off, so that nothing is put into it.
ActionAreaAnimalMouth* SleepersMouthAt(Vec2 point);
/// She looks who gave her that, and sleeps on.
void OpenEyes(ActionAreaAnimalMouth& sleepers);

}  // namespace QX::Vesk::Core

#pragma once

namespace QX::Vesk::Core {

/// Lets play scripts find friends by their names in AnimalType, as in "tap friend:Bear". All objects of friends have the same name.
void AddFriendsToScripts();

}  // namespace QX::Vesk::Core

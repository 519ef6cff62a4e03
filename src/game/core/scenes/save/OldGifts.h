#pragma once

namespace QX::Vesk::Core {

class SaveDatabase;

/// Clothes didn't count as a gift once: who was dressed and never carried counts as moved by nobody. For saves that such an
/// edition wrote last: whoever wears others than his own got them from a child.
void CountOldGifts(SaveDatabase& database);

}  // namespace QX::Vesk::Core

#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// The loop "BGM_Instrument_Violin" belongs to the violin, and so on.
NAMED_ENUM(InstrumentType, None = -1, Violin, Piano, Bongo = 100, Cello, Glockenspiel, Guitar, Trumpet, GoldenViolin,
           HighDrum, LowDrum, Ukelele, StemMic, Harp, Lyre, RedDrum, Saxophone = 200, ElectricPiano, OrganNormal,
           OrganUnderwater)

}  // namespace QX::Vesk::Core

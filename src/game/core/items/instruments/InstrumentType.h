#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// The name of each instrument is part of its music loop's name, such as "BGM_Instrument_Violin".
NAMED_ENUM(InstrumentType, None = -1, Violin, Piano, Bongo = 100, Cello, Glockenspiel, Guitar, Trumpet, GoldenViolin,
           HighDrum, LowDrum, Ukelele, StemMic, Harp, Lyre, RedDrum, Saxophone = 200, ElectricPiano, OrganNormal,
           OrganUnderwater)

}  // namespace QX::Vesk::Core

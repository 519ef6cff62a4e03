#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

enum class InstrumentType;

/// Whatever makes music, in a hand or in a place of its own. See InstrumentMusicPlayer.
struct IInstrument {
  virtual ~IInstrument() = default;
  virtual InstrumentType GetInstrumentType() const = 0;
};

}  // namespace QX::Vesk::Core

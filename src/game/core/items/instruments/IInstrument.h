#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

enum class InstrumentType;

/// An instrument for InstrumentMusicPlayer: a thing in a friend's hand, or furniture such as a piano.
struct IInstrument {
  virtual ~IInstrument() = default;
  virtual InstrumentType GetInstrumentType() const = 0;
};

}  // namespace QX::Vesk::Core

#pragma once
#include <map>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

struct IInstrument;
enum class InstrumentType;

/// The music that friends make together: a loop for each kind of instrument that is played, all in step. One for
/// the whole run. The pack's own music is silent meanwhile.
class InstrumentMusicPlayer : public Component {
  NAMED(InstrumentMusicPlayer, Component, "QX.Vesk.Core.InstrumentMusicPlayer")
 public:
  Event<> OnInstrumentMusicStart, OnInstrumentMusicStop;  ///< the first loop begins, the last one ends

  static InstrumentMusicPlayer* Instance();  ///< made at first use; null only without its template
  void Initialize();
  // Each instrument calls them in turns.
  void AddInstrument(const IInstrument& instrument);
  void RemoveInstrument(const IInstrument& instrument);
  void SetVolume(float volume);  ///< of what plays now, at once

  static std::string GetMusicNameByInstrumentType(InstrumentType type);
  float GetCurrentNormalizedTime() const;  ///< 0 to 1: how far the loops have come

 private:
  void AddInstrumentToDictionary(InstrumentType type) { ++instrumentCountDictionary[type]; }
  int AnyLoop() const;
  void RemoveInstrumentFromDictionary(InstrumentType type);

  static inline Ref<InstrumentMusicPlayer> _instance;
  Ref<SoundPlayer> soundPlayer;
  std::map<InstrumentType, int> instrumentSoundDictionary;  // the ids of the loops
  std::map<InstrumentType, int> instrumentCountDictionary;  // how many play; never 0
};

}  // namespace QX::Vesk::Core

#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

struct IInstrument;
enum class InstrumentType;

/// Plays the music of friends with instruments: one sound for each kind of instrument, all in time with each other. The background
/// music stops until the instruments become softer after a while.
class InstrumentMusicPlayer : public Component {
  NAMED(InstrumentMusicPlayer, Component, "QX.Vesk.Core.InstrumentMusicPlayer")
 public:
  Event<> OnInstrumentMusicStart, OnInstrumentMusicStop;  ///< raised when the first instrument begins, and when the last one ends

  static InstrumentMusicPlayer* Instance();  ///< Created at first use. Null if its template is missing.
  void Initialize();
  // Called when a friend begins and stops playing the instrument.
  void AddInstrument(const IInstrument& instrument);
  void RemoveInstrument(const IInstrument& instrument);
  void SetVolume(float share);  ///< changes the music to this share of its usual volume
  void Update() override;

  static std::string GetMusicNameByInstrumentType(InstrumentType type);
  float GetCurrentNormalizedTime() const;  ///< position in the music, from 0 to 1

 private:
  int AnyLoop() const;

  static inline Ref<InstrumentMusicPlayer> _instance;
  Ref<SoundPlayer> soundPlayer;
  std::map<InstrumentType, int> instrumentSoundDictionary;  // ids of the playing sounds
  std::map<InstrumentType, std::vector<const IInstrument*>> instruments;  // instruments in use; no list is empty
};

}  // namespace QX::Vesk::Core

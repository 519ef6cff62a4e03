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

/// The music that friends make together: a loop for each kind of instrument that is played, all in step, and heard from
/// where it is played. One for the whole run. The place's own music makes room, until this has become a background.
class InstrumentMusicPlayer : public Component {
  NAMED(InstrumentMusicPlayer, Component, "QX.Vesk.Core.InstrumentMusicPlayer")
 public:
  Event<> OnInstrumentMusicStart, OnInstrumentMusicStop;  ///< the first loop begins, the last one ends

  static InstrumentMusicPlayer* Instance();  ///< made at first use; null only without its template
  void Initialize();
  // Each instrument calls them in turns.
  void AddInstrument(const IInstrument& instrument);
  void RemoveInstrument(const IInstrument& instrument);
  void SetVolume(float share);  ///< of their own, for what plays now, at once
  void Update() override;

  static std::string GetMusicNameByInstrumentType(InstrumentType type);
  float GetCurrentNormalizedTime() const;  ///< 0 to 1: how far the loops have come

 private:
  int AnyLoop() const;

  static inline Ref<InstrumentMusicPlayer> _instance;
  Ref<SoundPlayer> soundPlayer;
  std::map<InstrumentType, int> instrumentSoundDictionary;  // the ids of the loops
  std::map<InstrumentType, std::vector<const IInstrument*>> instruments;  // that play; never none
};

}  // namespace QX::Vesk::Core

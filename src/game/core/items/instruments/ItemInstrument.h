#pragma once
#include "game/core/items/instruments/IInstrument.h"
#include "game/core/items/instruments/InstrumentType.h"
#include "game/core/items/kinds/ItemUsedInHand.h"

namespace QX::Vesk::Core {

class EffectController;
enum class AnimalFaceType;

/// Whoever holds it plays it, smiling, in step with all others who play. Nobody plays asleep, in the dock, or
/// while it is wrapped; unwrapped, it has to be put into a hand anew.
class ItemInstrument : public ItemUsedInHand, public IInstrument {
  DESCRIBED(ItemInstrument, ItemUsedInHand, "QX.Vesk.Core.ItemInstrument")
 public:
  void PlayInstrumentWithAnimal(Animal* animal) { HandleOnAttachedToAnimalHand(animal); }
  void StopInstrumentWithAnimal() { HandleOnDetachedFromAnimalHand(); }
  void TryStartPlaying();
  void StopPlaying();
  bool IsPlaying() const { return playing; }
  void SetAnimalHappy();
  void SetAnimalNormal();

  void OnDestroy() override;
  InstrumentType GetInstrumentType() const override { return instrumentType; }
  // What a kind of instrument shows while it is played.
  virtual void DoStartPlayingAction() {}
  virtual void DoStopPlayingAction() {}

 protected:
  InstrumentType instrumentType = InstrumentType::Violin;
  Ref<EffectController> notes;  ///< fly about while it is played; may be missing
  void SwitchOn() override { TryStartPlaying(); }
  void SwitchOff() override { StopPlaying(); }

 private:
  void KeepSmiling(AnimalFaceType face);  // whatever else made it smile for a moment
  bool playing = false;
};

}  // namespace QX::Vesk::Core

#pragma once
#include "game/core/items/instruments/IInstrument.h"
#include "game/core/items/instruments/InstrumentType.h"
#include "game/core/items/kinds/ItemUsedInHand.h"

namespace QX::Vesk::Core {

class EffectController;
enum class AnimalFaceType;

/// An instrument that plays while a friend holds it, and makes him smile. It is silent while he sleeps or isn't in the open place,
/// and while it is wrapped. Once unwrapped, it must be put into a hand again.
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

 protected:
  InstrumentType instrumentType = InstrumentType::Violin;
  Ref<EffectController> notes;  ///< shown while the instrument plays; may be null
  void SwitchOn() override { TryStartPlaying(); }
  void SwitchOff() override { StopPlaying(); }

 private:
  void KeepSmiling(AnimalFaceType face);  // makes the friend smile again after another expression
  bool playing = false;
};

}  // namespace QX::Vesk::Core

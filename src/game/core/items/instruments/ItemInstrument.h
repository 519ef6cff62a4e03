#pragma once
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/instruments/IInstrument.h"
#include "game/core/items/instruments/InstrumentType.h"

namespace QX::Vesk::Core {

class EffectController;
enum class AnimalFaceType;

/// Whoever holds it plays it, smiling, in step with all others who play. Nobody plays asleep, in the dock, or
/// while it is wrapped; unwrapped, it has to be put into a hand anew.
class ItemInstrument : public ItemDraggable, public IInstrument {
  DESCRIBED(ItemInstrument, ItemDraggable, "QX.Vesk.Core.ItemInstrument")
 public:
  void PlayInstrumentWithAnimal(Animal* animal) { HandleOnAttachedToAnimalHand(animal); }
  void StopInstrumentWithAnimal() { HandleOnDetachedFromAnimalHand(); }
  void TryStartPlaying();
  void StopPlaying();
  bool IsPlaying() const { return playing; }
  bool IsDocked() const;  ///< false when nobody holds it, as is IsAwake
  bool IsAwake() const;
  void SetAnimalHappy();
  void SetAnimalNormal();

  void Reset() override;
  void OnDestroy() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  using ItemDraggable::OnWrapEffectToggled;
  void OnWrapEffectToggled(bool wrapped, bool fromSaveData) override;
  InstrumentType GetInstrumentType() const override { return instrumentType; }
  // What a kind of instrument shows while it is played.
  virtual void DoStartPlayingAction() {}
  virtual void DoStopPlayingAction() {}

 protected:
  InstrumentType instrumentType = InstrumentType::Violin;
  Ref<EffectController> notes;  ///< fly about while it is played; may be missing
  Ref<Animal> parentAnimal;     ///< who holds it

 private:
  void ListenToAnimalEvent(Animal* animal);
  void CleanAnimalEvent();
  void KeepSmiling(AnimalFaceType face);  // whatever else made it smile for a moment
  bool playing = false;
};

}  // namespace QX::Vesk::Core

#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/instruments/OstrelRestaurantViolin.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Quorra {

/// A small stage. A friend who stands on it plays the instrument at the microphone.
class QuorraFoolr4Microphone : public SaveableObjectStatic {
  DESCRIBED(QuorraFoolr4Microphone, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFoolr4Microphone")
 public:
  void OnAnimalInPosition(ActionAreaAttach* area, ItemDraggable* item);
  void OnMicrophoneInPosition(ActionAreaAttach* area, ItemDraggable* item);
  void OnItemDetached(ActionAreaAttach* area, ItemDraggable* item);
  void Initialize() override;
  void OnDestroy() override;

 private:
  void Play(SaveableObject* instrument, SaveableObject* animal);
  void Stop();
  Ref<ActionAreaAttachSlot> animalStandArea, microphoneArea;
  Ref<OstrelRestaurantViolin> microphoneItem;  ///< the instrument that is played at the microphone
  bool isPlayInstrument = false;
  InvokeHelper::Handle start;
};

}  // namespace QX::Vesk::Quorra

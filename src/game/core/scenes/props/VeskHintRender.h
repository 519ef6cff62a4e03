#pragma once
#include "engine/drawing/Renderer.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// A picture that marks where friends can go. It appears and pulses while a child carries a friend.
class VeskHintRender : public Component, public IInitializeable {
  DESCRIBED(VeskHintRender, Component, "QX.Vesk.Core.VeskHintRender")
 public:
  bool autoInitialize = false;  ///< false: the owner must call Initialize
  Ref<Renderer> render;         ///< null: the first one on this object or below it

  void Start() override;
  void Initialize() override;
  void OnAnimalDragToggled(bool onDrag);
  void StartHintTween();        ///< does nothing if the picture already pulses
  void KillTween();
  void ToggleRender(bool on);
  void OnDestroy() override;

 private:
  bool initialized = false;
  Tween hintTweener;
};

}  // namespace QX::Vesk::Core

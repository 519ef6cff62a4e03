#pragma once
#include "engine/drawing/Renderer.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// A picture that shows where characters can go. It appears and pulses while one is dragged.
class VeskHintRender : public Component, public IInitializeable {
  DESCRIBED(VeskHintRender, Component, "QX.Vesk.Core.VeskHintRender")
 public:
  bool autoInitialize = false;  ///< else its owner does
  Ref<Renderer> render;         ///< empty: the first one on its object or below

  void Start() override;
  void Initialize() override;
  void OnAnimalDragToggled(bool onDrag);
  void StartHintTween();        ///< a running one goes on
  void KillTween();
  void ToggleRender(bool on);
  void OnDestroy() override;

 private:
  bool initialized = false;
  Tween hintTweener;
};

}  // namespace QX::Vesk::Core

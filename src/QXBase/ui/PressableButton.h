#pragma once
#include <functional>
#include <vector>

#include "common/Prelude.h"
#include "engine/ui/Elements.h"

namespace engine { class Button; }

namespace QX::Base {

/// A button on one of the framework's screens. Some of its graphics change their colour while it is pressed. Each module has its
/// own subclass.
class PressableButton : public Component {
  DESCRIBED(PressableButton, Component, "QX.Base.PressableButton")
 public:
  struct PressedEffect {
    Ref<Graphic> targetGraphic;
    Color pressedColor = White;
    Color defaultColor;          ///< the graphic's colour while the button isn't pressed
    void Describe(Description& d);
  };
  std::vector<PressedEffect> pressedEffects;

  virtual void Initialize();
  void AddOnClickListener(std::function<void()> action);
  void ToggleInteractable(bool on);
  bool IsInteractable() const;
  void OnPressed();
  void OnReleased();

 private:
  void OnClicked();
  Ref<Button> button;
  std::vector<std::function<void()>> onClick;
};

}  // namespace QX::Base

#pragma once
#include <functional>

#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"

namespace engine { class ClipPlayer; }

namespace QX::Vesk::Quorra {

/// A control of the toy dinosaur, such as a button. It ignores further touches until its animation has ended.
class ToyStoreDinosaurController : public Component {
  DESCRIBED(ToyStoreDinosaurController, Component, "QX.Vesk.Quorra.ToyStoreDinosaurController")
 public:
  void Setup(std::function<void()> onTouchCallback);
  virtual void DoInitialize() {}
  virtual void OnTouchAnimation() = 0;
  void OnTouchAnimationFinish() { touching = false; }

 protected:
  bool touching = false;

 private:
  void HandleOnTouch(QXRaycastHit hit);
  std::function<void()> OnTouchDelegate;
};

class ToyStoreDinosaurBody : public ToyStoreDinosaurController {
  DESCRIBED(ToyStoreDinosaurBody, ToyStoreDinosaurController, "QX.Vesk.Quorra.ToyStoreDinosaurBody")
 public:
  void OnTouchAnimation() override;
};

/// A button that lights up for a moment when it is touched.
class ToyStoreDinosaurButton : public ToyStoreDinosaurController {
  DESCRIBED(ToyStoreDinosaurButton, ToyStoreDinosaurController, "QX.Vesk.Quorra.ToyStoreDinosaurButton")
 public:
  void DoInitialize() override { Reset(); }
  void OnTouchAnimation() override;

 private:
  void Show(bool lit);
  void Reset();
  Ref<PictureRenderer> onSVG, offSVG;
};

/// A lever. Its animation clip must call OnAnimationFinish at the end.
class ToyStoreDinosaurStick : public ToyStoreDinosaurController {
  DESCRIBED(ToyStoreDinosaurStick, ToyStoreDinosaurController, "QX.Vesk.Quorra.ToyStoreDinosaurStick")
 public:
  void DoInitialize() override;
  void OnTouchAnimation() override;
  void OnAnimationFinish() { touching = false; }

 private:
  Ref<ClipPlayer> stickAnimation;
};

}  // namespace QX::Vesk::Quorra

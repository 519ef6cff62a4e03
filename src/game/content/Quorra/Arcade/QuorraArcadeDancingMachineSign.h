#pragma once
#include "common/NamedEnum.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"

namespace QX::Vesk::Quorra {

class QuorraArcadeDancingMachine;

NAMED_ENUM(DancingMchineSignType, star, triangle, square, heart, circle)

/// A shape that rises up the lane of the dancing machine.
class QuorraArcadeDancingMachineSign : public ObjectInitializer {
  DESCRIBED(QuorraArcadeDancingMachineSign, ObjectInitializer, "QX.Vesk.Quorra.QuorraArcadeDancingMachineSign")
 public:
  DancingMchineSignType CurrentType() const { return currentType; }
  void Initialize() override;
  void SetType(DancingMchineSignType type);
  void StartMove(float movingTime);
  bool CanBeTouch() const;
  bool OnTouch(DancingMchineSignType type);  ///< true if the pressed button has this shape
  void RecycleSelf(bool isByTouch);
  Color GetSvgColor() const { return svg->color; }
  void SetSvgColor(Color to) { svg->color = to; }
  void OnDestroy() override;

 private:
  using Pictures = std::vector<std::shared_ptr<Picture>>;
  void Show(const Pictures& look) { svg->picture = look.at(static_cast<size_t>(currentType)); }
  Ref<PictureRenderer> svg;
  Ref<QuorraArcadeDancingMachine> dancingMachine;
  Pictures svgList, svgListWhite, svgListRed;  ///< one picture for each type; white: hit, red: wrong button
  DancingMchineSignType currentType = DancingMchineSignType::star;
  float topY = 0, bottomY = 0, hitCheckY = 0;
  Sequence bouncingSequence;
};

/// A button of the dancing machine. It shows a shape, such as a star.
class QuorraArcadeDancingMachineSignButton : public Component {
  DESCRIBED(QuorraArcadeDancingMachineSignButton, Component, "QX.Vesk.Quorra.QuorraArcadeDancingMachineSignButton")
 public:
  void OnPressed();
  void OnReleased();
  void Awake() override;

 private:
  void OnTouch(QXRaycastHit hit);
  void OnTouchUp(QXTouch* touch);
  DancingMchineSignType currentType = DancingMchineSignType::star;
  Ref<PictureRenderer> svg;
  std::shared_ptr<Picture> normalSVG, pressedSVG;
  Ref<QuorraArcadeDancingMachine> dancingMachine;
  int fingerID = QXTouch::freeFingerId;
};

}  // namespace QX::Vesk::Quorra

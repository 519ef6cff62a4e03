#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Lurra {

/// Somebody large who has come with a little ache or two. Its sore spots are the treatment areas that it owns; each is
/// well while something lies on it, or once it was given medicine on this visit. When all are, it beams.
class FirstAidCenterPatient : public SaveableObjectStatic {
  DESCRIBED(FirstAidCenterPatient, SaveableObjectStatic, "QX.Vesk.Lurra.FirstAidCenterPatient")
 public:
  bool IsWell() const { return isWell; }
  void ShowWhere();  ///< for a tap: it hops, or its sore spots do
  void Initialize() override;
  void Update() override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;

 private:
  bool IsSore(const ActionAreaAttach* area) const;
  void Look();  // at itself: what is sore still?
  void ShowFace(bool blinking);
  Ref<PictureRenderer> face;
  std::shared_ptr<Picture> soreFace, wellFace, blinkFace;
  Ref<EffectController> joy;
  std::vector<Ref<ActionAreaAttach>> healed;  // by a syringe, which may be laid aside
  bool isWell = false;
  float untilBlink = 2;
};

}  // namespace QX::Vesk::Lurra

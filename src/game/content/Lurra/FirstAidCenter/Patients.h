#pragma once
#include <set>
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Lurra {

class PatientSaveData : public ObjectRecord {
  DESCRIBED(PatientSaveData, SaveData, "QX.Vesk.Lurra.PatientSaveData")
 public:
  std::vector<std::string> healed;  ///< names of spots
  PatientSaveData() = default;
  explicit PatientSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

/// Somebody large who has come with a little ache or two. Its sore spots are the treatment areas that it owns; each is
/// well while something lies on it, and for good once it was given medicine. When all are, it beams, and for a while
/// whenever somebody is good to it.
class FirstAidCenterPatient : public SaveableObjectStatic {
  DESCRIBED(FirstAidCenterPatient, SaveableObjectStatic, "QX.Vesk.Lurra.FirstAidCenterPatient")
 public:
  bool IsWell() const { return isWell; }
  void ShowWhere();  ///< for a tap: it hops, or its sore spots do
  void BeGlad();     ///< with hearts, as when its teeth are brushed
  void Initialize() override;
  void Update() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;

 private:
  bool IsSore(const ActionAreaAttach* area) const;
  void Look();  // at itself: what is sore still?
  void ShowFace(bool blinking);
  Ref<PictureRenderer> face;
  std::shared_ptr<Picture> soreFace, wellFace, blinkFace;
  Ref<EffectController> joy;
  std::set<std::string> healed;  // by a syringe, which is laid aside
  bool isWell = false;
  float untilBlink = 2, gladFor = 0;
};

}  // namespace QX::Vesk::Lurra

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
  std::vector<std::string> healed;  ///< names of the sore spots that a syringe has healed
  PatientSaveData() = default;
  explicit PatientSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

/// A large patient. Its sore spots are the treatment areas that it owns. A spot doesn't hurt while a tool lies on it, and never
/// again after a syringe. The patient smiles when nothing hurts, and for a few seconds after BeGlad.
class FirstAidCenterPatient : public SaveableObjectStatic {
  DESCRIBED(FirstAidCenterPatient, SaveableObjectStatic, "QX.Vesk.Lurra.FirstAidCenterPatient")
 public:
  bool IsWell() const { return isWell; }
  void ShowWhere();  ///< lets the sore spots pulse; without any, shows the patient's joy
  void BeGlad();     ///< makes the patient smile for a while, as when its teeth are brushed
  void Initialize() override;
  void Update() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;

 private:
  bool IsSore(const ActionAreaAttach* area) const;
  void Look();  // updates the sore spots, isWell and the face
  void ShowFace(bool blinking);
  Ref<PictureRenderer> face;
  std::shared_ptr<Picture> soreFace, wellFace, blinkFace;
  Ref<EffectController> joy;
  std::set<std::string> healed;
  bool isWell = false;
  float untilBlink = 2, gladFor = 0;
};

}  // namespace QX::Vesk::Lurra

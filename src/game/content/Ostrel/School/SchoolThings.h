#pragma once
#include <memory>
#include <string>
#include <vector>

#include "common/touch/QXRaycastHit.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/ItemDraggable.h"

namespace QXCommon { class QXRaycastReceiver; }
namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Ostrel {

/// An exam paper. The first pen that is held to it fills it in.
class SchoolExamPaper : public ItemDraggable {
  DESCRIBED(SchoolExamPaper, ItemDraggable, "QX.Vesk.Ostrel.SchoolExamPaper")
 public:
  static constexpr int Blank = -1;
  int PaperIndex() const { return paperIndex; }
  void WritePaperByPen();

  void Initialize() override;
  void Reset() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  void ShowPage();
  std::shared_ptr<Picture> originalPapersSVG;      ///< the blank page
  std::vector<std::shared_ptr<Picture>> papersSVG;
  Ref<PictureRenderer> currentSVGRender;
  int paperIndex = Blank;
};

/// The area on an exam paper where pens write.
class SchoolExamPaperArea : public ActionArea {
  DESCRIBED(SchoolExamPaperArea, ActionArea, "QX.Vesk.Ostrel.SchoolExamPaperArea")
 public:
  Ref<SchoolExamPaper> mSchoolExamPaper;
  void OnItemHovering(ItemDraggable* item) override;
  bool OnlyWatches() const override { return true; }
  bool CanItemTriggerArea(ItemDraggable*, bool) override { return false; }
  bool CanItemTriggerHooverArea(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
};

/// A pen for exam papers, murals and plaster figures.
class SchoolPenItem : public ItemDraggable {
  DESCRIBED(SchoolPenItem, ItemDraggable, "QX.Vesk.Ostrel.SchoolPenItem")
 public:
  int tin = 0;  ///< the pen's colour: index in SchoolPlaster::colors, and of a paint tin at the school's mural
  void TriggerHooverAreas() override;
};

/// A globe that spins when it is touched.
class SchoolWorldGlobe : public ItemDraggable {
  DESCRIBED(SchoolWorldGlobe, ItemDraggable, "QX.Vesk.Ostrel.SchoolWorldGlobe")
 public:
  void Initialize() override;
  void OnDestroy() override;

 private:
  void OnTouch(QXRaycastHit hit);
  Ref<OstrelSVGAnimator> mAnimator;
  Ref<QXRaycastReceiver> mReceiver;
  std::string tapSound;
  int soundID = -1;
};

}  // namespace QX::Vesk::Ostrel

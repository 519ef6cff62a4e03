#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachHover.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Belvane {

class BeachSandSiteSaveData : public ObjectRecord {
  DESCRIBED(BeachSandSiteSaveData, SaveData, "QX.Vesk.Belvane.BeachSandSiteSaveData")
 public:
  int stage = 0;
  BeachSandSiteSaveData() = default;
  explicit BeachSandSiteSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

/// Sand on which tools work: a heap that fills buckets, a castle that grows with each full bucket and shrinks under a shovel, or a
/// spot where a shovel digs up buried things.
class BeachSandSite : public SaveableObjectStatic {
  DESCRIBED(BeachSandSite, SaveableObjectStatic, "QX.Vesk.Belvane.BeachSandSite")
 public:
  enum class Kind { Heap, Castle, Buried };
  friend const EnumInfo& EnumOf(Kind);

  int Stage() const { return stage; }
  bool IsComplete() const { return stage + 1 == static_cast<int>(stages.size()); }
  bool IsCastle() const { return kind == Kind::Castle; }
  bool IsBuried() const { return kind == Kind::Buried; }
  /// Fills or empties a bucket, or digs with a shovel. Changes nothing until the previous stroke has ended.
  void Work(ItemDraggable* tool);
  bool Dig();  ///< digs one stage deeper; returns false if the previous stroke was too recent

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  void Grow(int by);
  void Show();
  void UpdateBuriedArea();
  void UpdateTopAreas();

  Kind kind = Kind::Heap;
  std::vector<Ref<SceneObject>> stages;  ///< the sand's looks, one for each stage; a heap has none
  Ref<ActionArea> buried;                ///< area with the buried things; active at the last stage
  std::vector<Ref<ActionAreaAttach>> tops;  ///< areas on the castle's walls and towers, in the order of building
  std::vector<int> topsAtStage;          ///< how many areas of `tops` exist at each stage
  Ref<EffectController> dust, ready;     ///< `dust` is played at each stroke, `ready` when the last stage is reached
  int stage = 0;
  double busyUntil = 0;                  ///< time when the present stroke ends, in seconds
};

/// The area in which tools work on the sand. A shovel digs up buried things faster if it is moved to and fro.
class BeachSandSpot : public ActionAreaAttachHover {
  NAMED(BeachSandSpot, ActionAreaAttachHover, "QX.Vesk.Belvane.BeachSandSpot")
 public:
  void OnItemHovering(ItemDraggable* item) override;

 private:
  int dug = 0;  // number of the shovel's strokes that have already removed sand
};

}  // namespace QX::Vesk::Belvane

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

/// Sand that changes under a tool held over it: a heap from which buckets are filled, a castle that grows with each full
/// bucket and shrinks under a shovel, or a spot that a shovel digs up until it gives away what is buried there.
class BeachSandSite : public SaveableObjectStatic {
  DESCRIBED(BeachSandSite, SaveableObjectStatic, "QX.Vesk.Belvane.BeachSandSite")
 public:
  enum class Kind { Heap, Castle, Buried };
  friend const EnumInfo& EnumOf(Kind);

  int Stage() const { return stage; }
  bool IsCastle() const { return kind == Kind::Castle; }
  bool IsBuried() const { return kind == Kind::Buried; }
  void Work(ItemDraggable* tool);  ///< in each step in which it is meant for this
  bool Dig();                      ///< a stroke where something is buried; false: the last one is still busy

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  void Grow(int by);
  void Show();
  void ToggleBuried();
  void ToggleTops();

  Kind kind = Kind::Heap;
  std::vector<Ref<SceneObject>> stages;  ///< one is shown; none for a heap
  Ref<ActionArea> buried;                ///< there at the last stage only
  std::vector<Ref<ActionAreaAttach>> tops;  ///< of walls and towers, in the order in which they are built
  std::vector<int> topsAtStage;          ///< so many of them are there
  Ref<EffectController> dust, ready;     ///< at each stage, and at the last one
  int stage = 0;
  double busyUntil = 0;                  ///< one stroke at a time
};

/// Where the tools of its site work. Where something is buried, each stroke of a shovel to and fro digs.
class BeachSandSpot : public ActionAreaAttachHover {
  NAMED(BeachSandSpot, ActionAreaAttachHover, "QX.Vesk.Belvane.BeachSandSpot")
 public:
  void OnItemHovering(ItemDraggable* item) override;

 private:
  int dug = 0;  // of the strokes that this tool has made here
};

}  // namespace QX::Vesk::Belvane

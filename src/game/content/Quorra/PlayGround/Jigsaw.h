#pragma once
#include "common/touch/QXRaycastReceiver.h"
#include "game/content/Quorra/Shared/Jigsaw.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/IKeepsThings.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace engine {
class BoxCollider2D;
class ClipPlayer;
class PictureRenderer;
}  // namespace engine
namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// One of the nine pieces of a jigsaw. For each new jigsaw, a random picture is chosen.
class QuorraPlayGroundJigsawItem : public ItemDraggable {
  DESCRIBED(QuorraPlayGroundJigsawItem, ItemDraggable, "QX.Vesk.Quorra.QuorraPlayGroundJigsawItem")
 public:
  int JigsawIndex() const { return jigsawIndex; }
  JigsawTypeEnum JigsawType() const { return jigsawType; }

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void SetDragPlane(QXPlane* dragPlane) override;
  /// Refuses areas that belong to friends or things, so that the piece isn't carried away.
  bool CanAttachArea(ActionArea* area) override;

  void SetSVGRenderer();
  void RestJigsawItem(JigsawTypeEnum type);  ///< gives the piece a new picture and drops it at a random spot in the place
  void RestPosition();
  void SetRightPositionState(bool right) { bRightPosition = right; }

 private:
  JigsawTypeEnum jigsawType{};
  int jigsawIndex = 0;
  Ref<PictureRenderer> jigsawRenderer;
  std::vector<JigsawItemType> jigsawItemAsset;
  Ref<QXPlane> cacheDPPlene;
  bool bRightPosition = false;
};

/// A slot for one piece of the jigsaw. The right piece can't be taken out again.
class PlayGroundJigsawAreaSlot : public ActionAreaAttachSlot {
  DESCRIBED(PlayGroundJigsawAreaSlot, ActionAreaAttachSlot, "QX.Vesk.Quorra.PlayGroundJigsawAreaSlot")
 public:
  Event<int> OnCompleteGroup;  ///< raised with the slot's index when this one slot gets its right piece

  void OnItemPositioned(ItemDraggable* item) override;
  void RestJigsawItem(JigsawTypeEnum type);

 private:
  int jigsawIndex = 0;
  Ref<QuorraPlayGroundJigsawItem> jigsawItem;
};

/// The jigsaw's board on the wall. A button moves it up or down, and scatters the pieces of a complete jigsaw for the next one.
class PlayGroundJigsawBoard : public SaveableObjectStatic, public IKeepsThings {
  DESCRIBED(PlayGroundJigsawBoard, SaveableObjectStatic, "QX.Vesk.Quorra.PlayGroundJigsawBoard")
 public:
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

  bool IsOnTop() const { return isOnTop; }
  bool IsFinished() const { return bFinishJigsaw; }
  JigsawTypeEnum CurrentJigsawType() const { return currentJigsawType; }

 private:
  void OnCompleteGroup(int index);
  void OnButtonTouch(QXRaycastHit hit);
  void EnableButton();
  void BoardAnimation(bool bCompleteGroup);
  void MoveBack() { BoardAnimation(false); }
  void UpdateCave();
  void FinishAllJigsaw();
  bool CheckRightPositionJigsawState() const;
  void ShowTips();
  void PlaySound(const std::string& name);

  std::vector<Ref<PlayGroundJigsawAreaSlot>> mJigsawAreaSlot;
  Ref<ClipPlayer> moveTargetAnimation;
  Ref<ActionArea> cave;  ///< the mouth of the friend behind the board; takes nothing while the board is down. May be null
  Ref<QXRaycastReceiver> buttonReceiver;
  Ref<BoxCollider2D> buttonCollider;
  Ref<PictureRenderer> jigsawTips;
  std::vector<LatePicture> jigsawAsset;  ///< the outlines of each picture, indexed by JigsawTypeEnum
  std::string boardUpSound, boardDownSound, finishJigsawSound;
  Ref<EffectController> finishEffect;
  std::vector<bool> mRightPositionJigsaw;
  bool isOnTop = false, bFinishJigsaw = false;
  float animationTime = 0;
  JigsawTypeEnum currentJigsawType{};
};

}  // namespace QX::Vesk::Quorra

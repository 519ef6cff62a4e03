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

/// One of the nine pieces. All of them show parts of the same picture, which changes when it has been laid.
class QuorraPlayGroundJigsawItem : public ItemDraggable {
  DESCRIBED(QuorraPlayGroundJigsawItem, ItemDraggable, "QX.Vesk.Quorra.QuorraPlayGroundJigsawItem")
 public:
  int JigsawIndex() const { return jigsawIndex; }
  JigsawTypeEnum JigsawType() const { return jigsawType; }

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void SetDragPlane(QXPlane* dragPlane) override;
  /// Nobody holds it, and it lies on no other thing: what a friend carried off would be missing in the picture.
  bool CanAttachArea(ActionArea* area) override;

  void SetSVGRenderer();
  void RestJigsawItem(JigsawTypeEnum type);  ///< another picture, and anywhere in the place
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

/// Room for one piece. Its own one clicks in; any other can be taken out again.
class PlayGroundJigsawAreaSlot : public ActionAreaAttachSlot {
  DESCRIBED(PlayGroundJigsawAreaSlot, ActionAreaAttachSlot, "QX.Vesk.Quorra.PlayGroundJigsawAreaSlot")
 public:
  Event<int> OnCompleteGroup;  ///< its number: its own piece has clicked in

  void OnItemPositioned(ItemDraggable* item) override;
  void RestJigsawItem(JigsawTypeEnum type);

 private:
  int jigsawIndex = 0;
  Ref<QuorraPlayGroundJigsawItem> jigsawItem;
};

/// The board on the wall. Its button moves it up and down; once the picture is done, the pieces then fly off and show
/// another one.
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
  void FinishAllJigsaw();
  bool CheckRightPositionJigsawState() const;
  void ShowTips();
  void PlaySound(const std::string& name);

  std::vector<Ref<PlayGroundJigsawAreaSlot>> mJigsawAreaSlot;
  Ref<ClipPlayer> moveTargetAnimation;
  Ref<QXRaycastReceiver> buttonReceiver;
  Ref<BoxCollider2D> buttonCollider;
  Ref<PictureRenderer> jigsawTips;
  std::vector<LatePicture> jigsawAsset;  ///< the outlines, by JigsawTypeEnum
  std::string boardUpSound, boardDownSound, finishJigsawSound;
  Ref<EffectController> finishEffect;
  std::vector<bool> mRightPositionJigsaw;
  bool isOnTop = false, bFinishJigsaw = false;
  float animationTime = 0;
  JigsawTypeEnum currentJigsawType{};
};

}  // namespace QX::Vesk::Quorra

/*
 * Runs a jigsaw whose pieces lie about the place and fit into the slots of a board. A slot that
 * receives its own piece locks it and tells the board, which notes the slot as filled. Once all
 * are filled, the next touch of the button moves the board, scatters the pieces with a newly drawn
 * picture and moves the board back. Pieces save their picture, index and whether they are in
 * place, but the board saves only its picture: it learns which slots are filled as the pieces
 * return to them while the place opens.
 */
#include "game/content/Quorra/PlayGround/Jigsaw.h"

#include <algorithm>

#include "common/drag/QXPlane.h"
#include "engine/data/Log.h"
#include "engine/drawing/Animation.h"
#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Quorra/PlayGround/Rides.h"
#include "game/core/items/ActionAreaRedirect.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/areas/VeskTrashbin.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/save/SavedIndex.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr const char *MoveUp = "PlayGroundJigsawBoard", *MoveDown = "PlayGroundJigsawBoard_Down";
// Seconds between scattering the pieces and moving the board back. OnButtonTouch adds them to the
// time for which the button is off.
constexpr float PauseOnceScattered = 0.5f;

JigsawTypeEnum SavedType(JigsawTypeEnum saved, const Component& object) {
  return static_cast<JigsawTypeEnum>(SavedIndex(static_cast<int>(saved), EnumOf(saved).members.size(), object));
}

}  // namespace

// Jigsaw pieces

void QuorraPlayGroundJigsawItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("jigsawType", jigsawType)("jigsawIndex", jigsawIndex)("jigsawRenderer", jigsawRenderer);
  d("jigsawItemAsset", jigsawItemAsset)("bRightPosition", bRightPosition);
}

void QuorraPlayGroundJigsawItem::Initialize() {
  ItemDraggable::Initialize();
  SetSVGRenderer();
}

// A picture type without an entry in `jigsawItemAsset` is logged and leaves the piece without a
// picture, rather than with that of the previous jigsaw.
void QuorraPlayGroundJigsawItem::SetSVGRenderer() {
  const auto look = std::ranges::find(jigsawItemAsset, jigsawType, &JigsawItemType::jigsawType);
  if (look == jigsawItemAsset.end()) Log::Error(" don't find " + NameOf(jigsawType) + " type asset");
  if (jigsawRenderer) jigsawRenderer->picture = look == jigsawItemAsset.end() ? nullptr : look->jigsawSVG.Get();
}

// RestPosition needs the plane later, as the area in which it may drop the piece.
void QuorraPlayGroundJigsawItem::SetDragPlane(QXPlane* dragPlane) {
  ItemDraggable::SetDragPlane(dragPlane);
  cacheDPPlene = dragPlane;
}

void QuorraPlayGroundJigsawItem::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<JigsawSaveData>("a piece of the jigsaw", *this, data);
  ItemDraggable::ApplySaveData(data);
  jigsawType = SavedType(record->JigsawType, *this);
  jigsawIndex = record->JigsawIndex;
  bRightPosition = record->RightPosition;
  // The picture follows from `jigsawType`, so it has to be set again after the saved type has
  // replaced the one used by Initialize.
  SetSVGRenderer();
}

std::shared_ptr<SaveData> QuorraPlayGroundJigsawItem::GetSaveData() {
  auto record = Extend<JigsawSaveData>(ItemDraggable::GetSaveData());
  record->JigsawType = jigsawType;
  record->JigsawIndex = jigsawIndex;
  record->RightPosition = bRightPosition;
  return record;
}

bool QuorraPlayGroundJigsawItem::CanAttachArea(ActionArea* area) {
  return !dynamic_cast<ItemDraggable*>(area->Owner()) && ItemDraggable::CanAttachArea(area);
}

void QuorraPlayGroundJigsawItem::RestJigsawItem(JigsawTypeEnum type) {
  jigsawType = type;
  SetSVGRenderer();
  // Has to come before RestPosition, which leaves a piece alone while it counts as rightly placed.
  bRightPosition = false;
  RestPosition();
}

// Picks a point anywhere in the rectangle of the drag plane. A plane 20 wide with its middle at x
// = 3 gives x from -7 to 13. The piece then looks for an area at that point, but the slots are
// left out, so that it can't land in the board again, and so is the trash bin. Without a drag
// plane, the piece stays where it is.
void QuorraPlayGroundJigsawItem::RestPosition() {
  if (bRightPosition || !cacheDPPlene) return;
  const Vec2 middle = cacheDPPlene->Position().XY(), half = Vec2{cacheDPPlene->width, cacheDPPlene->height} / 2;
  const Vec2 place = {Random::Range(middle.x - half.x, middle.x + half.x), Random::Range(middle.y - half.y, middle.y + half.y)};
  Component::Owner().SetPosition(Vec3(place));
  // Leaves out slides, and ladders to their top: the view would follow the sliding piece, away from the board.
  TryToAttach({&PlayGroundJigsawAreaSlot::Info(), &VeskTrashbin::Info(), &PlayGroundSlideArea::Info(), &ActionAreaRedirect::Info()}, place);
}

// Slots for the pieces

void PlayGroundJigsawAreaSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("jigsawIndex", jigsawIndex);
}

// A wrong piece is held like any other item but stays movable, and the board isn't told. For the
// right one, the event comes last, so the piece is already locked and marked when the board
// reacts. While the place opens, saved pieces come through here too, without the sound.
void PlayGroundJigsawAreaSlot::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  jigsawItem = ThingAs<QuorraPlayGroundJigsawItem>(item);
  if (!jigsawItem || jigsawItem->JigsawIndex() != jigsawIndex) return;
  jigsawItem->ToggleObject(ObjectState::InActive, true);
  jigsawItem->SetRightPositionState(true);
  if (!IsPlaceOpening()) PlaceSounds::Play("Playground_Puzzle_Insert", Transform());
  OnCompleteGroup(jigsawIndex);
}

void PlayGroundJigsawAreaSlot::RestJigsawItem(JigsawTypeEnum type) {
  if (!Holds(jigsawItem)) return;
  // The slot has to let go of the piece first, as the piece then moves away and looks for another
  // area.
  InterruptAction(jigsawItem);
  jigsawItem->RestJigsawItem(type);
}

// The jigsaw's board

void PlayGroundJigsawBoard::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("mJigsawAreaSlot", mJigsawAreaSlot)("moveTargetAnimation", moveTargetAnimation)("buttonReceiver", buttonReceiver);
  d("jigsawTips", jigsawTips)("jigsawAsset", jigsawAsset)("boardUpSound", boardUpSound)("boardDownSound", boardDownSound);
  d("finishJigsawSound", finishJigsawSound)("finishEffect", finishEffect)("currentJigsawType", currentJigsawType)("cave", cave);
}

void PlayGroundJigsawBoard::Initialize() {
  SaveableObjectStatic::Initialize();
  mRightPositionJigsaw.assign(mJigsawAreaSlot.size(), false);
  for (auto& slot : mJigsawAreaSlot) slot->OnCompleteGroup.AddOnce(this, &PlayGroundJigsawBoard::OnCompleteGroup);
  // The board starts each visit at the bottom, because its height isn't saved.
  isOnTop = bFinishJigsaw = false;
  UpdateCave();
  buttonReceiver->OnTouchAndRelease.AddOnce(this, &PlayGroundJigsawBoard::OnButtonTouch);
  buttonCollider = buttonReceiver->Get<BoxCollider2D>();
  if (auto* clip = moveTargetAnimation->Find(MoveUp)) animationTime = clip->Length();
}

void PlayGroundJigsawBoard::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<JigsawBoardSaveData>("the jigsaw's board", *this, data);
  SaveableObjectStatic::ApplySaveData(data);
  currentJigsawType = SavedType(record->JigsawType, *this);
  ShowTips();
}

std::shared_ptr<SaveData> PlayGroundJigsawBoard::GetSaveData() {
  auto record = std::make_shared<JigsawBoardSaveData>(*SaveableObjectStatic::GetSaveData());
  record->JigsawType = currentJigsawType;
  return record;
}

void PlayGroundJigsawBoard::ShowTips() {
  const auto index = static_cast<size_t>(currentJigsawType);
  // A type beyond the end of `jigsawAsset` leaves the current outlines in view.
  if (index < jigsawAsset.size()) jigsawTips->picture = jigsawAsset[index].Get();
}

void PlayGroundJigsawBoard::PlaySound(const std::string& name) { PlaceSounds::Play(name, Component::Owner()); }

bool PlayGroundJigsawBoard::CheckRightPositionJigsawState() const { return !std::ranges::count(mRightPositionJigsaw, false); }

// The index comes from the slot's own `jigsawIndex`, not from its place in `mJigsawAreaSlot`. With
// nine slots, the indices therefore have to be 0 to 8, each used once; otherwise one flag stays
// false and the jigsaw can't be completed. Reporting the same slot twice changes nothing in the
// flags.
void PlayGroundJigsawBoard::OnCompleteGroup(int index) {
  if (index < 0 || index >= static_cast<int>(mRightPositionJigsaw.size())) return;
  mRightPositionJigsaw[index] = true;
  if (!CheckRightPositionJigsawState()) return;
  bFinishJigsaw = true;
  if (IsPlaceOpening()) return;  // the jigsaw was completed during an earlier visit: no celebration
  finishEffect->Play(0);
  PlaySound(finishJigsawSound);
}

void PlayGroundJigsawBoard::OnButtonTouch(QXRaycastHit) {
  buttonCollider->SetEnabled(false);
  // The button is off while the board moves: up or down, and also back if the jigsaw is complete.
  const float busy = bFinishJigsaw ? animationTime * 2 + PauseOnceScattered : animationTime;
  InvokeHelper::Invoke(this, &PlayGroundJigsawBoard::EnableButton, busy);
  BoardAnimation(bFinishJigsaw);
}

void PlayGroundJigsawBoard::EnableButton() { buttonCollider->SetEnabled(true); }

// The clip and the sound are chosen by the old `isOnTop`, so it may only change after them, and
// the cave follows the new value. With a complete jigsaw, FinishAllJigsaw runs once this move is
// over and leads to a second call through MoveBack. That call passes false, which ends the chain
// with the board where it started.
void PlayGroundJigsawBoard::BoardAnimation(bool bCompleteGroup) {
  moveTargetAnimation->Play(isOnTop ? MoveDown : MoveUp);
  PlaySound(isOnTop ? boardDownSound : boardUpSound);
  isOnTop = !isOnTop;
  UpdateCave();
  if (bCompleteGroup) InvokeHelper::Invoke(this, &PlayGroundJigsawBoard::FinishAllJigsaw, moveTargetAnimation->Find()->Length());
}

void PlayGroundJigsawBoard::UpdateCave() {
  if (cave) cave->ToggleArea(isOnTop ? ObjectState::Active : ObjectState::InActive, true);
}

void PlayGroundJigsawBoard::FinishAllJigsaw() {
  // Without this, the next touch of the button would scatter the new jigsaw as well.
  bFinishJigsaw = false;
  // The draw doesn't exclude the current picture, so the same one may come up again.
  currentJigsawType = static_cast<JigsawTypeEnum>(Random::Range(0, static_cast<int>(EnumOf(JigsawTypeEnum{}).members.size())));
  ShowTips();
  // Old flags would make the first piece of the new jigsaw complete it at once.
  mRightPositionJigsaw.assign(mJigsawAreaSlot.size(), false);
  for (PlayGroundJigsawAreaSlot* slot : mJigsawAreaSlot) slot->RestJigsawItem(currentJigsawType);
  InvokeHelper::Invoke(this, &PlayGroundJigsawBoard::MoveBack, PauseOnceScattered);
}

}  // namespace QX::Vesk::Quorra

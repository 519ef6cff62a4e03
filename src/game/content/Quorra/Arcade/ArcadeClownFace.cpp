/*
 * A round of the clown game runs through here: each hit tooth reports its index, the face marks it
 * as out, and once no tooth is left it raises OnWinTheGame after a delay. MoveClownFace(Down) then
 * plays the whole reset, because the end of the downward move starts the upward one. The face's
 * pictures are drawn 10 lower in the meantime.
 */
#include "game/content/Quorra/Arcade/ArcadeClownFace.h"

#include <algorithm>

#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/items/SortedRendererData.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float MoveTime = 0.5f, WinDelay = 1.5f;
constexpr int BehindFront = 10;

}  // namespace

void ArcadeClownTeeth::Describe(Description& d) {
  ActionAreaAttachHover::Describe(d);
  d("index", index)("effect", effect);
}

// The event comes first, so the face has counted the tooth before it disappears. `index` must
// match the tooth's place in `clownTeeth`, or the wrong flag is set.
void ArcadeClownTeeth::OnHitTeeth() {
  OnHitClownTeeth(index);
  Transform().SetActive(false);
  if (effect) effect->Play();
  PlaceSounds::Play("Clown_Tooth", Transform());
}

void ArcadeClownFace::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("upPoint", upPoint)("downPoint", downPoint)("clownTeeth", clownTeeth);
}

void ArcadeClownFace::Initialize() {
  ObjectInitializer::Initialize();
  teethHitState.assign(clownTeeth.size(), false);
  svgRenderArray.clear();
  // Inactive objects are included, so that pictures hidden at this moment also change their
  // drawing order later.
  for (auto* renderer : Owner().GetAllBelow<PictureRenderer>(Inactive::Include)) svgRenderArray.push_back(renderer);
  for (auto& tooth : clownTeeth) tooth->OnHitClownTeeth.AddOnce(this, &ArcadeClownFace::OnHitClownTeeth);
}

void ArcadeClownFace::OnHitClownTeeth(int index) {
  if (index < 0 || index >= static_cast<int>(teethHitState.size())) return;
  teethHitState[index] = true;
  if (CheckTeethAllHitState()) WinTheGame();
}

bool ArcadeClownFace::CheckTeethAllHitState() const {
  return std::ranges::all_of(teethHitState, [](bool out) { return out; });
}

void ArcadeClownFace::WinTheGame() {
  PlaceSounds::Play("Clown_End", Owner());
  InvokeHelper::Invoke(this, &ArcadeClownFace::RaiseWin, WinDelay);
}

// Up must follow Down: Down takes 10 off the order and the end of Up gives it back, for example
// 25, 15, 25. Teeth return at the lowest point, before the face rises.
void ArcadeClownFace::MoveClownFace(MoveTypeEnum moveType) {
  if (moveType == MoveTypeEnum::Down) {
    ChangeSVGSortValue(-BehindFront);
    tween::Move(&Owner(), downPoint->Position(), MoveTime).OnComplete([this] { MoveClownFace(MoveTypeEnum::Up); });
    PlaceSounds::Play("Clown_Reset", Owner());
  } else {
    ResetTeeth();
    tween::Move(&Owner(), upPoint->Position(), MoveTime).OnComplete([this] { ChangeSVGSortValue(BehindFront); });
  }
}

/// Adds `offsetValue` to the drawing order of the face's pictures, now and whenever the whole machine gets a new order.
void ArcadeClownFace::ChangeSVGSortValue(int offsetValue) {
  auto* controller = Owner().GetAbove<SortedRendererController>();
  for (PictureRenderer* renderer : svgRenderArray) {
    if (!renderer) continue;
    renderer->sortingOrder += offsetValue;
    auto* data = renderer->Get<SortedRendererData>();
    if (!data || !controller) continue;
    data->SetBaseSortingOrder(data->BaseSortingOrder() + offsetValue);
    controller->UpdateBaseSortingOrder(renderer, *data);
  }
}

void ArcadeClownFace::ResetTeeth() {
  teethHitState.assign(clownTeeth.size(), false);
  for (auto& tooth : clownTeeth) tooth->RestTeeth();
}

void ArcadeClownFace::OnDestroy() {
  // The callbacks of the moves hold a bare `this`, so they must not outlive the face.
  tween::Kill(&Owner());
  ObjectInitializer::OnDestroy();
}

}  // namespace QX::Vesk::Quorra

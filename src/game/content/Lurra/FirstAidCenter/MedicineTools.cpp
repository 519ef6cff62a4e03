/*
 * Derives a syringe's fill level and liquid picture from the position of its piston, and hides a
 * bottle's cap for a moment when it pours. Each drag step looks for a suck area under the tip and
 * passes its colour to Fill, which pushes the piston left. A tap on the piston runs a sequence
 * that moves it right again and turns the colour back to white. Saves therefore need just the
 * piston's position and the colour.
 */
#include "game/content/Lurra/FirstAidCenter/MedicineTools.h"

#include "engine/time/Time.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Lurra {
namespace {

// A fill ratio: below it, a tap on the piston does nothing.
constexpr float LeastToInject = 0.1f;
constexpr float CapReturns = 0.1f;  // seconds from pouring until the cap is shown again

}  // namespace

Vec3 TreatOffset(ItemDraggable& tool, SceneObject* workingPoint, Vec3 target) {
  if (!workingPoint) return target;
  // The offset is taken at scale 1, then the old size is put back. With the tool at x 2, its point
  // at x 5 and a target at x 10, the offset is 3 and the result 7.
  const Vec3 size = tool.Owner().LocalScale();
  tool.Owner().SetLocalScale({1, 1, 1});
  const Vec3 toPoint = workingPoint->Position() - tool.Position();
  tool.Owner().SetLocalScale(size);
  return target - toPoint;
}

// Syringe

void FirstAidCenterInjectorSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("pistonLocalPosition", pistonLocalPosition)("color", color);
}

void FirstAidCenterInjector::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("tipPoint", tipPoint)("piston", piston)("leftPoint", leftPoint)("rightPoint", rightPoint)("waterRender", waterRender);
  d("effect", effect)("fillSpeed", fillSpeed)("currentColor", currentColor);
}

void FirstAidCenterInjector::Initialize() {
  ItemDraggable::Initialize();
  totalDistance = rightPoint->LocalPosition().x - leftPoint->LocalPosition().x;
  ShowLiquid();
}

// Left is full and right is empty. With the points at x -1 and 1 and the piston at -0.5, the ratio
// is 1.5 / 2 = 0.75. Points at the same x never reach the division.
float FirstAidCenterInjector::GetFillRatio() const {
  const float x = piston->LocalPosition().x;
  if (x < leftPoint->LocalPosition().x) return 1;
  if (x > rightPoint->LocalPosition().x || totalDistance == 0) return 0;
  return (rightPoint->LocalPosition().x - x) / totalDistance;
}

void FirstAidCenterInjector::SetPistonX(float x) {
  const Vec3 at = piston->LocalPosition();
  piston->SetLocalPosition({x, at.y, at.z});
}

void FirstAidCenterInjector::ShowLiquid() {
  if (!waterRender) return;
  waterRender->color = currentColor;
  waterRender->Owner().SetLocalScale({GetFillRatio(), 1, 1});
}

void FirstAidCenterInjector::HandleOnDraggingSpecificActions() {
  ItemDraggable::HandleOnDraggingSpecificActions();
  CheckSuckArea();
}

void FirstAidCenterInjector::CheckSuckArea() {
  std::vector<ActionArea*> areas;
  SortedRaycaster<ActionArea>::RaycastForwardUnsorted(tipPoint->Position().XY(), raycastMask, areas);
  // Returns at the first medicine found, so overlapping suck areas can't fill the syringe twice in
  // one step.
  for (auto* area : areas)
    if (auto* medicine = dynamic_cast<FirstAidCenterMedicineBottleSuckArea*>(area)) return Fill(medicine->SuckColor());
}

void FirstAidCenterInjector::Fill(Color newColor) {
  // A running injection owns the piston; filling at the same time would pull it the other way.
  if (injectSequence.IsActive()) return;
  // White stands for empty here, so the first medicine gives its full colour instead of being
  // mixed into white.
  if (currentColor == White) currentColor = newColor;
  if (piston->Position().x <= leftPoint->Position().x) return SetPistonX(leftPoint->LocalPosition().x);
  const float before = GetFillRatio();
  SetPistonX(piston->LocalPosition().x - fillSpeed * Time::Delta());
  // The ratio gained in this step is the weight of the new colour: going from 0.50 to 0.52 blends
  // in 2% of it.
  currentColor = Lerp(currentColor, newColor, GetFillRatio() - before);
  ShowLiquid();
  ThingSounds::Play("FirstAid_Suck", Owner(), false);
}

void FirstAidCenterInjector::OnPistonTap() {
  // The ratio doubles as the duration in seconds: a half-full syringe empties in 0.5 s, so the
  // piston moves at the same speed from wherever it starts.
  const float duration = GetFillRatio();
  if (injectSequence.IsActive() || duration < LeastToInject) return;
  injectSequence = Sequence::Create();
  injectSequence.Append(tween::MoveLocalX(piston, rightPoint->LocalPosition().x, duration).SetEase(Ease::Linear));
  // ShowLiquid isn't called during the sequence, so the liquid shrinks in its own tween, with the
  // same duration and ease as the piston's.
  if (waterRender) injectSequence.Join(tween::Scale(&waterRender->Owner(), {0, 1, 1}, duration).SetEase(Ease::Linear));
  injectSequence.OnComplete([syringe = Ref(this)] { if (syringe) syringe->OnInjectFinished(); });
  if (effect && !effect->IsPlaying()) effect->Play(currentColor, 0);
  ThingSounds::Play("FirstAid_Inject", Owner());
}

void FirstAidCenterInjector::OnInjectFinished() {
  currentColor = White;
  ShowLiquid();
  if (effect) effect->Stop();
}

Vec3 FirstAidCenterInjector::GetTreatOffset(Vec3 targetPosition) { return TreatOffset(*this, tipPoint, targetPosition); }

std::shared_ptr<SaveData> FirstAidCenterInjector::GetSaveData() {
  auto record = Extend<FirstAidCenterInjectorSaveData>(ItemDraggable::GetSaveData());
  record->color = currentColor;
  record->pistonLocalPosition = piston->LocalPosition();
  return record;
}

void FirstAidCenterInjector::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<FirstAidCenterInjectorSaveData>("a syringe", *this, data);
  ItemDraggable::ApplySaveData(data);
  currentColor = record->color;
  // Keeps the piston in the barrel, whatever the save says.
  SetPistonX(Clamp(record->pistonLocalPosition.x, leftPoint->LocalPosition().x, rightPoint->LocalPosition().x));
  // Comes last because it reads both the colour and the piston's position.
  ShowLiquid();
}

void FirstAidCenterInjector::Reset() {
  ItemDraggable::Reset();
  injectSequence.Kill();
  if (effect) effect->Stop();
}

void FirstAidCenterInjector::OnDestroy() {
  ItemDraggable::OnDestroy();
  injectSequence.Kill();
}

// Bottles

void FirstAidCenterMedicineBottleSuckArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("suckColor", suckColor);
}

void FirstAidCenterMedicineBottle::Describe(Description& d) {
  ItemJug::Describe(d);
  d("cover", cover)("bandagePatchColor", bandagePatchColor);
}

void FirstAidCenterMedicineBottle::Rotate() {
  ItemJug::Rotate();
  if (!cover) return;
  cover->SetActive(false);
  // Drops the timer of an earlier pour, which would otherwise show the cap too soon after this
  // one.
  InvokeHelper::CancelInvoke(coverInvoke);
  coverInvoke = InvokeHelper::Invoke([cap = cover] { if (cap) cap->SetActive(true); }, CapReturns);
}

void FirstAidCenterMedicineBottle::Reset() {
  ItemJug::Reset();
  InvokeHelper::CancelInvoke(coverInvoke);
  if (cover) cover->SetActive(true);
}

}  // namespace QX::Vesk::Lurra

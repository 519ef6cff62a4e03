/*
 * Turns flour into batter and batter into cakes. The bowl finds moulds by a ray from its lip
 * during a drag, or through ServeNext after a tap. Either way, FillWithFlour asks the mould, and
 * then DecreaseFlour and Pour follow. Moulds have no flag for batter: its renderer is enabled
 * while there is some, and CanBake and HasRoomForFlour read that. BakeTheCake replaces the batter
 * with an animation and calls back at its end. Slots decide what fits into them, and tell an oven
 * above them what was put in.
 */
#include "game/content/Lurra/PetResort/Bakery.h"

#include <algorithm>
#include <cmath>

#include "common/drag/QXDrag.h"
#include "engine/data/Log.h"
#include "engine/drawing/Animation.h"
#include "game/content/Lurra/PetResort/CakeDecorating.h"
#include "game/content/Lurra/PetResort/Oven.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Lurra {
namespace {

constexpr int CakeCost = 3, CupcakeCost = 1;  // portions of flour for each
// Degrees and seconds. A full pour tilts for 0.3 seconds and then stays tilted for 1.5 seconds
// before the bowl turns back.
constexpr float PourAngle = 45, TurnTime = 0.3f, PourTime = 1.5f;
constexpr Vec2 AboveMold{1.1f, 1.3f};          // where the bowl pours, relative to the mould
// Within is the farthest distance at which a tap finds a mould, and Pace is in units per second.
// StirTime is the wait before a tapped bowl looks for a mould, StayTime its stop at the mould.
constexpr float Within = 9, Pace = 9, StirTime = 0.4f, StayTime = 1.1f;
constexpr float CakeHop = 0.9f;                // how far a cake hops to the right, in units
constexpr float HeightOfCup = 0.8f, HeightWithCake = 1.25f;  // of a cup's touch box, in units
// From this frame on, the cake rises above the mould. Its drawing order is then raised by RisenOrder.
constexpr int RisenFrame = 6, RisenOrder = 5;

}  // namespace

// Tools

void LurraResortCakeTools::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("cakeToolType", cakeToolType);
}

bool LurraResortCakeTools::CanAttachArea(ActionArea* area) {
  // These two kinds refuse an area that is part of another draggable thing, so they can't be put
  // into a mould, for example. Other tools leave the decision to the base class.
  const bool standsAlone = cakeToolType == CakeToolTypeEnum::CakeBowl || cakeToolType == CakeToolTypeEnum::CookieMole;
  return !(standsAlone && area->Transform().GetAbove<ItemDraggable>()) && ItemDraggable::CanAttachArea(area);
}

bool LurraResortCakeTools::FillWithFlour(int& flourCost) {
  // Tools that can't hold batter refuse at no cost, so the bowl may pass over them without losing
  // flour.
  flourCost = 0;
  return false;
}

// Bowl of flour

void LurraResortCakeBowlTool::Describe(Description& d) {
  Component::Describe(d);
  d("raycastPoint", raycastPoint)("flourVisual", flourVisual)("maxReference", maxReference)("emptyReference", emptyReference);
  d("maxCount", maxCount)("cupcakeArea", cupcakeArea)("bigCakeArea", bigCakeArea)("liquidEffect", liquidEffect);
  d("Serve", &LurraResortCakeBowlTool::Serve);
}

void LurraResortCakeBowlTool::Initialize() {
  // The share of one portion, 1/12 for a maxCount of 12. The lower bound of 1 prevents a division
  // by zero.
  progressStep = 1.0f / static_cast<float>(std::max(maxCount, 1));
  originalPosition = Position();
  if (auto* drag = Get<QXDrag>()) {
    drag->OnDragStart.AddOnce(this, &LurraResortCakeBowlTool::OnDragStart);
    drag->OnDragEnd.AddOnce(this, &LurraResortCakeBowlTool::OnDragEnd);
  }
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &LurraResortCakeBowlTool::OnSceneInitialized);
}

void LurraResortCakeBowlTool::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &LurraResortCakeBowlTool::OnSceneInitialized);
  int baked = 0;  // portions of flour in cakes that are already baked
  if (cupcakeArea)
    for (auto* thing : cupcakeArea->PossessedObjects())
      if (auto* food = dynamic_cast<ItemConsumable*>(thing); food && food->FoodType() == FoodItemTypes::Cupcake) baked += CupcakeCost;
  if (bigCakeArea)
    for (auto* thing : bigCakeArea->PossessedObjects())
      if (dynamic_cast<PetResortBigCakeItem*>(thing)) baked += CakeCost;
  // Starts from a full bowl and takes off all baked cakes at once. One big cake and two cupcakes
  // make 3 + 2 = 5 portions, so 7 of 12 are left.
  currentProgress = 1;
  DecreaseFlour(baked);
}

// Compares with half a portion instead of zero, because repeated subtraction of a fraction such as
// 1/12 leaves rounding errors. A bowl that has given all its portions counts as empty even if a
// tiny rest remains.
bool LurraResortCakeBowlTool::HasFlour() const { return currentProgress > progressStep * 0.5f; }

void LurraResortCakeBowlTool::DecreaseFlour(int count) {
  // May fall below zero: a big cake takes 3 portions even if only 1 is left. HasFlour is then
  // false, and SetVisualProgress clamps the value.
  currentProgress -= progressStep * static_cast<float>(count);
  SetVisualProgress(currentProgress);
}

void LurraResortCakeBowlTool::SetVisualProgress(float progress) {
  if (!flourVisual || !maxReference || !emptyReference) return;
  tween::Kill(flourVisual.Get());
  flourVisual->SetActive(HasFlour());
  const float p = Clamp01(progress);
  const Vec3 scale = Lerp(emptyReference->LocalScale(), maxReference->LocalScale(), p);
  // The duration equals the change in scale, so a large drop in flour takes longer to show than a
  // small one, and no change takes no time.
  const float seconds = std::abs(scale.x - flourVisual->LocalScale().x);
  tween::MoveLocal(flourVisual, Lerp(emptyReference->LocalPosition(), maxReference->LocalPosition(), p), seconds);
  tween::Scale(flourVisual, scale, seconds);
}

/// Draws the bowl in front of everything, or at its usual depth.
void LurraResortCakeBowlTool::SortInFront(bool front) {
  // The bowl can be grabbed again on its way home, while it is still in front. Without this check,
  // layerAtRest would then be overwritten with the front layer, and the bowl would never go back
  // to its own.
  if (std::exchange(isInFront, front) == front) return;
  if (front) layerAtRest = Get<Renderer>()->sortingLayer;
  const SortingLayer layer = front ? SortingLayer{SortingLayers::Find(SortedRendererStaticValues::SortingLayerFrontPlan)} : layerAtRest;
  for (auto* part : Owner().GetAllBelow<Renderer>()) part->sortingLayer = layer;
}

void LurraResortCakeBowlTool::OnDragStart(QXDrag*) {
  tween::Kill(&Owner());
  // A GoHome still pending from a tap would otherwise fire later and could cut short the next
  // serving.
  InvokeHelper::CancelInvoke(wayHome);
  SortInFront(true);
  dragging = true;
  serving = false;
  RotateBack(0);
}

void LurraResortCakeBowlTool::Update() {
  // Runs in every frame of a drag. A mould is charged only once, because after the first
  // FillWithFlour it has no more room.
  if (dragging && HasFlour()) FillMoldsBelow();
}

void LurraResortCakeBowlTool::FillMoldsBelow() {
  std::vector<LurraResortCakeTools*> tools;
  const Vec2 lip = (raycastPoint ? *raycastPoint : Owner()).Position().XY();
  SortedRaycaster<LurraResortCakeTools>::RaycastForwardUnsorted(lip, LayerMask::Of({"Default"}), tools);
  if (!tools.empty()) Log::Once(Log::Level::Info, "find LurraResortCakeTools");
  bool pours = false;
  for (auto* tool : tools) {
    int cost = 0;
    if (tool->IsWrapped() || !tool->FillWithFlour(cost)) continue;
    DecreaseFlour(cost);
    pours = true;
  }
  // Several moulds under the lip share one pouring movement, though each one has been charged.
  if (pours) Pour();
}

void LurraResortCakeBowlTool::Pour() {
  // Also removes a turn back that is still waiting from an earlier pour. Otherwise, it would
  // straighten the bowl and stop the liquid in the middle of this one.
  tween::Kill(&Owner());
  if (liquidEffect) liquidEffect->Play();
  tween::RotateLocal(&Owner(), {0, 0, PourAngle}, TurnTime).OnComplete([bowl = Ref(this)] { if (bowl) bowl->RotateBack(PourTime); });
}

void LurraResortCakeBowlTool::RotateBack(float delay) {
  // The liquid stops when the turn begins, after the delay, and not when RotateBack is called. A
  // caller that passes 0 thus ends a pour at once.
  tween::RotateLocal(&Owner(), {}, TurnTime).SetDelay(delay).OnStart([bowl = Ref(this)] {
    if (bowl && bowl->liquidEffect) bowl->liquidEffect->Stop();
  });
}

void LurraResortCakeBowlTool::OnDragEnd(QXDrag*) {
  dragging = false;
  // Has to come before the two new tweens, as it ends every tween of the bowl, the turn and the
  // move alike. The way home takes 0.1 seconds plus 1 second per 20 units, so 0.6 seconds for 10
  // units.
  tween::Kill(&Owner());
  RotateBack(0);
  tween::Move(&Owner(), originalPosition, Distance(Position(), originalPosition) / 20 + 0.1f)
      .OnComplete([bowl = Ref(this)] { if (bowl) bowl->MakeRoom(); });
  OnWayHome();
}

/// Called when the bowl is back. Moves away things on its spot, as the bowl would hide them.
void LurraResortCakeBowlTool::MakeRoom() {
  SortInFront(false);
  const Bounds box = Get<Renderer>()->WorldBounds();
  auto* worktop = Owner().Parent()->GetBelow<LurraResortCakeToolsArea>();
  if (!worktop) return;
  for (auto* object : worktop->PossessedObjects()) {
    auto* thing = dynamic_cast<ItemDraggable*>(object);
    if (!thing || !box.Contains(Seen::MiddleOf(*thing))) continue;
    worktop->InterruptAction(thing);
    worktop->TriggerAction(thing, true);
  }
}

// Gives the tapping finger time to leave. A held bowl can't move.
void LurraResortCakeBowlTool::Serve() { InvokeHelper::Invoke(this, &LurraResortCakeBowlTool::ServeNext, StirTime); }

void LurraResortCakeBowlTool::ServeNext() {
  auto* place = LocalSceneManager::Find();
  if (!place) return;
  LurraResortCakeTools* next = nullptr;
  // Measured from the bowl's resting place, not from where it is now, so the choice doesn't change
  // while the bowl is moving.
  const auto way = [&](auto* mold) { return Distance(mold->Position().XY(), originalPosition.XY()); };
  for (auto* mold : place->Component::Owner().GetAllBelow<LurraResortCakeTools>())
    if (mold->HoldingArea() && mold->InnerState() == ObjectState::Active && mold->HasRoomForFlour() &&
        way(mold) < (next ? way(next) : Within)) next = mold;
  // Serve only schedules another ServeNext after StirTime, so this is a repeated check and not a
  // recursion. The nearest mould is chosen afresh each time.
  if (next && next->HoldingArea()->IsPlacing(next)) return Serve();  // waits until a mould that makes room stands still
  if (next) GoAndFill(*next);
}

bool LurraResortCakeBowlTool::GoAndFill(LurraResortCakeTools& mold) {
  // `serving` stays true until GoHome or a new drag, so further taps during a trip have no effect.
  if (dragging || serving || !HasFlour() || !mold.HasRoomForFlour()) return false;
  serving = true;
  served = &mold;
  tween::Kill(&Owner());
  // Stops up and to the right of the mould, so that the tilted lip is over it. For a mould at (2,
  // 1), the bowl goes to (3.1, 2.3). It keeps its own depth, and 4.5 units take 4.5 / 9 + 0.2 =
  // 0.7 seconds.
  const Vec3 there = mold.Position() + Vec3(AboveMold);
  tween::Move(&Owner(), {there.x, there.y, originalPosition.z}, Distance(Position(), there) / Pace + 0.2f)
      .SetEase(Ease::InOutCubic).OnComplete([bowl = Ref(this)] { if (bowl) bowl->FillServed(); });
  return true;
}

void LurraResortCakeBowlTool::FillServed() {
  int cost = 0;
  // The mould may have been moved meanwhile.
  if (served && served->HoldingArea() && Distance(served->Position().XY() + AboveMold, Position().XY()) < 0.5f && served->FillWithFlour(cost)) {
    DecreaseFlour(cost);
    Pour();
  }
  // Scheduled even if nothing was poured, as otherwise the bowl would stay here with `serving`
  // set. The 1.1 seconds are shorter than a full pour of 1.8, so OnDragEnd ends the pour when the
  // bowl leaves.
  wayHome = InvokeHelper::Invoke(this, &LurraResortCakeBowlTool::GoHome, StayTime);
}

void LurraResortCakeBowlTool::GoHome() {
  // Reuses the end of a drag for the way back. If a finger has taken the bowl meanwhile, `serving`
  // is already false and nothing happens.
  if (std::exchange(serving, false)) OnDragEnd(nullptr);
}

void LurraResortCakeBowlTool::OnDestroy() { tween::Kill(&Owner()); }

// Mould for big cakes

void LurraResortCakeMoldTool::Describe(Description& d) {
  LurraResortCakeTools::Describe(d);
  d("noBakeCakeSVG", noBakeCakeSVG)("bigCakeArea", bigCakeArea)("bakeAnimation", bakeAnimation);
  d("bakeAnimationName", bakeAnimationName)("bakeingSVG", bakeingSVG);
}

void LurraResortCakeMoldTool::Initialize() {
  LurraResortCakeTools::Initialize();
  for (auto& area : bigCakeArea) {
    if (!area) continue;
    area->OnItemAttached.AddOnce(this, &LurraResortCakeMoldTool::OnCakeAttached);
    area->OnItemDetached.AddOnce(this, &LurraResortCakeMoldTool::OnCakeDetached);
  }
  // If no separate picture is set, the renderer of the animation itself is shown during baking and
  // hidden otherwise.
  if (!bakeingSVG && bakeAnimation) bakeingSVG = bakeAnimation->Get<Renderer>();
  if (bakeingSVG) bakeingSVG->SetEnabled(false);
  ShowBatter(false);
}

void LurraResortCakeMoldTool::OnCakeAttached(ActionAreaAttach* area, ItemDraggable*) { area->Transform().SetActive(true); }
void LurraResortCakeMoldTool::OnCakeDetached(ActionAreaAttach* area, ItemDraggable*) { area->Transform().SetActive(false); }

void LurraResortCakeMoldTool::ShowBatter(bool on) {
  for (auto& part : noBakeCakeSVG) {
    if (!part) continue;
    part->SetEnabled(on);
    // Removes any tint that the batter got since it was last shown, so that fresh batter starts in
    // its plain colour.
    part->color = White;
  }
}

bool LurraResortCakeMoldTool::CanBake() const {
  // The check for an empty list is needed because all_of is true for one, and a mould without
  // batter parts would always seem ready to bake.
  return !noBakeCakeSVG.empty() && std::ranges::all_of(noBakeCakeSVG, [](auto& part) { return part && part->Enabled(); });
}

bool LurraResortCakeMoldTool::HasRoomForFlour() const {
  // The three conditions cover the stages in turn: raw batter, baking, and a finished cake that
  // hasn't been taken out yet.
  return !CanBake() && !(bakeingSVG && bakeingSVG->Enabled()) && std::ranges::none_of(bigCakeArea, [](auto& area) { return FirstHeld(area); });
}

bool LurraResortCakeMoldTool::FillWithFlour(int& flourCost) {
  // The cost is set even if the mould refuses, so callers must look at the result before they
  // charge the bowl.
  flourCost = CakeCost;
  if (!HasRoomForFlour()) return false;
  ShowBatter(true);
  return true;
}

void LurraResortCakeMoldTool::BakeTheCake(std::function<void()> callBack) {
  // OnCakeDetached switches an area off when its cake leaves. They are all switched on again here,
  // before callBack runs.
  for (auto& area : bigCakeArea)
    if (area) area->Transform().SetActive(true);
  ShowBatter(false);
  if (bakeingSVG) bakeingSVG->SetEnabled(true);
  // Stays 0 if there is no clip to play. callBack is then still called through InvokeHelper, only
  // without the baking time.
  float length = 0;
  if (bakeAnimation && bakeAnimation->Play(bakeAnimationName)) length = bakeAnimation->Find(bakeAnimationName)->Length();
  InvokeHelper::Invoke([mold = Ref(this), callBack = std::move(callBack)] {
    if (!mold) return;
    if (mold->bakeingSVG) mold->bakeingSVG->SetEnabled(false);
    if (mold->bakeAnimation) mold->bakeAnimation->Sample();
    if (callBack) callBack();
  }, length);
}

// Mould for cupcakes

void LurraResortCupcakeMoldTool::Describe(Description& d) {
  LurraResortCakeTools::Describe(d);
  d("noBakeCakeSVG", noBakeCakeSVG)("cakeArea", cakeArea)("bakeAnimation", bakeAnimation);
}

void LurraResortCupcakeMoldTool::Initialize() {
  LurraResortCakeTools::Initialize();
  if (cakeArea) {
    cakeArea->OnItemInPosition.AddOnce(this, &LurraResortCupcakeMoldTool::OnCakeInPosition);
    cakeArea->OnItemDetached.AddOnce(this, &LurraResortCupcakeMoldTool::OnCakeDetached);
  }
  bakeCupCakeSVG = bakeAnimation ? bakeAnimation->SvgRender() : nullptr;
  SetOriginalSortingOrder();
  ShowBatter(false);
  ShowBaking(false);
}

void LurraResortCupcakeMoldTool::SetOriginalSortingOrder() {
  if (bakeCupCakeSVG) originalSortingOrder = bakeCupCakeSVG->sortingOrder;
}
void LurraResortCupcakeMoldTool::ShowBatter(bool on) {
  if (noBakeCakeSVG) noBakeCakeSVG->SetEnabled(on);
}
void LurraResortCupcakeMoldTool::ShowBaking(bool on) {
  if (bakeCupCakeSVG) bakeCupCakeSVG->SetEnabled(on);
}
bool LurraResortCupcakeMoldTool::CanBake() const { return noBakeCakeSVG && noBakeCakeSVG->Enabled(); }

bool LurraResortCupcakeMoldTool::HasRoomForFlour() const {
  // whenBaked also serves as the sign that the cup is being baked: BakeTheCake sets it and OnBaked
  // or Reset clears it.
  return !CanBake() && !whenBaked && !HaveCupCake && !HaveCupCakeMold && !IsFoodInCup && !FirstHeld(cakeArea);
}

bool LurraResortCupcakeMoldTool::FillWithFlour(int& flourCost) {
  flourCost = CupcakeCost;
  if (!HasRoomForFlour()) return false;
  ShowBatter(true);
  return true;
}

void LurraResortCupcakeMoldTool::OnCakeInPosition(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* food = dynamic_cast<ItemConsumable*>(item)) {
    // Food is either a cupcake or something else, so exactly one of these two flags is set. The
    // slot in the cup reads them to decide what else may come in.
    HaveCupCake = food->FoodType() == FoodItemTypes::Cupcake;
    IsFoodInCup = !HaveCupCake;
    item->ToggleObject(ObjectState::InActive, true);  // fingers should move the mould, not the cake in it
    item->ToggleInputCollider(false);
    SetTouchHeight(HeightWithCake);
  }
  if (dynamic_cast<LurraResortCupcakeMoldTool*>(item)) HaveCupCakeMold = true;
}

/// Lets fingers take the cup by the cake in it, too. An empty cup mustn't get the taps on a drawer behind it.
void LurraResortCupcakeMoldTool::SetTouchHeight(float height) {
  // The middle moves up with the height, so the lower edge stays at -0.1. A height of 0.8 reaches
  // up to 0.7, and 1.25 reaches up to 1.15.
  if (EffectManager()) EffectManager()->SetItemCollider({1, height}, {0, height / 2 - 0.1f});
}

void LurraResortCupcakeMoldTool::OnCakeDetached(ActionAreaAttach*, ItemDraggable* item) {
  if (dynamic_cast<ItemConsumable*>(item)) {
    // Undoes what OnCakeInPosition did, as the cake would otherwise stay out of reach for fingers
    // outside the cup.
    item->ToggleObject(ObjectState::Active, true);
    item->ToggleInputCollider(true);
    HaveCupCake = IsFoodInCup = false;
    SetTouchHeight(HeightOfCup);
  }
  if (dynamic_cast<LurraResortCupcakeMoldTool*>(item)) HaveCupCakeMold = false;
}

void LurraResortCupcakeMoldTool::ToggleObject(ObjectState state, bool withChildren) {
  // Children follow only when the cup goes into hiding or comes out of it. With any other change,
  // the cake inside would become active together with its cup and take the touches meant for it.
  // The old state has to be read before the base class replaces it.
  const bool hides = state == ObjectState::InActiveAndHiding || CurrentState() == ObjectState::InActiveAndHiding;
  LurraResortCakeTools::ToggleObject(state, withChildren && hides);
}

void LurraResortCupcakeMoldTool::AnswerTap() {
  auto* cake = FirstHeld<ItemConsumable>(cakeArea);
  if (!cake) return;
  // Takes the cake out of the cup's area first, and then sends it to the right. From a cup at x =
  // 2, it goes to x = 2.9.
  cakeArea->InterruptAction(cake);
  cake->TryToAttach({}, Position().XY() + Vec2{CakeHop, 0});
}

void LurraResortCupcakeMoldTool::BakeTheCake(std::function<void()> callBack) {
  // Stored before anything else, because without an animation OnBaked is called directly below and
  // needs it.
  whenBaked = std::move(callBack);
  if (cakeArea) cakeArea->SetEnabled(true);
  ShowBatter(false);
  if (!bakeAnimation) return OnBaked(nullptr);
  bakeAnimation->OnComplete.AddOnce(this, &LurraResortCupcakeMoldTool::OnBaked);
  bakeAnimation->OnFrameChange.AddOnce(this, &LurraResortCupcakeMoldTool::OnBakeFrame);
  SetOriginalSortingOrder();  // the order depends on where the cup is
  ShowBaking(true);
  bakeAnimation->Restart();
}

void LurraResortCupcakeMoldTool::OnBakeFrame(OstrelSVGAnimator* animator, int frame) {
  if (frame != RisenFrame) return;
  bakeCupCakeSVG->sortingOrder += RisenOrder;
  // Once per baking is enough. If the frame were reported again, the order would rise by another
  // 5.
  animator->OnFrameChange.Remove(this, &LurraResortCupcakeMoldTool::OnBakeFrame);
}

void LurraResortCupcakeMoldTool::OnBaked(OstrelSVGAnimator* animator) {
  if (animator) animator->OnComplete.Remove(this, &LurraResortCupcakeMoldTool::OnBaked);
  ShowBaking(false);
  if (bakeCupCakeSVG) bakeCupCakeSVG->sortingOrder = originalSortingOrder;
  // Cleared before the call, so the cup no longer counts as baking while the callback runs, and a
  // new baking started in there keeps its own callback.
  if (auto then = std::exchange(whenBaked, {})) then();
}

void LurraResortCupcakeMoldTool::Reset() {
  LurraResortCakeTools::Reset();
  ShowBatter(false);
  ShowBaking(false);
  HaveCupCakeMold = HaveCupCake = IsFoodInCup = false;
  // Drops the callback without calling it, so a baking that is cut off by a reset is never
  // reported as finished.
  whenBaked = {};
  if (bakeAnimation) bakeAnimation->OnComplete.RemoveAll(this);
}

// Slots

void LurraResortCakeToolsAreaSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("cupCakeType", cupCakeType);
}

bool LurraResortCakeToolsAreaSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  const bool isMold = ThingAs<LurraResortCupcakeMoldTool>(item);
  if (auto* mold = dynamic_cast<LurraResortCupcakeMoldTool*>(Owner())) {
    // Inside a cup, raw batter and food other than a cupcake keep everything out. A cupcake keeps
    // out only other cups here.
    if (mold->CanBake() || (isMold && mold->HaveCupCake) || mold->IsFoodInCup) return false;
  } else if (auto* cookie = ThingAs<PetResortCookieItem>(item)) {
    // Outside a cup, a cookie has to match the slot: its picture index must equal the number of
    // cupCakeType. Items that aren't cookies are left to the base class.
    if (cookie->FoodSVGIndex() != static_cast<int>(cupCakeType)) return false;
  }
  return ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void LurraResortCakeToolsAreaSlot::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  // Gives the item its normal size in the slot, whatever scale it had before.
  item->Owner().SetLocalScale({1, 1, 1});
  // The sheet may already be in the oven when a biscuit is put onto it, and so may a cup when another one is put into it. A
  // cupcake in its cup is ready.
  const bool isReady = dynamic_cast<LurraResortCupcakeMoldTool*>(Owner()) && dynamic_cast<ItemConsumable*>(item);
  if (auto* oven = Transform().GetAbove<LurraResortOven>(); oven && !isReady) oven->OnPutIn(*item);
}

}  // namespace QX::Vesk::Lurra

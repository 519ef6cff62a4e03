/*
 * Turns a tap on the lever into a coin. OnTouch locks the lever and plays the animation, which
 * calls GetToken to drop the coin and OnTokenOperateRodAnimationComplete to unlock the lever.
 */
#include "game/content/Quorra/Arcade/ArcadeTokenOperateRod.h"

#include "engine/drawing/Animation.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Quorra/Arcade/ArcadeCoinOutputer.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Quorra {

void ArcadeTokenOperateRod::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("coinOutputer", coinOutputer)("tokenPoolArea", tokenPoolArea)("tapRecevier", tapRecevier)("rodAnimation", rodAnimation);
  d("tapCollider", tapCollider);
  // The animation reaches these two methods by their registered names, so a new name must be
  // entered there as well.
  d("GetToken", &ArcadeTokenOperateRod::GetToken);
  d("OnTokenOperateRodAnimationComplete", &ArcadeTokenOperateRod::OnTokenOperateRodAnimationComplete);
}

void ArcadeTokenOperateRod::Initialize() {
  ObjectInitializer::Initialize();
  if (tokenPoolArea) tokenPoolArea->ToggleArea(ObjectState::InActive, true);
  if (tapRecevier) tapRecevier->OnTouchAndRelease.AddOnce(this, &ArcadeTokenOperateRod::OnTouch);
}

void ArcadeTokenOperateRod::OnTouch(QXRaycastHit) {
  if (tapCollider) tapCollider->SetEnabled(false);
  // Without an animation nothing here calls GetToken, so the timer only unlocks the lever after
  // one second.
  if (rodAnimation) rodAnimation->Play();
  else InvokeHelper::Invoke(this, &ArcadeTokenOperateRod::OnTokenOperateRodAnimationComplete, 1);
  PlaceSounds::Play("Arcade_Coin_Lever", Owner());
}

void ArcadeTokenOperateRod::GetToken() {
  if (coinOutputer) coinOutputer->DropCoin();
}

void ArcadeTokenOperateRod::OnTokenOperateRodAnimationComplete() {
  if (tapCollider) tapCollider->SetEnabled(true);
}

}  // namespace QX::Vesk::Quorra

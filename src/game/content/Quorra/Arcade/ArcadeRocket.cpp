/*
 * Runs one game on the rocket, from the coin to the ride back down. OnCoinInside starts the timer,
 * the lights and the shaking. Each button press replaces the seat's current tween with a short
 * rise, after which OnMoveUpFinished lets the seat sink. Reaching the top leads to Win and the end
 * of the time to OnTimeOver; both go through RideDown. GameOver opens the coin area again only
 * when that ride is over, so the next game starts from the bottom.
 */
#include "game/content/Quorra/Arcade/ArcadeRocket.h"

#include <algorithm>
#include <cmath>

#include "common/sound/SoundPlayer.h"
#include "engine/time/Tween.h"
#include "game/content/Quorra/Arcade/ArcadeCoinAttachArea.h"
#include "game/content/Quorra/Arcade/ArcadeRocketTapper.h"
#include "game/content/Quorra/Arcade/QuorraArcadeTicketOutputer.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float GameTime = 10, RiseTime = 0.5f, RideDownTime = 3, Near = 0.1f;

}  // namespace

void ArcadeRocket::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("tapper", tapper)("coinArea", coinArea)("ticketArea", ticketArea)("seat", seat)("bottomPoint", bottomPoint);
  d("topPoint", topPoint)("rocketSVG", rocketSVG)("baseStrength", baseStrength)("strengthIncrement", strengthIncrement);
  d("Gravity", Gravity)("animator", animator)("isRunning", isRunning);
}

void ArcadeRocket::Initialize() {
  SaveableObjectStatic::Initialize();
  coinArea->OnCoinInside.AddOnce(this, &ArcadeRocket::OnCoinInside);
  tapper->onTouch.AddOnce(this, &ArcadeRocket::OnButtonTouch);
}

void ArcadeRocket::OnCoinInside() {
  isRunning = true;
  currentInvoke = InvokeHelper::Invoke(this, &ArcadeRocket::OnTimeOver, GameTime);
  tapper->ToggleEnable(true);
  animator->Play();
  tween::Scale(rocketSVG, Vec3(0.95f, 1, 1), 0.15f).SetEase(Ease::Linear).SetLoops(2, LoopKind::Yoyo).OnComplete([this] { RocketShaking(); });
  PlaceSounds::Play("SpaceRocket_Activate", Owner());
  loopSoundID = PlaceSounds::Play("SpaceRocket_Loop", Owner());
}

/// Shakes the rocket until StopShaking is called. The shaking gets weaker and faster as the seat rises.
void ArcadeRocket::RocketShaking() {
  // The ratio is read anew for each squeeze, because the seat moves meanwhile. At the bottom the
  // width goes to 0.95 in 0.15 s; at the top it goes only to 0.98, in 0.05 s.
  const float height = 1 - GetSeatPositionRatio();
  tween::Scale(rocketSVG, Vec3(0.95f + 0.03f * height, 1, 1), 0.15f - 0.1f * height)
      .SetEase(Ease::Linear).SetLoops(2, LoopKind::Yoyo).OnComplete([this] { RocketShaking(); });
}

void ArcadeRocket::StopShaking() {
  // A tween killed in the middle of a squeeze leaves the rocket narrowed, so the scale is reset
  // afterwards.
  tween::Kill(rocketSVG.Get());
  rocketSVG->SetLocalScale({1, 1, 1});
}

float ArcadeRocket::GetSeatPositionRatio() const {
  const float top = topPoint->Position().y, way = top - bottomPoint->Position().y;
  return way > 0 ? (top - seat->Position().y) / way : 0;
}

bool ArcadeRocket::IsAtTop() const { return std::abs(topPoint->Position().y - seat->Position().y) <= Near; }

void ArcadeRocket::OnButtonTouch() {
  PlaceSounds::Play("SpaceRocket_Button_Press", Owner());
  PlaceSounds::Stop(movingSoundID);
  movingSoundID = PlaceSounds::Play("SpaceRocket_Button_Tonal", Owner());
  const float ratio = GetSeatPositionRatio();
  if (movingSoundID != -1) PlaceSounds::Player()->SetPitch(movingSoundID, 0.5f + 0.5f * (1 - ratio));
  tween::Kill(seat.Get());
  // The kill above may have ended a rise just short of the top, whose OnMoveUpFinished would have
  // noticed the win, so it is checked here too.
  if (IsAtTop()) return Win();
  // With the default strengths, a press lifts the seat by 1.7 units at the bottom, 0.95 halfway
  // and little more than 0.2 near the top, but not beyond `topPoint`.
  const float to = std::min(seat->Position().y + baseStrength + strengthIncrement * ratio, topPoint->Position().y);
  tween::MoveY(seat, to, RiseTime).OnComplete([this] { OnMoveUpFinished(); });
}

void ArcadeRocket::OnMoveUpFinished() {
  if (IsAtTop()) return Win();
  tween::Move(seat, bottomPoint->Position(), 10 / Gravity).SetEase(Ease::InOutQuad);
}

void ArcadeRocket::Win() {
  InvokeHelper::CancelInvoke(currentInvoke);  // the time mustn't run out after a win
  PlaceSounds::Play("SpaceRocket_End", Owner());
  RideDown(true);
}

// A rise still under way now earns nothing, because RideDown kills its tween before
// OnMoveUpFinished can run.
void ArcadeRocket::OnTimeOver() { RideDown(false); }

void ArcadeRocket::RideDown(bool isWin) {
  isRunning = false;
  tapper->ToggleEnable(false);
  StopShaking();
  tween::Kill(seat.Get());
  animator->Pause();
  PlaceSounds::Stop(loopSoundID);
  tween::Move(seat, bottomPoint->Position(), RideDownTime).SetEase(Ease::OutQuad).OnComplete([this, isWin] { GameOver(isWin); });
}

void ArcadeRocket::GameOver(bool isWin) {
  InvokeHelper::CancelInvoke(currentInvoke);
  coinArea->SetAreaEnable(true);
  if (isWin) ticketArea->PrintTicket(1);
  movingSoundID = -1;
}

void ArcadeRocket::OnDestroy() {
  tween::Kill(seat.Get());
  tween::Kill(rocketSVG.Get());
  SaveableObjectStatic::OnDestroy();
}

}  // namespace QX::Vesk::Quorra

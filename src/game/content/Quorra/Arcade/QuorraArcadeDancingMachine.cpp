/*
 * Leads a game from coin to tickets through a chain of callbacks: start screen, timer display,
 * countdown on the banner, then StartGame. From there ShootSign moves shapes from `signList` to
 * `cacheList`, and RecycleSign moves them back and counts the score. A button acts on the front of
 * `cacheList`, the oldest shape. The game ends when the time is up and `cacheList` is empty,
 * whichever comes last, so a shape that is still rising can score.
 */
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachine.h"

#include <algorithm>

#include "common/sound/SoundPlayer.h"
#include "engine/math/Random.h"
#include "game/content/Quorra/Arcade/ArcadeCoinAttachArea.h"
#include "game/content/Quorra/Arcade/PlayByItself.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachineDancingArea.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachineScreens.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachineSign.h"
#include "game/content/Quorra/Arcade/QuorraArcadeTicketOutputer.h"
#include "game/content/Quorra/Shared/QuorraMusicPlayer.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/InstrumentMusicPlayer.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float GameTime = 30, QuietMusic = 0.1f;

// OnCoinInside lowers both players to a tenth and GameOver sets them to 1. A player that doesn't
// exist is passed over.
void SetMusicVolume(float volume) {
  if (auto* music = QuorraMusicPlayer::Instance()) music->SetCurrentMusicVolume(volume);
  if (auto* instruments = InstrumentMusicPlayer::Instance()) instruments->SetVolume(volume);
}

}  // namespace

void QuorraArcadeDancingMachine::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("timer", timer)("timerNumber", timerNumber)("wrongSign", wrongSign)("coinArea", coinArea)("ticketOutputer", ticketOutputer);
  d("bannerManager", bannerManager)("startScreen", startScreen)("dancingArea", dancingArea)("signList", signList);
  d("shotSignInterval", shotSignInterval)("signMovingTime", signMovingTime)("isRunning", isRunning)("isTimeOver", isTimeOver);
  d("score", score)("OnTimeOver", &QuorraArcadeDancingMachine::OnTimeOver);
}

void QuorraArcadeDancingMachine::Initialize() {
  SaveableObjectStatic::Initialize();
  cacheList.clear();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &QuorraArcadeDancingMachine::OnSceneInited);
}

void QuorraArcadeDancingMachine::OnSceneInited() { coinArea->OnCoinInside.AddOnce(this, &QuorraArcadeDancingMachine::OnCoinInside); }

// Start of a game

void QuorraArcadeDancingMachine::OnCoinInside() {
  PlaceSounds::Play("DanceMachine_Activate", Owner());
  SetMusicVolume(QuietMusic);
  score = 0;
  isRunning = true;
  isTimeOver = false;
  bannerManager->ResetBanner();  // the banner still shows the last game if the panels haven't closed yet
  startScreen->GetReady([this] { OnStartScreenReady(); });
}

void QuorraArcadeDancingMachine::OnStartScreenReady() {
  auto& display = timer->Owner();
  timer->SetCutdownTime(GameTime);
  // The display starts with no width and grows for half a second. The number stays hidden until
  // OnTimerReady, so it isn't seen squashed.
  display.SetLocalScale({0, 1, 1});
  timerNumber->SetActive(false);
  display.SetActive(true);
  tween::Scale(&display, Vec3(1, 1, 1), 0.5f).SetEase(Ease::Linear).OnComplete([this] { OnTimerReady(); });
}

void QuorraArcadeDancingMachine::OnTimerReady() {
  timerNumber->SetActive(true);
  bannerManager->GetReady([this] { StartGame(); });
}

void QuorraArcadeDancingMachine::StartGame() {
  PlaceSounds::Play("DanceMachine_Running", Owner());
  timer->StartCutDown();
  // The first shape comes at once, the others after each interval. With the default values a shape
  // moves for 3 seconds and the next follows after 1.5, so about two share the lane.
  ShootSign();
  CallLater(&QuorraArcadeDancingMachine::ShootSign, shotSignInterval, shotSignInterval);
}

// Shapes and buttons

void QuorraArcadeDancingMachine::ShootSign() {
  if (signList.empty()) return;  // all shapes are in use; the next call tries again
  const auto sign = signList.front();
  sign->SetType(static_cast<DancingMchineSignType>(Random::Range(0, 5)));
  sign->StartMove(signMovingTime);
  sign->Owner().SetActive(true);
  // Appending keeps the oldest shape in front, which OnButtonPressed relies on. Used shapes go to
  // the end of `signList`, so all take turns.
  cacheList.push_back(sign);
  signList.erase(signList.begin());
}

void QuorraArcadeDancingMachine::OnButtonPressed(DancingMchineSignType type) {
  // `isRunning` is already true during the countdown, but no shape is rising yet, so a press does
  // nothing.
  if (!isRunning || cacheList.empty()) return;
  auto* sign = cacheList.front().Get();
  // A press that comes too early costs nothing: no wrong sign, no sound.
  if (!sign->CanBeTouch()) return;
  if (sign->OnTouch(type)) {
    // After the time is up a right press still gets its sign and sound, but starts no new dance.
    if (!isTimeOver) dancingArea->Dancing();
    bannerManager->ShowResultSign(true);
    PlaceSounds::Play("DanceMachine_Correct", Owner());
  } else {
    wrongSign->SetActive(true);
    // Without this, a second wrong press would have its sign hidden by the first one's timer,
    // before its 0.2 seconds are over.
    InvokeHelper::CancelInvoke(hidingWrong);
    hidingWrong = InvokeHelper::Invoke(this, &QuorraArcadeDancingMachine::HideWrongSign, 0.2f);
    PlaceSounds::Play("DanceMachine_Wrong", Owner());
  }
}

void QuorraArcadeDancingMachine::HideWrongSign() { wrongSign->SetActive(false); }

// Takes a shape off the lane, either because it was touched in time or because it was missed. Only
// the first adds to the score; a miss also ends the dance.
void QuorraArcadeDancingMachine::RecycleSign(QuorraArcadeDancingMachineSign* sign, bool isByTouch) {
  if (isByTouch) {
    ++score;
  } else {
    dancingArea->StopDancing();
    bannerManager->ShowResultSign(false);
    // No finger causes a miss, so the sound is soft when the machine is out of view.
    PlayByItself("DanceMachine_Wrong", Owner());
  }
  sign->Owner().SetActive(false);
  std::erase_if(cacheList, [=](auto& rising) { return rising.Get() == sign; });
  signList.emplace_back(sign);
  // Must follow the removal above, or the last shape would still be counted as rising and the game
  // wouldn't end.
  if (isTimeOver && cacheList.empty()) GameOver();
}

// End of a game

/// Called when the time is up. The game ends when the last rising shape has gone.
void QuorraArcadeDancingMachine::OnTimeOver() {
  // Stops the supply first, so that `cacheList` can run empty.
  CancelCall(&QuorraArcadeDancingMachine::ShootSign);
  isTimeOver = true;
  if (cacheList.empty()) GameOver();
}

void QuorraArcadeDancingMachine::GameOver() {
  if (auto* sounds = PlaceSounds::Player()) sounds->Stop("DanceMachine_Running");
  SetMusicVolume(1);
  timer->Owner().SetActive(false);
  timer->ResetTimer();
  startScreen->ResetScreen([this] { OnStartScreenReset(); });
  ticketOutputer->ToggleTickets(false);
  // The score is turned into tickets before the slot opens again below, because the next coin sets
  // it to zero.
  ticketOutputer->PrintTicket(TicketsForScore(score));
  dancingArea->StopDancing();
  isRunning = false;
  coinArea->SetAreaEnable(true);
}

/// Called when the panels have closed after a game. The next one may already have begun.
void QuorraArcadeDancingMachine::OnStartScreenReset() {
  // A new game has reset the banner itself in OnCoinInside. Doing it again here could wipe its
  // countdown or results.
  if (!isRunning) bannerManager->ResetBanner();
}

void QuorraArcadeDancingMachine::OnDestroy() {
  // The growing display's callback uses this object and mustn't run after it is gone.
  if (timer) tween::Kill(&timer->Owner());
  SaveableObjectStatic::OnDestroy();
}

}  // namespace QX::Vesk::Quorra

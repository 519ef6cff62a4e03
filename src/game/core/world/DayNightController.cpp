/*
 * One number, `blend`, drives the fade: 0 shows the day's pictures, 1 the night's, and values
 * between mix both. SetTimeState sets the first state without a tween, and OnTouch later starts
 * animated changes; both go through Toggle, which passes the new time to the sky, the pictures,
 * the lights and the music. Place sounds and the sun's position wait until OnSceneInitialized has
 * set isSceneInit. After that, LateUpdate keeps this object at its share of the view's width.
 */
#include "game/core/world/DayNightController.h"

#include "common/sound/SoundPlayer.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/BackgroundMusicPlayer.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/VeskLightingController.h"

// Switches a place between day and night. DayNightParts.cpp finds the objects that look different at night.
namespace QX::Vesk::Core {
namespace {

constexpr float FadeDelay = 0.2f;

void Enable(const std::vector<Ref<Renderer>>& renderers, bool on) {
  for (auto& renderer : renderers) if (renderer) renderer->SetEnabled(on);
}
void Activate(const std::vector<Ref<SceneObject>>& objects, bool on) {
  for (auto& object : objects) if (object) object->SetActive(on);
}

}  // namespace

void DayNightController::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("dayList", dayList)("nightList", nightList)("daySprites", daySprites)("nightSprites", nightSprites);
  d("lightingControllers", lightingControllers)("nightShowGameobject", nightShowGameobject);
  d("dayShowGameobject", dayShowGameobject)("cameraController", cameraController)("worldCenter", worldCenter);
  d("minPercent", minPercent)("maxPercent", maxPercent)("daySound", daySound)("nightSound", nightSound);
  d("findsParts", findsParts)("wallsByNight", wallsByNight)("furnitureByNight", furnitureByNight);
  d("twinsByNight", twinsByNight);
  d("OnTouch", &DayNightController::OnTouch);
}

void DayNightController::SetTimeState(TimeState state) {
  // The parts must be in the lists before Toggle shows or hides them. The search runs once, as a
  // second one would list the same objects again and add more night variants.
  if (findsParts && !std::exchange(partsFound, true)) FindParts();
  isDay = state == TimeState::Day;
  Toggle(isDay, false);
  SaveableObjectStatic::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &DayNightController::OnSceneInitialized);
}

// Until this runs, PlayBGM does nothing, so the Toggle in SetTimeState starts no place sound. It
// is called again here to make up for that.
void DayNightController::OnSceneInitialized() {
  isSceneInit = true;
  PlayBGM();
  UpdateSunPosition();
}

void DayNightController::OnTouch() {
  // The fade ends last, after 0.2 + 2 seconds against 2 for the turn, so this check covers both. A
  // relative turn that started from a half-turned sky would end at the wrong angle.
  if (changeAlphaTween.IsActive()) return;
  PlaceSounds::Play("StarChime", Owner());
  Toggle(!isDay, true);
}

void DayNightController::Toggle(bool day, bool withTween) {
  // Only an animated call may be skipped. SetTimeState has already set isDay to the same value,
  // and its call must still bring the pictures, angle and lights in line.
  if (withTween && day == isDay) return;
  isDay = day;
  ToggleRotate(day, withTween);
  ToggleAlpha(day, withTween);
  ToggleLightingControllers(day, withTween);
  if (auto* music = BackgroundMusicPlayer::Current()) music->ToggleDayNight(day);
}

void DayNightController::ToggleRotate(bool day, bool withTween) {
  KillRotateTween();
  if (!worldCenter) return;
  // The relative turn makes the sky move the same way each time: from 0 to -180 for the night,
  // then on to -360 for the day. These look the same as the fixed angles 180 and 0 below.
  if (withTween)
    rotateTween = tween::TurnLocal(worldCenter, -180, DAY_NIGHT_TRANSITION_TIME, TurnKind::Relative).SetEase(Ease::Linear);
  else worldCenter->SetLocalAngle(day ? 0 : 180);
}

void DayNightController::ToggleAlpha(bool day, bool withTween) {
  KillChangeAlphaTween();
  if (!withTween) {
    UpdateAlpha(day ? 0 : 1);
    ToggleDayRenders(day);
    ToggleNightRenders(!day);
    PlayBGM();
    return;
  }
  // The incoming set is enabled before the fade, while its opacity is still 0. The outgoing set
  // stays enabled until OnDayNightTweenSwitchComplete, so that it can fade out.
  day ? ToggleDayRenders(true) : ToggleNightRenders(true);
  changeAlphaTween = tween::Value([this] { return blend; }, [this](float value) { UpdateAlpha(value); }, day ? 0.0f : 1.0f,
                                  DAY_NIGHT_TRANSITION_TIME)
                         .SetDelay(FadeDelay).SetEase(Ease::Linear).SetTarget(this)
                         .OnComplete([this] { OnDayNightTweenSwitchComplete(); });
}

void DayNightController::OnDayNightTweenSwitchComplete() {
  // Toggle set isDay when the fade began, so it already names the new time, and the other set is
  // the one to switch off.
  isDay ? ToggleNightRenders(false) : ToggleDayRenders(false);
  PlayBGM();
}

void DayNightController::ToggleLightingControllers(bool day, bool withTween) {
  for (auto& lighting : lightingControllers)
    if (lighting) lighting->ToggleDayNight(day, withTween ? DAY_NIGHT_TRANSITION_TIME : 0);
}

void DayNightController::ToggleDayRenders(bool on) {
  Enable(dayList, on);
  Enable(daySprites, on);
  ShowDayGameobject(on);
}
void DayNightController::ToggleNightRenders(bool on) {
  Enable(nightList, on);
  Enable(nightSprites, on);
  ShowNightGameobject(on);
}
void DayNightController::ShowDayGameobject(bool show) { Activate(dayShowGameobject, show); }
void DayNightController::ShowNightGameobject(bool show) { Activate(nightShowGameobject, show); }

// At a blend of 0.25, day pictures have an opacity of 0.75 and night pictures 0.25, while shaded
// ones are a quarter of the way from white to their night tint.
void DayNightController::UpdateAlpha(float to) {
  blend = to;
  UpdateSvgAlpha(dayList, 1 - blend);
  UpdateSpriteAlpha(daySprites, 1 - blend);
  UpdateSvgAlpha(nightList, blend);
  UpdateSpriteAlpha(nightSprites, blend);
  for (auto& [picture, byNight] : shaded) if (picture) picture->tint = Lerp(White, byNight, blend);
}

void DayNightController::UpdateSvgAlpha(const Renderers& pictures, float opacity) {
  for (auto& picture : pictures) if (picture) picture->color.a = opacity;
}

void DayNightController::PlayBGM() {
  auto* sounds = isSceneInit ? PlaceSounds::Player() : nullptr;
  if (!sounds) return;
  const auto& now = isDay ? daySound : nightSound;
  const auto& other = isDay ? nightSound : daySound;
  // If day and night share one sound, it is not stopped, and the check below keeps it from
  // starting over.
  if (!other.empty() && other != now) sounds->Stop(other);
  if (!now.empty() && !sounds->IsSoundPlaying(now)) sounds->Play(now);
}

void DayNightController::UpdateSunPosition() {
  Camera* camera = cameraController ? cameraController->MainCamera : nullptr;
  if (!camera) return;
  // The percentage is 0 at the place's left end, and if there is no room to scroll.
  const float percent = Lerp(minPercent, maxPercent, Clamp01(cameraController->GetCameraCurrentPercent()));
  // Halfway through the place, with the default limits of 0.2 and 0.25, percent is 0.225, and x is
  // the world position at that share of the view's width.
  const float x = camera->ViewportToWorld({percent, 0, 0}).x;
  // Called every frame through LateUpdate, so the position is only written when x or z differs.
  // The height is kept.
  if (const Vec3 at = Position(); at.x != x || at.z != 0) Owner().SetPosition({x, at.y, 0});
}

void DayNightController::LateUpdate() {
  if (isSceneInit) UpdateSunPosition();  // the view may have moved or changed its shape
}

// The fade's callbacks hold `this`, so the tween must not outlive the object.
void DayNightController::OnDestroy() {
  KillRotateTween();
  KillChangeAlphaTween();
}

}  // namespace QX::Vesk::Core

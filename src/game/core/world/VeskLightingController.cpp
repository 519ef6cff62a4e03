/*
 * Turns the weights of the lit lamps into a share from 0 to 1, and darkens the place with two sets
 * of masks accordingly. Initialize adds up the weights and gives each lamp a callback, through
 * which later switches change the share. Update moves the current light and day values towards
 * their targets, and UpdateLightValue writes them into the masks.
 */
#include "game/core/world/VeskLightingController.h"

#include <algorithm>

#include "engine/drawing/Renderer.h"
#include "engine/objects/Scenes.h"
#include "engine/time/Time.h"
#include "game/core/world/VeskLight.h"

namespace QX::Vesk::Core {
namespace {

constexpr float LightSpeed = 1;  // largest change of the light per second

/// Returns false if `value` was at `target` already.
bool MoveTowards(float& value, float target, float step) {
  // The exact comparison is enough, as min and max end on the target itself.
  if (value == target) return false;
  value = value < target ? std::min(value + step, target) : std::max(value - step, target);
  return true;
}

void SetOpacity(const std::vector<Ref<Renderer>>& masks, float opacity) {
  for (auto& mask : masks) if (mask) mask->color.a = opacity;
}

}  // namespace

void VeskLightingController::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("lights", lights)("dayMaskArray", dayMaskArray)("nightMaskArray", nightMaskArray);
  d("minLightValue", minLightValue)("maxLightValue", maxLightValue);
}

void VeskLightingController::Initialize() {
  SaveableObjectStatic::Initialize();
  if (minLightValue > maxLightValue) std::swap(minLightValue, maxLightValue);
  if (lights.empty())
    for (auto* light : Scenes::FindAll<VeskLight>(Inactive::Include)) lights.push_back(light);
  totalWeight = lightValue = 0;
  for (auto& light : lights) {
    if (!light) continue;
    // Must come before the lamp's Initialize, so that the returned info has the right state.
    if (light->FollowsNight()) light->ToggleLight(targetDayValue == 0);  // the place may open at night
    const VeskLightInfo info = light->Initialize([self = Ref<VeskLightingController>(this)](const VeskLightInfo& changed) {
      if (self) self->OnLightToggle(changed);
    });
    totalWeight += info.Weight;
    if (info.On) lightValue += info.Weight;
  }
  // A place without lamps is fully lit.
  lightValue = totalWeight > 0 ? lightValue / totalWeight : 1;
  for (auto& mask : GetAllRenders()) if (mask) mask->SetEnabled(true);
  SetLightValue(lightValue, true);
}

void VeskLightingController::SetLightValue(float value, bool immediately) {
  targetLightValue = Lerp(minLightValue, maxLightValue, Clamp01(value));
  if (!immediately) return;
  // With a value of 0 and a minimum of 0.3, the masks start opaque, and Update then fades the
  // light up to 0.3.
  currentLightValue = value;
  UpdateLightValue();
}

void VeskLightingController::ToggleDayNight(bool day, float duration) {
  targetDayValue = day ? 1 : 0;
  if (duration > 0) {
    // Going from 1 to 0 in 4 seconds gives 0.25 per second. From 0.5 it would be 0.125, so the
    // fade still takes the whole duration.
    dayChangeSpeed = std::abs(targetDayValue - currentDayValue) / duration;
  } else {
    currentDayValue = targetDayValue;
    UpdateLightValue();
  }
  // Switches only lamps in the wrong state: those lit by day or dark at night.
  for (auto& light : lights)
    if (light && light->FollowsNight() && light->On() == day) light->ToggleLight(!day);
}

void VeskLightingController::OnLightToggle(const VeskLightInfo& info) {
  if (totalWeight <= 0) return;
  // With lamps of weight 1 and 3, the second one changes the share by 0.75.
  lightValue += (info.On ? info.Weight : -info.Weight) / totalWeight;
  SetLightValue(lightValue, false);
}

void VeskLightingController::UpdateLightValue() {
  const float darkness = 1 - currentLightValue;
  SetOpacity(dayMaskArray, darkness * currentDayValue);
  SetOpacity(nightMaskArray, darkness * (1 - currentDayValue));
}

std::vector<Ref<Renderer>> VeskLightingController::GetAllRenders() const {
  auto all = dayMaskArray;
  all.insert(all.end(), nightMaskArray.begin(), nightMaskArray.end());
  return all;
}

void VeskLightingController::Update() {
  const bool dayMoved = MoveTowards(currentDayValue, targetDayValue, dayChangeSpeed * Time::Delta());
  const bool lightMoved = MoveTowards(currentLightValue, targetLightValue, LightSpeed * Time::Delta());
  if (dayMoved || lightMoved) UpdateLightValue();
}

}  // namespace QX::Vesk::Core

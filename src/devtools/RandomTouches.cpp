/*
 * Picks random spots and turns them into taps where an object would receive them, with a long
 * sideways swipe after every 11 taps.
 */
#include "devtools/RandomTouches.h"

#include "common/touch/QXRaycastReceiver.h"
#include "common/touch/QXRaycaster.h"
#include "common/touch/QXTouch.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/ui/Pointer.h"
#include "game/core/scenes/portals/ScenePortal.h"

namespace QX::Vesk::Core {
namespace {

constexpr int RoundsInOneView = 12, StepsBetweenTouches = 36, StepsOfGlide = 60;

bool IsWorthATouch(Vec2 spot) {
  if (UI::IsOver(spot)) return false;
  // This touch only asks QXRaycaster what lies at the spot; it isn't passed on to the input.
  QXTouch finger(0, TouchPhase::Began, spot, {}, 0, false, true);
  const auto* found = QXRaycaster::FindReceiver(finger).raycastReceiver.Get();
  return found && !found->Owner().GetAbove<ScenePortal>();
}

}  // namespace

std::optional<RandomRounds::Way> RandomTouches::Begin() {
  const Vec2 screen{float(Screen::Width()), float(Screen::Height())};
  const Vec2 spot = screen * Vec2(Random::Range(0.1f, 0.9f), Random::Range(0.1f, 0.9f));
  if (round % RoundsInOneView == RoundsInOneView - 1) {
    ++round;
    const float way = screen.x * Random::Range(0.3f, 0.7f);
    // Swipes towards the farther side: on a screen 1000 pixels wide, a way of 500 from x = 800
    // ends at 300.
    return Way{.from = spot, .to = spot + Vec2(spot.x > screen.x / 2 ? -way : way, 0), .steps = 15, .rest = StepsOfGlide};
  }
  // A rejected spot doesn't count as a round; the next step tries another.
  if (!IsWorthATouch(spot)) return {};
  ++round;
  return Way{.from = spot, .to = spot, .rest = StepsBetweenTouches};
}

}  // namespace QX::Vesk::Core

// The part of AnimalDock that scrolls the row of friends with a finger and brings it to rest.
#include <cmath>

#include "common/touch/QXInput.h"
#include "engine/drawing/Camera.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockArea.h"

namespace QX::Vesk::Core {
namespace {

constexpr float ScrollBackTime = 0.5f;
constexpr float HalfAFriend = 1.3f;  // if a friend's middle is this far from the view's edge, his whole face is seen; in units

// Shortest pull that scrolls to another friend if friends stand close together, as a share of the screen's width.
constexpr float LeastPull = 1 / 7.0f;
constexpr float Trembling = 0.02f;  // smaller movements count as rest; a share of the screen's width
// Each new pull in the same direction moves the row further. This factor says how much.
constexpr float Further = 1.25f;
constexpr float Momentum = 0.12f;       // seconds for which the row keeps the finger's speed after the pull
constexpr float LongRest = 0.6f;        // if the finger rests this many seconds before it is lifted, the row hardly moves on
constexpr float LongestGlide = 0.9f;    // longest time for which the row moves on, in seconds

}  // namespace

void AnimalDock::ForgetTouch() {
  touchFingerId = -1;
  isTouched = false;
  QXInput::Instance().OnTouching.Remove(this, &AnimalDock::OnTouching);
  QXInput::Instance().OnTouchUp.Remove(this, &AnimalDock::OnTouchUp);
}

void AnimalDock::OnTouch(QXRaycastHit hit) {
  if (isTouched || !animalDockArea || !targetCamera) return;
  isTouched = true;
  dockScrollBackTween.Kill();
  touchFingerId = hit.touch->fingerId;
  QXInput::Instance().OnTouching.AddOnce(this, &AnimalDock::OnTouching);
  QXInput::Instance().OnTouchUp.AddOnce(this, &AnimalDock::OnTouchUp);
  touchingPosition = hit.worldPosition;
  pull = {hit.touch->touchPosition.x, hit.touch->touchPosition.x, Time::Now(), animalDockArea->Transform().LocalPosition().x};
  swipe.Begin();
}

float AnimalDock::Overflow() const {
  return animalDockArea->AreaWidth() - (targetCamera ? targetCamera->View().width : 0);
}

float AnimalDock::GetRatio(float curDistance, float maxDistance) {
  return curDistance <= 0 ? 1 : curDistance >= maxDistance ? 0 : 1 - curDistance / maxDistance;
}

void AnimalDock::OnTouching(QXTouch* touch) {
  if (!isTouched || touch->fingerId != touchFingerId) return;
  const Vec3 position = targetCamera->ScreenToWorld(Vec3(touch->touchPosition));
  auto& row = animalDockArea->Transform();
  const float excess = std::abs(row.LocalPosition().x) - std::max(Overflow() / 2, 0.0f);
  const float way = position.x - touchingPosition.x;
  row.Move({way * GetRatio(excess, maxScrollOffset), 0});
  swipe.Move({way, 0});
  touchingPosition = position;
  const float x = touch->touchPosition.x;
  if (std::abs(x - pull.restsAt) > Trembling * float(Screen::Width())) pull.restsAt = x, pull.movedAt = Time::Now();
  ResetGoDownInvoke();
}

void AnimalDock::OnTouchUp(QXTouch* touch) {
  if (!isTouched || touch->fingerId != touchFingerId) return;
  ForgetTouch();
  if (animalDockArea->IsCrowded()) GlideAfterPull((touch->touchPosition.x - pull.from) / float(Screen::Width()));
  else ComeToRest();
}

/// Limits the row's x so that there is no gap at its ends. If all friends fit into the view, the middle one is centred.
float AnimalDock::WithinEnds(float x) const {
  const float border = std::max(Overflow() / 2, 0.0f), middle = animalDockArea->CenteredRowX();
  return border == 0 ? middle : Clamp(x, -border, std::max(border, middle));
}

/// After the first pull, the row stays about where the finger has left it. Further pulls in the same direction move it further and
/// further: the child is looking for somebody far away.
void AnimalDock::GlideAfterPull(float pulled) {
  const float x = animalDockArea->Transform().LocalPosition().x, width = targetCamera->View().width;
  float goal = x;
  if (std::abs(pulled) >= LeastPull) {
    const int direction = pulled > 0 ? 1 : -1;
    pullsInARow = pullsInARow * direction > 0 ? pullsInARow + direction : direction;
    if (Time::Now() - pull.movedAt < LongRest)
      goal += Further * float(pullsInARow - direction) * pulled * pulled * width + swipe.AtEnd().x * Momentum;
    // Scrolls at least to the next friend.
    const float next = -animalDockArea->SlotNear(-pull.rowFrom) + float(direction) * animalDockArea->Spacing();
    goal = pulled > 0 ? std::max(goal, next) : std::min(goal, next);
  }
  goal = WithinEnds(-animalDockArea->SlotNear(-goal));
  ScrollTo(goal, Clamp(std::abs(goal - x) / width * ScrollBackTime, ScrollBackTime, LongestGlide));
}

void AnimalDock::ComeToRest() {
  if (isTouched || !targetCamera) return;
  const float x = animalDockArea->Transform().LocalPosition().x;
  float rest = WithinEnds(x);
  // If a narrow view shows no friend's whole face, the nearest friend moves to the view's middle.
  const float nearest = rest + animalDockArea->SlotNear(-rest);
  if (std::abs(nearest) > targetCamera->View().width / 2 - HalfAFriend) rest -= nearest;
  if (x != rest) ScrollTo(rest, ScrollBackTime);
}

void AnimalDock::BringTo(float pointInRow, float worldX) {
  if (isTouched || !targetCamera) return;
  const float edge = targetCamera->View().width / 2 - HalfAFriend, ends = std::abs(Overflow()) / 2;
  const float x = Clamp(Owner().ToLocal(Vec3(worldX, 0)).x, -edge, edge);
  ScrollTo(Clamp(x - pointInRow, -ends, ends), ScrollBackTime);
}

void AnimalDock::BringToMiddle(const ItemDraggable& guest) {
  auto& row = animalDockArea->Transform();
  row.SetLocalPosition({WithinEnds(-guest.Owner().LocalPosition().x), row.LocalPosition().y});
}

void AnimalDock::ScrollTo(float x, float seconds) {
  dockScrollBackTween.Kill();
  dockScrollBackTween = tween::MoveLocalX(&animalDockArea->Transform(), x, seconds);
}

/// Lets the friends stand closer together if the view is narrow.
void AnimalDock::FitRow() {
  if (!animalDockArea || !targetCamera || targetCamera->View().width == fittedWidth) return;
  fittedWidth = targetCamera->View().width;
  animalDockArea->StandApart(fittedWidth / FriendsInView);
}

}  // namespace QX::Vesk::Core

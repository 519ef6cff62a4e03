/*
 * Lets fingers colour the fields of a picture with paint from tins, and moves a brush along. Touch
 * handlers keep a Finger record for each touch, which tells whether that finger may paint yet, and
 * end in Paint or Choose. Update runs apart from them: it drops records of ended touches, then
 * takes the brush to the finger that leads it or sends it back to its tin. `paints` and `chosen`
 * hold the whole lasting state, and Show derives colours from them after a load or a change.
 */
#include "game/content/Ostrel/House2/Mural.h"

#include <algorithm>
#include <utility>

#include "common/touch/QXInput.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Tween.h"
#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/scenes/props/BeganOn.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float BrushHop = 0.5f, BrushTime = 0.25f;

// Compares owners, because the caller has a receiver's object while the list holds renderers.
// Empty entries are skipped but still count, so the result is a position in the full list.
int IndexOf(const std::vector<Ref<Renderer>>& parts, const SceneObject& object) {
  const auto found = std::ranges::find_if(parts, [&](auto& part) { return part && &part->Owner() == &object; });
  return found == parts.end() ? -1 : static_cast<int>(found - parts.begin());
}

}  // namespace

void MuralSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("paints", paints)("chosen", chosen);
}

void Mural::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("fields", fields)("tins", tins)("brush", brush)("bristles", bristles)("splash", splash)("paintSound", paintSound)("tinSound", tinSound);
  d("paints", paints)("chosen", chosen);
}

void Mural::Initialize() {
  SaveableObjectStatic::Initialize();
  for (auto& field : fields)
    if (auto* receiver = field ? field->Get<QXRaycastReceiver>() : nullptr) {
      receiver->OnTouch.AddOnce(this, &Mural::OnFingerOverField);
      receiver->OnTouching.AddOnce(this, &Mural::OnFingerOverField);
      receiver->OnRelease.AddOnce(this, &Mural::OnFingerOverField);
    }
  // The first touch of a tin has a handler of its own, as it chooses at once. Later steps must
  // pass the checks in OnFingerOverTin.
  for (auto& tin : tins)
    if (auto* receiver = tin ? tin->Get<QXRaycastReceiver>() : nullptr) {
      receiver->OnTouch.AddOnce(this, &Mural::OnTinTouched);
      receiver->OnTouching.AddOnce(this, &Mural::OnFingerOverTin);
      receiver->OnRelease.AddOnce(this, &Mural::OnFingerOverTin);
    }
  if (auto* receiver = brush ? brush->GetBelow<QXRaycastReceiver>() : nullptr) receiver->OnTouch.AddOnce(this, &Mural::OnBrushTouched);
  Show();
}

// Returns the record of the hit's touch and makes one if needed. A touch that has just begun first
// loses any record under the same address, so that it can't inherit the right to paint. The
// reference points into `fingers` and is only good until that list changes.
Mural::Finger& Mural::FingerOf(const QXRaycastHit& hit) {
  const auto& touch = *hit.touch;
  const bool isNew = touch.touchPhase == TouchPhase::Began;
  if (isNew) std::erase_if(fingers, [&](auto& finger) { return finger.touch == &touch; });
  const auto known = std::ranges::find(fingers, &touch, &Finger::touch);
  if (known != fingers.end()) return *known;
  const auto& begun = isNew ? hit.raycastReceiver : touch.raycastReceiver;
  auto& finger = fingers.emplace_back(Finger{&touch, {}, begun && IndexOf(fields, begun->Owner()) >= 0});
  // Starts from the touch's start position, so a record that is made late still knows where the
  // finger came down.
  if (const auto* camera = Camera::Main()) finger.heldTo.Begin(camera->ScreenToWorld(Vec3(touch.startPosition)).XY());
  return finger;
}

bool Mural::CheckIfMeant(const QXRaycastHit& hit, const Component& one) {
  auto& held = FingerOf(hit).heldTo;
  // Must come before the check, so that lifting the finger counts.
  if (hit.touch->touchPhase == TouchPhase::Ended) held.LetGo();
  return held.CheckIfMeant(one);
}

void Mural::FollowFingers() {
  // Ended touches must go first, since the loop below reads through the pointer of each record
  // that is left.
  std::erase_if(fingers, [](auto& finger) { return std::ranges::find(QXInput::Touches(), finger.touch) == QXInput::Touches().end(); });
  if (const auto* camera = Camera::Main())
    for (auto& finger : fingers) finger.heldTo.Move(camera->ScreenToWorld(Vec3(finger.touch->touchPosition)).XY());
}

void Mural::OnFingerOverField(QXRaycastHit hit) {
  if (!BeganOn<Mural>(hit)) return;
  auto& finger = FingerOf(hit);
  // A finger that began on a tin or the brush must first move, then rest, rub or be lifted here to paint.
  if (!finger.paints) finger.paints = !hit.touch->HasStayed() && CheckIfMeant(hit, *this);
  const int field = IndexOf(fields, hit.raycastReceiver->Owner());
  // A field that already has the chosen paint is passed over. With `chosen` 2, a field with 0
  // becomes 2 once, and the next steps of a finger resting there repeat neither sound nor splash.
  if (!finger.paints || field < 0 || paints[field] == chosen) return;
  Paint(field);
  if (!splash) return;
  splash->Owner().SetPosition(hit.worldPosition);
  splash->Play(tins[chosen]->color, 0);
}

void Mural::OnTinTouched(QXRaycastHit hit) {
  // Called to start the record while the touch is new. It began on a tin, so it can't paint yet.
  FingerOf(hit);
  if (const int tin = IndexOf(tins, hit.raycastReceiver->Owner()); tin >= 0) Choose(tin);
}

void Mural::OnFingerOverTin(QXRaycastHit hit) {
  if (!BeganOn<Mural>(hit) || hit.touch->HasStayed()) return;
  // Lifting the finger on a tin is enough to choose it. CheckIfMeant would ignore tins near the start of the touch.
  const bool isLifted = hit.touch->touchPhase == TouchPhase::Ended;
  if (isLifted || CheckIfMeant(hit, *hit.raycastReceiver)) Dip(FingerOf(hit), IndexOf(tins, hit.raycastReceiver->Owner()));
}

void Mural::Dip(Finger& finger, int tin) {
  finger.paints = false;  // must rest, rub or be lifted to paint again
  // Passing the tin in use again only takes away the right to paint, without another sound.
  if (tin >= 0 && tin != chosen) Choose(tin);
}

void Mural::OnBrushTouched(QXRaycastHit hit) {
  FingerOf(hit);
  // Choosing the same tin again plays its sound and lets a brush that isn't out hop.
  Choose(chosen);
}

int Mural::TinAt(const SceneObject& part) const { return IndexOf(tins, part); }

void Mural::Paint(int field) {
  paints[field] = chosen;
  Show();
  PlaceSounds::Play(paintSound, Owner());
}

void Mural::Choose(int tin) {
  chosen = tin;
  if (bristles) bristles->color = tins[chosen]->color;
  PlaceSounds::Play(tinSound, Owner());
  // While a finger leads the brush, it stays there. Update sends it to the new tin once the finger
  // has gone.
  if (!isBrushOut) PutBrushBack();
}

void Mural::PutBrushBack() {
  if (!brush) return;
  // Ends a hop that is still running, so that two tweens don't pull at the brush.
  tween::Kill(brush.Get());
  tween::Jump(brush.Get(), tins[chosen]->Position(), BrushHop, 1, BrushTime);
}

// Picks the first suitable touch in the order of QXInput::Touches(). One that began on a field
// leads the brush at once, even before it moves.
const QXTouch* Mural::Painter() const {
  for (const auto* touch : QXInput::Touches()) {
    const auto* begun = touch->raycastReceiver.Get();
    if (!begun || begun->Owner().GetAbove<Mural>() != this) continue;
    // The brush doesn't follow a finger that only taps a paint tin.
    if (IndexOf(fields, begun->Owner()) >= 0 || !touch->HasStayed()) return touch;
  }
  return nullptr;
}

void Mural::Update() {
  FollowFingers();
  const auto* camera = Camera::Main();
  auto* picture = brush ? brush->GetBelow<Renderer>() : nullptr;  // the brush's picture; its pivot is at the bristles
  if (!picture || !camera) return;
  const auto* painter = Painter();
  const bool wasOut = std::exchange(isBrushOut, painter != nullptr);
  if (wasOut != isBrushOut) {
    // The layer is saved and restored only when the brush leaves or returns. Doing so in each step
    // would overwrite `layerInTin` with the front layer.
    if (isBrushOut) layerInTin = std::exchange(picture->sortingLayer, {SortingLayers::Find(SortedRendererStaticValues::SortingLayerFrontPlan)});
    else picture->sortingLayer = layerInTin;
    if (bristles) bristles->sortingLayer = picture->sortingLayer;
    // The moving brush mustn't catch touches of the picture below it.
    if (auto* box = picture->Get<Collider2D>()) box->SetEnabled(!isBrushOut);
  }
  if (!painter) {
    if (wasOut) PutBrushBack();
    return;
  }
  tween::Kill(brush.Get());
  const Vec2 finger = camera->ScreenToWorld(Vec3(painter->touchPosition)).XY();
  // Moves the brush by the gap between its picture's pivot and the finger, so the bristles meet
  // the finger wherever the brush's own origin is. With the brush at x 2, the picture at 2.5 and
  // the finger at 4, the brush goes to 3.5 and the picture to 4.
  brush->SetPosition(brush->Position() + Vec3(finger - picture->Position().XY()));
}

void Mural::Show() {
  // Fits the list to the picture, as a record may hold another number of fields. Two saved paints
  // for three fields get a -1 at the end, and surplus ones are cut off.
  paints.resize(fields.size(), -1);
  for (size_t i = 0; i < fields.size(); ++i)
    if (fields[i]) fields[i]->color = paints[i] >= 0 && paints[i] < std::ssize(tins) && tins[paints[i]] ? tins[paints[i]]->color : Color();
  if (chosen < 0 || chosen >= std::ssize(tins)) chosen = 0;
  // Still true after the fallback to 0 if there are no tins at all; then there is no colour or
  // place to use.
  if (chosen >= std::ssize(tins)) return;
  if (bristles) bristles->color = tins[chosen]->color;
  if (brush && !isBrushOut) brush->SetPosition(tins[chosen]->Position());
}

void Mural::ApplySaveData(std::shared_ptr<SaveData> data) {
  SaveableObjectStatic::ApplySaveData(data);
  const auto record = std::dynamic_pointer_cast<MuralSaveData>(data);
  // Data of another type leaves the present paints as they are.
  if (!record) return;
  paints = record->paints;
  chosen = record->chosen;
  Show();
}

std::shared_ptr<SaveData> Mural::GetSaveData() {
  // Starts from the base's record, so that what the base saves is kept, and then adds the paints.
  auto record = std::make_shared<MuralSaveData>(*SaveableObjectStatic::GetSaveData());
  record->paints = paints;
  record->chosen = chosen;
  return record;
}

}  // namespace QX::Vesk::Ostrel

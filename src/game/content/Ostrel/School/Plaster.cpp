/*
 * Colours a plaster figure and keeps its paint as an index in `colors`, or White. Paint arrives
 * from a pot or pen held to the figure, from a finger that began its touch on a mural, or from a
 * pot or tin to which the figure itself is held. These ways meet in TakePaint, which filters out
 * changes that aren't wanted and plays the sound. Loading and washing call Paint directly and stay
 * silent.
 */
#include "game/content/Ostrel/School/Plaster.h"

#include <algorithm>

#include "common/touch/QXRaycastReceiver.h"
#include "engine/physics/Physics2D.h"
#include "game/content/Ostrel/House2/Mural.h"
#include "game/content/Ostrel/School/Paints.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/save/SavedIndex.h"

namespace QX::Vesk::Ostrel {
namespace {

/// Returns the mural on which this touch began, or null.
Mural* MuralOf(const QXRaycastHit& hit) {
  // The receiver on which the touch began tells whether the finger comes from a mural, even when
  // it is now over a figure.
  const auto& begun = hit.touch->raycastReceiver;
  return begun ? begun->Owner().GetAbove<Mural>() : nullptr;
}

}  // namespace

void PlasterSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("paint", paint);
}

void SchoolPlaster::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("colors", colors)("figure", figure)("paint", paint);
}

void SchoolPlaster::ShowColour() {
  const bool isPainted = paint >= 0 && static_cast<size_t>(paint) < colors.size();
  if (figure) figure->color = isPainted ? colors[static_cast<size_t>(paint)] : engine::White;
}

void SchoolPlaster::Paint(int tin) {
  paint = tin;
  ShowColour();
}

void SchoolPlaster::Initialize() {
  ItemDraggable::Initialize();
  ShowColour();
  if (auto* receiver = Get<QXRaycastReceiver>()) {
    // One handler serves both events, so a figure can take paint while the finger is over it and
    // also when the finger lifts.
    receiver->OnTouching.AddOnce(this, &SchoolPlaster::OnFingerOver);
    receiver->OnRelease.AddOnce(this, &SchoolPlaster::OnFingerOver);
  }
}

void SchoolPlaster::TakePaint(int tin) {
  // The cast turns a negative index into a huge one, so a single comparison sends everything
  // outside `colors` to White.
  const int taken = static_cast<size_t>(tin) < colors.size() ? tin : White;
  if (IsWrapped() || taken == paint) return;
  Paint(taken);
  ThingSounds::Play("Paint", Component::Owner());
}

void SchoolPlaster::TakePaint(const Mural& picture, int tin) {
  // Mural tins have their own order, so the paint is matched by colour. If none of 4 colours
  // matches, the index is 4, which the other TakePaint turns into White.
  TakePaint(static_cast<int>(std::ranges::find(colors, picture.ColourOf(tin)) - colors.begin()));
}

void SchoolPlaster::PaintFrom(ItemDraggable& pot, int tin) {
  constexpr float Drops = 0.5f;  // units; paint also reaches figures this far below the pot
  // The pot's own position comes first, and the first figure that the pot is meant for ends the
  // search. One call thus paints at most one figure.
  for (const Vec2 at : {pot.Position().XY(), pot.Position().XY() - Vec2{0, Drops}})
    for (auto* shape : Physics2D::PointQueryAll(at))
      if (auto* figure = shape->Get<SchoolPlaster>(); figure && pot.CheckIfMeantFor(*figure)) return figure->TakePaint(tin);
}

void SchoolPlaster::OnFingerOver(QXRaycastHit hit) {
  auto* picture = MuralOf(hit);
  if (picture && picture->CheckIfMeant(hit, *this)) TakePaint(*picture, picture->Chosen());
}

void SchoolPlaster::TriggerHooverAreas() {
  ItemDraggable::TriggerHooverAreas();
  // Tries the figure's position, its visible middle and the finger on it, in this order. Without a
  // finger, the position is simply tried again.
  for (const Vec2 at : {Position().XY(), Seen::MiddleOf(*this), Seen::FingerOn(*this).value_or(Position().XY())})
    for (auto* shape : Physics2D::PointQueryAll(at)) {
      const auto* pot = ThingAs<SchoolPaint>(shape->Get<SchoolPaint>());
      if (pot && CheckIfMeantFor(*shape)) return TakePaint(pot->tin);
      const auto* picture = shape->Owner().GetAbove<Mural>();
      // A shape that belongs to no mural gives -1, as does one without a tin, and the search goes
      // on.
      const int tin = picture ? picture->TinAt(shape->Owner()) : -1;
      if (tin >= 0 && CheckIfMeantFor(*shape)) return TakePaint(*picture, tin);
    }
}

void SchoolPlaster::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<PlasterSaveData>("a plaster figure", *this, data);
  ItemDraggable::ApplySaveData(data);
  // White is saved as -1, which is no index in `colors`, so negative values bypass SavedIndex.
  Paint(record->paint < 0 ? White : SavedIndex(record->paint, colors.size(), *this, White));
}

std::shared_ptr<SaveData> SchoolPlaster::GetSaveData() {
  auto record = Extend<PlasterSaveData>(ItemDraggable::GetSaveData());
  record->paint = paint;
  return record;
}

}  // namespace QX::Vesk::Ostrel

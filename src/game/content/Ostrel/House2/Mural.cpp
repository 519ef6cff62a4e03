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
  d("fields", fields)("tins", tins)("brush", brush)("brushGoesAlong", brushGoesAlong)("splash", splash)("paintSound", paintSound)("tinSound", tinSound);
  d("paints", paints)("chosen", chosen);
}

void Mural::Initialize() {
  SaveableObjectStatic::Initialize();
  for (auto& field : fields)
    if (auto* receiver = field ? field->Get<QXRaycastReceiver>() : nullptr) {
      receiver->OnTouch.AddOnce(this, &Mural::OnFingerOverField);
      receiver->OnTouching.AddOnce(this, &Mural::OnFingerOverField);
    }
  for (auto& tin : tins)
    if (auto* receiver = tin ? tin->Get<QXRaycastReceiver>() : nullptr) receiver->OnTouch.AddOnce(this, &Mural::OnTinTouched);
  if (auto* receiver = brush ? brush->GetBelow<QXRaycastReceiver>() : nullptr) receiver->OnTouch.AddOnce(this, &Mural::OnBrushTouched);
  Show();
}

void Mural::OnFingerOverField(QXRaycastHit hit) {
  if (!BeganOn<Mural>(hit)) return;
  const int field = IndexOf(fields, hit.raycastReceiver->Owner());
  if (field < 0 || paints[field] == chosen) return;
  Paint(field);
  if (!splash) return;
  splash->Owner().SetPosition(hit.worldPosition);
  splash->Play(tins[chosen]->color, 0);
}

void Mural::OnTinTouched(QXRaycastHit hit) {
  if (const int tin = IndexOf(tins, hit.raycastReceiver->Owner()); tin >= 0) Choose(tin);
}

void Mural::OnBrushTouched(QXRaycastHit) { Choose(chosen); }

int Mural::TinAt(const SceneObject& part) const { return IndexOf(tins, part); }

void Mural::Paint(int field) {
  paints[field] = chosen;
  Show();
  PlaceSounds::Play(paintSound, Owner());
}

void Mural::Choose(int tin) {
  chosen = tin;
  PlaceSounds::Play(tinSound, Owner());
  PutBrushBack();
}

void Mural::PutBrushBack() {
  if (!brush) return;
  tween::Kill(brush.Get());
  tween::Jump(brush.Get(), tins[chosen]->Position(), BrushHop, 1, BrushTime);
}

const QXTouch* Mural::Painter() const {
  for (const auto* touch : QXInput::Touches()) {
    const auto* begun = touch->raycastReceiver.Get();
    if (!begun || begun->Owner().GetAbove<Mural>() != this) continue;
    if (IndexOf(fields, begun->Owner()) >= 0 || !touch->HasStayed()) return touch;  // a tap on a tin only takes its paint
  }
  return nullptr;
}

void Mural::Update() {
  const auto* camera = Camera::Main();
  auto* bristles = brush && brushGoesAlong ? brush->GetBelow<Renderer>() : nullptr;
  if (!bristles || !camera) return;
  const auto* painter = Painter();
  const bool wasOut = std::exchange(isBrushOut, painter != nullptr);
  if (wasOut != isBrushOut) {
    if (isBrushOut) layerInTin = std::exchange(bristles->sortingLayer, {SortingLayers::Find(SortedRendererStaticValues::SortingLayerFrontPlan)});
    else bristles->sortingLayer = layerInTin;
    if (auto* box = bristles->Get<Collider2D>()) box->SetEnabled(!isBrushOut);  // or the finger would touch nothing but the brush
  }
  if (!painter) {
    if (wasOut) PutBrushBack();
    return;
  }
  tween::Kill(brush.Get());
  const Vec2 finger = camera->ScreenToWorld(Vec3(painter->touchPosition)).XY();
  brush->SetPosition(brush->Position() + Vec3(finger - bristles->Position().XY()));
}

void Mural::Show() {
  paints.resize(fields.size(), -1);
  for (size_t i = 0; i < fields.size(); ++i)
    if (fields[i]) fields[i]->color = paints[i] >= 0 && paints[i] < std::ssize(tins) && tins[paints[i]] ? tins[paints[i]]->color : Color();
  if (chosen < 0 || chosen >= std::ssize(tins)) chosen = 0;
  if (brush && chosen < std::ssize(tins)) brush->SetPosition(tins[chosen]->Position());
}

void Mural::ApplySaveData(std::shared_ptr<SaveData> data) {
  SaveableObjectStatic::ApplySaveData(data);
  const auto record = std::dynamic_pointer_cast<MuralSaveData>(data);
  if (!record) return;
  paints = record->paints;
  chosen = record->chosen;
  Show();
}

std::shared_ptr<SaveData> Mural::GetSaveData() {
  auto record = std::make_shared<MuralSaveData>(*SaveableObjectStatic::GetSaveData());
  record->paints = paints;
  record->chosen = chosen;
  return record;
}

}  // namespace QX::Vesk::Ostrel

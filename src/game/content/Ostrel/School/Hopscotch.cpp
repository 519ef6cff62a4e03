#include "game/content/Ostrel/School/Hopscotch.h"

#include <cmath>

#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundPlayer.h"
#include "common/touch/QXInput.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float Reach = 0.7f;  // a friend is on a square if his feet are at most this many units above or below its middle

Animal* Carried() {
  const auto* place = QXInput::TouchCount() > 0 ? LocalSceneManager::Find() : nullptr;
  if (!place) return nullptr;
  for (auto& item : place->ActiveItems())
    if (auto* who = dynamic_cast<Animal*>(item.Get()); who && who->Drag() && who->Drag()->IsTouched() && !who->IsOnlyTouched()) return who;
  return nullptr;
}

}  // namespace

void Hopscotch::Describe(Description& d) {
  Component::Describe(d);
  d("first", first)("apart", apart)("semitones", semitones)("effect", effect);
}

int Hopscotch::SquareAt(Vec2 feet) const {
  const Vec2 from = feet - Position().XY();
  const int square = static_cast<int>(std::lround((from.x - first) / apart));
  const bool isOn = square >= 0 && square < static_cast<int>(semitones.size()) && std::abs(from.y) < Reach;
  return isOn ? square : Nowhere;
}

void Hopscotch::Update() {
  auto* who = Carried();
  const int now = who ? SquareAt(who->Position().XY()) : Nowhere;
  if (now == std::exchange(under, now) || now == Nowhere) return;
  const int id = PlaceSounds::Play("StarKey", Owner());
  if (id != -1) PlaceSounds::Player()->SetPitch(id, std::exp2(semitones[now] / 12));
  Smile(*who);
  if (!effect) return;
  effect->Owner().SetPosition(who->Position());
  effect->renderer = who->Owner().GetBelow<Renderer>();
  effect->Play();
}

}  // namespace QX::Vesk::Ostrel

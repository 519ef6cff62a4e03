#pragma once
#include <string>
#include <vector>

#include "engine/math/Vec.h"
#include "game/core/items/tools/ToolEnd.h"

namespace QX::Vesk::Core {

class EffectController;

/// The head of a stick, the water of a can: whatever it comes upon does what it does at a tap, if the tool is made for that.
/// A tool knows its things by what they sound like: a stick all drums, a can all that rustles or sings. What is another one
/// afterwards waits until it is meant.
class TappingEnd : public ToolEnd {
  DESCRIBED(TappingEnd, ToolEnd, "QX.Vesk.Core.TappingEnd")
 protected:
  void Work(ItemDraggable& carried) override;
  void Rest() override { tapped.clear(), workTime = 0; }

 private:
  struct Tapped {
    Ref<Component> thing;
    float time = 0;  ///< since it answered
    Vec2 at;         ///< where the tool was then
  };
  /// With which sound it answers this tool; none if it doesn't.
  std::string AnswerOf(Component& thing) const;
  std::string Chosen(const std::vector<std::string>& names) const;
  /// A drum to which the finger brings it; else what is at its end, for keys lie close together.
  std::vector<Component*> ThingsHere(const ItemDraggable& carried) const;
  std::vector<Component*> ThingsAt(Vec2 spot, const ItemDraggable& carried) const;
  void Tap(Component& thing);
  static bool ChangesForGood(Component& thing);

  std::vector<std::string> answers;  ///< sounds, or how their names begin; the first that a thing has is heard
  std::string ownSound;              ///< of the tool, with each tap; may be missing
  float reach = 0.15f;
  float pause = 0.3f, way = 0.25f;   ///< what it stays on answers again after so many seconds, if it has moved so far
  std::vector<Tapped> tapped;        // on which it still is
  float workTime = 0;
};

}  // namespace QX::Vesk::Core

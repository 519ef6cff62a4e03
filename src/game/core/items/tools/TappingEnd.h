#pragma once
#include <string>
#include <vector>

#include "engine/math/Vec.h"
#include "game/core/items/tools/ToolEnd.h"

namespace QX::Vesk::Core {

class EffectController;

/// The working end of a tool that makes things react as to a tap, such as a drumstick or a watering can. A thing reacts with its own
/// sound, if `answers` contains it. A tool that is only carried past changes nothing permanently.
class TappingEnd : public ToolEnd {
  DESCRIBED(TappingEnd, ToolEnd, "QX.Vesk.Core.TappingEnd")
 protected:
  void Work(ItemDraggable& carried) override;
  void Rest() override { tapped.clear(), workTime = 0; }

 private:
  struct Tapped {
    Ref<Component> thing;
    float time = 0;  ///< seconds since the thing last reacted
    Vec2 at;         ///< the tool's position when the thing last reacted
  };
  /// Returns the sound with which the thing reacts to this tool. Empty if it doesn't.
  std::string ReactionSoundOf(Component& thing) const;
  std::string Chosen(const std::vector<std::string>& names) const;
  /// Returns the things under the finger that react. If there are none, returns what is at the tool's end, such as a piano key,
  /// which is too small for a finger.
  std::vector<Component*> ThingsHere(const ItemDraggable& carried) const;
  std::vector<Component*> ThingsAt(Vec2 spot, const ItemDraggable& carried) const;
  void Tap(Component& thing);
  static bool ChangesForGood(Component& thing);

  /// A thing reacts if the name of one of its sounds begins with one of these texts. If several match, the first text counts.
  std::vector<std::string> answers;
  std::string ownSound;              ///< the tool's own sound at each tap; may be empty
  float reach = 0.15f;
  /// A thing under the tool reacts again after `pause` seconds if the tool has moved by `way` units.
  float pause = 0.3f, way = 0.25f;
  std::vector<Tapped> tapped;        // the things that the tool is still on
  float workTime = 0;
};

}  // namespace QX::Vesk::Core

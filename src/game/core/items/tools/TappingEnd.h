#pragma once
#include <string>
#include <vector>

#include "engine/math/Vec.h"
#include "game/core/items/tools/ToolEnd.h"

namespace QX::Vesk::Core {

class EffectController;

/// The working end of a tool that makes things react as to a tap, such as a drumstick or a watering can. A thing reacts if it has
/// one of the sounds in `answers`. A tool that is only carried past changes nothing permanently.
class TappingEnd : public ToolEnd {
  DESCRIBED(TappingEnd, ToolEnd, "QX.Vesk.Core.TappingEnd")
 protected:
  void Work(ItemDraggable& carried) override;
  void Rest() override { tapped.clear(), workTime = 0; }

 private:
  struct Tapped {
    Ref<Component> thing;
    float time = 0;  ///< seconds since the thing last reacted
    Vec2 at;         ///< the tool's position at that time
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

  /// Beginnings of sound names. A thing that has such a sound reacts to this tool. If it has several, the first in this list is
  /// played.
  std::vector<std::string> answers;
  std::string ownSound;              ///< the tool's own sound at each tap; may be empty
  float reach = 0.15f;
  /// A thing under the tool reacts again after `pause` seconds if the tool has moved by `way` units.
  float pause = 0.3f, way = 0.25f;
  std::vector<Tapped> tapped;        // the things that the tool is still on
  float workTime = 0;
};

}  // namespace QX::Vesk::Core

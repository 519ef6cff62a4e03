#pragma once
#include <optional>
#include <vector>

#include "engine/math/Shapes.h"
#include "game/core/items/Glance.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// The areas that a drop may mean, the likeliest first. Letting go offers the item to them in turn, and while it is held the
/// first that would take it answers. Making the list changes nothing.
class DropAim {
 public:
  struct Target {
    ActionArea* area;
    Vec2 point;  ///< where the item meets it
  };

  /// Who names a point means that: then no pictures are looked at, and nothing near it is tried.
  explicit DropAim(ItemDraggable& item, AreaKinds ignored = {}, std::optional<Vec2> point = {});
  const std::vector<Target>& Targets() const { return targets; }
  /// The first that would take it, or null.
  ActionArea* Meant() const;
  /// The same if it is one that beckons; else null. Quick where there is none near, as this is asked at every step.
  static ActionArea* Beckoning(ItemDraggable& item);
  /// Where the finger is that holds a friend by the head.
  static std::optional<Vec2> PointerOn(const Animal& guest);

 private:
  // Distances that the parts of a drop share.
  static constexpr float Reach = 0.75f;       ///< so far it may be moved to where it is meant to be
  static constexpr float SameSpot = 0.42f;    ///< so near to where it lay, or would sit, it is there
  static constexpr float Touching = 0.1f;     ///< so near to a table it stands on it already
  static constexpr float RightOver = 0.2f;    ///< so little above a plate or a tower it is meant for that
  static constexpr float Thread = 0.01f;      ///< as thin as an area's box may be
  static constexpr Vec2 ArmSpan{3, 5};        ///< the room that a friend fills, with his arms out

  void List(bool byItsLooks);
  /// Of the place, but covered by the open friends' room; or of somebody in there, but below the little house that it is let go on.
  bool IsOutOfPlay(const ActionArea& area) const;
  void Look();
  void LookWhoIsThere();
  std::vector<Target> Search() const;
  void Add(const Target& target);
  void Add(ActionArea* area);
  bool Takes(ActionArea& area) const;
  /// What the pictures speak against comes last.
  bool IsHidden(ActionArea& area) const;
  bool WouldVanishIn(ActionArea& area) const;
  /// The areas that are switched on in a box of this size and take the item.
  std::vector<ActionArea*> TakersIn(Vec2 center, Vec2 size) const;
  static bool Contains(const ActionArea& area, Vec2 point);

  // Furniture and things.
  ActionArea* Opening() const;
  bool IsIn(const ActionArea* area) const;
  ActionArea* PotBehindIt() const;
  void AddPieceUnderFoot();
  void AddNearest(const std::vector<Target>& found);
  void AddFloorBeforeChair();
  ActionArea* PieceUnderFoot() const;
  ActionArea* NearestTo(ActionArea& found) const;
  ActionArea* TopmostOn(ActionArea* holder) const;
  float WayTo(ActionArea& area) const;
  float FallTo(ActionArea& area) const;

  // With friends, in DropAimAtFriends.cpp.
  bool IsPutBack() const;
  void AddMouthHeadOrBody();
  void AddPartBelow();
  bool IsForThingBefore(const ActionArea& mouth) const;
  void AddHand();
  ActionArea* ClothesOf(const Animal& animal) const;
  ActionArea* HandOf(const Animal& animal) const;
  bool WouldTakeHatOff(const ActionArea& area) const;
  ActionArea* FloorAtFeet() const;
  bool Stands() const;
  void AddHouse();
  void AddDoors(const Animal& guest);
  bool IsPointedAt(ActionArea& seat, Animal& guest) const;
  void AddSeats(Animal& guest);
  void AddSlidesAndBoats(const Animal& guest);
  void AddFloorAboveFeet();
  bool IsSeenOver(const ActionArea& area) const;
  bool IsBetweenItsWheels(const SaveableObject* piece) const;
  ActionArea* PartAt(Vec2 spot) const;

  ItemDraggable& item;
  const AreaKinds ignored;
  Vec2 foot, middle;
  Vec2 body;                  // its middle, without the string of a balloon
  std::vector<Vec2> points;   // by which it drops: mostly its foot alone
  ActionArea* room;           // the friends' row, when the item is let go before their open room
  bool isOnHouse;             // on the little house of that room
  Bounds view;                // empty when it is let go outside
  Glance glance;
  bool isPutBack = false;
  Animal* before = nullptr;   // the friend before whom a thing is held
  ItemDraggable* pet = nullptr;  // or the pet
  ActionArea* ground = nullptr;  // the floor that a carried friend has his feet on, or below
  std::optional<Vec2> pointer;   // the finger that holds a friend by the head
  ActionArea* underFoot = nullptr;  // of the piece that is drawn there
  std::vector<Target> targets;
};

}  // namespace QX::Vesk::Core

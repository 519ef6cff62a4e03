#pragma once
#include <optional>
#include <vector>

#include "engine/math/Shapes.h"
#include "game/core/items/Glance.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Finds the areas that a drop may be meant for, the most likely one first. Changes nothing.
class DropAim {
 public:
  struct Target {
    ActionArea* area;
    Vec2 point;  ///< where the item meets the area
  };

  /// With a `point`, lists the areas at, below and above it, in this order. What is drawn there doesn't matter.
  explicit DropAim(ItemDraggable& item, AreaKinds ignored = {}, std::optional<Vec2> point = {});
  const std::vector<Target>& Targets() const { return targets; }
  /// Returns the first area that would take the item, or null.
  ActionArea* FindTaker() const;
  /// Returns the area that would get the item. Null if that area doesn't reach out or open for items
  /// (`ActionArea::ReachesOrOpens`).
  static ActionArea* FindAreaReachingFor(ItemDraggable& item);
  /// Returns the position of the finger if it holds the friend by the head.
  static std::optional<Vec2> FingerOnHead(const Animal& guest);

 private:
  // Distances in units.
  static constexpr float Reach = 0.75f;       ///< how far a thing may be moved to the area that it is meant for
  static constexpr float SameSpot = 0.42f;    ///< two spots that are closer than this count as the same
  static constexpr float Touching = 0.1f;     ///< a thing this close to a table already stands on it
  static constexpr float RightOver = 0.2f;    ///< a thing this close above a plate or a tower is meant for it
  static constexpr float Thread = 0.01f;      ///< width of a search box around a point or a line
  static constexpr Vec2 ArmSpan{3, 5};        ///< size of a friend with his arms out

  void List(bool byItsLooks);
  /// True for areas that the open dock covers. If the item is dropped on the button that opens the dock, also true for the areas of
  /// friends in the dock.
  bool IsOutOfPlay(const ActionArea& area) const;
  void Look();
  void NoteFriendOrPetBehind();
  std::vector<Target> Search() const;
  void Add(const Target& target);
  void Add(ActionArea* area);
  bool Takes(ActionArea& area) const;
  /// True if the child can hardly mean the area, for example because a friend hides it. Such areas come last in `targets`.
  bool IsHidden(ActionArea& area) const;
  bool WouldVanishIn(ActionArea& area) const;
  /// Returns the active areas in this box that take the item.
  std::vector<ActionArea*> TakersIn(Vec2 center, Vec2 size) const;
  static bool Contains(const ActionArea& area, Vec2 point);

  // For drops on furniture and things:
  ActionArea* Opening() const;
  bool IsDroppedInto(const ActionArea* area) const;
  ActionArea* PotBehindIt() const;
  void AddPieceUnderFoot();
  void AddNearest(const std::vector<Target>& found);
  void AddFloorBeforeChair();
  ActionArea* PieceUnderFoot() const;
  ActionArea* NearestTo(ActionArea& found) const;
  ActionArea* TopmostOn(ActionArea* holder) const;
  float WayTo(ActionArea& area) const;
  float FallTo(ActionArea& area) const;

  // For drops that involve friends, defined in DropAimAtFriends.cpp:
  bool IsPutBack() const;
  void AddMouthHeadOrBody();
  void AddPartBelow();
  bool IsItemForThingBefore(const ActionArea& mouth) const;
  void AddHand();
  ActionArea* ClothesOf(const Animal& animal) const;
  ActionArea* HandOf(const Animal& animal) const;
  bool WouldTakeHatOff(const ActionArea& area) const;
  ActionArea* FloorAtFeet() const;
  void FindGround();
  bool Stands() const;
  void AddDockButton();
  void AddDoors(const Animal& guest);
  bool IsPointedAt(ActionArea& seat, Animal& guest) const;
  void AddSeats(Animal& guest);
  void AddSlidesAndBoats(const Animal& guest);
  void AddFloorAboveFeet();
  bool IsDrawnAtFeet(const ActionArea& area) const;
  bool IsBetweenItsWheels(const SaveableObject* piece) const;
  ActionArea* PartAt(Vec2 spot) const;

  ItemDraggable& item;
  const AreaKinds ignored;
  Vec2 foot, middle;
  Vec2 body;                  // the middle of the item, without a balloon's string
  std::vector<Vec2> points;   // the item's drop points, mostly only `foot`
  ActionArea* dock;           // the dock's area if the item is dropped in front of the open dock, or null
  bool isOnDockButton;        // true if the item is dropped on the button that opens the dock
  Bounds view;                // what the camera shows; empty if the item is dropped outside of it
  Glance glance;
  bool isPutBack = false;
  Animal* before = nullptr;   // the thing is dropped before (in front of) this friend; may be null
  ItemDraggable* pet = nullptr;  // the pet behind the dropped thing, or null
  ActionArea* ground = nullptr;  // the floor at a carried friend's feet, else one behind his body, else null
  Vec2 lift;                     // how much higher a friend must be to stand on the floor, if his feet are slightly below it
  std::optional<Vec2> pointer;   // where the finger points; only set if it holds a friend by the head
  ActionArea* underFoot = nullptr;  // the area of the furniture or thing at the item's foot, or null
  std::vector<Target> targets;
};

}  // namespace QX::Vesk::Core

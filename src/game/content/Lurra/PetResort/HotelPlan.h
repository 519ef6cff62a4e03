#pragma once
#include <vector>

#include "common/NamedEnum.h"
#include "engine/math/Shapes.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Lurra {

/// The sides of a room, as flags.
NAMED_ENUM(DirectionTypeEnum, None = 0, Top = 1, Bottom = 2, Left = 4, Right = 8)

/// Finds new spots for the hotel's rooms and roofs when one of them, the newcomer, is put down. They are only boxes here, and
/// nothing moves yet. The newcomer gets as near as possible to the wished spot, and boxes in its way as near as possible to their
/// old spots.
class HotelPlan {
 public:
  static constexpr int Ground = -1, Nothing = -2;
  struct Side {
    DirectionTypeEnum direction;
    Vec2 at;  ///< `foot` of a box that is attached here, relative to this box's `foot`
  };
  struct Box {
    Vec2 foot;                    ///< middle of the lower edge
    Vec2 stood;                   ///< `foot` before a room was picked up; boxes may have moved since
    Vec2 size;                    ///< including pets on top
    DirectionTypeEnum hangsOn{};  ///< the box can be attached to these sides of others
    std::vector<Side> sides;
    std::vector<float> grips{0};  ///< x offsets from Side::at at which the box can be attached; a wide box has several
    int holder = Nothing;         ///< index of the box that carries it, or Ground or Nothing
  };
  struct Lawn {
    float left, right, height;
  };

  std::vector<Box> boxes;
  std::vector<Lawn> lawns;
  Bounds view, place;  ///< the visible part of the place, and all of it; empty `view`: everything is visible

  /// Finds a spot near `wish` for a box that nothing holds yet. Returns false if there is none.
  bool PutDown(int index, Vec2 wish);
  /// If boxes have lost their holder, drops them to the nearest free spot. Returns false if there is none close by.
  bool Settle();

  /// Returns the boxes that must move. Holders come before the boxes that they hold.
  std::vector<int> BoxesToMove() const;
  /// Returns the index of the holder's side that carries the box.
  int SideOf(int index) const;
  int LawnAt(Vec2 spot) const;  ///< returns Nothing if no lawn is there

 private:
  enum class State { Stands, Homeless, Placed };
  bool Solve(const std::vector<int>& homeless);
  void Search(std::vector<int> homeless, float cost);
  void Place(int index, const std::vector<int>& others, float cost);
  std::vector<int> InTheWay(int index, Vec2 spot) const;
  /// Finds what carries each box: its holder. Returns the index of the lowest box without a holder, or Nothing.
  int FindHolders();
  int NewHolderOf(int index, const std::vector<bool>& isHeld) const;
  bool KeepsHolder(int index) const;
  std::vector<int> NewlyHanging() const;
  int SideOf(int index, int holder) const;

  std::vector<Vec2> SpotsFor(int index) const;
  float CostOf(int index, Vec2 spot) const;
  float ClampToView(int index, float x) const;
  bool Fits(int index, Vec2 spot) const;  ///< into the place
  float HiddenAt(int index, Vec2 spot) const;  ///< units of the box's width that are out of view, but could be in view
  Bounds BoxAt(int index, Vec2 spot) const;

  std::vector<Box> start, best;
  std::vector<State> states;
  float cheapest = 0;
  int placed = 0, mostMoves = 0, tries = 0;
  int newcomer = Nothing;
  Vec2 wish;
};

}  // namespace QX::Vesk::Lurra

#pragma once
#include <vector>

#include "common/NamedEnum.h"
#include "engine/math/Shapes.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Lurra {

/// Sides. Flags.
NAMED_ENUM(DirectionTypeEnum, None = 0, Top = 1, Bottom = 2, Left = 4, Right = 8)

/// Where the rooms and roofs of the hotel go when one of them is put down. It knows nothing but boxes, and finds the new
/// arrangement whole before anything moves: the newcomer as near as possible to the wished spot, and whoever is in its way as
/// near as possible to where he was.
class HotelPlan {
 public:
  static constexpr int Ground = -1, Nothing = -2;
  struct Side {
    DirectionTypeEnum direction;
    Vec2 at;  ///< where another one's foot goes, seen from this one's
  };
  struct Box {
    Vec2 foot;
    Vec2 stood;                   ///< before a finger took the newcomer away
    Vec2 size;                    ///< with the pets on its roof
    DirectionTypeEnum hangsOn{};  ///< on these sides of others
    std::vector<Side> sides;
    std::vector<float> grips{0};  ///< by which points of its lower edge it can rest on another one
    int holder = Nothing;         ///< the box that it stands or hangs on, or the ground
  };
  struct Lawn {
    float left, right, height;
  };

  std::vector<Box> boxes;
  std::vector<Lawn> lawns;
  Bounds view, place;  ///< without a view, all of the place counts as seen

  /// Finds a spot for that box, which nothing holds yet. False when there is none.
  bool PutDown(int index, Vec2 wish);
  /// What has lost its hold drops to the nearest free spot. False when there is none close by.
  bool Settle();

  /// Who must be put somewhere else now, holders before those whom they hold.
  std::vector<int> Movers() const;
  /// The side of its holder on which it is.
  int SideOf(int index) const;
  int LawnAt(Vec2 spot) const;  ///< or Nothing

 private:
  enum class State { Stands, Homeless, Placed };
  bool Solve(const std::vector<int>& homeless);
  void Search(std::vector<int> homeless, float cost);
  void Place(int index, const std::vector<int>& others, float cost);
  std::vector<int> InTheWay(int index, Vec2 spot) const;
  /// Who stands or hangs on whom, from the ground up. Returns the lowest that nothing holds, or Nothing.
  int Connect();
  int NewHolderOf(int index, const std::vector<bool>& isHeld) const;
  bool KeepsHolder(int index) const;
  std::vector<int> NewlyHanging() const;
  int SideOf(int index, int holder) const;

  std::vector<Vec2> SpotsFor(int index) const;
  float CostOf(int index, Vec2 spot) const;
  float InView(int index, float x) const;
  bool Fits(int index, Vec2 spot) const;  ///< into the place
  float HiddenAt(int index, Vec2 spot) const;  ///< so much of its width is out of view, though there is room for it
  Bounds BoxAt(int index, Vec2 spot) const;

  std::vector<Box> start, best;
  std::vector<State> states;
  float cheapest = 0;
  int placed = 0, mostMoves = 0, tries = 0;
  int newcomer = Nothing;
  Vec2 wish;
};

}  // namespace QX::Vesk::Lurra

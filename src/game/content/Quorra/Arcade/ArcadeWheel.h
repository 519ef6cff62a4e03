#pragma once
#include <functional>

#include "engine/objects/Component.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// The prizes on the wheel of fortune. The first three values are the numbers of tickets.
enum class AwardTypeEnum { OneTicket = 1, TwoTickets = 2, ThreeTickets = 3, Gift = 4 };
const EnumInfo& EnumOf(AwardTypeEnum);

/// The disc of the wheel of fortune, with eight sectors. Rotate turns it until a sector with a randomly chosen prize is at the
/// pointer.
class ArcadeWheel : public Component {
  DESCRIBED(ArcadeWheel, Component, "QX.Vesk.Quorra.ArcadeWheel")
 public:
  struct ResultRatio {
    AwardTypeEnum type = AwardTypeEnum::OneTicket;
    int ratio = 0;               ///< chance of this prize, in percent
    void Describe(Description& d);
  };
  struct ResultIndex {
    AwardTypeEnum type = AwardTypeEnum::OneTicket;
    std::vector<int> indexList;  ///< sectors with this prize: 0 to 7, clockwise
    void Describe(Description& d);
  };

  void Rotate(std::function<void()> callback);
  AwardTypeEnum GetNextResultType() const;
  int GetRotateAmount(AwardTypeEnum type) const;  ///< returns the number of sectors to turn, including five full turns
  void OnDestroy() override;

 private:
  Ref<SceneObject> wheel;
  std::vector<ResultRatio> resultRatio;  ///< if the chances add up to less than 100 percent, the rest is for one ticket
  std::vector<ResultIndex> resultIndexList;
};

/// Marks the middle of a sector. Its object turns with the wheel.
class ArcadeWheelAwardSlot : public Component {
  DESCRIBED(ArcadeWheelAwardSlot, Component, "QX.Vesk.Quorra.ArcadeWheelAwardSlot")
 public:
  AwardTypeEnum AwardType() const { return awardType; }

 private:
  AwardTypeEnum awardType = AwardTypeEnum::OneTicket;
};

}  // namespace QX::Vesk::Quorra

#pragma once
#include <functional>

#include "engine/objects/Component.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// What a sector of the wheel wins; the first three are so many tickets.
enum class AwardTypeEnum { OneTicket = 1, TwoTickets = 2, ThreeTickets = 3, Gift = 4 };
const EnumInfo& EnumOf(AwardTypeEnum);

/// Draws what is won, and turns until a sector of that kind is under the pointer. The wheel has eight of them.
class ArcadeWheel : public Component {
  DESCRIBED(ArcadeWheel, Component, "QX.Vesk.Quorra.ArcadeWheel")
 public:
  struct ResultRatio {
    AwardTypeEnum type = AwardTypeEnum::OneTicket;
    int ratio = 0;               ///< in a hundred
    void Describe(Description& d);
  };
  struct ResultIndex {
    AwardTypeEnum type = AwardTypeEnum::OneTicket;
    std::vector<int> indexList;  ///< the sectors that show it, 0 to 7
    void Describe(Description& d);
  };

  void Rotate(std::function<void()> callback);
  AwardTypeEnum GetNextResultType() const;
  int GetRotateAmount(AwardTypeEnum type) const;  ///< in sectors
  void OnDestroy() override;

 private:
  Ref<SceneObject> wheel;
  std::vector<ResultRatio> resultRatio;  ///< what they leave of the hundred is one ticket
  std::vector<ResultIndex> resultIndexList;
};

/// Marks a sector of the wheel, and turns with it.
class ArcadeWheelAwardSlot : public Component {
  DESCRIBED(ArcadeWheelAwardSlot, Component, "QX.Vesk.Quorra.ArcadeWheelAwardSlot")
 public:
  AwardTypeEnum AwardType() const { return awardType; }

 private:
  AwardTypeEnum awardType = AwardTypeEnum::OneTicket;
};

}  // namespace QX::Vesk::Quorra

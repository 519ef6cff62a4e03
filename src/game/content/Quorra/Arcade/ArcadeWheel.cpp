/*
 * Draws a prize by its chance, picks one of the sectors that carry it and turns the disc there.
 * The callback runs when the turn ends, but isn't told the prize, so its owner has to read it from
 * the position of the disc.
 */
#include "game/content/Quorra/Arcade/ArcadeWheel.h"

#include "engine/math/Random.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr int Sectors = 8, FullTurns = 5;
constexpr float SectorAngle = 45, Tolerance = 5, TurnTime = 7;

}  // namespace

const EnumInfo& EnumOf(AwardTypeEnum) {
  static const EnumInfo info("AwardTypeEnum", {{"OneTicket", 1}, {"TwoTickets", 2}, {"ThreeTickets", 3}, {"Gift", 4}});
  return info;
}

void ArcadeWheel::ResultRatio::Describe(Description& d) { d("type", type)("ratio", ratio); }
void ArcadeWheel::ResultIndex::Describe(Description& d) { d("type", type)("indexList", indexList); }

void ArcadeWheel::Describe(Description& d) {
  Component::Describe(d);
  d("wheel", wheel)("resultRatio", resultRatio)("resultIndexList", resultIndexList);
}

void ArcadeWheelAwardSlot::Describe(Description& d) {
  Component::Describe(d);
  d("awardType", awardType);
}

AwardTypeEnum ArcadeWheel::GetNextResultType() const {
  int draw = Random::Range(0, 100);
  for (auto& result : resultRatio) {
    // Each ratio that fails is taken off the draw. With ratios of 50, 30 and 20, a draw of 65
    // fails the first, becomes 15 and picks the second.
    if (draw < result.ratio) return result.type;
    draw -= result.ratio;
  }
  return AwardTypeEnum::OneTicket;
}

int ArcadeWheel::GetRotateAmount(AwardTypeEnum type) const {
  // The tolerance keeps a small rounding error from losing a sector: 89.9 degrees counts as sector
  // 2, not 1.
  const int current = static_cast<int>((wheel->LocalAngle() + Tolerance) / SectorAngle);
  int way = 0;
  for (auto& result : resultIndexList)
    if (result.type == type && !result.indexList.empty()) {
      way = result.indexList[Random::Range(0, static_cast<int>(result.indexList.size()))] - current;
      break;
    }
  // From sector 6 to sector 2 the way is -4, which becomes 4, and 44 with the full turns. A prize
  // without a sector gives 40, so the disc stops where it began.
  return (way < 0 ? way + Sectors : way) + FullTurns * Sectors;
}

void ArcadeWheel::Rotate(std::function<void()> callback) {
  const int amount = GetRotateAmount(GetNextResultType());
  tween::TurnLocal(wheel, float(amount) * SectorAngle, TurnTime, TurnKind::Relative).SetEase(Ease::InOutQuad).OnComplete(std::move(callback));
  PlaceSounds::Play("WheelOfFortune_Activate", Owner());
}

void ArcadeWheel::OnDestroy() { tween::Kill(wheel.Get()); }

}  // namespace QX::Vesk::Quorra

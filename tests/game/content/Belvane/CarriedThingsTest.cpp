// Things that a child carries to another place must work there, too.
#include "../../HomeTest.h"
#include "common/sound/SoundPlayer.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Belvane {
namespace {

// The helpers depend on `stage` and `Drop` from the base fixture. Each test sets up its own place,
// as this fixture has no setup of its own.
struct CarriedThingsTest : HomeTest {
  static bool Heard(const char* sound) { return PlaceSounds::Player()->IsSoundPlaying(sound); }
  // Builds a one-line JSON object around the template name, so `thing` is a path below
  // GameItems/Belvane/ such as "Desert/Lotus". The item is initialized before it is dropped, as
  // the drop already needs a working item.
  ItemDraggable* Bring(const std::string& thing, Vec2 to) {
    auto* item = stage.AddJson(R"({"template": "GameItems/Belvane/)" + thing + R"("})")->Get<ItemDraggable>();
    item->Initialize();
    Drop(item, to);
    return item;
  }
  static ActionAreaAttach* Area(ItemDraggable* thing, const char* name) { return thing->Component::Owner().Find(name)->Get<ActionAreaAttach>(); }
};

TEST_F(CarriedThingsTest, CandlesRingsAndSnowmenAreHeardInEveryPlace) {
  VeskGameName::SelectEdition("Belvane");
  Go(30200);  // the spa
  // Empties the log after the spa has loaded, so that the comparison with an empty list at the end
  // covers just the carried things.
  stage.TakeLog();
  Bring("Beach/PurpleCandle_01", {13, 1});
  std::string failure;
  EXPECT_TRUE(stage.RunScript("tap PurpleCandle_01", &failure)) << failure;
  EXPECT_TRUE(Heard("Beach_Candle"));

  auto* ring = Bring("Beach/Beach_SwimRing", {13, 1});
  ASSERT_TRUE(Area(ring, "Seat")->TriggerAction(Thing("Animal"), false));
  EXPECT_TRUE(Heard("SwimmingPool_SwimmingRing"));

  auto* body = Bring("Mountain/SnowManBody", {13, 1});
  ASSERT_TRUE(Area(body, "Head")->TriggerAction(Bring("Mountain/SnowManHead", {13, 1}), true));
  EXPECT_TRUE(Heard("Snow_Pat"));
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(CarriedThingsTest, TheTapThatUnwrapsACandleDoesNotLightIt) {
  VeskGameName::SelectEdition("Belvane");
  Go(30200);  // the spa
  auto* candle = Bring("Beach/PurpleCandle_01", {13, 1});
  candle->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  const Vec2 wick = candle->Position().XY() + Vec2{0, 0.3f};  // also touches the candle once it is unwrapped
  // The first tap must end with an unwrapped candle and no flame, the second with a flame. Both
  // taps hit the same point, so the difference comes from the wrapping alone.
  for (const bool burns : {false, true}) {
    stage.Tap(stage.ScreenPoint(Vec3(wick)));
    stage.Run(1);
    EXPECT_FALSE(candle->IsWrapped());
    EXPECT_EQ(candle->Component::Owner().Find("Flame")->IsActive(), burns);
  }
}

TEST_F(CarriedThingsTest, TheTouchBoxFitsWhatIsSeenBeforeAndAfterUnwrapping) {
  VeskGameName::SelectEdition("Belvane");
  Go(30200);  // the spa
  for (const char* name : {"Beach/Beach_DriftBottleMap", "Desert/PotteryPot", "Desert/Lotus", "Mountain/Penguin"}) {
    auto* thing = Bring(name, {13, 1});
    thing->OnItemTap();  // unrolls the map
    // A reference to the live size, so it follows each change of the collider below. `unwrapped`
    // and `package` are copies that keep the size of one moment.
    const auto& touched = thing->Get<BoxCollider2D>()->size;
    const Vec2 unwrapped = touched;
    thing->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
    const Vec2 package = touched;
    // The item is still wrapped when it gets its own save data back. Loading must not bring back
    // the size of the unwrapped thing.
    thing->ApplySaveData(thing->GetSaveData());
    EXPECT_EQ(touched, package) << name;
    // A tap on a wrapped thing unwraps it, and the box must return to exactly the size it had
    // before the wrapping.
    thing->OnItemTap();
    EXPECT_EQ(touched, unwrapped) << name;
  }
}

}  // namespace
}  // namespace QX::Vesk::Belvane

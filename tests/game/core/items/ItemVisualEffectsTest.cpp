/*
 * Puts one item on a stage and drives its effects: browning, steam, dripping, sparkles and
 * wrapping. The fixture gives a copied effects object the item's render controller and box, so the
 * effects show up as changes to the picture's colour, the box's size and the sorting orders. The
 * tests move time forward with stage.Run, so an expectation depends on the seconds run before it.
 * Wrap events are collected as pairs, and a single comparison checks their number, order and
 * flags.
 */
#include <gtest/gtest.h>

#include "app/Modules.h"
#include "engine/play/Stage.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

/// A cake with the effects that all things have, such as steam and wrapping.
struct ItemVisualEffectsTest : testing::Test {
  ItemVisualEffectsTest() {
    QX::Vesk::RegisterGame();
    picture->picture = Resources::Load<Picture>("food/Cake");
    controller->renderers = {picture};
    controller->Initialize();
    // The unit box is the item's own size. Wrapping replaces it, and unwrapping must bring it
    // back.
    box->size = {1, 1};
    effects->SetRenderController(controller);
    effects->InitializeWrapEffect(box);
    effects->OnWrapEffectToggled.Add(this, &ItemVisualEffectsTest::OnToggled);
  }
  void OnToggled(bool wrapped, bool bySaveData) { heard.push_back({wrapped, bySaveData}); }

  // Members are initialised from top to bottom: the item needs the stage, and the components and
  // the effects copy need the item. Changing the order breaks the fixture.
  Stage stage;
  SceneObject* item = stage.Add("Cake");
  PictureRenderer* picture = item->Add<PictureRenderer>();
  BoxCollider2D* box = item->Add<BoxCollider2D>();
  SortedRendererController* controller = item->Add<SortedRendererController>();
  ItemDraggableVisualEffects* effects =
      Copy(*ResourceManager::GetObject("Managers/VisualEffectsManager"), item)->Get<ItemDraggableVisualEffects>();
  std::vector<std::pair<bool, bool>> heard;
};

TEST_F(ItemVisualEffectsTest, CookingTurnsFoodBrownAndMakesItSteam) {
  effects->StartDrippingEffect(-1);
  effects->StartCookingEffect(true);
  EXPECT_FALSE(effects->IsDripping());
  stage.Run(5);
  effects->StopCookingEffect();
  // Five seconds give half of the browning, so at an even rate the whole takes ten.
  const Color half = Lerp(White, effects->bakedColor, 0.5f);
  EXPECT_NEAR(picture->color.b, half.b, 0.01f);
  EXPECT_GT(effects->steamEffect->Position().y, 0.9f);  // the steam rises from the top of the cake
  // Steam outlasts the cooking by about three seconds: it is still there after 2.9 and gone after
  // 3.1.
  stage.Run(2.9f);
  EXPECT_TRUE(effects->IsSteaming());
  stage.Run(0.2f);
  EXPECT_FALSE(effects->IsSteaming());
  effects->StartCookingEffect(false);  // the cake continues browning where it stopped
  // 5 + 6 = 11 seconds of cooking go past the end of the browning. The colour must stop at
  // bakedColor, so it can be compared exactly.
  stage.Run(6);
  EXPECT_EQ(picture->color, effects->bakedColor);
  const EffectSaveData brown = effects->GetSaveData();
  effects->ResetToDefault();
  EXPECT_EQ(picture->color, White);
  effects->ApplySaveData(brown);
  EXPECT_EQ(picture->color, effects->bakedColor);
  effects->ApplySaveData({});  // an empty record makes the cake new again
  EXPECT_EQ(picture->color, White);
  EXPECT_FALSE(effects->IsCooking() || effects->IsSteaming());
}

TEST_F(ItemVisualEffectsTest, AWetThingSparklesWhenItIsDry) {
  effects->StartDrippingEffect(2);
  stage.Run(1);
  EXPECT_NEAR(effects->GetDrippingLeftTime(), 1, 0.05f);
  EXPECT_FALSE(effects->sparkleEffect->IsPlaying());
  // 1 + 1.1 seconds go just past the two seconds of dripping.
  stage.Run(1.1f);
  EXPECT_FALSE(effects->IsDripping());
  EXPECT_TRUE(effects->sparkleEffect->IsPlaying());
}

TEST_F(ItemVisualEffectsTest, ThingsCanBeWrappedAndUnwrapped) {
  effects->SetCanWrap(false);
  // A refused wrap must not raise an event either, or the list compared below would begin with an
  // extra entry.
  effects->WrapItem(WrapEffectType::TakeAwayBox, true, -1, true);
  EXPECT_FALSE(effects->IsWrapped());
  effects->SetCanWrap(true);
  effects->WrapItem(WrapEffectType::ShoppingQuorraGiftBlue, true, -1, true);
  const auto package = effects->wrappingSVG->picture;
  ASSERT_TRUE(package);
  EXPECT_EQ(box->size, package->Size());
  EXPECT_NEAR(box->WorldBounds().min.y, package->Area().y, 1e-5f);
  controller->SetSortingLayerAndRelativeSortingOrder(2, 500);
  // The wrapping is drawn one step above the order given to the controller: 500 + 1.
  EXPECT_EQ(effects->wrappingSVG->sortingOrder, 501);

  const EffectSaveData saved = effects->GetSaveData();
  effects->InitializeWrapEffect(box);  // called while wrapped: the thing's own size must not be lost
  effects->UnWrapItem(false);
  EXPECT_EQ(box->size, (Vec2{1, 1}));
  EXPECT_TRUE(effects->wrapEffect->IsPlaying());
  effects->ApplySaveData(saved);
  EXPECT_EQ(effects->wrappingSVG->picture, package);
  // The events come from the wrap, the unwrap and the saved record, and only the last has
  // bySaveData set. The second InitializeWrapEffect adds none.
  EXPECT_EQ(heard, (std::vector<std::pair<bool, bool>>{{true, false}, {false, false}, {true, true}}));

  effects->wrappingSVG = nullptr;
  effects->UnWrapItem(true);
  // Empties the log, so that the count below covers only the WrapItem call that has no wrappingSVG
  // to work with.
  stage.TakeLog();
  effects->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_FALSE(effects->IsWrapped());
  EXPECT_EQ(stage.TakeLog().size(), 1u);
}

}  // namespace
}  // namespace QX::Vesk::Core

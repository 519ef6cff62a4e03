/*
 * Checks when EffectController starts its particles, how it sorts them, and how
 * AnimationEventRecevier passes named clip events to its listeners. The fixture puts a fresh
 * effect on the object "Lamp"; the tests then run the stage's clock or switch the owner on and off
 * and look at IsPlaying() or at the sorting order of the particles.
 */
#include <gtest/gtest.h>

#include "app/Modules.h"
#include "engine/play/Stage.h"
#include "game/core/world/AnimationEventRecevier.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

struct EffectControllerTest : testing::Test {
  Stage stage;
  EffectController* effect = stage.Add("Lamp")->Add<EffectController>();
  EffectControllerTest() {
    // The member initializers have already run here, so the stage and the effect exist before the
    // template is loaded.
    QX::Vesk::RegisterGame();
    effect->fxPrefab = Resources::Load<Template>("effects/WrappingPaper");
  }
};

TEST_F(EffectControllerTest, ASecondDelayedStartReplacesTheFirst) {
  effect->Play(0.5f);
  stage.Run(0.2f);
  effect->Play(0.5f);
  // 0.65 seconds have passed: the first start would have been due at 0.5, the second is due at 0.7
  // and has happened by 0.75.
  stage.Run(0.45f);
  EXPECT_FALSE(effect->IsPlaying());
  stage.Run(0.1f);
  EXPECT_TRUE(effect->IsPlaying());
}

TEST_F(EffectControllerTest, AnEffectWaitsUntilItsObjectIsActive) {
  effect->Owner().SetActive(false);
  effect->Play();
  EXPECT_FALSE(effect->IsPlaying());
  effect->Owner().SetActive(true);
  EXPECT_TRUE(effect->IsPlaying());
  stage.Run(2);
  effect->Owner().SetActive(false);
  effect->Play();
  // Stop() also withdraws a start that still waits for the object to become active.
  effect->Stop();
  effect->Owner().SetActive(true);
  EXPECT_FALSE(effect->IsPlaying());
}

TEST_F(EffectControllerTest, AnEffectFollowsItsHoldersDrawingOrder) {
  auto* controller = stage.Add("Holder")->Add<SortedRendererController>();
  controller->renderers = {controller->Owner().Add<PictureRenderer>()};
  controller->Initialize();
  effect->sortingOrderOffset = 5;
  effect->SetSortingRendererController(controller);
  // Without particles, the loop below would pass without checking anything.
  ASSERT_FALSE(effect->Effect().particles.empty());
  controller->SetSortingLayerAndRelativeSortingOrder(4, 700);
  for (auto& particles : effect->Effect().particles) {
    EXPECT_EQ(particles->sortingLayer.value, 4);
    EXPECT_EQ(particles->sortingOrder, 705);
  }
  // A released effect keeps its last order, 700 + 5, instead of following the controller to 0 + 5.
  effect->SetSortingRendererController(nullptr);
  controller->SetSortingLayerAndRelativeSortingOrder(1, 0);
  EXPECT_EQ(effect->Effect().particles[0]->sortingOrder, 705);
}

TEST_F(EffectControllerTest, AnEffectIsAlsoInFrontAfterItsPictureWasMoved) {
  auto* animal = effect->Owner().Add<PictureRenderer>();
  effect->sortingMode = EffectController::EffectSortingMode::Renderer;
  effect->renderer = animal;
  effect->sortingOrderOffset = 3;
  // The order is taken from the picture at each Play(): 20 gives 23, then 700 gives 703.
  for (const int order : {20, 700}) {
    animal->sortingOrder = order;
    effect->Play();
    EXPECT_EQ(effect->Effect().particles.at(0)->sortingOrder, order + 3);
  }
}

struct Title : Component, IAnimationEventListener {
  DESCRIBED(Title, Component, "EffectControllerTest.Title")
 public:
  void ShowLogo() { ++shown; }
  int shown = 0;
};
void Title::Describe(Description& d) { d("ShowLogo", &Title::ShowLogo); }

TEST_F(EffectControllerTest, ClipsCallListenersByName) {
  auto* receiver = effect->Owner().Add<AnimationEventRecevier>();
  auto* title = effect->Owner().Add<Title>();
  receiver->AddListener(title);
  // Adding a listener twice counts once: one event raises shown by 1, and a single removal is
  // enough.
  receiver->AddListener(title);
  receiver->OnAnimationEvent("ShowLogo");
  receiver->OnAnimationEvent("Unknown");
  EXPECT_EQ(title->shown, 1);
  receiver->RemoveListener(title);
  receiver->OnAnimationEvent("ShowLogo");
  EXPECT_EQ(title->shown, 1);
}

}  // namespace
}  // namespace QX::Vesk::Core

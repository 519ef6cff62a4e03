/*
 * Steps particle systems through simulated time, 60 steps to a second, and checks how many
 * particles there are and where. The fixture's stage holds the systems and drives them, so a test
 * sets one up, steps the stage and looks at the result.
 */
#include <gtest/gtest.h>

#include "engine/drawing/Particles.h"
#include "engine/play/Stage.h"

using namespace engine;

namespace {

struct ParticleTest : testing::Test {
  Stage stage;
  ParticleSystem* Add(SceneObject* parent = nullptr) {
    return stage.Add("Drops", {}, parent)->Add<ParticleSystem>();
  }
};

TEST_F(ParticleTest, ParticlesAreEmittedInRounds) {
  auto* p = Add();
  p->rate = 20;
  p->burst = 5;
  p->loop = false;
  p->lifetime = {2, 2};
  stage.Step(1);
  EXPECT_EQ(p->Count(), 5);
  stage.Step(59);
  EXPECT_EQ(p->Count(), 25);
  // After 110 steps even the first particles, which live for 120, still exist. The last are born
  // near step 60 and are gone by step 190.
  stage.Step(50);
  EXPECT_EQ(p->Count(), 25);  // no new particles after the first round, as `loop` is false
  EXPECT_TRUE(p->IsPlaying());
  stage.Step(80);
  EXPECT_FALSE(p->IsPlaying());

  p->loop = true;
  p->Play();
  // Step 61 opens the second round: 5 + 20 + 5 = 30. Another 30 steps would make 40 without the
  // limit.
  stage.Step(61);
  EXPECT_EQ(p->Count(), 30);
  p->maxParticles = 32;
  stage.Step(30);
  EXPECT_EQ(p->Count(), 32);
  p->Simulate(0);
  EXPECT_EQ(p->Count(), 0);
  // Simulate starts again from nothing, so half a second gives 5 + 20 * 0.5 = 15.
  p->Simulate(0.5f);
  EXPECT_EQ(p->Count(), 15);
}

TEST_F(ParticleTest, ParticlesStayInTheWorldOrFollowTheirObject) {
  for (bool inWorld : {true, false}) {
    auto* p = Add();
    p->rate = 0;
    p->inWorld = inWorld;
    p->direction = {90, 90};
    p->speed = {2, 2};
    p->gravity = 4;
    p->lifetime = {5, 5};
    p->size = {0, 0};
    p->Owner().SetAngle(180);  // upside down, so the particles start downwards
    p->Emit(1);
    stage.Step(60);
    p->Owner().SetPosition({10, 0, 0});
    const Vec3 at = p->Owner().ToWorld(p->LocalBounds().Center());
    EXPECT_NEAR(at.x, inWorld ? 0 : 10, 1e-3);
    EXPECT_NEAR(at.y, -4, 0.05f);  // 2 units by their speed, 2 by gravity
  }
}

TEST_F(ParticleTest, SubEmittersStartWhereAParticleEnds) {
  auto* rocket = Add();
  auto* sparks = Add(&rocket->Owner());
  rocket->subEmitters = {sparks};
  rocket->rate = 0;
  rocket->burst = 2;
  rocket->loop = false;
  rocket->direction = {90, 90};
  rocket->speed = {3, 3};
  sparks->rate = 0;
  sparks->burst = 10;
  sparks->lifetime = {0.5f, 0.5f};
  sparks->speed = {0, 0};
  stage.Step(50);
  EXPECT_EQ(sparks->Count(), 0);
  // Both rockets end near step 60, each with a burst of 10 sparks. The emitter itself is moved to
  // that place, 3 units up.
  stage.Step(15);
  EXPECT_EQ(rocket->Count(), 0);
  EXPECT_EQ(sparks->Count(), 20);
  EXPECT_NEAR(sparks->Position().y, 3, 0.1f);
  stage.Step(40);
  EXPECT_EQ(sparks->Count(), 0);
}

}  // namespace

/*
 * Checks the helpers for angles, vector lengths, curves and random numbers against values worked
 * out by hand, including zero vectors and equal limits.
 */
#include <gtest/gtest.h>

#include "common/maths/Mathf2.h"
#include "common/maths/Vector3Extensions.h"
#include "common/maths/Vector3Helper.h"
#include "engine/math/Random.h"

namespace QXCommon {
namespace {

TEST(MathsTest, AnglesHaveTheSignOfTheirPlane) {
  using H = Vector3Helper;
  const Vec3 x{1, 0, 0}, y{0, 1, 0}, z{0, 0, 1};
  EXPECT_FLOAT_EQ(H::GetAngleInPlane(x, y, z), 90);
  EXPECT_FLOAT_EQ(H::GetAngleInPlane(x, y, -z), -90);
  EXPECT_FLOAT_EQ(H::GetAngleInPlane(x, x, z), 0);
  // A zero vector has no direction; it yields 90 here, but 0 in `GetAngleInXYPlane`.
  EXPECT_FLOAT_EQ(H::GetAngleInPlane({}, x, z), 90);
  // The functions for fixed planes count the other way round than `GetAngleInPlane` with the third
  // axis.
  EXPECT_FLOAT_EQ(H::GetAngleInXYPlane(x, y), -90);
  EXPECT_FLOAT_EQ(H::GetAngleInXYPlane(y, x), 90);
  EXPECT_FLOAT_EQ(H::GetAngleInYZPlane(y, z), -90);
  EXPECT_FLOAT_EQ(H::GetAngleInXZPlane(z, x), -90);
  EXPECT_FLOAT_EQ(H::GetAngleInXYPlane({}, x), 0);
  // The second vector is -2 times the first. Rounding may push their cosine slightly below -1,
  // which must still give 180 and not NaN.
  EXPECT_NEAR(H::GetAngleInPlane({0.3f, 0.7f, 0}, {-0.6f, -1.4f, 0}, z), 180, 0.1f);
}

TEST(MathsTest, LengthsAndCurvePointsAreCalculated) {
  const Vec3 long10{6, 8, 0};
  EXPECT_EQ(Vector3Extensions::CopyClampMagnitude(long10, 0, 4), Vec3(2.4f, 3.2f, 0));
  // A zero vector can't be stretched to the minimum of 3, so it stays zero.
  EXPECT_EQ(Vector3Extensions::CopyClampMagnitude({}, 3, 4), Vec3());
  EXPECT_FLOAT_EQ(Vector3Extensions::DistanceInXZPlane({1, 9, 1}, {4, 0, 5}), 5);
  const Vec2 middle = Mathf2::GetSplinePoint({0, 0}, {1, 0}, {2, 0}, {3, 0}, 0.5f);
  EXPECT_FLOAT_EQ(middle.x, 1.5f);
  // The curve runs from the second to the third point, so 1 yields the third exactly.
  EXPECT_EQ(Mathf2::GetSplinePoint({0, 5}, {1, 2}, {2, 7}, {3, 0}, 1), Vec2(2, 7));
}

TEST(MathsTest, RandomNumbersReachBothEnds) {
  Random::Seed(1);
  int counts[4] = {};
  // Both ends appear half as often as the numbers between them, as if an even spread from -1 to 2
  // were rounded: 1000, 2000, 2000 and 1000 of 6000.
  for (int i = 0; i < 6000; ++i) ++counts[Mathf2::BetterRandomInt(-1, 2) + 1];
  EXPECT_NEAR(counts[0], 1000, 150);
  EXPECT_NEAR(counts[1], 2000, 200);
  EXPECT_NEAR(counts[3], 1000, 150);
  EXPECT_EQ(Mathf2::BetterRandomInt(3, 3), 3);
}

}  // namespace
}  // namespace QXCommon

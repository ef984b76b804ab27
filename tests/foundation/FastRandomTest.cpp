/*
 * Holds FastRandom to exact sequences, since equal seeds must give equal results everywhere, and
 * checks how many steps of the generator each kind of call uses. A changed step count would shift
 * all later results of a seed, even if each result alone still looked right.
 */
#include <gtest/gtest.h>

#include <limits>

#include "engine/base/Errors.h"
#include "foundation/FastRandom.h"

namespace Corvana::Casual {

TEST(FastRandomTest, TheSameSeedGivesTheSameThrowsOnEveryDevice) {
  struct Case {
    int seed;
    std::vector<int> expected;
  };
  for (const Case& c : {Case{0, {273327012, 512581597, 935368660, 1925320520, 936428855}},
                        Case{1, {1585680410, 1346663866, 2030675050, 1007363375, 2127192564}}}) {
    FastRandom random(c.seed);
    for (int expected : c.expected) EXPECT_EQ(random.NextInt(), expected) << "seed " << c.seed;
  }
  FastRandom hundred(12345);
  for (int expected : {72, 65, 95, 49, 36, 11, 82, 74}) EXPECT_EQ(hundred.Next(100), expected);
  FastRandom doubles(0);
  // The same throws as NextInt gives for seed 0, divided by 2^31: 273327012 / 2147483648 is
  // 0.12727... They are compared without tolerance.
  for (double expected : {0.1272778082638979, 0.23868940630927682, 0.4355649743229151}) {
    EXPECT_EQ(doubles.NextDouble(), expected);
  }
}

TEST(FastRandomTest, BoolsTakeOneStepForThirtyThreeAnswers) {
  FastRandom random(1);
  const uint32_t first = 3733164058u, second = 1346663866u;  // the first two throws, all 32 bits and the lower 31
  EXPECT_TRUE(random.NextBool());                            // without a step
  // One throw serves 32 answers, from the highest bit down, and a 0 bit means true. Here bit 31 is
  // set, so the first answer is false.
  for (int bit = 31; bit >= 0; --bit) EXPECT_EQ(random.NextBool(), (first >> bit & 1) == 0) << bit;
  EXPECT_TRUE(random.NextBool());  // the empty mask
  // Answers from bit 31 of the second throw, which the 31 bits known here do not tell, so the
  // result is not checked.
  random.NextBool();
  for (int bit = 30; bit >= 0; --bit) EXPECT_EQ(random.NextBool(), (second >> bit & 1) == 0) << bit;
}

TEST(FastRandomTest, BoundsAreKeptAndARefusedBoundTakesNoStep) {
  FastRandom random(0), twin(0);
  EXPECT_THROW(random.Next(-1), Engine::ArgumentError);
  EXPECT_THROW(random.Next(3, 2), Engine::ArgumentError);
  EXPECT_EQ(random.NextInt(), twin.NextInt());

  EXPECT_EQ(random.Next(0), 0);
  EXPECT_EQ(random.Next(5, 5), 5);
  // The two bounded calls used up the second and third throw although their results were fixed.
  // The twin skips the same two, and both go on with the fourth.
  twin.NextInt();
  twin.NextInt();
  EXPECT_EQ(random.NextInt(), twin.NextInt());  // each took a step

  bool belowZero = false, aboveZero = false;
  for (int i = 0; i < 100; ++i) {
    // The width of this range does not fit into an int. A slip there would show as results of one
    // sign only.
    const int any = random.Next(std::numeric_limits<int>::min(), std::numeric_limits<int>::max());
    (any < 0 ? belowZero : aboveZero) = true;
  }
  EXPECT_TRUE(belowZero && aboveZero);
}

}  // namespace Corvana::Casual

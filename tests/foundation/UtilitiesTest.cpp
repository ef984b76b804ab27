#include <gtest/gtest.h>

#include "engine/base/Errors.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/MathUtil.h"
#include "foundation/StringUtil.h"
#include "foundation/TimeUtil.h"

namespace Corvana::Casual {

TEST(UtilitiesTest, TimesAndNumbersAsThePlayerReadsThem) {
  EXPECT_EQ(TimeUtil::ShortFormatTime(5), "0:05");
  EXPECT_EQ(TimeUtil::ShortFormatTime(750), "12:30");
  EXPECT_EQ(TimeUtil::ShortFormatTime(3725), "2:05");
  EXPECT_EQ(TimeUtil::ShortFormatTime(-3), "0:00");
  EXPECT_EQ(MathUtil::ToNumberOfDigits(7, 3), "007");
  EXPECT_EQ(MathUtil::ToNumberOfDigits(1234, 3), "1234");
}

TEST(UtilitiesTest, ATimeStampMayCountSecondsOrMilliseconds) {
  const Engine::UtcTime date = TimeUtil::UnixTimeStampToDateTime(1'700'000'000);
  EXPECT_EQ(date.ToText(), "2023-11-14T22:13:20");
  EXPECT_EQ(TimeUtil::UnixTimeStampToDateTime(1'700'000'000'000), date);
  EXPECT_EQ(TimeUtil::UnixTime(date), 1'700'000'000);
  EXPECT_EQ(TimeUtil::UnixTimeStampToDateTime(1e300).ToText(), "9999-12-31T23:59:59");
}

TEST(UtilitiesTest, APiecesTagIsSplitIntoItsFields) {
  using Fields = std::vector<std::string>;
  EXPECT_EQ(StringUtil::ReadFactoryTagSettings("\"choco-2-4\""), (Fields{"choco", "2", "4"}));
  EXPECT_EQ(StringUtil::ReadFactoryTagSettings("grow--"), (Fields{"grow", "", ""}));
  EXPECT_EQ(StringUtil::ReadFactoryTagSettings(""), (Fields{""}));
}

TEST(UtilitiesTest, ScrambledTextIsReadFromEverySecondByte) {
  using Bytes = std::vector<uint8_t>;
  EXPECT_EQ(StringUtil::GetString(Bytes{'e', 255, 'f', 0}), "hi");
  EXPECT_THROW(StringUtil::DeScramble(Bytes{'e'}), Engine::ArgumentError);
  EXPECT_THROW(StringUtil::DeScramble(Bytes{254, 0}), Engine::ArgumentError);
}

TEST(AppSettingsTest, WhatAGameChangedEndsWithIt) {
  AppSettings::Current().groupMinimumBomb = 3;
  Game::Reset();
  EXPECT_EQ(AppSettings::Current().groupMinimumBomb, CurrentSettings().groupMinimumBomb);
}

}  // namespace Corvana::Casual

/*
 * Checks how FormatIndexed fills places such as {0:D2} from its arguments, and how Utf16Length
 * counts the UTF-16 units of a UTF-8 text.
 */
#include <gtest/gtest.h>

#include "engine/base/Text.h"

namespace Corvana::Engine {
namespace {

TEST(Text, FillsNumberedPlaces) {
  const Locale spanish = Locale::Of("Spanish");
  EXPECT_EQ(FormatIndexed("{1} of {0}, {1} again", 3, "two"), "two of 3, two again");
  EXPECT_EQ(FormatIndexed("{0:D2}:{1:D2}", 7, 123), "07:123");
  // The two digits don't include the sign.
  EXPECT_EQ(FormatIndexed("{0:D2}", -5), "-05");
  EXPECT_EQ(FormatIndexed("{0:n0} {1:n0} {2:n0}", 999, 1000, -1234567), "999 1,000 -1,234,567");
  // Spanish groups with a dot, and 2.5 without decimals becomes 2.
  EXPECT_EQ(FormatIndexed(spanish, "{0:n0} {1:n0}", 12345, 2.5), "12.345 2");
  EXPECT_EQ(FormatIndexed("{0}", 0.1), "0.1");
}

TEST(Text, LeavesWhatItCannotFill) {
  // One bad place leaves the whole text as it was: "{0} {1}" with one argument doesn't even get
  // its {0} filled.
  for (const char* format : {"{0} {1}", "{0", "{}", "{x}", "{-1}", "{0:q}", "{0:D1x}", "{0}{99999999999999999999}"}) {
    EXPECT_EQ(FormatIndexed(format, 5), format);
  }
}

TEST(Text, ReadsLettersAndSurvivesBrokenOnes) {
  EXPECT_EQ(Utf16Length("é€"), 2u);
  // The emoji lies beyond the first 65536 code points and takes two units.
  EXPECT_EQ(Utf16Length("a💕"), 3u);
  // Cut off, overlong, half of a pair, beyond the last code point: each byte counts once.
  EXPECT_EQ(Utf16Length("\xF0\x9F\x92"), 3u);
  EXPECT_EQ(Utf16Length("\xC0\x80"), 2u);
  EXPECT_EQ(Utf16Length("\xED\xA0\x80"), 3u);
  EXPECT_EQ(Utf16Length("\xF4\x90\x80\x80"), 4u);
}

}  // namespace
}  // namespace Corvana::Engine

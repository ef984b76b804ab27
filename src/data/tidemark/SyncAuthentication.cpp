/*
 * Turns a user, an expiry and a file name into one opaque string and back. Both directions use the
 * same password and the same cipher routine, because applying that cipher twice restores the
 * input. Reading doesn't look at the clock: the expiry goes back to the caller as a plain value.
 */
#include "data/tidemark/SyncAuthentication.h"

#include <algorithm>
#include <array>
#include <numeric>

#include "engine/base/Base64.h"
#include "engine/base/Data.h"
#include "engine/base/Errors.h"
#include "engine/base/Text.h"

namespace Corvana::Casual::SyncAuthentication {
using namespace Engine;
namespace {

constexpr std::string_view kSeparator = ";;";

std::string ToUtf16(std::string_view text) {
  std::string bytes;
  const auto add = [&](char32_t unit) { bytes += {static_cast<char>(unit), static_cast<char>(unit >> 8)}; };
  for (size_t at = 0; at < text.size();) {
    const char32_t point = NextCodePoint(text, at);
    // Points above 0xFFFF become a surrogate pair: 0x1F600 gives 0xD83D, then 0xDE00. The low half
    // needs no subtraction, as 0x10000 has none of the lowest ten bits.
    if (point > 0xFFFF) add(0xD800 + ((point - 0x10000) >> 10));
    add(point > 0xFFFF ? 0xDC00 + (point & 0x3FF) : point);
  }
  return bytes;
}

// Users and files are named in ASCII, so that anything else shows another password.
std::string AsciiFromUtf16(std::string_view bytes) {
  std::string text;
  for (size_t at = 0; at < bytes.size(); at += 2) {
    // The odd length is tested first, so that the byte at + 1 is read only where there is one.
    if (at + 1 == bytes.size() || bytes[at] & 0x80 || bytes[at + 1] != 0) throw FormatError("Not a sync token.");
    text += bytes[at];
  }
  return text;
}

// It deciphers, too.
std::string RC4(std::string_view key, std::string data) {
  if (key.empty()) throw ArgumentError("The table sync has no password.");
  std::array<uint8_t, 256> state;
  std::iota(state.begin(), state.end(), 0);
  for (size_t i = 0, j = 0; i < state.size(); ++i) {
    // Without the cast, a key byte above 127 would count as negative where char is signed.
    j = (j + state[i] + static_cast<uint8_t>(key[i % key.size()])) % state.size();
    std::swap(state[i], state[j]);
  }
  // Eight bits wide on purpose: both indexes wrap from 255 to 0, which keeps them inside the
  // state.
  uint8_t i = 0, j = 0;
  for (char& byte : data) {
    j += state[++i];
    std::swap(state[i], state[j]);
    byte ^= static_cast<char>(state[static_cast<uint8_t>(state[i] + state[j])]);
  }
  return data;
}

}  // namespace

std::string CreateSyncUserToken(std::string_view userID, UtcTime timeOut, std::string_view password,
                                std::string_view syncFile) {
  std::string plain(userID);
  plain.append(kSeparator).append(std::to_string(timeOut.FileTime())).append(kSeparator).append(syncFile);
  return Base64::Encode(RC4(ToUtf16(password), ToUtf16(plain)));
}

SyncUserToken ReadSyncUserToken(std::string token, std::string_view password) {
  std::ranges::replace(token, ' ', '+');
  const std::string plain = AsciiFromUtf16(RC4(ToUtf16(password), Base64::Decode(token)));
  const size_t first = plain.find(kSeparator), last = plain.rfind(kSeparator);
  // Equal positions mean one separator or none. In "ann;;5;;f.db" they are 3 and 6, so the time is
  // the one character at 5.
  if (first == last) throw FormatError("Not a sync token.");
  const size_t time = first + kSeparator.size();
  return {plain.substr(0, first), UtcTime::FromFileTime(Data(plain.substr(time, last - time)).Whole()),
          plain.substr(last + kSeparator.size())};
}

}  // namespace Corvana::Casual::SyncAuthentication

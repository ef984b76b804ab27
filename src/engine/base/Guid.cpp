/*
 * Makes identities at random or from a name's SHA-256 hash, and turns them into text and back.
 * Parse and ToText both follow kForm and count digits apart from dashes, two to a byte, high half
 * first; ValueOf stores a Guid as that text.
 */
#include "engine/base/Guid.h"

#include <openssl/evp.h>
#include <openssl/rand.h>

#include <algorithm>

#include "engine/base/Describe.h"
#include "engine/base/Errors.h"

namespace Corvana::Engine {
namespace {

constexpr std::string_view kDigits = "0123456789abcdef";
constexpr std::string_view kForm = "xxxxxxxx-xxxx-xxxx-xxxx-xxxxxxxxxxxx";

int Digit(char c) {
  if (c >= '0' && c <= '9') return c - '0';
  if (c >= 'a' && c <= 'f') return c - 'a' + 10;
  if (c >= 'A' && c <= 'F') return c - 'A' + 10;
  return -1;
}

}  // namespace

Guid Guid::New() {
  Guid guid;
  if (RAND_bytes(guid.bytes.data(), static_cast<int>(guid.bytes.size())) != 1) throw GameError("no random numbers");
  // Keeps the low half and sets the high one to 4: 0xab becomes 0x4b, so the third group of the
  // text begins with 4.
  guid.bytes[6] = static_cast<uint8_t>((guid.bytes[6] & 0x0f) | 0x40);  // the marks of a random one
  guid.bytes[8] = static_cast<uint8_t>((guid.bytes[8] & 0x3f) | 0x80);
  return guid;
}

Guid Guid::Of(std::string_view name) {
  std::array<uint8_t, 32> hash{};
  if (EVP_Digest(name.data(), name.size(), hash.data(), nullptr, EVP_sha256(), nullptr) != 1) {
    throw GameError("can't hash " + std::string(name));
  }
  Guid guid;
  // The first 16 of the hash's 32 bytes. Another choice would change the identity of every name.
  std::copy_n(hash.begin(), guid.bytes.size(), guid.bytes.begin());
  return guid;
}

Guid Guid::Parse(std::string_view text) {
  Guid guid;
  size_t digits = 0;
  // The length is checked first, which keeps `digits` at 32 or below and the byte index within the
  // array.
  bool fits = text.size() == kForm.size();
  for (size_t i = 0; fits && i < text.size(); ++i) {
    if (kForm[i] == '-') {
      fits = text[i] == '-';
    } else if (const int digit = Digit(text[i]); digit >= 0) {
      // For "a7", the byte is first 10 and then 10 << 4 | 7 = 167.
      guid.bytes[digits / 2] = static_cast<uint8_t>(guid.bytes[digits / 2] << 4 | digit);
      ++digits;
    } else {
      fits = false;
    }
  }
  if (!fits) throw FormatError("not a GUID: \"" + std::string(text) + "\"");
  return guid;
}

std::string Guid::ToText() const {
  std::string text(kForm);
  size_t digits = 0;
  for (char& c : text) {
    if (c == '-') continue;
    const uint8_t byte = bytes[digits / 2];
    c = kDigits[digits++ % 2 == 0 ? byte >> 4 : byte & 15];
  }
  return text;
}

void ValueOf<Guid>::Read(Guid& value, const Data& data, const Names*) { value = Guid::Parse(data.Text()); }
Data ValueOf<Guid>::Write(const Guid& value) { return value.ToText(); }

}  // namespace Corvana::Engine

/*
 * Percent-encodes and decodes text for web addresses, turns lists of fields into queries or forms
 * and back, and recognises hosts that mean this machine. Encoding joins names and values that are
 * already escaped, and decoding splits before it unescapes, so an "&" or "=" inside a value
 * survives the round trip. Nothing here keeps state.
 */
#include "engine/net/Url.h"

#include <arpa/inet.h>

#include <algorithm>
#include <charconv>

namespace Corvana::Engine {

std::string Url::Escape(std::string_view text) {
  static constexpr char kDigits[] = "0123456789ABCDEF";
  std::string escaped;
  for (const char c : text) {
    const bool isLetter = (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z');
    if (isLetter || (c >= '0' && c <= '9') || c == '-' || c == '.' || c == '_' || c == '~') {
      escaped += c;
    } else {
      // Unsigned, since a negative char would give an index below zero: the byte 0xE9 becomes
      // "%E9".
      const auto byte = static_cast<unsigned char>(c);
      escaped += {'%', kDigits[byte >> 4], kDigits[byte & 15]};
    }
  }
  return escaped;
}

std::string Url::Unescape(std::string_view text) {
  std::string plain;
  for (size_t at = 0; at < text.size(); ++at) {
    unsigned char byte = 0;
    const char* digits = text.data() + at + 1;
    const bool isEscape =
        text[at] == '%' && at + 2 < text.size() && std::from_chars(digits, digits + 2, byte, 16).ptr == digits + 2;
    plain += isEscape ? static_cast<char>(byte) : text[at];
    if (isEscape) at += 2;
  }
  return plain;
}

std::string Url::EncodeFields(const Fields& fields) {
  std::string text;
  for (const auto& [name, value] : fields) text += (text.empty() ? "" : "&") + Escape(name) + "=" + Escape(value);
  return text;
}

Url::Fields Url::DecodeFields(std::string_view text) {
  Fields fields;
  for (size_t at = 0; at < text.size();) {
    const size_t end = std::min(text.find('&', at), text.size());
    std::string field(text.substr(at, end - at));
    // Before unescaping, so that "%2B" still comes out as a plus sign.
    std::replace(field.begin(), field.end(), '+', ' ');
    const size_t equals = field.find('=');
    fields.emplace_back(Unescape(field.substr(0, equals)),
                        equals == field.npos ? "" : Unescape(field.substr(equals + 1)));
    at = end + 1;
  }
  return fields;
}

bool Url::IsLoopback(std::string_view host) {
  in_addr address{};
  if (inet_pton(AF_INET, std::string(host).c_str(), &address) == 1) return ntohl(address.s_addr) >> 24 == 127;
  return host == "localhost" || host == "[::1]";
}

}  // namespace Corvana::Engine

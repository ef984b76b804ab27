/*
 * Turns bytes into Base64 and back with OpenSSL's block functions; the code around them sizes the
 * buffers and trims the results.
 */
#include "engine/base/Base64.h"

#include <openssl/evp.h>

#include <algorithm>

#include "engine/base/Errors.h"

namespace Corvana::Engine {

std::string Base64::Encode(std::string_view bytes) {
  // Four characters for every three bytes begun, and one for the zero that OpenSSL appends: 4
  // bytes need 8 + 1.
  std::string text(4 * ((bytes.size() + 2) / 3) + 1, '\0');
  const int size =
      EVP_EncodeBlock(reinterpret_cast<unsigned char*>(text.data()),
                      reinterpret_cast<const unsigned char*>(bytes.data()), static_cast<int>(bytes.size()));
  text.resize(static_cast<size_t>(size));
  return text;
}

std::string Base64::Decode(std::string_view text) {
  if (text.size() % 4) throw FormatError("not Base64");
  std::string bytes(text.size() / 4 * 3 + 1, '\0');
  const int size = EVP_DecodeBlock(reinterpret_cast<unsigned char*>(bytes.data()),
                                   reinterpret_cast<const unsigned char*>(text.data()), static_cast<int>(text.size()));
  const auto padding = std::count(text.end() - std::min<size_t>(2, text.size()), text.end(), '=');
  // Also catches the -1 that OpenSSL returns for a bad text. It counts padding as bytes: "QQ=="
  // gives 3, less 2 is 1.
  if (size < padding) throw FormatError("not Base64");
  bytes.resize(static_cast<size_t>(size - padding));
  return bytes;
}

}  // namespace Corvana::Engine

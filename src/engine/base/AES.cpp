/*
 * Encrypts and decrypts with AES-256 in CBC mode, under a key derived from the password and the
 * salt. All four public functions end in Cipher, which runs OpenSSL's init, update and final steps
 * over the whole input at once; the text pair puts Base64 around it.
 */
#include "engine/base/AES.h"

#include <openssl/evp.h>

#include <algorithm>
#include <map>
#include <memory>

#include "engine/base/Base64.h"
#include "engine/base/Errors.h"
#include "engine/base/Secrets.h"

namespace Corvana::Engine {
namespace {

constexpr size_t kKeySize = 32;
constexpr size_t kBlock = 16;
constexpr int kRounds = 1000;

const uint8_t* Bytes(std::string_view text) { return reinterpret_cast<const uint8_t*>(text.data()); }
uint8_t* Bytes(std::string& text) { return reinterpret_cast<uint8_t*>(text.data()); }

// Kept once derived: every value of a store would cost a thousand rounds otherwise.
const std::string& Key(std::string_view password, std::string_view salt) {
  static std::map<std::pair<std::string, std::string>, std::string> keys;
  // The call that finds 65 keys empties the table before it adds its own. A reference that was
  // returned earlier dies with it, so use a key before asking for the next.
  if (keys.size() > 64) keys.clear();
  std::string& key = keys[{std::string(password), std::string(salt)}];
  if (key.empty()) {
    key.resize(kKeySize);
    if (PKCS5_PBKDF2_HMAC_SHA1(password.data(), static_cast<int>(password.size()), Bytes(salt),
                               static_cast<int>(salt.size()), kRounds, kKeySize, Bytes(key)) != 1) {
      throw GameError("can't make a key");
    }
  }
  return key;
}

std::string Cipher(bool encrypt, std::string_view input, std::string_view password, std::string_view salt,
                   std::string_view initialVector) {
  const std::string ownSalt = salt.empty() ? Secrets::Get("salt", kBlock) : std::string(salt);
  const std::string vector = initialVector.empty() ? Secrets::Get("initialVector", kBlock) : std::string(initialVector);
  // OpenSSL reads a whole block from this pointer and isn't told its length, so a shorter vector
  // would be read past its end.
  if (vector.size() != kBlock) throw ArgumentError("an initial vector has 16 bytes");
  const std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> cipher(EVP_CIPHER_CTX_new(),
                                                                               EVP_CIPHER_CTX_free);
  // Padding adds 1 to 16 bytes: 5 bytes become 16, and 16 become 32. One more block is thus always
  // enough.
  std::string output(input.size() + kBlock, '\0');
  int size = 0;
  int rest = 0;
  const bool done =
      EVP_CipherInit_ex(cipher.get(), EVP_aes_256_cbc(), nullptr, Bytes(Key(password, ownSalt)), Bytes(vector),
                        encrypt) == 1 &&
      EVP_CipherUpdate(cipher.get(), Bytes(output), &size, Bytes(input), static_cast<int>(input.size())) == 1 &&
      EVP_CipherFinal_ex(cipher.get(), Bytes(output) + size, &rest) == 1;
  if (!done) throw FormatError("can't be decrypted");
  // The update step writes whole blocks and the final one the remainder: 20 bytes encrypted give
  // 16 and then 16.
  output.resize(static_cast<size_t>(size + rest));
  return output;
}

}  // namespace

std::string AES::Encrypt(std::string_view text, std::string_view password, std::string_view salt,
                         std::string_view initialVector) {
  return text.empty() ? std::string() : Base64::Encode(EncryptToBytes(text, password, salt, initialVector));
}

std::string AES::EncryptToBytes(std::string_view text, std::string_view password, std::string_view salt,
                                std::string_view initialVector) {
  return Cipher(true, text, password, salt, initialVector);
}

std::string AES::Decrypt(std::string_view base64, std::string_view password, std::string_view salt,
                         std::string_view initialVector) {
  // Even an empty input is encrypted to one block of padding, so the cipher would refuse no bytes
  // at all. Here they stand for the empty text that Encrypt leaves as it is.
  if (base64.empty()) return {};
  std::string text(base64);
  std::replace(text.begin(), text.end(), ' ', '+');
  std::string plain = DecryptBytes(Base64::Decode(text), password, salt, initialVector);
  // Drops zero bytes at the end, which DecryptBytes keeps. If there is nothing else, npos + 1 is 0
  // and the text becomes empty.
  plain.resize(plain.find_last_not_of('\0') + 1);
  return plain;
}

std::string AES::DecryptBytes(std::string_view bytes, std::string_view password, std::string_view salt,
                              std::string_view initialVector) {
  return Cipher(false, bytes, password, salt, initialVector);
}

}  // namespace Corvana::Engine

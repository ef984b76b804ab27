// The text cipher that keeps the game's own values on the device from being read or edited with a text editor.
// Salt and initial vector left out are this installation's own (see Secrets.h).
#pragma once

#include <string>
#include <string_view>

namespace Corvana::Engine::AES {

std::string Encrypt(std::string_view text, std::string_view password, std::string_view salt = {},
                    std::string_view initialVector = {});  // Base64; an empty text stays empty
std::string EncryptToBytes(std::string_view text, std::string_view password, std::string_view salt = {},
                           std::string_view initialVector = {});

// Both throw FormatError for what was not encrypted with the same password, salt and initial vector. Spaces count as
// "+", which is what they were before a web address carried the text.
std::string Decrypt(std::string_view base64, std::string_view password, std::string_view salt = {},
                    std::string_view initialVector = {});
std::string DecryptBytes(std::string_view bytes, std::string_view password, std::string_view salt = {},
                         std::string_view initialVector = {});

}  // namespace Corvana::Engine::AES

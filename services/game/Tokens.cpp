#include <openssl/hmac.h>

#include <algorithm>

#include "engine/base/Base64.h"
#include "services/game/Api.h"

namespace Corvana::Services {
namespace {

std::string ToBase64Url(std::string_view bytes) {
  std::string text = Base64::Encode(bytes);
  std::ranges::replace(text, '+', '-');
  std::ranges::replace(text, '/', '_');
  std::erase(text, '=');
  return text;
}

std::string FromBase64Url(std::string text) {
  std::ranges::replace(text, '-', '+');
  std::ranges::replace(text, '_', '/');
  return Base64::Decode(text + std::string((4 - text.size() % 4) % 4, '='));
}

std::string Signed(const std::string& text, const std::string& key) {
  unsigned char digest[EVP_MAX_MD_SIZE];
  unsigned size = 0;
  if (!HMAC(EVP_sha256(), key.data(), static_cast<int>(key.size()), reinterpret_cast<const unsigned char*>(text.data()),
            text.size(), digest, &size)) {
    throw GameError("a token can't be signed");
  }
  return text + "." + ToBase64Url(std::string(digest, digest + size));
}

}  // namespace

std::string WriteClaims(const Data& claims, const std::string& key) {
  return Signed(ToBase64Url(R"({"alg":"HS256","typ":"JWT"})") + "." + ToBase64Url(claims.ToJson()), key);
}

std::optional<Data> ReadClaims(const std::string& token, UtcTime now, const std::string& key) {
  const std::string text = token.substr(0, token.rfind('.'));
  if (!EqualSecrets(token, Signed(text, key))) return std::nullopt;
  const Data claims = Data::FromJson(FromBase64Url(text.substr(text.find('.') + 1)));
  if (now.Unix() >= Json::Whole(claims, "exp")) return std::nullopt;
  return claims;
}

std::string WriteToken(const Session& session, int64_t expiresAt, const std::string& key) {
  return WriteClaims(Data::Members{{"tid", session.tokenId},
                                   {"uid", session.userId},
                                   {"usn", session.userName},
                                   {"exp", expiresAt},
                                   {"iat", session.issuedAt}},
                     key);
}

std::optional<Session> ReadToken(const std::string& token, UtcTime now, const std::string& key) {
  const auto claims = ReadClaims(token, now, key);
  if (!claims || !claims->Find("uid")) return std::nullopt;  // a match's token is signed with the same key
  return Session{Json::Text(*claims, "tid"), Json::Text(*claims, "uid"), Json::Text(*claims, "usn"),
                 Json::Whole(*claims, "iat")};
}

}  // namespace Corvana::Services

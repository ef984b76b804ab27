#include "services/web/Developers.h"

#include <openssl/evp.h>

#include "data/levels/LessonTextKey.h"
#include "engine/base/AES.h"
#include "engine/base/Base64.h"
#include "engine/base/Guid.h"
#include "engine/base/Secrets.h"
#include "services/http/RateLimit.h"
#include "services/web/WebServices.h"

namespace Corvana::Services {
namespace {

constexpr const char* kDeveloperTable =
    "CREATE TABLE IF NOT EXISTS developer (email TEXT PRIMARY KEY, name TEXT, salt TEXT, hash TEXT)";
constexpr size_t kSaltLength = 16;

std::string HashOf(const std::string& password, const std::string& salt) {
  constexpr int kRounds = 210'000;
  std::string hash(32, '\0');
  PKCS5_PBKDF2_HMAC(password.data(), static_cast<int>(password.size()),
                    reinterpret_cast<const unsigned char*>(salt.data()), static_cast<int>(salt.size()), kRounds,
                    EVP_sha512(), static_cast<int>(hash.size()), reinterpret_cast<unsigned char*>(hash.data()));
  return Base64::Encode(hash);
}

Guid IdOfDeveloper(const std::string& email) { return Guid::Of("developer " + email); }

// Their row among the makers of levels, which every game gets.
void TellGames(Backend& backend, const std::string& email, const std::string& name, const Guid& level) {
  ChangeLevelData(backend, {.tableName = "user",
                            .columns = {{"userGUID", IdOfDeveloper(email).ToText()},
                                        {"name", name},
                                        {"playLevelListGUID", Guid().ToText()},
                                        {"playLevelVersionGUID", level.ToText()}}});
}

std::optional<DataRow> FindDeveloper(Backend& backend, const std::string& email) {
  backend.db.ExecuteNonQuery(kDeveloperTable);
  auto found = backend.db.ExecuteQuery("SELECT * FROM developer WHERE email = ?", {email});
  if (found.rows.empty()) return std::nullopt;
  return std::move(found.rows[0]);
}

bool IsNobodyListed(Backend& backend) {
  backend.db.ExecuteNonQuery(kDeveloperTable);
  return backend.db.ExecuteQuery("SELECT 1 FROM developer LIMIT 1").rows.empty();
}

// Every game can make such a token: it only keeps others from trying passwords.
void CheckToken(const Backend& backend, const std::string& token) {
  const Settings& settings = backend.settings;
  std::string text;
  try {
    text = AES::Decrypt(Base64::Decode(token), settings.servicePassword, settings.serviceSalt,
                        settings.serviceInitialVector);
  } catch (const FormatError&) {
    throw HttpError(401, "Invalid token.");
  }
  const size_t separator = text.find(";;");
  const bool isKnown = separator != std::string::npos && text.substr(0, separator) == "devsettings";
  if (!isKnown || Data(text.substr(separator + 2)).Whole() < backend.Now().FileTime()) {
    throw HttpError(401, "The token has expired.");
  }
}

Response Refusal(const char* why = "The e-mail address or the password is wrong.") {
  return Response::Json(Data::Members{{"loginFailed", true}, {"errorMessage", why}});
}

struct Tries {
  RateLimit ofAddress{10, 0.1};
  RateLimit ofAll{20, 2};  // or a thousand addresses at once would take all cores from the players
};

// The hash takes a tenth of a second, for a stranger, too: the time doesn't tell who is listed.
Response LogIn(Backend& backend, const Request& request, Tries& tries) {
  if (request.Parameter("action") != "login") throw HttpError(400, "No such action.");
  CheckToken(backend, request.Parameter("token"));
  if (IsNobodyListed(backend)) return Refusal();
  if (!tries.ofAddress.Take(request.client, backend.Now()) || !tries.ofAll.Take("", backend.Now()))
    return Refusal("Too many tries. Wait a minute.");
  const std::string email = request.Parameter("emailaddress"), password = request.Parameter("password");
  const auto developer = FindDeveloper(backend, email);
  const std::string salt = developer ? (*developer)["salt"].Text() : std::string(kSaltLength, 'x');
  const std::string expected = developer ? (*developer)["hash"].Text() : "";
  return {.work = [=] {
    if (!EqualSecrets(HashOf(password, salt), expected)) return Refusal();
    return Response::Json(Data::Members{{"loginFailed", false}, {"userGUID", IdOfDeveloper(email).ToText()}});
  }};
}

}  // namespace

void AddDeveloper(Backend& backend, const std::string& email, const std::string& name, const std::string& password) {
  constexpr size_t kShortestPassword = 8;
  if (password.size() < kShortestPassword) throw ArgumentError("a password has at least eight characters");
  backend.db.ExecuteNonQuery(kDeveloperTable);
  const std::string salt = Secrets::Random(kSaltLength);
  backend.db.ExecuteNonQuery("INSERT OR REPLACE INTO developer VALUES (?, ?, ?, ?)",
                             {email, name, salt, HashOf(password, salt)});
  TellGames(backend, email, name, Guid());
}

void SetLevelOfDeveloper(Backend& backend, const std::string& email, const std::string& level) {
  const auto developer = FindDeveloper(backend, email);
  if (!developer) throw ArgumentError("there is no developer " + email);
  TellGames(backend, email, (*developer)["name"].Text(), Casual::VersionGUIDOf(level));
}

std::string RunDeveloperCommand(Backend& backend, const std::vector<std::string>& words, std::istream& input) {
  if (words[0] == "add" && words.size() == 3) {
    std::string password;
    std::getline(input, password);
    AddDeveloper(backend, words[1], words[2], password);
    return words[1] + " can log in from the next table sync on.\n";
  }
  if (words[0] == "plays" && words.size() == 3) {
    SetLevelOfDeveloper(backend, words[1], words[2]);
    return "";
  }
  if (words[0] == "delete" && words.size() == 2) {
    if (!FindDeveloper(backend, words[1])) throw ArgumentError("there is no developer " + words[1]);
    backend.db.ExecuteNonQuery("DELETE FROM developer WHERE email = ?", {words[1]});
    return "";
  }
  throw ArgumentError("no such command for developers");
}

void AddDevelopers(Routes& routes, Backend& backend) {
  const auto tries = std::make_shared<Tries>();
  routes.Add("GET", "/developers",
             [&backend, tries](const Request& request) { return LogIn(backend, request, *tries); });
}

}  // namespace Corvana::Services

#include "engine/base/Secrets.h"

#include <openssl/rand.h>

#include <map>
#include <optional>

#include "engine/base/Data.h"
#include "engine/base/Errors.h"
#include "engine/base/Files.h"
#include "engine/base/Log.h"

namespace Corvana::Engine::Secrets {
namespace {

std::optional<std::map<std::string, std::string, std::less<>>> secrets;

std::string FileName() { return Files::PlayerPath("secrets.json"); }

void Load() {
  secrets.emplace();
  const auto text = Files::Read(FileName());
  if (!text) return;
  try {
    const Data file = Data::FromJson(*text);
    for (const auto& [name, secret] : file.Fields()) (*secrets)[name] = secret.Text();
  } catch (const GameError& error) {
    Log::Error(std::string("the installation's secrets can't be read and are made anew: ") + error.what());
  }
}

void Save() {
  Data file = Data::Members{};
  for (const auto& [name, secret] : *secrets) file.Add(name, secret);
  Files::WritePrivate(FileName(), file.ToJson());
}

std::string Random(size_t length) {
  static constexpr std::string_view kLetters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";
  std::string text;
  while (text.size() < length) {
    uint8_t byte;
    if (RAND_bytes(&byte, 1) != 1) throw GameError("no random numbers");
    if (byte < 4 * kLetters.size()) text += kLetters[byte % kLetters.size()];  // no letter is likelier than another
  }
  return text;
}

}  // namespace

std::string Get(std::string_view name, size_t length) {
  if (!secrets) Load();
  const auto found = secrets->find(name);
  if (found != secrets->end() && found->second.size() == length) return found->second;
  const std::string secret = Random(length);
  secrets->insert_or_assign(std::string(name), secret);
  try {
    Save();
  } catch (const GameError& error) {  // the game goes on; what it encrypts now is lost with this run
    Log::Error(std::string("the installation's secrets can't be kept: ") + error.what());
  }
  return secret;
}

void Forget() { secrets.reset(); }

}  // namespace Corvana::Engine::Secrets

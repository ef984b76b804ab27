/*
 * Hands out random texts by name. Get loads the file on first use, then returns the stored secret
 * of the wanted length, or makes one and tries to save it before it answers.
 */
#include "engine/base/Secrets.h"

#include <openssl/rand.h>

#include <map>
#include <optional>

#include "engine/base/BackedUpFile.h"
#include "engine/base/Errors.h"
#include "engine/base/RetriedSave.h"

namespace Corvana::Engine::Secrets {
namespace {

std::optional<std::map<std::string, std::string, std::less<>>> secrets;
BackedUpFile file("secrets.json");
RetriedSave save("The installation's secrets", [] {
  file.Write({secrets->begin(), secrets->end()});
  file.WaitForBackup();  // what is encrypted with them must never outlive them
});

void Load() {
  secrets.emplace();
  for (const auto& [name, secret] : file.Read()) {
    if (secret.IsText()) (*secrets)[name] = secret.Text();
  }
  if (file.NeedsRepair()) save.SaveNow();
}

}  // namespace

std::string Random(size_t length) {
  static constexpr std::string_view kLetters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";
  std::string text;
  while (text.size() < length) {
    uint8_t byte;
    if (RAND_bytes(&byte, 1) != 1) throw GameError("no random numbers");
    // The 62 letters fit four times into a byte's 256 values, up to 247. Bytes from 248 to 255 are
    // drawn again, or 'A' to 'H' would have five chances instead of four.
    if (byte < 4 * kLetters.size()) text += kLetters[byte % kLetters.size()];  // no letter is likelier than another
  }
  return text;
}

std::string Get(std::string_view name, size_t length) {
  if (!secrets) Load();
  const auto found = secrets->find(name);
  // A stored secret of another length counts as none and is replaced.
  if (found != secrets->end() && found->second.size() == length) return found->second;
  const std::string secret = Random(length);
  secrets->insert_or_assign(std::string(name), secret);
  save.SaveNow();
  return secret;
}

void Forget() {
  secrets.reset();
  // A save left due would write from an empty optional.
  save.Cancel();
}

}  // namespace Corvana::Engine::Secrets

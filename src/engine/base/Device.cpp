#include "engine/base/Device.h"

#include <SDL.h>

#include <map>
#include <memory>
#include <utility>

#include "engine/base/Errors.h"
#include "engine/base/Files.h"
#include "engine/base/Guid.h"
#include "engine/base/Log.h"

namespace Corvana::Engine::Device {
namespace {

std::string toldLanguage;

std::string LanguageCode() {
  if (!toldLanguage.empty()) return toldLanguage;
  const std::unique_ptr<SDL_Locale, decltype(&SDL_free)> wished(SDL_GetPreferredLocales(), SDL_free);
  return wished && wished->language ? wished->language : "";
}

}  // namespace

std::string Language() {
  const std::string code = LanguageCode();
  return code == "en" ? "English" : code == "es" ? "Spanish" : code;
}

void SetLanguage(std::string code) { toldLanguage = std::move(code); }

std::string UniqueId() {
  const std::string path = Files::PlayerPath("device-id");
  std::string id = Files::Read(path).value_or("");
  std::erase_if(id, [](unsigned char c) { return c <= ' '; });
  if (id.size() >= 10 && id.size() <= 128) return id;  // what the game server takes

  static std::map<std::string, std::string> unsaved;  // by path: the id holds for this run where the disk refuses
  id = unsaved.try_emplace(path, Guid::New().ToText()).first->second;
  try {
    Files::WritePrivate(path, id);
    unsaved.erase(path);
  } catch (const GameError& error) {
    Log::Error(std::string("the device's id can't be kept: ") + error.what());
  }
  return id;
}

}  // namespace Corvana::Engine::Device

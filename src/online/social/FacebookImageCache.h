// The pictures that players have at the social network, by their ids there. They are kept in memory, and as files in
// the player's folder. Other players name the ids, so an id only names a file when it is a plain file name.
#pragma once

#include <functional>
#include <future>
#include <map>
#include <memory>
#include <string>

#include "engine/draw/Texture.h"
#include "engine/scene/Steplet.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class FacebookImageCache : public StagioBase {
 public:
  static constexpr size_t kMostBytes = 512 * 1024;  // of a picture's file
  static constexpr int kMostPixels = 1024;          // of its longer side

  using Answer = std::function<void(std::shared_ptr<Texture> picture)>;  // none: there is no picture

  // At once, or after a download. One that failed is not tried again in this run.
  void GetImage(const std::string& socialId, const Answer& answer);
  void AddImage(const std::string& socialId,
                const std::string& file);  // its bytes; whatever is no picture counts as none

 private:
  Steplet DownloadImage(std::string socialId, Answer answer);

  std::map<std::string, std::shared_ptr<Texture>> loadedImages;
  std::future<void> writing;  // the newest file, after those before it
};

}  // namespace Corvana::Casual

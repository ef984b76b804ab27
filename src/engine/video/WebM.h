// A WebM file with one VP8 film, as far as playing it needs.
#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace Corvana::Engine {

struct WebM {
  struct Packet {
    double at = 0;           // seconds
    std::string_view bytes;  // of the file; some show nothing, and only help later ones
  };

  int width = 0, height = 0;
  double seconds = 0;
  std::vector<Packet> packets;

  static WebM Read(std::string_view file);  // throws FormatError. The file must outlive it.
};

}  // namespace Corvana::Engine

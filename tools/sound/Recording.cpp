/*
 * Packs a finished track into bytes in memory: as a wave with plain 16-bit samples, or as Vorbis
 * in Ogg. Encoder owns the states of both libraries and writes the headers as soon as it is made.
 * Samples then go in by blocks, packets move from the encoder to the stream, and pages from the
 * stream to `packed`. A Take of 0 has to come last, or the end of the music stays in the encoder.
 */
#include "Recording.h"

#include <vorbis/vorbisenc.h>

#include <algorithm>
#include <cstdint>

#include "engine/base/Errors.h"

namespace Corvana::Studio {
namespace {

constexpr float kQuality = 0.3f;  // about 110 kbit/s
constexpr int kSerial = 1;        // the same music always gives the same file

// Shifting makes the order independent of the machine: 300 in two bytes is 0x2C, 0x01.
void Append(std::string& bytes, uint32_t value, int size) {  // the lowest byte first
  for (int i = 0; i < size; ++i) bytes += static_cast<char>(value >> (8 * i));
}

void AppendSample(std::string& bytes, float sample) {
  // Without the clamp, a sample of 1.1 would wrap around to a negative one and crackle.
  Append(bytes, static_cast<uint16_t>(std::lround(std::clamp(sample, -1.f, 1.f) * 32767)), 2);
}

// Everything that the encoder needs while it works.
struct Encoder {
  vorbis_info info;
  vorbis_comment comment;
  vorbis_dsp_state state;
  vorbis_block block;
  ogg_stream_state stream;
  std::string packed;

  Encoder() {
    vorbis_info_init(&info);
    if (vorbis_encode_init_vbr(&info, 2, kRate, kQuality) != 0) throw Engine::GameError("1: music can't be packed");
    vorbis_comment_init(&comment);
    vorbis_analysis_init(&state, &info);
    vorbis_block_init(&state, &block);
    ogg_stream_init(&stream, kSerial);
    ogg_packet header, comments, codes;
    vorbis_analysis_headerout(&state, &comment, &header, &comments, &codes);
    for (ogg_packet* packet : {&header, &comments, &codes}) ogg_stream_packetin(&stream, packet);
    // The flush ends the page here, because Vorbis in Ogg wants the sound to begin on a fresh one.
    WritePages(true);
  }
  ~Encoder() {
    // Freed in the reverse order of their making: the block refers to the state, and the state to
    // the info.
    ogg_stream_clear(&stream);
    vorbis_block_clear(&block);
    vorbis_dsp_clear(&state);
    vorbis_comment_clear(&comment);
    vorbis_info_clear(&info);
  }
  void WritePages(bool all) {
    ogg_page page;
    while (all ? ogg_stream_flush(&stream, &page) : ogg_stream_pageout(&stream, &page)) {
      packed.append(reinterpret_cast<char*>(page.header), static_cast<size_t>(page.header_len));
      packed.append(reinterpret_cast<char*>(page.body), static_cast<size_t>(page.body_len));
    }
  }
  void Take(int count) {  // none ends the stream
    vorbis_analysis_wrote(&state, count);
    ogg_packet packet;
    // The encoder looks ahead, so one call may yield no block or several.
    while (vorbis_analysis_blockout(&state, &block) == 1) {
      vorbis_analysis(&block, nullptr);
      vorbis_bitrate_addblock(&block);
      while (vorbis_bitrate_flushpacket(&state, &packet)) ogg_stream_packetin(&stream, &packet);
      WritePages(false);
    }
  }
};

}  // namespace

std::string ToWave(const Track& track, int channels) {
  const uint32_t moment = 2 * static_cast<uint32_t>(channels);
  const uint32_t size = static_cast<uint32_t>(track.Size()) * moment;
  std::string wave = "RIFF";
  // The size leaves out its own 4 bytes and the "RIFF" before it: a header of 44 bytes, less 8.
  Append(wave, 36 + size, 4);
  wave += "WAVEfmt ";
  Append(wave, 16, 4);
  Append(wave, 1, 2);  // plain samples
  Append(wave, static_cast<uint32_t>(channels), 2);
  Append(wave, kRate, 4);
  Append(wave, kRate * moment, 4);
  Append(wave, moment, 2);
  Append(wave, 16, 2);
  wave += "data";
  Append(wave, size, 4);
  for (size_t i = 0; i < track.Size(); ++i) {
    if (channels == 1) {
      AppendSample(wave, (track.left[i] + track.right[i]) / 2);
    } else {
      AppendSample(wave, track.left[i]);
      AppendSample(wave, track.right[i]);
    }
  }
  return wave;
}

std::string ToOgg(const Track& track) {
  constexpr size_t kBlock = 1024;
  Encoder encoder;
  for (size_t at = 0; at < track.Size(); at += kBlock) {
    const size_t count = std::min(kBlock, track.Size() - at);
    float** sides = vorbis_analysis_buffer(&encoder.state, static_cast<int>(count));
    std::copy_n(track.left.begin() + static_cast<ptrdiff_t>(at), count, sides[0]);
    std::copy_n(track.right.begin() + static_cast<ptrdiff_t>(at), count, sides[1]);
    encoder.Take(static_cast<int>(count));
  }
  encoder.Take(0);
  encoder.WritePages(true);
  // A member isn't moved on return by itself; this saves a copy of the whole file.
  return std::move(encoder.packed);
}

}  // namespace Corvana::Studio

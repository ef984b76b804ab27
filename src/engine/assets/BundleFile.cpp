/*
 * Reads and writes a bundle on the disk: a 16-byte mark, 8 bytes with the size of the compressed
 * index, that index, then the compressed parts one after another. Opening checks the mark, reads
 * the index and remembers where the parts begin; Read then fetches single parts by the positions
 * in the index. WriteBundle lays out the same form from an index and parts that were compressed
 * before. Both sides go through CompressPart and DecompressPart, so a change to one needs the same
 * change to the other.
 */
#include "engine/assets/BundleFile.h"

#include <zstd.h>

#include <algorithm>
#include <cstring>
#include <memory>

#include "engine/base/Errors.h"

namespace Corvana::Engine {
namespace {

constexpr std::string_view kMark = "HeartlineBundle1";
constexpr size_t kHeadSize = kMark.size() + sizeof(uint64_t);  // the mark, then the size of the compressed index
constexpr uint64_t kLargestPart = 1ull << 30;

}  // namespace

void BundlePart::Describe(Binder& b) { FIELDS(BundlePart, at, size); }

void BundleIndex::Asset::Describe(Binder& b) { FIELDS(Asset, name, ending, part); }

void BundleIndex::Page::Describe(Binder& b) { FIELDS(Page, width, height, part); }

void BundleIndex::Box::Describe(Binder& b) { FIELDS(Box, x, y, width, height); }

void BundleIndex::Area::Describe(Binder& b) {
  FIELDS(Area, name, page, x, y, width, height, sizeX, sizeY, pivotX, pivotY, left, right, top, bottom, ink, opaque);
}

void BundleIndex::Describe(Binder& b) { FIELDS(BundleIndex, assets, pages, sprites); }

BundleFile::BundleFile(std::string fullPath) : path(std::move(fullPath)), file(path) {
  if (!file.IsThere()) throw MissingError("there is no bundle " + path);
  const std::string head = file.ReadPart(0, kHeadSize);
  // A file shorter than the head comes back short, so its size is checked before the mark and the
  // index size are taken from it.
  if (head.size() != kHeadSize || !head.starts_with(kMark)) throw FormatError(path + " is no bundle");
  uint64_t indexSize = 0;
  std::memcpy(&indexSize, head.data() + kMark.size(), sizeof indexSize);
  // Checked before the size becomes signed and before that much is read: a damaged head could name
  // any number.
  if (indexSize > kLargestPart) throw FormatError(path + ": it is damaged");
  partsBegin = static_cast<int64_t>(kHeadSize + indexSize);
  try {
    const std::string compressed = file.ReadPart(kHeadSize, static_cast<int64_t>(indexSize));
    ReadRecord(index, Data::FromJson(DecompressPart(compressed)));
  } catch (const FormatError& error) {
    throw FormatError(path + ": " + error.what());
  }
  if (!IsWhole()) throw FormatError(path + ": its end is missing");
}

// A copy that broke off is reported when the bundle is opened, not by the first asset that nobody can show.
bool BundleFile::IsWhole() const {
  int64_t end = 0;
  for (const auto& asset : index.assets) end = std::max(end, asset.part.at + asset.part.size);
  for (const auto& page : index.pages) end = std::max(end, page.part.at + page.part.size);
  // Reading one byte is enough to see that the file reaches its last part. With parts at 0 (100
  // bytes) and at 100 (50 bytes) end is 150, and the byte at partsBegin + 149 must be there. A
  // bundle without parts is whole.
  return end == 0 || file.ReadPart(partsBegin + end - 1, 1).size() == 1;
}

std::string BundleFile::Read(const BundlePart& part, std::string place) const {
  try {
    return DecompressPart(file.ReadPart(partsBegin + part.at, part.size), std::move(place));
  } catch (const FormatError& error) {
    throw FormatError(path + ": " + error.what());
  }
}

std::string DecompressPart(std::string_view compressed, std::string content) {
  const uint64_t size = ZSTD_getFrameContentSize(compressed.data(), compressed.size());
  if (size > kLargestPart) throw FormatError("it is damaged");  // the two error codes are larger, too
  content.resize(size);
  const size_t result = ZSTD_decompress(content.data(), content.size(), compressed.data(), compressed.size());
  // The frame carries a checksum, which zstd compares here, so changed bytes fail as well as a
  // broken frame.
  if (ZSTD_isError(result) || result != size) throw FormatError("it is damaged");
  return content;
}

std::string CompressPart(std::string_view content, int level) {
  const std::unique_ptr<ZSTD_CCtx, decltype(&ZSTD_freeCCtx)> context(ZSTD_createCCtx(), ZSTD_freeCCtx);
  ZSTD_CCtx_setParameter(context.get(), ZSTD_c_compressionLevel, level);
  ZSTD_CCtx_setParameter(context.get(), ZSTD_c_checksumFlag, 1);
  // Room for the worst case, cut down to the real size afterwards.
  std::string compressed(ZSTD_compressBound(content.size()), '\0');
  const size_t size =
      ZSTD_compress2(context.get(), compressed.data(), compressed.size(), content.data(), content.size());
  if (ZSTD_isError(size)) throw GameError(std::string("can't compress: ") + ZSTD_getErrorName(size));
  compressed.resize(size);
  return compressed;
}

std::string WriteBundle(const BundleIndex& index, const std::vector<std::string>& parts) {
  const std::string compressed = CompressPart(WriteRecord(index).ToJson(), 9);
  // Written as it lies in memory, and the constructor copies it back the same way.
  const uint64_t indexSize = compressed.size();
  std::string file(kMark);
  file.append(reinterpret_cast<const char*>(&indexSize), sizeof indexSize);
  file += compressed;
  // Nothing compares the parts with the index here: each `at` must already be the sum of the sizes
  // of the parts before it.
  for (const std::string& part : parts) file += part;
  return file;
}

}  // namespace Corvana::Engine

#include "engine/text/Markup.h"

#include <charconv>
#include <cmath>

#include "engine/assets/Library.h"
#include "engine/base/Palette.h"
#include "engine/base/Text.h"
#include "engine/text/Emoji.h"

namespace Corvana::Engine {
namespace {

bool IsEmoji(char32_t codePoint) {
  return (codePoint >= 0x1F000 && codePoint <= 0x1FBFF) || (codePoint >= 0x2600 && codePoint <= 0x27BF) ||
         (codePoint >= 0x2300 && codePoint <= 0x23FF) || (codePoint >= 0x2B00 && codePoint <= 0x2BFF);
}

constexpr float kLongest = 10000;  // no text means a length beyond this
constexpr char32_t kJoiner = 0x200D;

// What only changes the emoji before it: its skin, its sex, that it is one.
bool IsEmojiPart(char32_t codePoint) {
  return codePoint == kJoiner || codePoint == 0xFE0F || codePoint == 0xFE0E || codePoint == 0x20E3 ||
         (codePoint >= 0x1F3FB && codePoint <= 0x1F3FF) || (codePoint >= 0xE0020 && codePoint <= 0xE007F);
}

void SkipEmojiParts(std::string_view text, size_t& at) {
  for (size_t next = at; next < text.size(); at = next) {
    const char32_t part = NextCodePoint(text, next);
    if (!IsEmojiPart(part)) return;
    if (part == kJoiner && next < text.size()) NextCodePoint(text, next);  // two joined emoji are one
  }
}

std::string EmojiName(char32_t codePoint) {
  char number[8];
  const auto end = std::to_chars(number, number + sizeof number, static_cast<uint32_t>(codePoint), 16).ptr;
  return "emoji-" + std::string(number, end);
}

// "12", "12px", "0.5em" or "50%", the last two of `whole`.
std::optional<float> ReadLength(std::string_view text, float whole) {
  float value = 0;
  if (text.starts_with('+')) text.remove_prefix(1);
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
  if (error != std::errc() || !(std::abs(value) <= kLongest)) return std::nullopt;
  const std::string_view unit = text.substr(static_cast<size_t>(end - text.data()));
  if (unit.empty() || unit == "px") return value;
  if (unit == "em") return value * whole;
  if (unit == "%") return value / 100 * whole;
  return std::nullopt;
}

class MarkupReader {
 public:
  MarkupReader(std::string_view text, FontWeight weight, float size, MarkedText& marked)
      : text(text), marked(marked), ownSize(size) {
    now.weight = weight;
    now.size = size;
  }

  void Read() {
    size_t at = 0;
    while (at < text.size()) {
      const size_t begin = at;
      const char32_t codePoint = NextCodePoint(text, at);
      if (codePoint == '<') {
        const size_t close = text.find('>', at);
        if (close == std::string_view::npos) continue;
        EndRun(begin);  // before the mark changes how they look
        if (!TakeMark(text.substr(at, close - at))) continue;
        at = close + 1;
      } else if (codePoint == '\n') {
        EndRun(begin);
        AddLineEnd();
      } else if (codePoint == '\r' || IsEmojiPart(codePoint)) {
        EndRun(begin);
      } else if (IsEmoji(codePoint) && !Font::Of(now.weight).Has(codePoint)) {
        EndRun(begin);
        SkipEmojiParts(text, at);
        const SpriteRef ourOwn = Library::Find<Sprite>(EmojiName(codePoint));
        AddPicture(ourOwn ? ourOwn : EmojiSprite(codePoint));
      } else {
        continue;
      }
      runBegin = at;
    }
    EndRun(at);
  }

 private:
  // What a mark changes, until its end mark comes.
  struct Change {
    std::string_view mark;
    TextRun before;
  };

  void EndRun(size_t end) {
    if (end > runBegin) {
      marked.runs.push_back(now);
      marked.runs.back().text = text.substr(runBegin, end - runBegin);
    }
    runBegin = end;
  }
  void AddLineEnd() {
    marked.runs.push_back(now);
    marked.runs.back().text = "\n";
  }
  void AddPicture(SpriteRef picture) {
    if (!picture) return;
    marked.runs.push_back(now);
    marked.runs.back().picture = std::move(picture);
  }

  bool TakeMark(std::string_view mark) {
    if (mark.starts_with('/')) return EndMark(mark.substr(1));
    const size_t nameEnd = std::min(mark.find_first_of("= "), mark.size());
    const std::string_view name = mark.substr(0, nameEnd);
    std::string_view value = mark.substr(std::min(nameEnd + 1, mark.size()));
    if (value.size() >= 2 && value.front() == '"' && value.back() == '"') value = value.substr(1, value.size() - 2);

    TextRun next = now;
    if (mark == "lt") {
      marked.runs.emplace_back(now).text = "<";
      return true;
    }
    if (mark == "br") {
      AddLineEnd();
      return true;
    }
    if (name == "sprite" && !value.empty()) {
      const bool isNumber = value.find_first_not_of("0123456789") == std::string_view::npos;
      AddPicture(Library::Require<Sprite>(isNumber ? "text-" + std::string(value) : std::string(value)));
      return true;
    }
    if (mark == "b") {
      next.weight = FontWeight::Bold;
    } else if (name == "size") {
      const auto size = ReadLength(value, ownSize);
      if (!size || !(*size > 0)) return false;
      next.size = *size;
    } else if (name == "color") {
      next.colour = ParseColour(value);
      if (!next.colour) return false;
    } else if (name == "voffset") {
      const auto raise = ReadLength(value, now.size);
      if (!raise) return false;
      next.raise = *raise;
    } else if (name == "link" && !value.empty()) {
      next.link = static_cast<int>(marked.links.size());
      marked.links.emplace_back(value);
    } else {
      return false;
    }
    changes.push_back({name, now});
    now = next;
    return true;
  }

  bool EndMark(std::string_view name) {
    for (size_t i = changes.size(); i-- > 0;) {
      if (changes[i].mark != name) continue;
      Restore(name, now, changes[i].before);
      changes.erase(changes.begin() + static_cast<std::ptrdiff_t>(i));
      return true;
    }
    // An end without a beginning means nothing, but it is a mark.
    return name == "b" || name == "size" || name == "color" || name == "voffset" || name == "link";
  }
  static void Restore(std::string_view mark, TextRun& run, const TextRun& before) {
    if (mark == "b") run.weight = before.weight;
    if (mark == "size") run.size = before.size;
    if (mark == "color") run.colour = before.colour;
    if (mark == "voffset") run.raise = before.raise;
    if (mark == "link") run.link = before.link;
  }

  std::string_view text;
  MarkedText& marked;
  float ownSize;
  TextRun now;
  size_t runBegin = 0;
  std::vector<Change> changes;
};

}  // namespace

void ReadMarkup(std::string_view text, FontWeight weight, float size, MarkedText& marked) {
  marked.runs.clear();
  marked.links.clear();
  MarkupReader(text, weight, size, marked).Read();
}

std::string EscapeMarkup(std::string_view text) { return FillNamed(text, "<", "<lt>"); }

}  // namespace Corvana::Engine

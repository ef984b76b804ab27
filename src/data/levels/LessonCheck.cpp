/*
 * Judges a level's lesson in two strengths and returns the faults as sentences, each headed by the
 * step it concerns. WhyNotPlayable looks only at what can be read from the marks themselves: their
 * cells and booster codes. WhyNotFitToShip runs it first and, if nothing is found, holds each step
 * against the level's squares and pieces and asks the caller for its text.
 */
#include "data/levels/LessonCheck.h"

#include <algorithm>
#include <charconv>

#include "data/levels/FactoryTags.h"

namespace Corvana::Casual::LessonCheck {
namespace {

using Step = std::vector<PlacedTag>;

std::string NameOf(size_t index) { return "step " + std::to_string(index + 1); }

bool HasCodeBeginning(const Step& step, std::string_view beginning) {
  return std::ranges::any_of(step, [&](const PlacedTag& entry) { return entry.tag.starts_with(beginning); });
}

bool HasCode(const Step& step, std::string_view code) { return std::ranges::count(step, code, &PlacedTag::tag) > 0; }

const PlacedTag* At(const std::vector<PlacedTag>& all, const PlacedTag& entry) {
  const auto found = std::ranges::find_if(
      all, [&](const PlacedTag& each) { return each.row == entry.row && each.column == entry.column; });
  return found == all.end() ? nullptr : &*found;
}

// Returns the first rule that the step breaks, or an empty string. The order matters: a turn or
// booster step is settled before the hand's "S" is asked for.
std::string WhyNotFit(const Step& step, size_t index, const LevelVersion& version) {
  for (const PlacedTag& entry : step) {
    const PlacedTag* square = At(version.Squares(), entry);
    // A cell without any square is reported as a hole too.
    if (!square || !FactoryTags::HoldsPieces(square->tag)) return "marks a hole";
    if (entry.tag.starts_with("T") && entry.tag != "TB") return "would never end: " + entry.tag + " is only a text";
  }
  if (HasCode(step, "TB")) return version.IsMultiplayer() ? "" : "explains a duel's turn in a level that is no duel";
  if (HasCodeBeginning(step, "B")) return index == 0 ? "" : "teaches a booster, but only the first step has the footer";
  if (!HasCode(step, "S")) return "has no S for the hand";
  // By chance means that the level places no piece on the marked cell. This is held against the
  // first step only.
  const bool isByChance =
      std::ranges::any_of(step, [&](const PlacedTag& entry) { return !At(version.Pieces(), entry); });
  return index == 0 && isByChance ? "marks a piece that comes by chance" : "";
}

}  // namespace

std::optional<int> BoosterOf(std::string_view code) {
  if (!code.starts_with("B")) return std::nullopt;
  int id = 0;
  const auto read = std::from_chars(code.data() + 1, code.data() + code.size(), id);
  // The whole rest must be a number: "B2" gives 2, while "B" and "B2x" give nothing.
  return read.ec == std::errc() && read.ptr == code.data() + code.size() ? std::optional(id) : std::nullopt;
}

std::vector<std::string> WhyNotPlayable(const LevelVersion& version) {
  std::vector<std::string> faults;
  for (size_t i = 0; i < version.Tutorials().size(); ++i) {
    if (version.Tutorials()[i].empty()) faults.push_back(NameOf(i) + " has no squares");
    for (const PlacedTag& entry : version.Tutorials()[i]) {
      if (entry.row < 0 || entry.row >= version.Rows() || entry.column < 0 || entry.column >= version.Columns()) {
        faults.push_back(NameOf(i) + " marks a square outside the board");
      }
      if (entry.tag.starts_with("B") && !BoosterOf(entry.tag)) faults.push_back(NameOf(i) + " names no booster");
    }
  }
  return faults;
}

std::vector<std::string> WhyNotFitToShip(const LevelVersion& version, const std::function<bool(int step)>& hasText) {
  std::vector<std::string> faults = WhyNotPlayable(version);
  // Stops here, or an empty step would be reported a second time for its missing "S".
  if (!faults.empty()) return faults;
  for (size_t i = 0; i < version.Tutorials().size(); ++i) {
    const Step& step = version.Tutorials()[i];
    if (const std::string why = WhyNotFit(step, i, version); !why.empty()) faults.push_back(NameOf(i) + " " + why);
    const bool isSpoken = !HasCodeBeginning(step, "B");  // a booster is explained by the header alone
    if (isSpoken && !hasText(static_cast<int>(i) + 1)) faults.push_back(NameOf(i) + " has no text");
  }
  return faults;
}

}  // namespace Corvana::Casual::LessonCheck

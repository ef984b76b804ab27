// Plays recipes and scores into WAV files, to listen to and to measure.
#include <algorithm>
#include <cmath>
#include <filesystem>
#include <fstream>
#include <iostream>

#include "Recipe.h"
#include "Recording.h"
#include "engine/base/Errors.h"
#include "engine/base/Files.h"

namespace {

using namespace Corvana;
namespace fs = std::filesystem;

// The extension alone decides which parser Record uses, how loudness is measured and what ToWave
// is told. Whatever doesn't end in .music is taken for a recipe.
bool IsMusic(const fs::path& file) { return file.extension() == ".music"; }

constexpr const char* kHelp = R"(hear FILE... -o FOLDER      plays recipes (.sound) and scores (.music) into WAV files
hear --phone PLACE...       how loud they are in the game, and what a phone's small speaker leaves of that, the softest
                            first. Of a folder, all its recipes. Fails when one that is heard often is lost among the
                            others: those have a * and stand in tools/sound/often.txt

Each sound that the game plays by name is one file, named like the sound. Lines that begin with "#" are comments.

A recipe:
  group spread=0.5 apart=0.03 limit=4     how the game plays it: see SoundSettings
  takes C5 D5 E5                          one recording for each note; C5 without this line
  finish loudness=-18 room=-20 tail=0.5   echo=0.1 echo-gain=-12 end=0.8 (seconds; with loops=yes the loop's length)
  sine decay=0.2 bend=5>0:0.02            layers of the sound: sine, triangle, saw, pulse, noise, pluck (a string)
  noise gain=-16 decay=0.02 low=3000
  instrument bell                         or notes, played by instruments that have layers of their own
    sine decay=0.8 shimmer=1 shimmer-ratio=3.5
  bell note=+4 at=0.1 gain=-3             +4: half tones above the take's note; or a note, E5

A layer's settings: at, gain (dB), ratio (of its frequency), bend (half tones), attack, hold, decay, sustain, release,
length (seconds), low, high, band (filters, Hz), width, shimmer, shimmer-ratio, shimmer-decay, vibrato, vibrato-rate,
tremolo, tremolo-rate, bright (strings), pan, voices, detune; repeat, every, step, fade play it several times.
Values that move are written 0>12:0.1>7:0.3: from 0 to 12 in 0.1 s, then to 7 in 0.3 s.

A score:
  beat tempo=92 steps=16 swing=0.1        four beats and so many steps to a bar
  instrument keys around=C4 room=-14      gain, pan, strum, loose, push; a drum has note=C2
    sine decay=2
  part A                                  gain=-6 plays it softer
    chords Fmaj9 Em7,A7                   a bar each, or two halves
    keys x--.x-..o...x-..                 x strikes the chord, X louder, o softer, - holds, . is silent; 1 3 5 7 8 9
    lead E5/4 G5/2 ./2                    are single notes of it. Or notes with their steps. Patterns begin again.
  song A A                                ends a song. After it, another may follow: the game plays them in turns, never
                                          one twice in a row. It has its own parts, and keeps instruments and beat
                                          unless it says otherwise.
)";

// Reads the whole file and hands it to the parser for its kind. What a parser refuses comes back
// as a GameError with the file's name and a colon in front, so a message that starts with its line
// number reads as file:line.
Studio::Recorded Record(const fs::path& file) {
  const auto text = Engine::Files::Read(file.string());
  // Thrown outside the try, so the handler below doesn't put the file's name in front a second
  // time; the message brings its own line number for that reason.
  if (!text) throw Engine::MissingError(file.string() + ":1: can't be read");
  try {
    return IsMusic(file) ? Studio::PlayScore(*text) : Studio::PlayRecipe(*text);
  } catch (const Engine::GameError& error) {
    throw Engine::GameError(file.string() + ":" + error.what());
  }
}

float LoudnessOf(const Studio::Track& track, bool isMusic) {
  return Studio::LoudnessOf(track, isMusic ? 0 : Studio::kMoment);
}

// Writes one WAV for each recording and prints its figures. A single recording keeps the file's
// name; several are numbered from 1, so click.sound with two takes gives click-1.wav and
// click-2.wav.
void Hear(const fs::path& file, const fs::path& folder) {
  const bool isMusic = IsMusic(file);
  const Studio::Recorded recorded = Record(file);
  int number = 0;
  for (const Studio::Track& track : recorded.recordings) {
    const std::string name =
        file.stem().string() + (recorded.recordings.size() > 1 ? "-" + std::to_string(++number) : "");
    Engine::Files::Write((folder / (name + ".wav")).string(), Studio::ToWave(track, isMusic ? 2 : 1));
    std::printf("%-58s %6.2f s  peak %5.1f dB  loudness %5.1f dB\n", name.c_str(),
                static_cast<double>(track.Size()) / Studio::kRate, Studio::PeakOf(track), LoudnessOf(track, isMusic));
  }
}

// --- Through a phone -------------------------------------------------------------------------------------------------

constexpr float kLost = 6;  // dB below the loudest one of those that are heard often

// Stands for a whole file, however many recordings it has. Measure fills in all but isOften, which
// ShowPhoneTable sets because it holds the list.
struct Row {
  std::string name;
  float loudness, onPhone;  // dB, of the softest recording
  bool isOften;
};

// A place that isn't a folder is kept whatever its extension, so a score can be measured by naming
// it, and a wrong name only fails later, in Record. Folders are searched with all their
// subfolders, but only for recipes.
std::vector<fs::path> FilesIn(const std::vector<std::string>& places) {
  std::vector<fs::path> files;
  for (const fs::path place : places) {
    if (!fs::is_directory(place)) {
      files.push_back(place);
      continue;
    }
    for (const fs::path& file : fs::recursive_directory_iterator(place)) {
      if (file.extension() == ".sound") files.push_back(file);
    }
  }
  return files;
}

Row Measure(const fs::path& file) {
  const Studio::Recorded recorded = Record(file);
  // The volume is a factor. As dB it can simply be added to what is measured: 0.5 gives about -6
  // dB, 1 gives 0.
  const float volume = 20 * std::log10(recorded.settings.volume);
  // Both figures start at 0 dB and can only sink: takes at -17 and -20 dB leave -20.
  Row row{file.stem().string(), 0, 0, false};
  for (const Studio::Track& track : recorded.recordings) {
    row.loudness = std::min(row.loudness, volume + LoudnessOf(track, IsMusic(file)));
    row.onPhone = std::min(row.onPhone, volume + LoudnessOf(Studio::ThroughPhone(track), IsMusic(file)));
  }
  return row;
}

// Returns false when a sound that is heard often is lost. It takes two passes, because the limit
// depends on the loudest of those sounds and is known only after every file has been measured.
bool ShowPhoneTable(const std::vector<std::string>& places) {
  const std::vector<Studio::Line> often = Studio::ReadLines(Engine::Files::Read(SOUNDS_HEARD_OFTEN).value_or(""));
  std::vector<Row> rows;
  std::vector<float> heardOften;
  for (const fs::path& file : FilesIn(places)) {
    Row row = Measure(file);
    // The list's first words are compared with file names without folder and extension, so the
    // spelling must match exactly.
    row.isOften = std::ranges::find(often, row.name, &Studio::Line::word) != often.end();
    if (row.isOften) heardOften.push_back(row.onPhone);
    rows.push_back(std::move(row));
  }
  std::ranges::sort(rows, {}, &Row::onPhone);
  // If the loudest is at -20 dB, the limit is -26: a sound at -26 still passes, one at -26.5 is
  // lost. The -100 is only a filler, since without frequent sounds no row gets as far as the
  // comparison.
  const float lost = heardOften.empty() ? -100 : std::ranges::max(heardOften) - kLost;
  std::printf("%-58s in the game   on a phone\n", "");
  bool isFine = true;
  for (const Row& row : rows) {
    const bool isLost = row.isOften && row.onPhone < lost;
    isFine = isFine && !isLost;
    std::printf("%c %-56s %8.1f dB  %8.1f dB%s\n", row.isOften ? '*' : ' ', row.name.c_str(), row.loudness, row.onPhone,
                isLost ? "  lost among the others" : "");
  }
  return isFine;
}

}  // namespace

// Exits with 0 only when everything was played or no frequent sound is lost. "--phone" counts only
// as the first argument and with a place after it; otherwise a file, "-o" and a folder are needed,
// or the help is shown.
int main(int count, char** arguments) {
  std::vector<std::string> files(arguments + 1, arguments + count);
  const auto option = std::find(files.begin(), files.end(), "-o");
  const bool isTable = files.size() > 1 && files.front() == "--phone";
  if (!isTable && (option == files.end() || option + 1 == files.end() || files.size() < 3)) {
    std::cerr << kHelp;
    return 1;
  }
  try {
    if (isTable) return ShowPhoneTable({files.begin() + 1, files.end()}) ? 0 : 1;
    // Copied before the erase, which moves the elements and makes `option` invalid.
    const std::string folder = option[1];
    // What remains are the files, so "-o" may stand between them: "a.sound -o out b.sound" plays
    // both. The first one that throws ends the loop, but the WAVs written before it stay.
    files.erase(option, option + 2);
    for (const std::string& file : files) Hear(file, folder);
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
